/*
 * Builds short plays as trees of scene objects, each with a sound, a choice whether it loops, and
 * a length in seconds. Gym keeps the trees switched off; Playground3D hides the real baby,
 * switches one tree on and takes it away when the length is over. That is why each play has a baby
 * of its own from Guest. The clips and particles inside a play do not know of each other: they fit
 * together only because their times count from the same start.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>Four short plays with the baby.</summary>
static class Shows
{
    static readonly Color[] confetti = [Palette.Pink, Palette.Yellow, Palette.Green, Palette.Blue, Palette.Orange, Palette.Violet];

    /// <summary>
    /// The place in the array is the index for ActivateAnim. A length must cover the movement: the
    /// rocket is down at 8.3 of 9 seconds, the whale's round takes exactly 9.6, and the band fits
    /// in 12 hops of 0.8.
    /// </summary>
    public static AnimationProperties[] Make() =>
    [
        new(Rocket(), Gym.Sound("show_rocket"), false, 9),
        new(Present(), Gym.Sound("show_present"), false, 7.5f),
        new(Band(), Gym.Sound("show_band"), true, 9.6f),
        new(Whale(), Gym.Sound("show_whale"), false, 9.6f),
    ];

    /// <summary>It shakes, takes off, flies a loop and lands again.</summary>
    static SceneObject Rocket()
    {
        const float ground = Gym.Floor;
        // The two curves share one timetable. The shaking grows from 3 to 5 degrees and is over at
        // 1.6, just before the rocket leaves the ground at 1.7. In the loop it leans from side to
        // side, and it is upright again at 7, when the descent begins.
        var flight = new MotionClip("flight")
        {
            Curves =
            {
                {
                    Property.Position, (0, new Vector3(0, ground, 0)), (1.7f, new Vector3(0, ground, 0)), (3.1f, new Vector3(0, 0.9f, 0.6f), Ease.InQuad),
                    (4.1f, new Vector3(3.2f, 0.8f, 1.8f)), (5.1f, new Vector3(0, 0.5f, 3.2f)), (6.1f, new Vector3(-3.2f, 0.9f, 1.8f)),
                    (7, new Vector3(0, 0.9f, 0.6f)), (8.3f, new Vector3(0, ground, 0), Ease.OutQuad)
                },
                {
                    Property.Spin, (0, 0), (0.4f, 3), (0.6f, -3), (0.8f, 4), (1, -4), (1.2f, 5), (1.4f, -5), (1.6f, 0),
                    (3.1f, 0), (3.6f, -24), (4.4f, 12), (5.1f, 30), (5.8f, 18), (6.3f, -16), (7, 0)
                },
            },
        };
        // InWorld leaves the puffs where they came out while the rocket flies on. At 34 a second
        // and no more than 1.4 seconds of life, about 48 exist at once, so the limit of 90 is not
        // reached.
        var smoke = new Particles
        {
            InWorld = true, Rate = 34, Most = 90, Source = Source.Cone, SourceSize = new(0.5f), Opening = 30, Speed = (1.5f, 3), Drag = 1.6f,
            Size = (0.9f, 1.5f), Life = (0.8f, 1.4f),
            Colors = [Color.White, 0xFFE08A, Palette.Peach], SizeOverLife = [0.5f, 1, 1.4f], ColorOverLife = [Color.White.Fade(0.9f), Color.White.Fade(0)],
        };
        // Baby and smoke hang on the moving "Flight" and so share its path and lean; the half turn
        // points the cone of smoke downwards.
        return new("Rocket show")
        {
            Children =
            {
                new("Flight")
                {
                    Scale = new(0.82f),
                    Components = { new ClipPlayer(flight) },
                    Children =
                    {
                        Playthings.Take("Rocket"), Guest("cheer", new(0, 0.95f, 0)),
                        new("Smoke") { Position = new(0, 0.15f, 0), Turn = new(180, 0, 0), Components = { smoke } },
                    },
                },
            },
        };
    }

    /// <summary>Something moves in there.</summary>
    static SceneObject Present()
    {
        // The moment of surprise: box, lid, baby and confetti all take their times from it, so
        // they stay together when it changes.
        const float opens = 2.1f;
        var shaking = new MotionClip("shaking")
        {
            Curves =
            {
                { Property.Spin, (0, 0), (0.3f, 5), (0.45f, -5), (0.6f, 0), (1, 0), (1.15f, 7), (1.3f, -7), (1.45f, 7), (1.6f, -6), (1.75f, 0) },
                {
                    Property.Scale, (0, new Vector3(0.2f)), (0.3f, Vector3.One, Ease.OutBack), (1.8f, Vector3.One),
                    (opens, new Vector3(1.12f, 0.8f, 1.12f)), (opens + 0.2f, new Vector3(0.94f, 1.1f, 0.94f)), (opens + 0.5f, Vector3.One)
                },
            },
        };
        // The lid rests at 1.68, the height also given to "Lid" below; change both together. It
        // flies up until 2.6 and lies beside the box at 3.2, after one full turn.
        var flying = new MotionClip("flying")
        {
            Curves =
            {
                {
                    Property.Position, (0, new Vector3(0, 1.68f, 0)), (opens, new Vector3(0, 1.68f, 0)),
                    (opens + 0.5f, new Vector3(1.5f, 4.6f, 0.3f), Ease.OutQuad), (opens + 1.1f, new Vector3(2.9f, 0, 0.7f), Ease.InQuad)
                },
                { Property.Turn, (opens, Vector3.Zero), (opens + 1.1f, new Vector3(0, 0, -360)) },
            },
        };
        // Until the box opens, the baby waits lowered by 0.9 and shrunk to 0.6. It is full size at
        // 2.4, highest at 2.55 and comes to rest at 1.0 at 2.95.
        var jumping = new MotionClip("jumping")
        {
            Curves =
            {
                { Property.Y, (0, -0.9f), (opens, -0.9f), (opens + 0.45f, 1.7f, Ease.OutQuad), (opens + 0.85f, 1.0f, Ease.InQuad) },
                { Property.Scale, (0, new Vector3(0.6f)), (opens, new Vector3(0.6f)), (opens + 0.3f, Vector3.One) },
            },
        };
        // A single burst of 80, below the limit of 90. The last paper is gone at 2.1 + 2.6 = 4.7
        // seconds, well before the show ends.
        var paper = new Particles("party/confetti")
        {
            Sheet = (2, 2), InWorld = true, Loops = false, Length = 7, Most = 90, Bursts = [new(opens, 80)],
            Source = Source.Cone, SourceSize = new(1), Opening = 38, Speed = (5, 9), Gravity = new(0, -7, 0), Drag = 0.7f,
            Size = (0.25f, 0.4f), Spin = (-400, 400), Life = (1.6f, 2.6f), Colors = confetti, ColorOverLife = [Color.White],
        };
        return new("Present show")
        {
            Position = new(0, Gym.Floor, 0),
            Children =
            {
                Playthings.Take("Present", 0, 0, 0, new ClipPlayer(shaking)), Playthings.Take("Lid", 0, 1.68f, 0, new ClipPlayer(flying)),
                new("Jump") { Components = { new ClipPlayer(jumping) }, Children = { Guest("cheer") } },
                new("Confetti") { Position = new(0, 1.6f, 0), Components = { paper } },
            },
        };
    }

    /// <summary>The baby drums, and three friends hop to it.</summary>
    static SceneObject Band()
    {
        var drum = Playthings.Take("Drum", 0, Gym.Floor, -1.0f);
        drum.Scale = new(0.9f);
        var band = new SceneObject("Band show") { Children = { drum, Guest("drum", new(0, Gym.Floor, 0)) } };
        (string Name, float X, float Z, float Height)[] friends =
            [("Frog", -2.1f, 0.2f, 0.8f), ("Panda", 2.1f, 0.2f, 0.5f), ("Cat", -3.6f, 0.9f, 0.6f), ("Frog", 3.6f, 0.9f, 0.9f)];
        foreach (var (name, x, z, height) in friends)
        {
            // The hopping clip sets height and scale of the friend itself, so its place and the
            // scale of 1.5 sit on an outer object, where the clip can't overwrite them. One beat
            // of 0.8 for all makes them land together, however high they hop.
            var friend = Playthings.Take(name, 0, 0, 0, Gym.Hopping(height, 0.8f, Gym.Floor));
            band.Children.Add(new("Friend") { Position = new(x, 0, z), Scale = new(1.5f), Children = { friend } });
        }
        return band;
    }

    /// <summary>Once round the puddle on a whale.</summary>
    static SceneObject Whale()
    {
        // From 150 to -210 is one full turn, so the round ends where it began, just as the show
        // does.
        const float round = 9.6f;
        var swimming = new MotionClip("swimming")
        {
            Curves = { { Property.Turn, (0, new Vector3(0, 150, 0)), (round, new Vector3(0, -210, 0), Ease.Linear) } },
        };
        // One dive takes 1.6 seconds, which makes six in a round. The curve sets the whole turn,
        // so each key repeats the -90 that points the whale along its circle instead of at the
        // centre.
        var diving = new MotionClip("diving")
        {
            Curves =
            {
                { Property.Y, (0, 0), (0.8f, 0.22f), (1.6f, 0) },
                { Property.Turn, (0, new Vector3(-4, -90, 0)), (0.8f, new Vector3(5, -90, 0)), (1.6f, new Vector3(-4, -90, 0)) },
            },
        };
        // Three bursts of 14, a tenth of a second apart, look like one spout of 42 drops, which
        // stay behind as the whale swims on.
        var water = new Particles
        {
            InWorld = true, Length = 2.4f, Most = 120, Bursts = [new(1, 14), new(1.1f, 14), new(1.2f, 14)],
            Source = Source.Cone, SourceSize = new(0.15f), Opening = 14, Speed = (4.5f, 6.5f), Gravity = new(0, -9, 0),
            Size = (0.4f, 0.7f), Life = (1, 1.4f),
            Colors = [0xD6F3FF, Color.White, 0xAEE6FA], ColorOverLife = [Color.White, Color.White, Color.White.Fade(0.3f)],
        };
        // The movements are nested: "Round" turns about the centre, "Way" holds the distance from
        // it, and "Waves" rocks the whale with its rider and spout. On one object the two Turn
        // curves would collide.
        return new("Whale show")
        {
            Position = new(0, Gym.Floor, 0.9f), Scale = new(0.8f),
            Children =
            {
                Playthings.Take("Puddle"),
                new("Round")
                {
                    Components = { new ClipPlayer(swimming) { Loops = true } },
                    Children =
                    {
                        new("Way")
                        {
                            // The radius of the round, 2.0 before the show's scale of 0.8 and 1.6
                            // after it.
                            Position = new(0, 0, -2.0f),
                            Children =
                            {
                                new("Waves")
                                {
                                    Components = { new ClipPlayer(diving) { Loops = true } },
                                    Children =
                                    {
                                        Playthings.Take("Whale"), Guest("ride_cheer", new(0, 1.25f, 0.3f)),
                                        new("Spout") { Position = new(0, 1.6f, -0.9f), Components = { water } },
                                    },
                                },
                            },
                        },
                    },
                },
            },
        };
    }

    /// <summary>
    /// The wanted clip is the only state, under the name of the resting one, so the baby performs
    /// it without any trigger.
    /// </summary>
    static SceneObject Guest(string does, Vector3 at = default)
    {
        var baby = GuestBaby.Make(new() { States = { new(GuestBaby.Idle, does) } }, "baby/playground", "baby/rides");
        (baby.Name, baby.Position) = ("Actor", at);
        return baby;
    }
}
