using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Begins from rest whenever it appears.</summary>
public sealed class ResetAnimation : Component
{
    protected override void SwitchedOn()
    {
        Object.Get<ClipPlayer>()?.Stop();
        Object.Get<Animator>()?.Trigger("Rest");
    }
}
