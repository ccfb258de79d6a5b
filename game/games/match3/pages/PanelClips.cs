/*
 * Holds the timed curves by which panels and the baby come and go. Opacity curves act on the Group
 * of the object that plays the clip, the others on its child named "Card", so a panel needs both,
 * and whatever stands beside the card fades without growing or sliding.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.Match3;

/// <summary>How panels come and go. All are shorter than half a second, because pages cannot change meanwhile.</summary>
static class PanelClips
{
    /// <summary>
    /// These properties must stay above the clips: static fields are set in the order they are
    /// written, and a clip made earlier would get null.
    /// </summary>
    static readonly Property opacity = Property.Of(static item => item.Get<Group>().Opacity, static (item, value) => item.Get<Group>().Opacity = value);
    static readonly Property cardSize = Property.Scale.On("Card"), cardHeight = Property.Y.On("Card");

    public static readonly MotionClip PopIn = new("PopIn")
    {
        Curves = { { opacity, (0, 0), (0.15f, 1) }, { cardSize, (0, new Vector3(0.5f)), (0.3f, Vector3.One, Ease.OutBack) } },
    };

    public static readonly MotionClip PopOut = new("PopOut")
    {
        Curves = { { opacity, (0, 1), (0.16f, 0) }, { cardSize, (0, Vector3.One), (0.16f, new Vector3(0.7f), Ease.InQuad) } },
    };

    public static readonly MotionClip FadeIn = new("FadeIn") { Curves = { { opacity, (0, 0), (0.2f, 1) } } };
    public static readonly MotionClip FadeOut = new("FadeOut") { Curves = { { opacity, (0, 1), (0.2f, 0) } } };

    /// <summary>
    /// The card starts 420 to the left and overshoots its place a little before it settles, as
    /// OutBack does.
    /// </summary>
    public static readonly MotionClip SlideIn = new("SlideIn")
    {
        Curves = { { opacity, (0, 0), (0.2f, 1) }, { Property.X.On("Card"), (0, -420), (0.35f, 0, Ease.OutBack) } },
    };

    /// <summary>The baby's, in the world.</summary>
    public static readonly MotionClip Rise = new("Rise") { Curves = { { cardHeight, (0, -4), (0.35f, 0, Ease.OutBack) } } };
    public static readonly MotionClip Sink = new("Sink") { Curves = { { cardHeight, (0, 0), (0.2f, -4, Ease.InQuad) } } };
}
