/*
 * Tap and Stroke have Come place a new hand and slide it to its target, then time their gesture in
 * seconds from the call; Go fades and removes it, so nothing is left for the caller to clean up.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>A hand in the world that shows once what to do, then goes: nobody here can read.</summary>
public static class GuidingHand
{
    const float Size = 1.9f, Comes = 0.4f, Goes = 0.25f;

    /// <summary>
    /// As the sprite's pivot it puts the tip, not the picture's middle, on the target, and keeps it
    /// there while the hand scales.
    /// </summary>
    static readonly Vector2 fingertip = new(0.33f, 0.1f);

    /// <summary>Taps twice.</summary>
    public static void Tap(Vector3 at)
    {
        var hand = Come(at);
        hand.ScaleTo(0.82f, 0.12f).After(0.5f).PingPong().Repeat(2);
        Go(hand, 1.15f);
    }

    /// <summary>Draws a stroke.</summary>
    public static void Stroke(Vector3 from, Vector3 to)
    {
        var hand = Come(from);
        hand.ScaleTo(0.85f, 0.12f).After(Comes);
        // The press ends at 0.52 and the stroke at 1.07, before the fade at 1.2; lengthening one
        // means moving the later times too.
        hand.After(Comes + 0.12f, () => hand.MoveTo(to, 0.55f, Ease.InOutSine));
        Go(hand, 1.2f);
    }

    static SceneObject Come(Vector3 at)
    {
        var hand = new SceneObject("Guiding hand")
        {
            Position = at + new Vector3(0.7f, -0.8f, 0),
            Components = { new Sprite("ui/hand") { Size = new(Size), Pivot = fingertip, DrawOrder = 12 } },
        };
        Run.Current.Scenes.Place(hand);
        hand.MoveTo(at, Comes, Ease.OutBack);
        return hand;
    }

    static void Go(SceneObject hand, float after)
    {
        hand.FadeTo(0, Goes).After(after);
        hand.Remove(after + Goes);
    }
}
