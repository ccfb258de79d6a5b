using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>A ring of beads: a whole circle of them is 100 seconds. As many are seen as a level may last; each second that is used colours them.</summary>
public sealed class BeadClock : Component
{
    const int Beads = 50;
    const float FullCircle = 100, Size = 0.25f, InFront = 0.3f, Pulse = 0.35f;
    const float Late = 0.75f; // part of the limit after which it gets red

    static readonly Color left = 0xFFFFFF, used = Palette.Blue, late = Palette.Red;

    readonly MeshVisual[] beads = new MeshVisual[Beads];

    /// <summary>The part of the circle that the player has used.</summary>
    public float timecircle { get; private set; }

    /// <summary>The part of the circle that the level's limit takes.</summary>
    public float timecirclehave { get; private set; }

    public static SceneObject Make(float radius)
    {
        var clock = new BeadClock();
        var item = new SceneObject("Clock") { Components = { clock } };
        for (var i = 0; i < Beads; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / Beads);
            clock.beads[i] = new MeshVisual(Toy.Ball(Size, 12), Material.Vinyl) { CastsShadow = false };
            item.Children.Add(new("Bead") { Position = new(sin * radius, cos * radius, -InFront), Components = { clock.beads[i] } });
        }
        return item;
    }

    public void Show(float seconds, float limit)
    {
        (timecircle, timecirclehave) = (seconds / FullCircle, limit / FullCircle);
        var (now, end) = (timecircle * Beads, MathF.Round(timecirclehave * Beads));
        var color = seconds > limit * Late ? late : used;
        for (var i = 0; i < Beads; i++)
        {
            beads[i].Tint = i < now ? color : left;
            beads[i].Object.Scale = new(i >= end ? 0 : 1 + Pulse * Math.Max(0, 1 - MathF.Abs(now - i - 0.5f)));
        }
    }
}
