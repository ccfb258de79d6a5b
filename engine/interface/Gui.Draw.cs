/*
 * Turns the pieces that a pass collected into sprites, back to front. Pass calls DrawPieces after
 * the components have run and clears the list afterwards; sort keys in the reused order array pick
 * each piece, and Draw batches it as text, picture or box.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Engine.Interface;

public sealed partial class Gui
{
    /// <summary>High depth first; pieces of one depth in the order in which they were called.</summary>
    void DrawPieces()
    {
        if (order.Length < pieces.Count) order = new long[pieces.Count * 2];
        // Depth sits above 24 bits of index: depth 5 gives 2147483642 there, less than depth 0's
        // 2147483647, so it is drawn earlier, behind. The index keeps call order within a depth,
        // for up to 16,777,216 pieces.
        for (var i = 0; i < pieces.Count; i++) order[i] = (long)int.MaxValue - pieces[i].Depth << 24 | (uint)i;
        Array.Sort(order, 0, pieces.Count);

        var batch = run.Graphics.Gpu!.Sprites;
        foreach (var piece in pieces)
            if (piece.Picture is { } picture) batch.Atlas.Invite(picture);
        run.Graphics.BeginInterface();
        batch.Open(run.Graphics.PixelsToClip, hidden: false);
        for (var i = 0; i < pieces.Count; i++)
        {
            var piece = pieces[(int)(order[i] & 0xFFFFFF)];
            if (piece.Clip != null) batch.Clip(piece.Clip, run.Screen);
            Draw(batch, piece);
            if (piece.Clip != null) batch.Clip(null, run.Screen);
        }
    }

    void Draw(SpriteBatch batch, in GuiPiece piece)
    {
        var sheet = Sheet.OnScreen(piece.Matrix);
        if (piece.Text is { } text)
        {
            // The second row's length is the vertical scale whatever the turn: a quarter turn at
            // double size gives (-2, 0), so 2.
            var scale = new Vector2(piece.Matrix.M21, piece.Matrix.M22).Length();
            batch.AddText(sheet.Moved(piece.Place.Corner), text, piece.Style!, piece.Color, scale * run.Screen.DrawnScale);
        }
        else if (piece.Picture is { } picture)
        {
            var place = Surround.Placed(piece.Place, piece.Matrix);
            if (piece.Part == Area.Whole) run.Graphics.Surround.Offer(picture, place, place, piece.Color);
            batch.Add(picture, sheet, piece.Place, piece.Part, piece.Color.Packed);
        }
        else
        {
            run.Graphics.Surround.Offer(piece.Color, Surround.Placed(piece.Place, piece.Matrix));
            batch.AddRound(sheet, piece.Place, piece.Radius, piece.Color.Packed);
        }
    }
}
