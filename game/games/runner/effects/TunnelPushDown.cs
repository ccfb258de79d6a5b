using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The roof of a tunnel: nobody jumps through it.</summary>
public sealed class TunnelPushDown : Touchable
{
    const float Down = -1; // units a second

    protected override void Touched(SceneObject other)
    {
        if (other.Tag == Tags.Player && other.FindAbove<MyCharacter>() is { } player) player.Running.Push(Down);
    }
}
