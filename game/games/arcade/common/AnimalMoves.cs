/*
 * Holds the shared motion clips of the toy animals, as tables of keys: a time in seconds, a value
 * and sometimes an easing. Crowd plays Spawn or Wave once and then queues Rest or Wave as a loop.
 * Walk, Eat, Rest and Wave end on the values they begin with, so they can repeat without a jump,
 * whereas Attack ends with raised arms and Full with the animal shrunk to 0.02. Landing repeats
 * the time 0.55 at which Spawn brings "Look" down to zero, so change both together.
 */
using System.Numerics;
using Playhouse.Engine.Animation;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>How the animals move. Each hangs in its object as "Look", whose parts have names that all kinds share.</summary>
static class AnimalMoves
{
    /// <summary>
    /// Paths from the animated object down to a part, one name for each level, so RightFoot is
    /// "Look/Front/Body/RightFoot"; a renamed or moved part in the model needs its path changed
    /// here. Head, arms and feet hang in Body and follow it: when Walk lifts and tilts Body, their
    /// own turns come on top. Turns are in degrees. Left and right mirror each other by the sign of
    /// z, as -30 and 30 in Spawn. In Walk they are also half a step apart: the left arm has (34, 0,
    /// -16) at 0 seconds, the right one (34, 0, 16) at 0.45.
    /// </summary>
    const string Body = "Look/Front/Body", Head = Body + "/Head", LeftArm = Body + "/LeftArm", RightArm = Body + "/RightArm",
        LeftFoot = Body + "/LeftFoot", RightFoot = Body + "/RightFoot";

    /// <summary>Seconds until it comes down from its first hop.</summary>
    public const float Landing = 0.55f;

    /// <summary>Hops out of its door.</summary>
    public static readonly MotionClip Spawn = new("Spawn")
    {
        Length = 0.8f,
        Curves =
        {
            { Property.Position.On("Look"), (0, new Vector3(0, -0.4f, 0)), (0.3f, new Vector3(0, 1.3f, 0), Ease.OutQuad), (0.55f, Vector3.Zero, Ease.InQuad) },
            {
                Property.Scale.On("Look"), (0, new Vector3(0.1f)), (0.3f, Size(0.92f, 1.15f)), (0.55f, Size(0.95f, 1.05f)),
                (0.63f, Size(1.18f, 0.78f)), (0.8f, Vector3.One, Ease.OutBack)
            },
            { Property.Turn.On(LeftArm), (0, Vector3.Zero), (0.3f, new Vector3(120, 0, -30)), (0.8f, Vector3.Zero) },
            { Property.Turn.On(RightArm), (0, Vector3.Zero), (0.3f, new Vector3(120, 0, 30)), (0.8f, Vector3.Zero) },
        },
    };

    /// <summary>Waddles with open arms.</summary>
    public static readonly MotionClip Walk = new("Walk")
    {
        Length = 0.9f,
        Curves =
        {
            { Property.Position.On("Look"), (0, Vector3.Zero), (0.9f, Vector3.Zero) },
            {
                Property.Scale.On("Look"), (0, Size(1.05f, 0.95f)), (0.22f, Size(0.97f, 1.04f)), (0.45f, Size(1.05f, 0.95f)),
                (0.67f, Size(0.97f, 1.04f)), (0.9f, Size(1.05f, 0.95f))
            },
            { Property.Y.On(Body), (0, 0), (0.22f, 0.13f), (0.45f, 0), (0.67f, 0.13f), (0.9f, 0) },
            { Property.Turn.On(Body), (0, new Vector3(0, 0, 0)), (0.22f, new Vector3(3, 6, 8)), (0.67f, new Vector3(3, -6, -8)), (0.9f, new Vector3(0, 0, 0)) },
            {
                Property.Turn.On(Head), (0, new Vector3(0, 0, 0)), (0.3f, new Vector3(-2, 4, -7)),
                (0.75f, new Vector3(-2, -4, 7)), (0.9f, new Vector3(0, 0, 0))
            },
            { Property.Turn.On(LeftArm), (0, new Vector3(34, 0, -16)), (0.45f, new Vector3(62, 0, -8)), (0.9f, new Vector3(34, 0, -16)) },
            { Property.Turn.On(RightArm), (0, new Vector3(62, 0, 8)), (0.45f, new Vector3(34, 0, 16)), (0.9f, new Vector3(62, 0, 8)) },
            {
                Property.Turn.On(LeftFoot), (0, Vector3.Zero), (0.22f, new Vector3(38, 0, 0)), (0.45f, Vector3.Zero), (0.67f, new Vector3(-26, 0, 0)),
                (0.9f, Vector3.Zero)
            },
            {
                Property.Turn.On(RightFoot), (0, Vector3.Zero), (0.22f, new Vector3(-26, 0, 0)), (0.45f, Vector3.Zero),
                (0.67f, new Vector3(38, 0, 0)), (0.9f, Vector3.Zero)
            },
        },
    };

    /// <summary>Both hands to the mouth, and chews.</summary>
    public static readonly MotionClip Eat = new("Eat")
    {
        Length = 0.3f,
        Curves =
        {
            { Property.Scale.On("Look"), (0, Size(1.1f, 0.9f)), (0.15f, Size(0.95f, 1.06f)), (0.3f, Size(1.1f, 0.9f)) },
            { Property.Turn.On(Body), (0, Vector3.Zero), (0.3f, Vector3.Zero) },
            { Property.Turn.On(Head), (0, new Vector3(-8, 0, 0)), (0.15f, new Vector3(7, 0, 0)), (0.3f, new Vector3(-8, 0, 0)) },
            { Property.Turn.On(LeftArm), (0, new Vector3(112, 0, 34)), (0.15f, new Vector3(100, 0, 34)), (0.3f, new Vector3(112, 0, 34)) },
            { Property.Turn.On(RightArm), (0, new Vector3(112, 0, -34)), (0.15f, new Vector3(100, 0, -34)), (0.3f, new Vector3(112, 0, -34)) },
        },
    };

    /// <summary>Hugs whoever has the food.</summary>
    public static readonly MotionClip Attack = new("Attack")
    {
        Length = 0.6f,
        Curves =
        {
            { Property.Position.On("Look"), (0, Vector3.Zero), (0.2f, new Vector3(0, 0.6f, 0.3f), Ease.OutQuad), (0.42f, Vector3.Zero, Ease.InQuad) },
            { Property.Scale.On("Look"), (0, Size(1.1f, 0.86f)), (0.2f, Size(0.94f, 1.1f)), (0.42f, Size(1.12f, 0.86f)), (0.6f, Vector3.One) },
            { Property.Turn.On(LeftArm), (0, Vector3.Zero), (0.2f, new Vector3(150, 0, -30)), (0.6f, new Vector3(80, 0, 20)) },
            { Property.Turn.On(RightArm), (0, Vector3.Zero), (0.2f, new Vector3(150, 0, 30)), (0.6f, new Vector3(80, 0, -20)) },
        },
    };

    /// <summary>Has had enough: a leap for joy, and away.</summary>
    public static readonly MotionClip Full = new("Full")
    {
        Length = 0.75f,
        Curves =
        {
            {
                Property.Position.On("Look"), (0, Vector3.Zero), (0.1f, Vector3.Zero), (0.5f, new Vector3(0, 1.5f, 0), Ease.OutQuad),
                (0.75f, new Vector3(0, 1.7f, 0))
            },
            {
                Property.Scale.On("Look"), (0, Size(1.2f, 0.75f)), (0.1f, Size(1.25f, 0.7f)), (0.25f, Size(0.85f, 1.2f)), (0.5f, Size(1.08f, 1.04f)),
                (0.75f, new Vector3(0.02f), Ease.InBack)
            },
            { Property.Turn.On("Look"), (0, Vector3.Zero), (0.1f, Vector3.Zero), (0.75f, new Vector3(0, 360, 0), Ease.OutQuad) },
            { Property.Turn.On(LeftArm), (0, new Vector3(60, 0, 0)), (0.25f, new Vector3(165, 0, -24)), (0.75f, new Vector3(165, 0, -24)) },
            { Property.Turn.On(RightArm), (0, new Vector3(60, 0, 0)), (0.25f, new Vector3(165, 0, 24)), (0.75f, new Vector3(165, 0, 24)) },
        },
    };

    /// <summary>Waits on the first page: shifts from foot to foot.</summary>
    public static readonly MotionClip Rest = new("Rest")
    {
        Length = 1.8f,
        Curves =
        {
            { Property.Position.On("Look"), (0, Vector3.Zero), (1.8f, Vector3.Zero) },
            { Property.Scale.On("Look"), (0, Size(1.03f, 0.97f)), (0.9f, Size(0.99f, 1.02f)), (1.8f, Size(1.03f, 0.97f)) },
            { Property.Turn.On(Head), (0, new Vector3(0, 0, 5)), (0.9f, new Vector3(0, 0, -5)), (1.8f, new Vector3(0, 0, 5)) },
            { Property.Turn.On(LeftArm), (0, new Vector3(8, 0, -6)), (0.9f, new Vector3(20, 0, -14)), (1.8f, new Vector3(8, 0, -6)) },
            { Property.Turn.On(RightArm), (0, new Vector3(20, 0, 14)), (0.9f, new Vector3(8, 0, 6)), (1.8f, new Vector3(20, 0, 14)) },
        },
    };

    /// <summary>Waves: over here!</summary>
    public static readonly MotionClip Wave = new("Wave")
    {
        Length = 1.4f,
        Curves =
        {
            {
                Property.Position.On("Look"), (0, Vector3.Zero), (0.25f, new Vector3(0, 0.35f, 0), Ease.OutQuad), (0.5f, Vector3.Zero, Ease.InQuad),
                (0.75f, new Vector3(0, 0.35f, 0), Ease.OutQuad), (1, Vector3.Zero, Ease.InQuad)
            },
            {
                Property.Turn.On(RightArm), (0, Vector3.Zero), (0.2f, new Vector3(160, 0, 10)), (0.4f, new Vector3(160, 0, 50)),
                (0.6f, new Vector3(160, 0, 10)), (0.8f, new Vector3(160, 0, 50)), (1, new Vector3(160, 0, 10)), (1.4f, Vector3.Zero)
            },
        },
    };

    /// <summary>
    /// Scale for squash and stretch, with the width used for both x and z so that an animal stays
    /// round from above. Wide goes with low and narrow with high, which keeps the bulk roughly the
    /// same: where Spawn lands, Size(1.18, 0.78) is 18 percent wider and 22 percent lower, and 1.18
    /// * 1.18 * 0.78 is about 1.09 of the full volume. On the way up, Size(0.92, 1.15) gives about
    /// 0.97. Keep to such pairs in new keys, or the animal seems to swell or shrink; Vector3.One is
    /// its normal shape.
    /// </summary>
    static Vector3 Size(float wide, float high) => new(wide, high, wide);
}
