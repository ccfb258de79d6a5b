using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>Takes its object away after some seconds of game time.</summary>
public sealed class RemoveAfterTime(float seconds) : Component
{
    /// <summary>A copy of it takes the object's place.</summary>
    public SceneObject? DeathEffect { get; init; }

    /// <summary>At once.</summary>
    public void End()
    {
        if (Object == null) return;
        DeathEffect?.Copy(Object.WorldPosition);
        Object.Remove();
    }

    protected override void Start() => Object.After(seconds, End);
}
