using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// Sprites whose corners were worked out while a camera collected them, one after the other as they lie in memory.
/// Drawing them in their order only copies; with thousands of sprites that takes half the time.
/// </summary>
sealed class ReadyPieces(SpriteBatch batch) : Visual
{
    Piece[] pieces = new Piece[256];
    int count;

    protected internal override Sphere Bounds => Sphere.Everywhere;

    public void Clear() => count = 0;

    /// <summary>Keeps a piece and returns its number.</summary>
    public int Add(uint texture, Vector3 topLeft, Vector3 right, Vector3 down, in Area part, uint color)
    {
        if (count == pieces.Length) Array.Resize(ref pieces, count * 2);
        ref var piece = ref pieces[count];
        piece.Texture = texture;
        piece.TopLeft = new(topLeft, part.X, part.Y, color);
        piece.TopRight = new(topLeft + right, part.X + part.Width, part.Y, color);
        piece.BottomLeft = new(topLeft + down, part.X, part.Y + part.Height, color);
        piece.BottomRight = new(topLeft + right + down, part.X + part.Width, part.Y + part.Height, color);
        return count++;
    }

    protected internal override void Draw(View view, int part)
    {
        batch.Open(view);
        ref var piece = ref pieces[part];
        var next = batch.Next(piece.Texture);
        next[0] = piece.TopLeft;
        next[1] = piece.TopRight;
        next[2] = piece.BottomLeft;
        next[3] = piece.BottomRight;
    }

    struct Piece
    {
        public Corner TopLeft, TopRight, BottomLeft, BottomRight;
        public uint Texture;
    }
}
