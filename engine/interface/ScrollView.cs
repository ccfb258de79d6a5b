using System.Numerics;

namespace Playhouse.Engine.Interface;

/// <summary>A window onto children that are longer than it. Fingers push them, with inertia and soft ends; wheel and arrow keys too.</summary>
public sealed class ScrollView : Control
{
    const float Friction = 0.94f, SoftEnd = 0.35f, PullBack = 0.18f;
    const float WheelStep = 280, KeyStep = 28, Slowest = 0.05f; // units that a notch, or an update with a key held, moves the content

    float length, contentLength, measured, last;

    public bool Horizontal { get; set; }

    /// <summary>How far the content was pushed, in units: 0 at its start.</summary>
    public float Offset { get; set; }

    /// <summary>Units an update.</summary>
    public float Speed { get; set; }

    /// <summary>The farthest regular offset.</summary>
    public float Most => Math.Max(0, contentLength - length);

    /// <summary>Free room after the last child.</summary>
    public float Margin { get; set; } = 40;

    /// <summary>Brings a point of the content, in units from its start, to the middle.</summary>
    public void Show(float point)
    {
        Run.Interface.ArrangeAll();
        (Offset, Speed) = (Math.Clamp(point - length / 2, 0, Most), 0);
    }

    protected override bool IsSoft => false;

    protected internal override void SwitchedOn() => Run.Interface.Add(this);

    protected internal override void SwitchedOff() => Run.Interface.Remove(this);

    protected internal override void Press(Vector2 point)
    {
        (last, Speed) = (Along(point), 0);
    }

    protected internal override void Drag(Vector2 point)
    {
        var at = Along(point);
        var way = last - at;
        last = at;
        if ((Offset < 0 && way < 0) || (Offset > Most && way > 0)) way *= SoftEnd;
        Offset += way;
        Speed = Speed * 0.5f + way * 0.5f;
    }

    /// <summary>Goes on by itself: once an update, held or not.</summary>
    internal void Glide()
    {
        if (Held) return;
        Offset += Speed;
        Speed *= Friction;
        if (Math.Abs(Speed) < Slowest) Speed = 0;
        var end = Math.Clamp(Offset, 0, Most);
        if (Offset == end) return;
        Speed *= 0.7f;
        Offset += (end - Offset) * PullBack;
        if (Math.Abs(Offset - end) < 0.5f) Offset = end;
    }

    /// <summary>A wheel's notches push once, a held key pushes on; up or left is positive.</summary>
    internal void Push(float notches, float keys) =>
        Speed -= (notches * WheelStep + keys * KeyStep) * (1 - Friction);

    internal void BeginContent(ref Pane pane)
    {
        length = Horizontal ? pane.Size.X : pane.Size.Y;
        measured = 0;
        var (corner, opposite) = (Vector2.Transform(Vector2.Zero, pane.ToPicture), Vector2.Transform(pane.Size, pane.ToPicture));
        var (least, most) = (Vector2.Min(corner, opposite), Vector2.Max(corner, opposite));
        if (pane.Clip is { } clip) (least, most) = (Vector2.Max(least, clip.Corner), Vector2.Min(most, clip.Corner + clip.Size));
        most = Vector2.Max(least, most);
        pane.Clip = new(least.X, least.Y, most.X - least.X, most.Y - least.Y);
        pane.Move(Horizontal ? new(-Offset, 0) : new(0, -Offset));
    }

    internal void Extend(in Pane child) =>
        measured = Math.Max(measured, Horizontal ? child.Corner.X + child.Size.X : child.Corner.Y + child.Size.Y);

    internal void EndContent() => contentLength = measured + Margin;

    float Along(Vector2 point)
    {
        // The content moves with the finger, so the point is taken in the view's own units.
        var at = Pane.From(point);
        return Horizontal ? at.X : at.Y;
    }
}
