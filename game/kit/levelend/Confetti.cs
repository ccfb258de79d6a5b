/*
 * Draws 70 tumbling bits of paper in each frame. Nothing is stored per bit: its place, turn, cell
 * and colour follow from its number and the time since the element was switched on, so switching
 * it on again starts the rain anew.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Kit;

/// <summary>Bits of paper that rain over a page.</summary>
public sealed class Confetti : Element
{
    const int Count = 70;
    const float FallTime = 4.5f, Sway = 60, Size = 64;

    static readonly Color[] colors = [0xFFC21A, 0xF2548B, 0x3DBB5E, 0x2F80ED, 0xFFFFFF];

    readonly Texture paper = Run.Content.Get<Texture>("party/confetti");
    float began;

    protected override void SwitchedOn() => began = Run.Interface.Now;

    protected override void Draw(SpriteBatch batch)
    {
        for (var i = 0; i < Count; i++)
        {
            // Each bit has its own column, pace and turn; the golden ratio spreads them evenly.
            var own = i * 0.618f % 1;
            // Falls last from 3.15 to just under 5.85 seconds. Bit 1 has a pace of 0.618, hence
            // 4.82 seconds, and its offset of 0.37 delays it by about 1.8.
            var fall = (Run.Interface.Now - began) / (FallTime * (0.7f + 0.6f * own)) - i * 0.37f % 1;
            // Still negative means its first fall has not begun; later falls wrap round to the
            // top.
            if (fall < 0) continue;
            fall %= 1;
            var turn = fall * 14 + i;
            // From one size above the pane to one below it, so that bits do not pop in or vanish
            // in view.
            var at = new Vector2(i * 0.754f % 1 * Pane.Size.X + Sway * MathF.Sin(turn * 0.7f), -Size + fall * (Pane.Size.Y + 2 * Size));
            // Squeezing the height by a cosine makes the flat paper seem to flip over.
            var place = Matrix3x2.CreateScale(1, MathF.Cos(turn)) * Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(at) * Pane.ToPicture;
            // The texture is read as two by two cells: bit 6 takes the left column and the second
            // row.
            var cell = new Area(i % 2 * 0.5f, i / 2 % 2 * 0.5f, 0.5f, 0.5f);
            batch.Add(paper, Sheet.OnScreen(place), new(-Size / 2, -Size / 2, Size, Size), cell, Pane.Paint(colors[i % colors.Length]));
        }
    }
}
