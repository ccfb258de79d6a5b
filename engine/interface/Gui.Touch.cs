using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Interface;

/// <summary>
/// Who gets a press is decided before the pass, by what the last pass showed: the component in front that had something under the
/// finger. Within that component the first control that is called and touched takes it.
/// </summary>
public sealed partial class Gui
{
    internal void ForgetPresses()
    {
        for (var i = touches.Count - 1; i >= 0; i--)
            if (!run.Interface.Has(touches[i].Finger)) touches.RemoveAt(i);
            else touches[i] = touches[i] with { Owner = null };
    }

    /// <summary>A finger came down; true when something here lies under it.</summary>
    internal bool Press(int finger, Vector2 point)
    {
        Spot? front = null;
        var deepest = Math.Min(run.Input.CoveredUpTo ?? int.MaxValue, Deepest);
        foreach (var spot in spots)
            if (spot.Component.IsOn && spot.Depth <= deepest && spot.Contains(point) && (front == null || spot.Depth <= front.Value.Depth)) front = spot;
        if (front is not { } hit) return false;
        touches.RemoveAll(t => t.Finger == finger);
        touches.Add(new(finger, point, hit.Component));
        return true;
    }

    /// <summary>Notes that something can be pressed here; the number of the finger that came down on it just now, or -1.</summary>
    int Begins(Area place)
    {
        var spot = new Spot(component!, Depth, Matrix, place);
        spots.Add(spot);
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            if (!ReferenceEquals(touch.Owner, component) || !spot.Contains(touch.Point)) continue;
            touches[i] = touch with { Owner = null };
            return touch.Finger;
        }
        return -1;
    }

    /// <summary>A place that could be pressed in the last pass.</summary>
    readonly record struct Spot(Component Component, int Depth, Matrix3x2 Matrix, Area Place)
    {
        public bool Contains(Vector2 point) => Matrix3x2.Invert(Matrix, out var inverse) && Place.Contains(Vector2.Transform(point, inverse));
    }

    /// <param name="Owner">The component that may still take the press.</param>
    readonly record struct Touch(int Finger, Vector2 Point, Component? Owner);
}
