/*
 * Builds what both scenes share: camera, light, stand, wheel and clown. Wheel is called first and
 * its result handed to Make, so that the caller can keep hold of it. A landing dart finds wheel
 * and clown by object name, and the clips find their parts by child name, so WheelFront, Plate and
 * Text must stay as they are.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>The tent with the wheel and the clown before it. Everything is seen straight from the front.</summary>
static class Booth
{
    public const string Model = "darts/booth";

    public const float WheelRadius = 4.05f;

    /// <summary>Width by height: in narrower windows guests and darts wait below the wheel.</summary>
    public const float Narrow = 1.2f;

    /// <summary>
    /// Neighbours stand 2 * 2.85 * sin 22.5° = 2.18 apart and their outer rings reach 0.82 each, so
    /// no spot lies in two targets.
    /// </summary>
    const int Targets = 8;
    const float TargetRadius = 2.85f, Rim = 0.2f;
    const float TargetSize = 1.2f; // times its model's

    static readonly TextStyle words = new(0.62f, Color.White) { Outline = 0.14f, OutlineColor = 0xE0642A };
    static readonly TextStyle cries = new(0.8f, Color.White) { Outline = 0.18f, OutlineColor = Palette.Pink };

    /// <summary>
    /// Smallest first, because CheckHit takes the first ring that is greater than the dart's
    /// distance. The edges come to 0.3, 0.564 and 0.816: a dart at 0.5 gets 200, one at 0.9 misses.
    /// </summary>
    static readonly HitDistance[] rings =
    [
        new(0.25f * TargetSize, 300, "PERFECT!", "effects/star_3"),
        new(0.47f * TargetSize, 200, "GREAT!", "effects/star_2"),
        new(0.68f * TargetSize, 100, "GOOD!", "effects/star_1"),
    ];

    static readonly Color[] lights = [Palette.Yellow, Palette.Pink, 0x5AC8FA, 0x7BE08A];

    static readonly MotionClip wordRises = Rise(0, 0.5f), cryRises = Rise(0.8f, 1.5f); // not over the clown's face

    /// <param name="level">Counted from 1; now and then the booth changes with it.</param>
    public static IEnumerable<SceneObject> Make(SceneObject wheel, Func<int> level)
    {
        var clown = Clown.Make();
        return
        [
            new Costumes(wheel, clown, level).Tent,
            new("Main Camera")
            {
                Tag = "MainCamera",
                Position = new(0, 0, -20),
                Components = { new Camera { Flat = true, Clear = Clear.Depth, Far = 60 }, new FlatLens(), new FillsWindow() },
            },
            new("Light") { Components = { new SceneLight { Floor = -20, ShadowReach = 40, KeyFrom = new(-0.5f, 0.75f, -0.85f) } } },
            Thing("stand", new(0, 0, 1)),
            wheel,
            clown,
        ];
    }

    public static SceneObject Wheel()
    {
        // The collider reaches 4.05 + 0.2 = 4.25 units; farther out a dart falls instead of
        // sticking.
        var wheel = new SceneObject("WheelFront") { Components = { new BallCollider { Radius = WheelRadius + Rim } }, Children = { Thing("wheel", default) } };
        for (var i = 0; i < Targets; i++)
        {
            // Sine for x and cosine for y count clockwise from the top: i = 0 gives (0, 2.85), i =
            // 2 gives (2.85, 0).
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Targets);
            wheel.Children.Add(Target(new Vector3(sin * TargetRadius, cos * TargetRadius, -0.1f)));
        }
        for (var i = 0; i < 2 * Targets; i++)
        {
            // Bulbs are 22.5° apart and begin half a step in, at 11.25°, so none stands in line
            // with a target at 0°, 45° and so on.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.PI / Targets);
            wheel.Children.Add(new("Bulb")
            {
                Position = new(sin * (WheelRadius - 0.02f), cos * (WheelRadius - 0.02f), -0.32f),
                Components = { new Sprite("darts/bulb") { Size = new(0.3f) }, new DWGAnimateColors(0.6f, 6, lights) },
            });
        }
        return wheel;
    }

    public static SceneObject Thing(string name, Vector3 place)
    {
        var thing = ModelTree.Read(Model, name);
        thing.Position = place;
        return thing;
    }

    static MotionClip Rise(float from, float to) => new("Rise")
    {
        Length = 1.1f,
        Curves =
        {
            { Property.Y.On("Text"), (0, from), (1.1f, to, Ease.OutCubic) },
            {
                Property.Scale.On("Text"), (0, new Vector3(0.2f)), (0.2f, Vector3.One, Ease.OutBack),
                (0.85f, Vector3.One), (1.1f, new Vector3(0.01f), Ease.InBack)
            },
        },
    };

    /// <summary>
    /// A template to copy: the clip moves the child Text, so the copy itself stays where it is put.
    /// Both clips last 1.1 seconds, so one Length serves for the removal.
    /// </summary>
    public static SceneObject Words(string name, string text, bool isCry) => new(name)
    {
        Position = new(0, 0, -5),
        Components = { new ClipPlayer(isCry ? cryRises : wordRises), new RemoveAfterTime(wordRises.Length) },
        Children = { new("Text") { Components = { new TextVisual(text, isCry ? cries : words) { DrawOrder = 5 } } } },
    };

    /// <summary>
    /// TargetSize sits on a child of its own, since the flip clips drive the Plate's scale and
    /// would overwrite it. The glint is beside the plate and so does not turn over with it.
    /// </summary>
    static SceneObject Target(Vector3 place) => new("Target")
    {
        Tag = DWGGameController.Targets,
        Position = place,
        Components = { new ClipPlayer(), new DWGTarget(rings) { BonusEffect = Words("Bonus", "", isCry: false) } },
        Children =
        {
            new("Plate") { Children = { new("Size") { Scale = new(TargetSize), Children = { Thing("target", default) } } } },
            new("Glint")
            {
                Components =
                {
                    new Sprite("darts/bulb") { Size = new(0.2f, 0.12f), Tint = Color.White.Fade(0.6f) },
                    new DWGForcePosition(new(-0.36f, 0.43f, -0.3f)),
                },
            },
        },
    };

    /// <summary>Sees the whole wheel, and in a high window more above and below.</summary>
    sealed class FlatLens : Component
    {
        const float HalfHeight = 4.45f, HalfWidth = 4.5f;
        const float Corners = 6.8f; // half the width that leaves room for the buttons and counters there
        const float HighHalf = 6.5f;

        protected override void SwitchedOn() => LateUpdate();

        protected override void LateUpdate()
        {
            var camera = Get<Camera>();
            // Size is half the height seen, so a half width divided by the aspect gives the Size
            // it needs. At 1.25 that is 6.8 / 1.25 = 5.44; at 16:9 it is 3.83 and HalfHeight wins;
            // at 0.6 it is 4.5 / 0.6 = 7.5.
            camera.Size = camera.Aspect < Narrow ? MathF.Max(HighHalf, HalfWidth / camera.Aspect) : MathF.Max(HalfHeight, Corners / camera.Aspect);
        }
    }
}
