/*
 * Paints fading rings into a small glowing texture that lies over the well. Begin adds a ring
 * unless the last one is too recent; Update ages the rings, drops those that are over and has
 * Paint work out every point anew from the rest.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Rings of light run over the hollows of the well from where something has happened.</summary>
sealed class Ripples : Component
{
    const int Finer = 2; // points of light a cell
    const float Speed = 13, Width = 1.3f, Lasts = 0.8f; // cells a second, cells, seconds
    const float Strength = 0.28f; // of white
    const float Pause = 0.45f, PartyPause = 1; // seconds from one to the next: more would flicker

    static readonly Color[] colors = [0x8AD8FF, 0xFFC6DC, 0xFFE27A, 0xB6F5A8];

    readonly List<(Vector2 From, float Age, Color Color)> rings = [];

    /// <summary>
    /// The pivot lies half a cell in, so that whole numbers are the middles of cells, as in Paint.
    /// </summary>
    readonly Sprite light = new(Texture.Plain(Color.Black, Finer * Grid.cols, Finer * Grid.rows))
    {
        Size = new(Grid.cols, Grid.rows), Pivot = new(0.5f / Grid.cols, 0.5f / Grid.rows), Glows = true, DrawOrder = Layers.Ripples, Enabled = false,
    };

    float next;

    /// <param name="place">In cells.</param>
    public void Begin(Vector2 place, Color color)
    {
        if (next > 0) return;
        next = Pause;
        rings.Add((place, 0, color));
    }

    protected override void Wake() => Object.Add(light);

    protected override void Update()
    {
        next -= Time.Delta;
        // The countdown runs on below zero: at 0.45 - 1 = -0.55 a full second has passed since the
        // last ring.
        if (Board.main.IsParty && next < Pause - PartyPause) Begin(new(Random.Next(Grid.cols), Random.Next(Grid.rows / 3, Grid.rows)), Random.Pick(colors));
        // Counted before old rings go: after the last one Paint runs once more and leaves the
        // texture black.
        light.Enabled = rings.Count > 0;
        if (rings.Count == 0) return;
        for (var i = 0; i < rings.Count; i++) rings[i] = rings[i] with { Age = rings[i].Age + Time.Delta };
        rings.RemoveAll(static ring => ring.Age >= Lasts);
        Paint(light.Picture!.Update());
    }

    void Paint(Span<uint> points)
    {
        for (var i = 0; i < points.Length; i++)
        {
            // From point to cell: columns 0 and 1 lie at -0.25 and 0.25, both in cell 0.
            var at = (new Vector2(i % (Finer * Grid.cols), i / (Finer * Grid.cols)) + new Vector2(0.5f)) / Finer - new Vector2(0.5f);
            var sum = Vector3.Zero;
            foreach (var (from, age, color) in rings)
            {
                // Distance from the ring's crest in widths, negative inside it; beyond 2 the light
                // is under 2 percent and is skipped.
                var off = (Vector2.Distance(at, from) - Speed * age) / Width;
                if (Math.Abs(off) < 2) sum += new Vector3(color.R, color.G, color.B) * (Strength * (1 - age / Lasts) * MathF.Exp(-off * off));
            }
            // Where rings overlap they get no brighter than Strength, and rows out of sight stay
            // dark.
            sum = Vector3.Min(sum, new(Strength)) * Board.main.Sight.Shown(at.Y);
            points[i] = new Color(sum.X, sum.Y, sum.Z).Packed;
        }
    }
}
