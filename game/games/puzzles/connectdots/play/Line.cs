using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>A line of a figure: a pale mark for each time that the path must run here, and thread where it has run.</summary>
public sealed class Line(FigureLine line) : Component
{
    const float Width = 0.25f, Shine = 0.07f, Apart = 0.35f; // of the thread, its highlight, and from one thread to the next

    static readonly Color initialColor = 0xBFAB8C;

    /// <summary>The colour that all threads take with each run.</summary>
    public required Color[] connectColors;

    public static SceneObject Make(FigureLine line, Figure figure, Color[] colors)
    {
        var (from, to) = (figure.Dots[line.First], figure.Dots[line.Second]);
        var item = new SceneObject($"Line {line.First}-{line.Second}") { Components = { new Line(line) { connectColors = colors } } };
        var along = Vector2.Normalize(to - from);
        var across = new Vector2(-along.Y, along.X);
        for (var i = 0; i < line.Times; i++)
        {
            var aside = across * (i - (line.Times - 1) / 2f) * Apart;
            item.Children.Add(new("Thread") { Components = { Stroke(from + aside, to + aside, Width, 10) } });
            var lit = aside + new Vector2(-0.03f, 0.05f);
            item.Children.Add(new("Shine") { Components = { Stroke(from + lit, to + lit, Shine, 11) } });
        }
        return item;
    }

    public void SetInitialColor()
    {
        for (var run = 0; run < line.Times; run++) Paint(run, initialColor, 0);
    }

    /// <param name="colorIndex">The run that has just ended, from 0.</param>
    public void SetConnectColor(int colorIndex)
    {
        for (var run = 0; run <= colorIndex; run++) Paint(run, connectColors[Math.Min(colorIndex, connectColors.Length - 1)], 0.45f);
    }

    void Paint(int run, Color color, float shine)
    {
        Object.Children[2 * run].Get<Engine.Graphics.Line>().Color = color;
        Object.Children[2 * run + 1].Get<Engine.Graphics.Line>().Color = Color.White.Fade(shine);
    }

    static Engine.Graphics.Line Stroke(Vector2 from, Vector2 to, float width, int order) =>
        new() { Points = { new(from, 0), new(to, 0) }, Width = width, DrawOrder = order };
}
