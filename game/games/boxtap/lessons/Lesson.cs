using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The first three levels: a few boxes on a piece of furniture, of which one is the right one to tap.</summary>
/// <param name="Rows">See <see cref="Heap"/>.</param>
/// <param name="Best">The box with the most neighbours, counted from the bottom left.</param>
/// <param name="Enough">So many must burst together.</param>
sealed record Lesson(int Number, string[] Rows, int Best, int Enough, float Width, float Height)
{
    static readonly Lesson[] all =
    [
        new(1, ["ypppb"], Best: 2, Enough: 3, Width: 4.7f, Height: 2.2f),                    // the middle of a row
        new(2, ["bpy", "gpb", "ypg"], Best: 4, Enough: 3, Width: 2.9f, Height: 1.6f),        // rows can stand, too
        new(3, ["gpb", "ypppg"], Best: 2, Enough: 4, Width: 4.7f, Height: 1.9f),             // more neighbours, more points
    ];

    public static IEnumerable<SceneObject> Containers() => all.Select(static lesson => new SceneObject("Container" + lesson.Number)
    {
        Tag = switchContainers.Tag + lesson.Number,
        Components = { new LessonField(lesson.Rows, lesson.Height, lesson.Best, lesson.Enough), new Halos() },
    });

    public static IEnumerable<SceneObject> Furniture() => all.Select(static lesson => lesson.Table());

    SceneObject Table()
    {
        const float thick = 0.34f, leg = 0.62f;
        var table = new SceneObject("Furniture" + Number)
        {
            Active = false,
            Position = new(Jar.Middle, Height - thick / 2, 0),
            Components = { new BoxCollider { Size = new(Width, thick, 4), Friction = 0.8f } },
            Children = { new("Top") { Components = { new MeshVisual(Toy.Box(new Vector3(Width, thick, 1.1f), 0.14f), new Material(0xE8B878)) } } },
        };
        var blocks = (int)MathF.Round((Height - thick) / leg);
        var size = (Height - thick) / blocks;
        Color[] colors = [0xFFF6E3, 0x9FD4E8];
        for (var side = -1; side <= 1; side += 2)
            for (var i = 0; i < blocks; i++)
                table.Children.Add(new SceneObject("Leg")
                {
                    Position = new(side * (Width / 2 - leg / 2 - 0.12f), -thick / 2 - (i + 0.5f) * size, 0.05f),
                    Components = { new MeshVisual(Toy.Box(new Vector3(leg, size, 0.8f), 0.1f), new Material(colors[i % 2])) },
                });
        return table;
    }
}
