/*
 * Puts a hand on the object that next returns once nobody has touched the screen for four seconds,
 * and takes it away 3.4 seconds later. Make builds the holder with one hidden child, and Update
 * relies on that child being Children[0]. A finger or a busy NextStep restarts the count, which
 * hides a shown hand in the same frame.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>Shows what to touch next when nobody has touched anything for a while.</summary>
public sealed class PointingHand(Func<SceneObject?> next) : Component
{
    const float Patience = 4, Stay = 3.4f; // seconds
    const float Size = 300;

    /// <summary>
    /// Used as the pivot, so the position set in Update is that of the fingertip, 99 by 30 units
    /// into a picture of 300.
    /// </summary>
    static readonly Vector2 tip = new(0.33f, 0.1f); // of the finger, within the picture

    static readonly MotionClip taps = new("Taps")
    {
        Curves = { { Property.Scale, (0, Vector3.One), (0.35f, Vector3.One), (0.5f, new Vector3(0.84f, 0.84f, 1)), (0.75f, Vector3.One), (0.85f, Vector3.One) } },
    };

    float quietSince;

    /// <summary>The last child of a canvas.</summary>
    public static SceneObject Make(Func<SceneObject?> next) => new("Hint")
    {
        Components = { new PointingHand(next) },
        Children =
        {
            new("Hand")
            {
                Active = false,
                Components =
                {
                    new Place { Min = default, Max = default, Size = new(Size), Pivot = tip }, new Image("ui/hand"), new PopIn(),
                    new ClipPlayer(taps) { Loops = true, RealTime = true },
                },
            },
        },
    };

    protected override void Start() => quietSince = Time.RealNow;

    protected override void Update()
    {
        var hand = Object.Children[0];
        if (Run.Input.Fingers.Length > 0 || NextStep.IsBusy) quietSince = Time.RealNow;
        var quiet = Time.RealNow - quietSince;
        if (hand.Active)
        {
            if (quiet < Patience || quiet > Patience + Stay) hand.Active = false;
        }
        else if (quiet > Patience && next() is { ActiveInTree: true } target)
        {
            var canvas = Object.GetAbove<Canvas>()!;
            var at = Run.Interface.PlaceOf(target) / canvas.Scale;
            // The height is counted from the opposite edge here, so y is turned over.
            hand.Position = new(at.X, canvas.Size.Y - at.Y, 0);
            hand.Active = true;
        }
        // Restarting here lets the hand come back after four more quiet seconds.
        if (quiet > Patience + Stay) quietSince = Time.RealNow;
    }
}
