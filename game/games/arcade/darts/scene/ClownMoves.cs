/*
 * Holds the clown's two clips, which drive the body's scale and the spin of head and arms; on a
 * hit DWGVictim plays Hit and queues Idle behind it.
 */
using System.Numerics;
using Playhouse.Engine.Animation;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>How the clown moves, in the parts of his model.</summary>
static class ClownMoves
{
    /// <summary>
    /// Head and arms hang under the body in these paths and so take part in its squash.
    /// </summary>
    const string Body = "clown", Head = Body + "/head", LeftArm = Body + "/arm_left", RightArm = Body + "/arm_right";

    /// <summary>Sways, and beckons: come on, throw!</summary>
    public static readonly MotionClip Idle = new("Idle")
    {
        Length = 2.4f,
        Curves =
        {
            {
                Property.Scale.On(Body), (0, new Vector3(1.02f, 0.98f, 1)), (0.6f, new Vector3(0.99f, 1.02f, 1)),
                (1.2f, new Vector3(1.02f, 0.98f, 1)), (1.8f, new Vector3(0.99f, 1.02f, 1)), (2.4f, new Vector3(1.02f, 0.98f, 1))
            },
            { Property.Spin.On(Head), (0, 6), (1.2f, -6), (2.4f, 6) },
            { Property.Spin.On(LeftArm), (0, 0), (0.4f, -22), (0.8f, 4), (1.2f, -22), (1.7f, 0), (2.4f, 0) },
            { Property.Spin.On(RightArm), (0, 0), (1.2f, 0), (1.6f, 22), (2, -4), (2.4f, 0) },
        },
    };

    /// <summary>
    /// Ends near Idle's first pose, with the head at 6 and the arms at 0, so the fade of 0.2
    /// seconds has only the body to bridge, from 1 to (1.02, 0.98).
    /// </summary>
    public static readonly MotionClip Hit = new("Hit")
    {
        Length = 0.95f,
        Curves =
        {
            {
                Property.Scale.On(Body), (0, new Vector3(1.22f, 0.78f, 1)), (0.16f, new Vector3(0.9f, 1.12f, 1)),
                (0.34f, new Vector3(1.08f, 0.93f, 1)), (0.55f, Vector3.One)
            },
            { Property.Spin.On(Head), (0, -16), (0.14f, 16), (0.28f, -12), (0.42f, 10), (0.58f, -5), (0.95f, 6) },
            { Property.Spin.On(LeftArm), (0, 0), (0.12f, -48), (0.6f, -34), (0.95f, 0) },
            { Property.Spin.On(RightArm), (0, 0), (0.12f, 48), (0.6f, 34), (0.95f, 0) },
        },
    };
}
