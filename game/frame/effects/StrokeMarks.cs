using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Frame;

/// <summary>What is seen of a stroke beside the hand that draws it: the finger presses, leaves dots on its way, and lets go with a pop.</summary>
/// <param name="Size">1 for a hand of the usual size.</param>
readonly record struct StrokeMarks(SpriteBatch Batch, Pane Pane, float Presence, float Size)
{
    const float Dot = 13, Gap = 44, Rim = 5; // canvas units, as all lengths here
    const float Behind = 58; // what is drawn along stays free
    const int FewestDots = 3;
    const float Wave = 105, Flight = 125;
    const int Drops = 10, Beads = 16;
    const float Bead = 17, Ring = 140;

    /// <param name="part">0 when the finger touches, 1 when the wave has gone.</param>
    public void Press(Vector2 at, float part)
    {
        if (part is > 0 and < 1) Disc(at, Wave * Ease.OutCubic.At(part), Palette.Yellow.Fade(0.8f * (1 - part)));
    }

    /// <summary>A ring of beads round what is touched; one after another lights up for as long as the finger stays down.</summary>
    /// <param name="part">0 when it has touched, 1 in the end.</param>
    public void Hold(Vector2 at, float part)
    {
        for (var i = 0; i < Beads; i++)
        {
            var (x, y) = MathF.SinCos(MathF.Tau * i / Beads);
            var place = at + new Vector2(x, -y) * Ring * Size * Pane.Pixels;
            var isLit = i < Beads * part;
            Disc(place, isLit ? Bead + Rim : Dot, Color.White);
            if (isLit) Disc(place, Bead, Palette.Orange);
        }
    }

    /// <param name="tip">Where the finger is by now.</param>
    public void Way(Vector2 from, Vector2 to, Vector2 tip)
    {
        var (length, gap) = (Vector2.Distance(from, to), Gap * Size * Pane.Pixels);
        var dots = Math.Max(FewestDots, (int)(length / gap));
        var radius = Dot * Math.Min(1, length / dots / gap);
        for (var i = 0; i < dots; i++)
        {
            var at = Vector2.Lerp(from, to, i / (float)dots);
            if (Vector2.Distance(from, at) < Vector2.Distance(from, tip) - Behind * Pane.Pixels) RimmedDot(at, radius);
        }
    }

    /// <param name="part">0 when the finger lets go, 1 when all has flown.</param>
    public void Pop(Vector2 at, float part)
    {
        if (part is <= 0 or >= 1) return;
        var reach = Flight * Size * Pane.Pixels * float.Lerp(0.3f, 1, Ease.OutCubic.At(part));
        for (var i = 0; i < Drops; i++)
        {
            var (y, x) = MathF.SinCos(MathF.Tau * i / Drops);
            RimmedDot(at + new Vector2(x, y) * reach, 1.3f * Dot * (1 - part));
        }
    }

    void RimmedDot(Vector2 at, float radius)
    {
        Disc(at, radius + Rim, Palette.Blue);
        Disc(at, radius, Color.White);
    }

    void Disc(Vector2 at, float radius, Color color)
    {
        radius *= Size * Pane.Pixels;
        var area = new Area(at.X - radius, at.Y - radius, 2 * radius, 2 * radius);
        Batch.AddRound(Sheet.OnScreen(Matrix3x2.Identity), area, radius, Pane.Paint(color.Fade(color.A * Presence)));
    }
}
