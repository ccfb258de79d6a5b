/*
 * Sets up a small stormy landscape to show the scenery helpers at work. The cars, the light, the
 * rain and the camera are made first, as other components hold references to them: the camera
 * follows the cars and is given the rain, and both flashes are given the camera and the light. The
 * same objects are then returned as the scene, together with trees, floor and flashes.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Helpers;

/// <summary>The frame's scenery helpers: a camera that circles one of three cars, in rain and lightning, among trees that face it.</summary>
sealed class StormScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        SceneObject[] cars =
        [
            Car(Palette.Pink, -4, new SimpleTurn()),
            Car(Palette.Yellow, 0, new SetLocalRoatation { Q = new(0, 30, 0) }),
            Car(Palette.Blue, 4, new NightWitch()),
        ];
        var light = new SceneObject("Light") { Components = { new SceneLight() } };
        var rain = new SceneObject("Rain")
        {
            Position = new(0, 7, 0),
            Components =
            {
                new Particles
                {
                    // Drops start at rest and only gravity moves them: from y 7 they reach y 0
                    // after the root of 2 * 7 / 14, which is 1 second.
                    Rate = 300, Most = 500, Size = 0.06f,
                    Source = Source.Box, SourceSize = new(16, 0.1f, 16), Speed = 0, Gravity = new(0, -14, 0),
                },
            },
        };
        var camera = new SceneObject("Main Camera")
        {
            Components =
            {
                new Camera { Background = 0x6F86A8 }, new CamSmoothFollow { CarList = cars, showNo = 1 }, new UpdateRainPosition { rainObj = rain },
            },
        };
        return
        [
            camera, light, rain, .. cars, .. Enumerable.Range(0, 8).Select(Tree),
            new("Floor") { Components = { new MeshVisual(Toy.Floor(200, 200), new Material(0x69CB80)) } },
            new("Flash") { Components = { new Sprite("ui/star") { Size = new(9) }, new LightningStrike { playerObj = camera, mainLight = light } } },
            new("Far flash") { Components = { new Sprite("ui/star") { Size = new(5) }, new LightningStrike2 { playerObj = camera, mainLight = light } } },
        ];
    }

    /// <summary>
    /// The turning part comes from the caller, so that each car can show a different helper.
    /// </summary>
    static SceneObject Car(Color color, float x, Component turn) =>
        new("Car") { Position = new(x, 0.4f, 0), Components = { new MeshVisual(Toy.Box(new System.Numerics.Vector3(1, 0.8f, 2)), new Material(color)), turn } };

    /// <summary>
    /// Eight trees stand 45 degrees apart on a circle of radius 16: tree 0 at x 16, z 0 and tree 2
    /// at x 0, z 16.
    /// </summary>
    static SceneObject Tree(int i) => new("Tree")
    {
        Position = new(16 * MathF.Cos(i * MathF.Tau / 8), 1.5f, 16 * MathF.Sin(i * MathF.Tau / 8)),
        Components = { new Sprite("backgrounds/cloud_0") { Size = new(4, 3), Tint = Palette.Green }, new BillboardLaub() },
    };
}
