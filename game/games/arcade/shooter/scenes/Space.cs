using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The evening sky seen from above: far below lie clouds, stars and planets. The same for all scenes of the game.</summary>
static class Space
{
    /// <summary>Height of the camera over the field, and degrees that it sees in a wide window.</summary>
    const float Eye = 15.6f, View = 36.87f;

    const float Bottom = -42;

    static SceneLight Light() => new()
    {
        KeyFrom = new(-0.5f, 0.8f, 0.5f), FillFrom = new(0.9f, 0.3f, -0.4f), Key = new(1.02f, 0.96f, 0.9f), Sky = new(0.36f, 0.36f, 0.5f), Ground = new(0.3f, 0.28f, 0.42f),
        Floor = -1000, ShadowsFrom = Quality.High, FogStart = 20, FogEnd = 88, Fog = 0x5A63C4,
    };

    public static SceneObject Toy(string name) => ModelTree.Read("shooter/toys", name);

    /// <summary>Toys are made standing; here they lie on their backs and look up.</summary>
    public static SceneObject Lying(string name, float size = 1)
    {
        var toy = Toy(name);
        (toy.Turn, toy.Scale) = (new(90, 0, 0), new(size));
        return toy;
    }

    public static SceneObject MainCamera(Camera camera) => new("Main Camera")
    {
        Position = new(0, Eye, 0),
        Turn = new(90, 0, 0),
        Components = { camera, new Lens(View), new FillsWindow() },
    };

    public static SceneObject[] Sky() =>
    [
        new("Light") { Components = { Light() } },
        new("Clouds")
        {
            Position = new(0, Bottom, 0),
            Turn = new(90, 0, 0),
            Components = { new Sprite("shooter/sky") { Size = new(150, 100), DrawOrder = -1000 } },
        },
        Far("stars_far", new(0, -34, 0), 1.2f, new Stars { Speed = 0.25f }),
        Far("stars_near", new(0, -12, 0), 1, new Stars { Speed = 0.5f }),
        Far("galaxy", new(17, -38, -9), 7.5f, new SpinObject(new(0, 0, 5))),
        Far("far_rings", new(-11, -26, 10.5f), 3.2f, new Drift(0.05f)),
        Far("far_mint", new(23, -30, -2.5f), 3.2f, new Drift(0.07f)),
        Far("far_lilac", new(13, -36, 14), 2.6f, new Drift(0.09f)),
        Far("moon", new(-21, -26, -2), 2.8f, new Drift(0.06f)),
        Far("comet", new(0, -20, 0), 0.9f, new Comet()),
    ];

    static SceneObject Far(string toy, Vector3 at, float size, Component moves)
    {
        var made = Lying(toy, size);
        made.Position = at;
        made.Components.Add(moves);
        return made;
    }
}
