using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>A picture that stands in the world.</summary>
public class Sprite : Visual, ITinted, ITextured
{
    const int LeastPainting = 600; // rows of a picture that may be a whole background

    Color tint = Color.White;
    uint color = uint.MaxValue;
    bool glows;

    public Sprite(Texture? picture = null) => Picture = picture;

    /// <param name="picture">A file of the pictures folder, as "ui/home".</param>
    public Sprite(string picture) : this(Run.Content.Get<Texture>(picture)) { }

    public Texture? Picture { get; set => Exchange(ref field, value); }

    /// <summary>Multiplies the picture's colours; its opacity fades the sprite.</summary>
    public Color Tint
    {
        get => tint;
        set { tint = value; Mix(); }
    }

    /// <summary>Adds its light to what is behind it, as sparks and beams do.</summary>
    public bool Glows
    {
        get => glows;
        set { glows = value; Mix(); }
    }

    /// <summary>How many of the picture's pixels make one unit of the world, unless <see cref="Size"/> is set.</summary>
    public float PixelsPerUnit { get; set; } = 100;

    /// <summary>Width and height in the world; without it they follow from the picture.</summary>
    public Vector2? Size { get; set; }

    /// <summary>The point of the picture that stands on the object, as parts of width and height from the top left.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f);

    public Vector2 TextureOffset { get; set; }
    public Vector2 TextureScale { get; set; } = Vector2.One;

    public bool FlipX { get; set; }

    /// <summary>Columns and rows of a picture that holds several.</summary>
    public (int Columns, int Rows) Sheet { get; set; } = (1, 1);

    /// <summary>Which picture of the <see cref="Sheet"/> is shown, from 0 at the top left.</summary>
    public int Cell { get; set; }

    /// <summary>Nine-slice: thickness, in pixels of the picture, of an edge that keeps its shape when <see cref="Size"/> stretches the rest.</summary>
    public float Edge { get; set; }

    /// <summary>Nothing is drawn within the <see cref="Edge"/>: a large frame costs little where a processor draws.</summary>
    public bool IsHollow { get; set; }

    /// <summary>Width and height before the object's scale.</summary>
    public Vector2 DrawnSize => Size ?? (Picture is { } picture
        ? new Vector2((float)picture.Width / Sheet.Columns, (float)picture.Height / Sheet.Rows) / PixelsPerUnit : Vector2.One);

    protected internal override Sphere Bounds
    {
        get
        {
            var world = Object.ToWorld;
            var size = DrawnSize;
            var right = new Vector3(world.M11, world.M12, world.M13) * size.X;
            var up = new Vector3(world.M21, world.M22, world.M23) * size.Y;
            return new(world.Translation + right * (0.5f - Pivot.X) + up * (Pivot.Y - 0.5f), (right.Length() + up.Length()) / 2);
        }
    }

    protected internal override void Foresee() => Picture?.Appear(isFlat: Edge == 0 && Shown() == Area.Whole);

    protected internal override void Collect(View view)
    {
        if (Picture is not { } picture || color == 0) return;
        var batch = view.Gpu.Sprites;
        batch.Atlas.Invite(picture);
        if (Edge > 0)
        {
            view.AddFlat(this);
            return;
        }
        var world = Object.ToWorld;
        var size = DrawnSize;
        var right = new Vector3(world.M11, world.M12, world.M13) * size.X;
        var down = new Vector3(world.M21, world.M22, world.M23) * -size.Y;
        var corner = world.Translation - right * Pivot.X - down * Pivot.Y;
        var part = Shown();
        if (picture.Height >= LeastPainting && part == Area.Whole) GoOnBeside(view, picture, corner, corner + right + down);
        var texture = batch.Locate(picture, ref part);
        view.AddFlat(batch.Ready, batch.Ready.Add(texture, corner, right, down, part, color), corner + (right + down) / 2, DrawOrder);
    }

    /// <summary>Only pictures with an <see cref="Edge"/> come here.</summary>
    protected internal override void Draw(View view, int part)
    {
        var picture = Picture!;
        var batch = view.Gpu.Sprites;
        batch.Open(view);
        var size = DrawnSize;
        var place = new Area(-Pivot.X * size.X, -Pivot.Y * size.Y, size.X, size.Y);
        batch.AddSliced(picture, Graphics.Sheet.In(Object.ToWorld), place, Shown(),
            Edge / PixelsPerUnit, Edge * Sheet.Columns / picture.Width, Edge * Sheet.Rows / picture.Height, color, IsHollow);
    }

    void GoOnBeside(View view, Texture picture, Vector3 topLeft, Vector3 bottomRight)
    {
        if (glows || view.Camera.Target != null) return;
        var (first, last) = (view.Camera.WorldToScreen(topLeft), view.Camera.WorldToScreen(bottomRight));
        var place = new Area(first.X, Run.Screen.Height - first.Y, last.X - first.X, first.Y - last.Y);
        if (first.Z > 0 && last.Z > 0) Run.Graphics.Surround.Offer(picture, place, place, tint);
    }

    Area Shown()
    {
        var shown = new Area(TextureOffset.X, TextureOffset.Y, TextureScale.X, TextureScale.Y);
        var (columns, rows) = Sheet;
        if (columns * rows > 1) shown = new(Cell % columns / (float)columns, Cell / columns % rows / (float)rows, 1f / columns, 1f / rows);
        if (FlipX) shown = shown with { X = shown.X + shown.Width, Width = -shown.Width };
        return shown;
    }

    void Mix() => color = glows ? tint.Packed & 0x00FFFFFF : tint.Packed;
}
