/*
 * Keyframed motions for the pieces of the board, held as shared clips that other code plays. The
 * chips' clips move the child "Body", because ChipView writes the position and scale of the chip's
 * own object in LateUpdate and would overwrite a clip there. Throb, BlockCrush and Sprout scale
 * the playing object itself. The Size helpers build the keys and leave depth at 1.
 */
using System.Numerics;
using Playhouse.Engine.Animation;

namespace Playhouse.Game.Games.Match3;

/// <summary>The movements of things on the board. Those of bombs end with their blast.</summary>
static class BoardClips
{
    /// <summary>Seconds of one hop of a hint.</summary>
    public const float HopTime = 0.9f;

    /// <summary>
    /// Static fields are set in the order they are written, so these three must stay above the
    /// clips that use them.
    /// </summary>
    static readonly Property size = Property.Scale.On("Body"), lean = Property.Spin.On("Body"), lift = Property.Y.On("Body");

    /// <summary>
    /// The last size key only holds 1 from 0.65 s to HopTime, which makes a round as long as the
    /// pause between two hops in ChipView.
    /// </summary>
    public static readonly MotionClip Flashing = new("Flashing")
    {
        Curves =
        {
            { size, Size(0, 1), Size(0.1f, 1.16f, 0.86f), Size(0.28f, 1.12f, 1.3f), Size(0.5f, 1.14f, 0.9f), Size(0.65f, 1), Size(HopTime, 1) },
            { lift, (0, 0), (0.1f, -0.04f), (0.28f, 0.12f), (0.5f, -0.03f), (0.65f, 0) },
        },
    };

    public static readonly MotionClip Rest = new("Rest") { Curves = { { size, Size(0, 1), Size(0.25f, 1) }, { lift, (0, 0) } } };

    public static readonly MotionClip Minimizing = new("Minimizing") { Curves = { { size, Size(0, 1), Size(0.05f, 1.2f), Size(0.25f, 0) } } };

    /// <summary>A chip swells with joy before it is thrown.</summary>
    public static readonly MotionClip Matched = new("Matched") { Curves = { { size, Size(0, 1), Size(0.08f, 1.28f), Size(0.25f, 1) } } };

    /// <summary>
    /// Shoots up to 1.55 and ends at 0.9, where the event has ChipAnimationEvent fade into Rest.
    /// Rest must stand above this clip, as its name is read here.
    /// </summary>
    public static readonly MotionClip Born = new("Born")
    {
        Curves = { { size, Size(0, 0.3f), Size(0.14f, 1.55f), Size(0.3f, 0.9f) } },
        Events = { { 0.3f, nameof(ChipAnimationEvent.PlayAnimation), Rest.Name } },
    };

    /// <summary>By <see cref="Powerup"/>.</summary>
    public static readonly MotionClip[] Bumps =
    [
        new("SimpleBump") { Curves = { { size, Size(0, 1), Size(0.1f, 1.9f), Size(0.2f, 0) } } },
        new("CrossBump") { Curves = { { size, Size(0, 1), Size(0.2f, 1.8f), Size(0.3f, 1.3f), Size(0.4f, 0) }, { lean, (0, 0), (0.3f, -360) } } },
        new("ColorBump") { Curves = { { size, Size(0, 1), Size(0.3f, 2.1f), Size(0.4f, 0) }, { lean, (0, 0), (0.1f, 15), (0.2f, -15), (0.3f, 0) } } },
    ];

    public static readonly MotionClip Mix = new("Mix") { Curves = { { size, Size(0, 1), Size(0.15f, 2.5f), Size(0.3f, 2.1f) } } };

    public static readonly MotionClip Throb = new("Throb") { Curves = { { Property.Scale, Size(0, 0.96f), Size(0.35f, 1.08f), Size(0.8f, 0.96f) } } };

    public static readonly MotionClip BlockCrush = new("BlockCrush")
    {
        Curves = { { Property.Scale, Size(0, 1.25f, 0.75f), Size(0.1f, 0.88f, 1.14f), Size(0.2f, 1.05f, 0.95f), Size(0.3f, 1) } },
    };

    public static readonly MotionClip Sprout = new("Sprout") { Curves = { { Property.Scale, Size(0, 0), Size(0.25f, 1.3f), Size(0.4f, 1) } } };

    static CurveKey Size(float time, float size) => Size(time, size, size);

    static CurveKey Size(float time, float width, float height) => (time, new Vector3(width, height, 1));
}
