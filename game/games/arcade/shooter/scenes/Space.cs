using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>A painted sky, and the stars and planets that float before it. Each level has its own; the pages have the first one.</summary>
static class Space
{
    /// <summary>Height of the camera over the field, and degrees that it sees in a wide window.</summary>
    const float Eye = 12, View = 36.87f;

    /// <summary>The colour out of which things rise.</summary>
    static readonly Color[] depths = [0x5A72D2, 0x7A56BC, 0x3A8CAA];

    public static SceneObject Toy(string name) => ModelTree.Read("shooter/toys", name);

    /// <summary>Toys are made standing; here they lie on their backs and look up.</summary>
    public static SceneObject Lying(string name, float size = 1)
    {
        var toy = Toy(name);
        (toy.Turn, toy.Scale) = (new(90, 0, 0), new(size));
        return toy;
    }

    public static SceneObject MainCamera(out Camera camera) => new("Main Camera")
    {
        Position = new(0, Eye, 0),
        Turn = new(90, 0, 0),
        Components = { (camera = new() { Far = 80, Clear = Clear.Depth }), new Lens(View) { Narrow = 1.1f }, new FillsWindow() },
    };

    public static IEnumerable<SceneObject> Sky(int level = 1) =>
    [
        new("Light") { Components = { Light(depths[level - 1]) } },
        PaintedRoom.Backdrop($"shooter/sky_{level}", out _),
        Moving("stars_far", new(0, -34, 0), 1.2f, new Stars { Speed = 0.25f }),
        Moving("stars_near", new(0, -32, 0), 1.5f, new Stars { Speed = 0.5f }),
        .. Far(level),
        Moving("comet", new(0, -20, 0), 0.9f, new Comet()),
    ];

    static SceneLight Light(Color depth) => new()
    {
        KeyFrom = new(-0.5f, 0.8f, 0.5f), FillFrom = new(0.9f, 0.3f, -0.4f), Key = new(1.02f, 0.96f, 0.9f),
        Sky = new(0.36f, 0.36f, 0.5f), Ground = new(0.3f, 0.28f, 0.42f),
        Floor = -1000, ShadowsFrom = Quality.High, FogStart = 16, FogEnd = 70, Fog = depth,
    };

    /// <summary>Planets that nobody takes for something to hit: large, pale and without a face.</summary>
    static SceneObject[] Far(int level) => level switch
    {
        1 =>
        [
            Planet("stripes", new(15.5f, -28, 7), 12, 0x9F96E8), Planet("moon", new(-17.5f, -26, 0.5f), 5.5f, 0xE6DEE6),
            Moving("galaxy", new(14, -38, -1), 7, new SpinObject(new(0, 0, 5))),
        ],
        2 =>
        [
            Planet("stripes", new(15, -30, 6), 11, 0xC69ADF), Planet("stripes", new(-17, -34, -2), 5, 0xE3A6CB),
            Planet("moon", new(-2, -38, 9), 5.5f, 0xE8D4F4),
        ],
        _ =>
        [
            Planet("stripes", new(-16, -30, -2), 9, 0x83D0C2), Planet("moon", new(15, -28, 8), 6, 0xD2E8DC),
            Moving("galaxy", new(5, -38, 7), 8, new SpinObject(new(0, 0, -5))),
        ],
    };

    static SceneObject Planet(string picture, Vector3 at, float size, Color tint) => new(picture)
    {
        Position = at, Turn = new(90, 0, 0),
        Components = { new Sprite("shooter/" + picture) { Size = new(size), Tint = tint, DrawOrder = -900 }, new Drift(0.05f + size / 200) },
    };

    static SceneObject Moving(string toy, Vector3 at, float size, Component moves)
    {
        var made = Lying(toy, size);
        made.Position = at;
        made.Components.Add(moves);
        return made;
    }
}
