using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>A figure on the sheet.</summary>
public sealed class Shape(Figure figure) : Component
{
    const float PictureSize = 9.4f;
    const float Finished = 0.82f, Down = 0.75f; // its size below its stars, and how far it moves
    const float Pale = 0.32f, Strong = 0.65f; // opacity of the picture below the lines, before the first and after the last one

    static readonly MotionClip sways = new("Sways") { Curves = { { Property.Spin, (0, 0), (0.8f, 3), (2.4f, -3), (3.2f, 0) } } };

    /// <summary>The thread of each world, and its first colour where it comes twice.</summary>
    static readonly (Color Once, Color First)[] threads = [(Palette.Blue, 0x8FC4FF), (Palette.Pink, 0xFFB3CC), (Palette.Violet, 0xC3A8F5)];

    /// <summary>Dots tell when they were visited, instead of only where the path began.</summary>
    public bool useNumbers;

    /// <summary>The number of the dot that was visited last.</summary>
    public int counter;

    public Figure Figure => figure;
    public required Dot[] Dots;
    public required Line[] Lines;

    public static SceneObject Make(Figure figure, int world)
    {
        var (once, first) = threads[(world - 1) % threads.Length];
        var size = figure.PegSize;
        var dots = figure.Dots.Select((at, i) => Dot.Make(i, at, size)).ToArray();
        var lines = figure.Lines.Select(line => Line.Make(line, figure, line.Times == 1 ? [once] : [first, once])).ToArray();
        var shape = new Shape(figure)
        {
            Dots = [.. dots.Select(static dot => dot.Get<Dot>())], Lines = [.. lines.Select(static line => line.Get<Line>())],
        };
        var picture = new Sprite("connectdots/" + figure.Name) { Size = new(PictureSize), DrawOrder = 5 };
        return new("Shape") { Components = { shape, picture, new ClipPlayer { Clip = sways, Loops = true, PlaysAtOnce = false } }, Children = { lines, dots } };
    }

    /// <summary>As nobody has drawn it yet.</summary>
    public void Clear()
    {
        counter = 0;
        foreach (var line in Lines) line.SetInitialColor();
        ShowPicture(0);
        foreach (var dot in Dots) dot.Show("");
    }

    /// <summary>The path has run along a line, and the whole thing can be seen a little better.</summary>
    /// <param name="run">Of this line, from 1.</param>
    /// <param name="done">The part of the figure that is drawn, 0 to 1.</param>
    public void ShowRun(int line, int run, float done)
    {
        Lines[line].SetConnectColor(run - 1);
        ShowPicture(done);
    }

    /// <summary>A dot becomes the end of the path.</summary>
    public void Visit(Dot dot)
    {
        counter++;
        if (useNumbers) dot.Show(counter.ToString());
        else if (counter == 1) dot.Show("S");
        dot.Bounce();
    }

    /// <summary>It is finished: only the whole thing is left, in its full colours, and leaves room for its stars.</summary>
    public void ComeAlive()
    {
        Object.ScaleTo(1.06f, 0.25f, Ease.OutSine).WhenDone(() =>
        {
            foreach (var part in Object.Children) part.Active = false;
            Get<Sprite>().Tint = Color.White;
            Get<ClipPlayer>().Play();
        }).Then(Object.ScaleTo(Finished, 0.45f, Ease.OutBack)).With(Object.MoveTo(new(0, -Down, 0), 0.45f));
    }

    void ShowPicture(float done) => Get<Sprite>().Tint = Color.White.Fade(float.Lerp(Pale, Strong, done));
}
