using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On a road block that is made anew each time. Its movement begins from the start.</summary>
public sealed class DontPoolThis : Component
{
    public ClipPlayer? _animation;

    protected override void SwitchedOn()
    {
        if (_animation != null) _animation.Play();
    }
}
