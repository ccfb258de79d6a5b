using System.Drawing;
using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub.Painting;

/// <summary>On the paper's picture: lets every finger paint with the tool and the paint that were chosen.</summary>
public sealed class Easel : Component
{
    const int MostFingers = 10;
    const int Patience = 4; // touches of the paper
    const float ThinRadius = 7, MediumRadius = 20, ThickRadius = 46, EraserRadius = 40; // pixels of the paper

    /// <summary>Pixels an update at which the brush is heard loudest.</summary>
    const float BriskStroke = 25;

    static readonly int[] offers = [6, 1, 4]; // blue, red, green
    static readonly Rectangle whole = new(0, 0, Paper.Width, Paper.Height);

    readonly Outlines[] outlines =
        [.. Album.Sheets.Select(static (name, sheet) => sheet == Album.Blank ? Outlines.None : Run.Content.Get<Outlines>(name))];

    readonly Clip[] notes = [.. Enumerable.Range(0, Palette.Paints).Select(static note => Run.Content.Get<Clip>($"effects/paint_{note}"))];
    readonly Clip pour = Run.Content.Get<Clip>("effects/pour"), touch = Run.Content.Get<Clip>("effects/tap_soft");
    readonly Stroke?[] strokes = new Stroke?[MostFingers];

    /// <summary>Fingers that came down on no button and have not reached the paper yet.</summary>
    readonly bool[] isOnItsWay = new bool[MostFingers];

    readonly History history = new();
    int touches; // with the same paint

    public Easel() => Picture = new(Paper);

    public Paper Paper { get; } = new();
    public PaperPicture Picture { get; }

    /// <summary>The rustle of the brush; it loops.</summary>
    public required AudioSource Rustle { get; init; }

    public bool CanUndo => history.CanUndo;

    /// <summary>Something was painted since the page was opened.</summary>
    public bool WasUsed { get; private set; }

    /// <summary>For a child that goes on and on with the first paints: another one, for some touches; then it is left alone for twice as many.</summary>
    public int? Offer
    {
        get
        {
            if (touches / Patience % 3 != 1 || Album.Choices >= offers.Length) return null;
            var paint = offers[Album.Choices];
            return paint == Album.Paint ? offers[0] : paint;
        }
    }

    static Album Album => Album.OfRun;

    public void Choose(int paint)
    {
        Album.Paint = paint;
        Album.Choices++;
        touches = 0;
        if (Album.Tool == Tool.Eraser) Album.Tool = Album.UsualTool;
        Run.Sound.PlayOnce(notes[paint - 1]);
    }

    public void Open(int sheet)
    {
        if (sheet == Album.Sheet) return;
        Album.Sheet = sheet;
        Album.Tool = Album.UsualTool;
        Paper.Take(Album.Take(sheet), outlines[sheet]);
        history.Forget();
        ShowAll();
    }

    public void Undo()
    {
        history.Undo(Paper.Dabs);
        ShowAll();
    }

    /// <summary>The same sheet without paint. A slip of the finger can be undone.</summary>
    public void Fresh()
    {
        if (Paper.IsBare) return;
        history.Remember(Paper.Dabs);
        Array.Clear(Paper.Dabs);
        ShowAll();
    }

    protected override void Wake()
    {
        Paper.Take(Album.Take(Album.Sheet), outlines[Album.Sheet]);
        Picture.Show(whole);
    }

    protected override void WhenRemoved() => Album.PutAway(Paper.Dabs);

    protected override void SwitchedOff()
    {
        Array.Clear(strokes);
        Array.Clear(isOnItsWay);
        Rustle.Volume = 0;
    }

    protected override void LateUpdate()
    {
        var speed = 0f;
        foreach (var finger in Run.Input.Fingers)
        {
            var hasBegun = finger.Phase == FingerPhase.Began;
            if (hasBegun) Land(finger);
            if (isOnItsWay[finger.Number]) Approach(finger);
            if (strokes[finger.Number] is not { } stroke) continue;
            if (hasBegun || finger.Delta != Vector2.Zero) Picture.Show(stroke.Reach(OnPaper(finger.Position), Paper));
            strokes[finger.Number] = finger.IsDown ? stroke : null;
            speed += finger.Delta.Length();
        }
        Rustle.Volume = float.Lerp(Rustle.Volume, Math.Min(1, speed / BriskStroke), 0.3f);
        Picture.Update();
    }

    void Land(Finger finger)
    {
        strokes[finger.Number] = null;
        isOnItsWay[finger.Number] = !Run.Interface.Has(finger);
    }

    /// <summary>Small hands often begin beside the paper: they paint from where they come onto it.</summary>
    void Approach(Finger finger)
    {
        var now = OnPaper(finger.Position);
        var before = OnPaper(finger.Phase == FingerPhase.Began ? finger.StartPosition : finger.Position - finger.Delta);
        if (!IsOnPaper(before) && !IsOnPaper(now)) return;
        isOnItsWay[finger.Number] = false;
        (WasUsed, touches) = (true, touches + 1);
        if (Album.Tool == Tool.Bucket)
        {
            Pour(IsOnPaper(before) ? before : now);
            return;
        }

        // What several fingers paint together is undone together.
        if (Array.TrueForAll(strokes, static stroke => stroke == null)) history.Remember(Paper.Dabs);
        var isEraser = Album.Tool == Tool.Eraser;
        strokes[finger.Number] = new(before, RadiusOf(Album.Tool), isEraser ? Palette.Paper : Album.Paint);
        Run.Sound.PlayOnce(isEraser ? touch : notes[Album.Paint - 1], 0.5f);
    }

    void Pour(Vector2 at)
    {
        Run.Sound.PlayOnce(notes[Album.Paint - 1], 0.5f);
        Get<Splashes>().Throw(at, Palette.Colors[Album.Paint]);
        if (Paper.PlaceToPour(at, Album.Paint) is not { } place) return;
        history.Remember(Paper.Dabs);
        Picture.Spread(Paper.Fill(place, Album.Paint), at);
        Run.Sound.PlayOnce(pour);
    }

    void ShowAll()
    {
        Array.Clear(strokes);
        Picture.Spread(whole, new Vector2(Paper.Width, Paper.Height) / 2);
    }

    Vector2 OnPaper(Vector2 finger) => Get<Image>().Pane.From(new(finger.X, Run.Screen.Height - finger.Y));

    static bool IsOnPaper(Vector2 point) => whole.Contains((int)point.X, (int)point.Y);

    static float RadiusOf(Tool tool) => tool switch
    {
        Tool.Thin => ThinRadius,
        Tool.Medium => MediumRadius,
        Tool.Thick => ThickRadius,
        _ => EraserRadius,
    };
}
