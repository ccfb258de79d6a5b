using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>A sky seen from above: far below lie clouds, stars and planets. Each level has its own; the pages have the first one.</summary>
static class Space
{
    /// <summary>Height of the camera over the field, and degrees that it sees in a wide window.</summary>
    const float Eye = 12, View = 36.87f;

    const float Bottom = -42;

    static readonly Color[] depths = [0x5A63C4, 0xA8608E, 0x3C83A4];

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
        Components = { camera, new Lens(View) { Narrow = 1.1f }, new FillsWindow() },
    };

    public static IEnumerable<SceneObject> Sky(int level = 1) =>
    [
        new("Light") { Components = { Light(depths[level - 1]) } },
        new("Clouds")
        {
            Position = new(0, Bottom, 0),
            Turn = new(90, 0, 0),
            Components = { new Sprite($"shooter/sky_{level}") { Size = new(150, 100), DrawOrder = -1000 } },
        },
        Moving("stars_far", new(0, -34, 0), 1.2f, new Stars { Speed = 0.25f }),
        Moving("stars_near", new(0, -12, 0), 1, new Stars { Speed = 0.5f }),
        .. Far(level),
        Moving("comet", new(0, -20, 0), 0.9f, new Comet()),
    ];

    static SceneLight Light(Color depth) => new()
    {
        KeyFrom = new(-0.5f, 0.8f, 0.5f), FillFrom = new(0.9f, 0.3f, -0.4f), Key = new(1.02f, 0.96f, 0.9f), Sky = new(0.36f, 0.36f, 0.5f), Ground = new(0.3f, 0.28f, 0.42f),
        Floor = -1000, ShadowsFrom = Quality.High, FogStart = 16, FogEnd = 70, Fog = depth,
    };

    /// <summary>Planets that nobody takes for something to hit: pale and blurred.</summary>
    static SceneObject[] Far(int level) => level switch
    {
        1 => [Blurred("rings", new(-9, -26, 9.5f), 10, Color.White), Blurred("moon", new(18, -26, -5), 6, Color.White), Moving("galaxy", new(-16, -38, -9), 7.5f, new SpinObject(new(0, 0, 5)))],
        2 => [Blurred("stripes", new(15, -30, 6), 11, 0xFFD9A0), Blurred("stripes", new(-17, -34, -4), 5, 0xFFB3C8), Blurred("rings", new(-5, -38, -12), 6, 0xFFE8D0)],
        _ => [Blurred("stripes", new(-16, -30, -6), 10, 0xA6F0D0), Blurred("moon", new(15, -28, 8), 6, 0xE0FFF0), Moving("galaxy", new(9, -38, -10), 9, new SpinObject(new(0, 0, -5)))],
    };

    static SceneObject Blurred(string picture, Vector3 at, float size, Color tint) => new(picture)
    {
        Position = at, Turn = new(90, 0, 0),
        Components = { new Sprite("shooter/" + picture) { Size = new(size), Tint = tint.Fade(0.55f), DrawOrder = -900 }, new Drift(0.05f + size / 200) },
    };

    static SceneObject Moving(string toy, Vector3 at, float size, Component moves)
    {
        var made = Lying(toy, size);
        made.Position = at;
        made.Components.Add(moves);
        return made;
    }
}
