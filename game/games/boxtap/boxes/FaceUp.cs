/*
 * Counter-turns a face against the roll of the body above it, so that the picture stays near
 * upright. Wake snaps it into place; Update then picks a quarter turn and eases towards it.
 */
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Boxes tumble onto any side; their faces slide back upright, by quarter turns.</summary>
public sealed class FaceUp : Component
{
    const float Quarter = 90, GivesWay = 54, Speed = 9;

    Body? body;
    float wanted, shown;

    protected override void Wake()
    {
        body = Object.FindAbove<Body>();
        wanted = shown = MathF.Round(Lean() / Quarter) * -Quarter;
        Object.Turn = new(0, 0, shown);
    }

    protected override void Update()
    {
        var moves = body is { Asleep: false };
        if (!moves && wanted == shown) return;
        var off = Around(Lean() + wanted);
        // Giving way at 54, not 45, keeps a box near a diagonal from flickering: at a lean of 55
        // wanted goes from 0 to -90, and the lean must fall below 36 to turn it back.
        if (MathF.Abs(off) > GivesWay) wanted -= MathF.Round(off / Quarter) * Quarter;
        if (wanted == shown) return;
        shown += (wanted - shown) * MathF.Min(1, Speed * Time.Delta);
        if (MathF.Abs(wanted - shown) < 0.5f) wanted = shown = Around(wanted);
        Object.Turn = new(0, 0, shown);
    }

    float Lean() => body is { } b ? b.Object.Turn.Z : 0;

    /// <summary>The same direction between -180 and 180 degrees.</summary>
    static float Around(float degrees) => degrees - MathF.Round(degrees / 360) * 360;
}
