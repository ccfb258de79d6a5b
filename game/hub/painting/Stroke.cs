using System.Drawing;
using System.Numerics;

namespace Playhouse.Game.Hub.Painting;

/// <summary>What one finger draws. It ends at the finger in every update, and bends there softly, however far apart the points lie.</summary>
public struct Stroke(Vector2 start, float radius, int paint)
{
    /// <summary>For what part of a new piece the old direction still counts.</summary>
    const float Swing = 0.4f;

    const float ShortestPiece = 10; // pixels

    Vector2 end = start, heading;

    /// <summary>Goes on to a point; returns what it may have changed.</summary>
    public Rectangle Reach(Vector2 point, Paper paper)
    {
        var (from, length) = (end, Vector2.Distance(end, point));
        if (length < 0.5f) return paper.Line(from, point, radius, paint);

        // A hand that turns back means a corner.
        var agreement = Math.Clamp(2 * Vector2.Dot(heading, (point - from) / length), 0, 1);
        var lean = from + heading * length * Swing * agreement;
        var pieces = (int)(length / Math.Max(ShortestPiece, radius)) + 1;
        var changed = Rectangle.Empty;
        for (var piece = 1; piece <= pieces; piece++)
        {
            var part = piece / (float)pieces;
            var next = Vector2.Lerp(Vector2.Lerp(from, lean, part), Vector2.Lerp(lean, point, part), part);
            var area = paper.Line(end, next, radius, paint);
            if (area.Width > 0 && area.Height > 0) changed = changed.IsEmpty ? area : Rectangle.Union(changed, area);
            end = next;
        }
        heading = Vector2.Normalize(point - lean);
        return changed;
    }
}
