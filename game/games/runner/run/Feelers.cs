using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On a collider beside the player: what it meets, the player touches sideways.</summary>
public sealed class CharacterColliderScript : Component
{
    public MyCharacter MyChar = null!;

    protected override void TriggerEntered(Collider other) => Tell(other);

    protected override void TriggerStayed(Collider other) => Tell(other);

    void Tell(Collider other)
    {
        if (other.Object.Tag != "" && MyChar.MovesTowards(Object.Position.X)) MyChar.HandelOnCollistion(other, true);
    }
}

/// <summary>On the player's body: what it meets, the player runs into.</summary>
public sealed class BodyCollider : Component
{
    public MyCharacter MyChar = null!;

    protected override void TriggerEntered(Collider other) => Tell(other);

    protected override void TriggerStayed(Collider other) => Tell(other);

    void Tell(Collider other)
    {
        if (other.Object.Tag != "") MyChar.HandelOnCollistion(other, false);
    }
}

/// <summary>On an obstacle's collider: what breaks with it.</summary>
public sealed class DestroyeParent : Component
{
    public SceneObject? Parent;
}

/// <summary>On the finish of a stage, whose collider is tagged "WinTrigger".</summary>
public sealed class WinTrigger : Component
{
    /// <summary>Where the player walks.</summary>
    public SceneObject GoToPoint = null!;

    /// <summary>The house; it gets "Open".</summary>
    public Animator Anm = null!;
}

/// <summary>Keeps its object on another one.</summary>
public sealed class Chaser : Component
{
    public SceneObject target = null!;

    protected override void Update() => Object.WorldPosition = target.WorldPosition;
}
