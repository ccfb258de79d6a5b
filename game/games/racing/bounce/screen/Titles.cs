/*
 * Two motion clips: the title drops in from above and is squashed briefly on landing, or leaves
 * upwards.
 */
using System.Numerics;
using Playhouse.Engine.Animation;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>How the game's name comes and goes.</summary>
static class Titles
{
    const float Above = -640; // canvas units

    /// <summary>
    /// Scale starts to change at 0.5 seconds, just when the fall ends.
    /// </summary>
    public static readonly MotionClip In = new("In")
    {
        Curves =
        {
            { Property.Y, (0, Above), (0.5f, 0, Ease.OutBack) },
            { Property.Scale, (0.5f, Vector3.One), (0.62f, new Vector3(1.06f, 0.9f, 1)), (0.8f, Vector3.One) },
        },
    };

    public static readonly MotionClip Out = new("Out") { Curves = { { Property.Y, (0, 0), (0.35f, Above, Ease.InBack) } } };
}
