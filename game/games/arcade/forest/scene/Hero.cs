/*
 * Puts together the player's object in two layers: the outer one carries collider, body and
 * FDGPlayer, while a child figure carries the animator that FDGPlayer is given. A second figure,
 * which sits and laughs, is prepared as the death effect.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>The baby, seen from behind.</summary>
static class Hero
{
    const string Pack = "baby/forest";
    const float Size = 0.86f;

    /// <summary>
    /// A throw returns to idle, but no transition leads out of the fall, which plays once and does
    /// not loop.
    /// </summary>
    static readonly StateMachine moves = new()
    {
        States = { new(GuestBaby.Idle, "wait"), new(FDGPlayer.Throw, "throw") { Loops = false }, new(FDGPlayer.Fall, "topple") { Loops = false } },
        Transitions = { new(FDGPlayer.Throw, GuestBaby.Idle) },
    };

    static readonly StateMachine laughing = new() { States = { new(GuestBaby.Idle, "sit_and_laugh") } };

    public static SceneObject Make()
    {
        // Made first, since FDGPlayer takes its animator.
        var baby = Figure(moves);
        // Both the source of shots and a child of the player, so food starts beside the baby in
        // whichever lane it stands.
        var hand = new SceneObject("Hand") { Position = new(0.15f, 1.15f, 0.9f) };
        return new("Rudozev")
        {
            Tag = "Player",
            Layer = Layers.Baby,
            Components =
            {
                new CapsuleCollider { Height = 1.8f, Radius = 0.4f, Offset = new(0, 0.9f, 0) },
                new Body { Motion = Motion.Kinematic },
                new FDGPlayer(baby.Get<Animator>())
                {
                    ShotObjects = [.. Food.Kinds.Select(static (_, kind) => Food.Shot(kind))], ShotSource = hand, ShootEffect = Puff(),
                    DeathEffect = new("Rudozev among friends") { Components = { new PlaySound("voice/laugh_2") }, Children = { Figure(laughing) } },
                },
            },
            Children = { baby, hand, RoundShadow.Make() },
        };
    }

    /// <summary>
    /// Both figures get the same turn and size, so the laughing one matches the one it follows.
    /// </summary>
    static SceneObject Figure(StateMachine machine)
    {
        var baby = GuestBaby.Make(machine, Pack);
        (baby.Turn, baby.Scale) = (new(0, 180, 0), new(Size));
        return baby;
    }

    static SceneObject Puff() => new("Puff") { Components = { Sprays.Dust(6, 0.5f), new RemoveAfterTime(1) } };
}
