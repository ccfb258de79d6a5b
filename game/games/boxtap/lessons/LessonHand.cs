using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>A hand that taps in the air before the thing to tap, and follows it.</summary>
/// <param name="target">What it points at now; nothing hides it.</param>
public sealed class LessonHand(Func<SceneObject?> target) : Component
{
    const float Size = 1.7f, Beat = 0.9f, Reach = 0.34f, Follow = 10;

    /// <summary>Right of this the hand comes from the left, to stay in the picture.</summary>
    const float Mirrors = 2;

    /// <summary>As parts of the hand's picture.</summary>
    public static readonly Vector2 FingerTip = new(0.31f, 0.12f);

    [NotCopied] Sprite? hand;
    Vector3 place;
    bool shown;

    /// <summary>What it points at now, or null.</summary>
    public SceneObject? Target => IsOn && target() is { ActiveInTree: true } pointed ? pointed : null;

    protected override void Wake() => hand = Object.Add(new Sprite("ui/hand") { Size = new(Size), Pivot = FingerTip, DrawOrder = 30, Enabled = false });

    protected override void SwitchedOff() => shown = false;

    protected override void Update()
    {
        var pointed = Target;
        hand!.Enabled = pointed != null;
        if (pointed == null)
        {
            shown = false;
            return;
        }
        var wanted = pointed.WorldPosition;
        place = shown ? Vector3.Lerp(place, wanted, MathF.Min(1, Follow * Time.Delta)) : wanted;
        shown = true;
        hand.FlipX = place.X > Mirrors;
        var side = hand.FlipX ? -1 : 1;
        hand.Pivot = hand.FlipX ? new(1 - FingerTip.X, FingerTip.Y) : FingerTip;
        // Goes back slowly and comes down quickly.
        var beat = Time.Now / Beat % 1;
        var away = beat < 0.65f ? MathF.Sin(beat / 0.65f * MathF.PI / 2) : MathF.Cos((beat - 0.65f) / 0.35f * MathF.PI / 2);
        Object.Position = TapScene.InFrontOf(place) + new Vector3(side * Reach * 0.6f * away, -Reach * away, 0);
        Object.Scale = new(1 + 0.1f * away);
    }
}
