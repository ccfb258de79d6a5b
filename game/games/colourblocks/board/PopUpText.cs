using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// A short text that hops up in a bubble as large as it needs, and soon goes. A new one takes the old one's place, or comes below it if it follows at once.
/// </summary>
public sealed class PopUpText : Element
{
    const float Grows = 0.25f, Stays = 1.3f, Goes = 0.25f, Rise = 16; // seconds, canvas units
    const float AtOnce = 0.2f; // seconds

    /// <summary>The most that a bubble needs, and what its letters and lines take beside a margin; in canvas units.</summary>
    public static readonly Vector2 Largest = new(440, 172);

    static readonly Vector2 letter = new(20, 46), margin = new(90, 36);

    float shownAt = -10, toldAt = -10;

    public static PopUpText main => Scenes.Get<PopUpText>();

    public void Show(string text)
    {
        var (label, follows) = (Get<Label>(), Run.Interface.Now - toldAt < AtOnce);
        toldAt = Run.Interface.Now;
        if (!follows) (label.Text, shownAt) = (text, toldAt);
        else if (!label.Text.Contains(text)) label.Text += "\n" + text;
        var lines = label.Text.Split('\n');
        var size = Vector2.Min(Largest, letter * new Vector2(lines.Max(static line => line.Length), lines.Length) + margin);
        (Get<Place>().Size, Get<Place>().Offset) = (size, new(0, (Largest.Y - size.Y) / 2));
    }

    protected override void Shape(ref Pane pane)
    {
        var age = Run.Interface.Now - shownAt;
        var size = float.Lerp(0.4f, 1, Ease.OutBack.At(Math.Min(1, age / Grows)));
        pane.Scale(size, size);
        pane.Move(new(0, -Rise * age / Stays));
        pane.Opacity *= Math.Clamp((Grows + Stays + Goes - age) / Goes, 0, 1);
    }
}
