using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Engine.Interface;

/// <summary>From where a picture fills up.</summary>
public enum Filling { FromLeft, FromRight, FromTop, FromBottom, Clockwise }

/// <summary>A picture on a canvas.</summary>
public sealed class Image(Texture? picture = null) : Element, ITinted
{
    /// <param name="picture">A file of the pictures folder, as "ui/home".</param>
    public Image(string picture) : this(Run.Content.Get<Texture>(picture)) { }

    public Texture? Picture { get; set => Exchange(ref field, value); } = picture;

    public Color Tint { get; set; } = Color.White;
    public Fit Fit { get; set; }

    /// <summary>Nine-slice: thickness, in the picture's pixels, of an edge that keeps its shape while the middle stretches.</summary>
    public float Edge { get; set; }

    /// <summary>How large the edge is drawn: canvas units for a pixel of the picture.</summary>
    public float EdgeScale { get; set; } = 1;

    /// <summary>The part that is seen, 0 to 1, for bars and clocks.</summary>
    public float Filled { get; set; } = 1;

    /// <summary>Where it covers the whole picture, it is also seen beside it.</summary>
    public bool GoesOnBeside { get; set; } = true;

    public Filling Filling { get; set; }

    /// <summary>
    /// Which place of the picture file lies at a point (in picture pixels from the bottom left), as fractions from its top left;
    /// also where the picture goes on beside its rectangle.
    /// </summary>
    public Vector2 PlaceAt(Vector2 point)
    {
        Run.Interface.ArrangeAll();
        var (place, part) = (Pane.Area, Area.Whole);
        Fit.Apply(Picture!, ref place, ref part);
        return part.Corner + (Pane.From(point with { Y = Run.Screen.Height - point.Y }) - place.Corner) / place.Size * part.Size;
    }

    protected internal override void Foresee() => Picture?.Appear(isFlat: Edge == 0);

    protected internal override void Draw(SpriteBatch batch)
    {
        if (Picture is not { } picture || Filled <= 0) return;
        var (place, part) = (Pane.Area, Area.Whole);
        var color = Pane.Paint(Tint);
        if (Edge > 0)
        {
            batch.AddSliced(picture, Pane.Sheet, place, part, Edge * EdgeScale, Edge / (picture.Width * part.Width),
                Edge / (picture.Height * part.Height), color);
            return;
        }
        Fit.Apply(picture, ref place, ref part);
        if (Filled >= 1)
        {
            GoOnBeside(picture, place, part);
            batch.Add(picture, Pane.Sheet, place, part, color);
        }
        else if (Filling == Filling.Clockwise)
        {
            batch.AddPie(picture, Pane.Sheet, place, part, Filled, color);
        }
        else
        {
            batch.Add(picture, Pane.Sheet, Cut(place), Cut(part), color);
        }
    }

    void GoOnBeside(Texture picture, Area place, Area part)
    {
        var shown = Surround.Placed(place, Pane.ToPicture);
        var size = shown.Size / part.Size;
        var corner = shown.Corner - part.Corner * size;
        if (GoesOnBeside && Pane.GoesOnBeside)
            Run.Graphics.Surround.Offer(picture, shown, new(corner.X, corner.Y, size.X, size.Y), Tint.Fade(Tint.A * Pane.Opacity));
    }

    Area Cut(Area area) => Filling switch
    {
        Filling.FromLeft => area with { Width = area.Width * Filled },
        Filling.FromRight => area with { X = area.X + area.Width * (1 - Filled), Width = area.Width * Filled },
        Filling.FromTop => area with { Height = area.Height * Filled },
        _ => area with { Y = area.Y + area.Height * (1 - Filled), Height = area.Height * Filled },
    };
}
