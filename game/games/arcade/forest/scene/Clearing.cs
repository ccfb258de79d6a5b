/*
 * Builds the fixed parts of the scene, each method returning a new object for the caller to place:
 * camera, light, ground, the wall in the hedge, the line behind the baby, and the clouds, birds
 * and owl. The paths run along z, from the baby near 0 to the hedge, and Lanes holds their x. The
 * living things need no code of their own after they are made: clips on their objects move them,
 * and FDGIdleAnimation picks the clips of the owl.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>The clearing with its three paths, and what lives there besides the hungry.</summary>
static class Clearing
{
    /// <summary>The middle of each path.</summary>
    public static readonly float[] Lanes = [-2.8f, 0, 2.8f];

    public const float Length = 9.2f; // metres from the baby to the doors in the hedge
    /// <summary>
    /// The middle of a wall 1 thick, so its near face is at 10.3, a little behind the doors at
    /// Length.
    /// </summary>
    const float Hedge = 10.8f;

    /// <summary>
    /// Camera takes both colours from here, the haze as its background, so that the far end of the
    /// land and the sky fit together.
    /// </summary>
    public static readonly Daylight Morning = Daylight.Day with { Sky = 0xBFE8F7, Haze = 0xE4F7E0 };

    /// <param name="narrow">Width by height: narrower windows show more above and below instead.</param>
    public static SceneObject Camera(Vector3 place, float pitch, float view, float narrow) => new("Main Camera")
    {
        Tag = "MainCamera",
        Position = place,
        Turn = new(pitch, 0, 0),
        Components = { new Camera { Background = Morning.Haze, Sky = Morning.Sky, Far = 120 }, new Lens(view) { Narrow = narrow }, new FillsWindow() },
    };

    public static SceneObject Light() => new("Light")
    {
        Components = { new SceneLight { ShadowsFrom = Quality.Medium, ShadowReach = 34, FogStart = 26, FogEnd = 95 } },
    };

    public static SceneObject Land()
    {
        var land = Solid.TakeAll("forest/land");
        // The box is 2 high and its middle lies 1 below zero, so its top is exactly the ground at
        // y = 0. Along z it reaches from -18 to 42.
        land.Components.Add(new BoxCollider { Size = new(60, 2, 60), Offset = new(0, -1, 12) });
        return land;
    }

    /// <summary>Food that nobody caught ends in the hedge.</summary>
    public static SceneObject HedgeWall() => new("Hedge")
    {
        Layer = Layers.Animals,
        Position = new(0, 2, Hedge),
        Components = { new BoxCollider { Size = new(40, 6, 1) } },
    };

    /// <summary>Who gets past the baby in another lane has won as well.</summary>
    public static SceneObject LastLine() => new("Last line")
    {
        Position = new(0, 1, -2),
        Components =
        {
            new BoxCollider { Size = new(20, 3, 0.6f), IsTrigger = true },
            new Body { Motion = Motion.Kinematic },
            new FDGTriggerFunction(Animals.Tags, new TouchFunction(nameof(FDGPlayer.Die), "Player")),
        },
    };

    /// <summary>
    /// The last number of clouds and birds is the part of their round already done at the start,
    /// from 0 to 1. Different values and durations keep them from moving in step.
    /// </summary>
    public static IEnumerable<SceneObject> Life() =>
    [
        Cloud(-14, 13, 44, 90, 0.1f), Cloud(6, 15, 48, 110, 0.45f), Cloud(18, 12, 42, 80, 0.8f),
        Bird(new(-9, 5.5f, 15), 9, 4, 0), Bird(new(8, 6.5f, 17), 11, 5, 0.5f),
        Owl(new(-6.4f, 0.66f, 3.4f)),
    ];

    static SceneObject Cloud(float x, float y, float z, float seconds, float begins)
    {
        const float edge = 48;
        // The clip starts in the middle of the way, so that the sky is not empty at first. For 110
        // seconds and 0.45 the cloud starts at -48 + 96 * 0.45 = -4.8 and needs 110 * 0.55 = 60.5
        // seconds to the edge.
        var start = -edge + 2 * edge * begins;
        var left = seconds * (1 - begins);
        // Two keys at the same time make the cloud jump from one edge to the other. It then drifts
        // back to its start by the end of the clip, so the loop closes without a second jump, and
        // the speed is the same on both stretches.
        var drift = new MotionClip("Drift")
        {
            Curves = { { Property.X, (0, start), (left, edge, Ease.Linear), (left, -edge), (seconds, start, Ease.Linear) } },
        };
        var cloud = ModelTree.Read("forest/life", "cloud");
        cloud.Get<MeshVisual>().CastsShadow = false;
        return new("Cloud") { Position = new(x, y, z), Components = { new ClipPlayer(drift) { Loops = true } }, Children = { cloud } };
    }

    /// <summary>Flies round and round over the trees.</summary>
    static SceneObject Bird(Vector3 middle, float seconds, float reach, float begins)
    {
        // Turns the holder, not the bird. A start of 0.5 runs from 180 to 540 degrees: a full
        // turn, which ends where it began.
        var round = new MotionClip("Round")
        {
            Curves = { { Property.Turn, (0, new Vector3(0, 360 * begins, 0)), (seconds, new Vector3(0, 360 * begins + 360, 0), Ease.Linear) } },
        };
        // The wings have opposite signs because they mirror each other. The names must match parts
        // of the bird model.
        var flap = new MotionClip("Flap")
        {
            Curves =
            {
                { Property.Spin.On("wing_left"), (0, 30), (0.14f, -35), (0.28f, 30) },
                { Property.Spin.On("wing_right"), (0, -30), (0.14f, 35), (0.28f, -30) },
            },
        };
        var bird = ModelTree.Read("forest/life", "bird");
        // The distance from the turning holder is the radius of the circle.
        bird.Position = new(-reach, 0, 0);
        bird.Components.Add(new ClipPlayer(flap) { Loops = true });
        return new("Bird's way") { Position = middle, Components = { new ClipPlayer(round) { Loops = true } }, Children = { bird } };
    }

    static SceneObject Owl(Vector3 place)
    {
        MotionClip arrive = new("Arrive") { Curves = { { Property.Scale, (0, new Vector3(0.1f)), (0.5f, Vector3.One, Ease.OutBack) } } };
        // First and last key are equal, since this is the clip that FDGIdleAnimation loops.
        MotionClip doze = new("Doze")
        {
            Curves = { { Property.Turn.On("owl_head"), (0, new Vector3(0, 0, 4)), (1.5f, new Vector3(8, 0, -4)), (3, new Vector3(0, 0, 4)) } },
        };
        MotionClip lookRound = new("Look round")
        {
            Curves =
            {
                {
                    Property.Turn.On("owl_head"), (0, Vector3.Zero), (0.5f, new Vector3(0, 100, 0)), (1.2f, new Vector3(0, 100, 10)),
                    (1.9f, new Vector3(0, -90, 0)), (2.5f, Vector3.Zero)
                },
            },
        };
        // The curve sets the height itself, not a change of it, so it has to start and end at the
        // owl's own height.
        MotionClip hop = new("Hop") { Curves = { { Property.Y, (0, place.Y), (0.2f, place.Y + 0.5f, Ease.OutQuad), (0.4f, place.Y, Ease.InQuad) } } };
        var owl = ModelTree.Read("forest/life", "owl");
        (owl.Position, owl.Turn) = (place, new(0, -28, 0));
        // FDGIdleAnimation fetches this player from the same object, and plays all four clips on
        // it.
        owl.Components.Add(new ClipPlayer());
        owl.Components.Add(new FDGIdleAnimation(arrive, doze, lookRound, hop));
        return owl;
    }
}
