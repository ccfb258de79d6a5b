using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>
/// The first three levels: a few boxes on a table, of which the middle one is the one to tap. Under the table lie some that pay
/// wherever they are tapped, so that nobody is left with nothing.
/// </summary>
/// <param name="Rows">See <see cref="Heap"/>.</param>
/// <param name="Enough">So many bursting together end the lesson.</param>
sealed record Lesson(int Number, string[] Rows, string[] Below, int Enough, float Width)
{
    const float Height = 2.5f;

    static readonly Lesson[] all =
    [
        new(1, ["ypPpb"], Below: ["G", "gg"], Enough: 3, Width: 4.7f),                 // the middle of a row
        new(2, ["bpy", "gPb", "ypg"], Below: ["Y", "yy"], Enough: 3, Width: 3.7f),     // rows can stand, too
        new(3, ["gpy", "ypPpg"], Below: ["Bb", "bb"], Enough: 4, Width: 4.7f),         // more neighbours, more points
    ];

    /// <summary>Only the one that is played has its boxes.</summary>
    public static IEnumerable<SceneObject> Containers(Level level) => all.Select(lesson => new SceneObject("Container" + lesson.Number)
    {
        Tag = switchContainers.Tag + lesson.Number,
        Children = { level.Number == lesson.Number ? [.. Heap.Lay(lesson.Rows, Height), .. Heap.Lay(lesson.Below, 0)] : Array.Empty<SceneObject>() },
    });

    /// <summary>So many boxes that burst together are what this level teaches.</summary>
    public static bool IsLearned(Level level, int count) => level.Group == 1 && all.Any(lesson => lesson.Number == level.InGroup && lesson.Enough == count);

    public static IEnumerable<SceneObject> Furniture() => all.Select(static lesson => lesson.Table());

    SceneObject Table()
    {
        const float thick = 0.34f, leg = 0.62f;
        var table = new SceneObject("Furniture" + Number)
        {
            Active = false,
            Position = new(Vessel.Middle, Height - thick / 2, 0),
            Components = { new BoxCollider { Size = new(Width, thick, 4), Friction = 0.8f } },
            Children = { new("Top") { Components = { new MeshVisual(Toy.Box(new Vector3(Width, thick, 1.1f), 0.14f), new Material(0xD99A55)) } } },
        };
        var blocks = (int)MathF.Round((Height - thick) / leg);
        var size = (Height - thick) / blocks;
        Color[] colors = [0xD99A55, Palette.Wood];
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
