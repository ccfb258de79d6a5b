/*
 * Puts together the player's object: collider, kinematic body, walker, voice and the rules the
 * caller supplies, with the visible baby and its dust as children. Make builds the baby and the
 * dust first, because the rules function needs the animator and the particles to drive them.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The baby as it walks about in the town.</summary>
static class Hero
{
    /// <summary>
    /// Height and Radius shape the collider, and half of Height also sets the pivot of the visible
    /// baby; Size scales only the looks.
    /// </summary>
    const float Size = 1.02f, Height = 2.2f, Radius = 0.42f;

    /// <summary>
    /// The parameter "speed" switches between standing and running at 0.1; exactly 0.1 changes
    /// nothing. No transition leads into or out of falling, so that state has to be chosen from
    /// code.
    /// </summary>
    static readonly StateMachine moves = new()
    {
        States = { new(GuestBaby.Idle, "idle_0"), new("Run", "run") { Speed = 1.15f }, new(RudIvevaer.Falling, "fall") },
        Transitions = { new(GuestBaby.Idle, "Run", If.Above("speed", 0.1f)), new("Run", GuestBaby.Idle, If.Below("speed", 0.1f)) },
    };

    public static SceneObject Make(string cry, Func<Animator, Particles, RudIvevaer> rules)
    {
        // The baby sits half its height below "Middle", which is half the height above the ground:
        // -1.1 + 1.1 = 0. Its origin is thus at ground level, while a turn of "Middle" goes about
        // the middle of the body.
        var baby = GuestBaby.Make(moves, "baby/walks");
        (baby.Position, baby.Turn, baby.Scale) = (new(0, -Height / 2, 0), new(0, 180, 0), new(Size));
        var dust = new Particles
        {
            PlaysAtOnce = false, InWorld = true, Rate = 14, Most = 40, Source = Source.Cone, Opening = 50, SourceSize = new(0.5f),
            Speed = (0.4f, 1.1f), Life = (0.4f, 0.7f), Size = (0.3f, 0.6f), SizeOverLife = [0.5f, 1.3f],
            Colors = [Palette.Cream], ColorOverLife = [Color.White.Fade(0.75f), Color.White.Fade(0)],
        };
        return new("Rudozev")
        {
            Tag = "Player",
            Position = Town.Beginning,
            Components =
            {
                new CapsuleCollider { Height = Height, Radius = Radius, Offset = new(0, Height / 2, 0) },
                new Body { Motion = Motion.Kinematic },
                new Walker(),
                new AudioSource(cry) { Volume = 0.7f },
                rules(baby.Get<Animator>(), dust),
            },
            Children =
            {
                new("Middle") { Position = new(0, Height / 2, 0), Children = { baby } },
                new("Dust") { Position = new(0, 0.15f, 0), Components = { dust } },
            },
        };
    }
}
