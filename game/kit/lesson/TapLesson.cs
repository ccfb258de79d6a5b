/*
 * Plays a six-second loop that acts out one move with pictures of the game's toys. Make builds the
 * objects and puts a TapLesson beside the ClipPlayer that runs the clip; the clip finds the
 * pictures by their names and calls Land and Burst by name for the sounds. The hand is not moved
 * by the clip directly: it follows an invisible finger tip, and asks the lesson for the clip's
 * time to know when to show and how far to lift.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>Two equal toys lie side by side between others. A third falls onto them and all three dance. A hand taps them: they burst into stars.</summary>
public sealed class TapLesson : Component
{
    /// <summary>
    /// Width of a toy and the height of the row. Neighbours lie one width apart, at -337.5, -112.5,
    /// 112.5 and 337.5, so they touch without a gap.
    /// </summary>
    const float Toy = 225;
    const float Row = 130;
    /// <summary>
    /// The clip, the hand and the sounds share these times, so moving one here keeps them together.
    /// They have to stay in this order.
    /// </summary>
    const float Lands = 1.1f, Tap = 2.9f, Back = 5.3f, End = 6; // seconds
    const float HandComes = 1.6f, HandGoes = 3.5f, TapTime = 0.25f;

    /// <summary>
    /// Y grows downwards: the third toy starts 900 above the centre and rests at 130 - 184.5 =
    /// -54.5, in the dip between the two equal toys.
    /// </summary>
    static readonly Vector3 above = new(0, -900, 0), onTop = new(0, Row - 0.82f * Toy, 0);
    /// <summary>
    /// The finger ends on the right toy of the pair, at x 112.5 and 40 below its middle.
    /// </summary>
    static readonly Vector3 away = new(260, Row + 330, 0), onToy = new(Toy / 2, Row + 40, 0);

    /// <summary>
    /// The names in quotes must match those given in Make. The loop hides its own seam: at the end
    /// the third toy has shrunk to nothing, the pair is back at full size, and the hand has no
    /// target while the finger tip jumps home.
    /// </summary>
    static readonly MotionClip play = new("Lesson")
    {
        Length = End,
        Curves =
        {
            { Property.Position.On("Finger tip"), (0, away), (HandComes, away), (Tap - TapTime, onToy), (HandGoes, onToy) },
            { Property.Scale.On("Toy 0"), Lies(0.16f) }, { Property.Scale.On("Toy 1"), Lies(0) }, { Property.Scale.On("Toy 2"), Falls() },
            { Property.Position.On("Toy 2"), (0, above), (0.6f, above), (Lands, onTop, Ease.InQuad), (End, onTop) },
            { Property.Spin.On("Toy 0"), Dances() }, { Property.Spin.On("Toy 1"), Dances() }, { Property.Spin.On("Toy 2"), Dances() },
            { Property.Position.On("Star 0"), Flies(-330, -260) }, { Property.Scale.On("Star 0"), Shines() },
            { Property.Position.On("Star 1"), Flies(0, -360) }, { Property.Scale.On("Star 1"), Shines() },
            { Property.Position.On("Star 2"), Flies(330, -260) }, { Property.Scale.On("Star 2"), Shines() },
        },
        Events = { { Lands, nameof(Land) }, { Tap, nameof(Burst) } },
    };

    /// <summary>
    /// Seconds into the current round: a progress of 2.5 rounds gives 0.5 * 6 = 3. This holds
    /// because the clip's length is End.
    /// </summary>
    float Now => Get<ClipPlayer>().Progress % 1 * End;

    /// <param name="toys">Pictures of two kinds.</param>
    public static SceneObject Make(IReadOnlyList<string> toys)
    {
        // Made first, since the hand's two functions below ask this very object for the time.
        var lesson = new TapLesson();
        var tip = new SceneObject("Finger tip") { Components = { new Place(Anchor.Center, 1, 1), new Box(Color.Clear) } };
        // Without a target outside 1.6 to 3.5 seconds, the hand has nothing to point at.
        var hand = new PointingHand(() => lesson.Now is > HandComes and < HandGoes ? tip : null) { Lifted = () => lesson.Lifted() };
        return new("Lesson")
        {
            Components = { lesson, new ClipPlayer(play) { Loops = true } },
            Children =
            {
                Picture("Other 0", toys[1], -1.5f * Toy, Row, Toy), Picture("Other 1", toys[1], 1.5f * Toy, Row, Toy),
                Picture("Toy 0", toys[0], -Toy / 2, Row, Toy), Picture("Toy 1", toys[0], Toy / 2, Row, Toy), Picture("Toy 2", toys[0], 0, 0, Toy),
                Picture("Star 0", "ui/star", 0, 0, 230), Picture("Star 1", "ui/star", 0, 0, 230), Picture("Star 2", "ui/star", 0, 0, 230),
                tip,
                new("Hand") { Components = { hand } },
            },
        };
    }

    public void Land() => Run.Sound.PlayOnce("effects/merge_3", 0.6f);

    public void Burst()
    {
        Run.Sound.PlayOnce("effects/combo_3");
        Run.Sound.PlayOnce("effects/pop_1");
    }

    /// <summary>The finger is down at the very moment at which the toys answer.</summary>
    float Lifted() => Ease.OutSine.At(Math.Min(1, Math.Abs(Now - Tap) / TapTime));

    static SceneObject Picture(string name, string picture, float x, float y, float size) => new(name)
    {
        Components = { new Place(Anchor.Center, size, size, x, y), new Image(picture) },
    };

    /// <summary>
    /// The pair is squashed when the third toy lands, bursts after the tap, and grows back from 5.3
    /// to 5.6 seconds, ready for the next round. The tapped toy has a delay of 0; its partner
    /// follows 0.16 seconds later.
    /// </summary>
    static CurveKey[] Lies(float later) =>
    [
        (0, Size(1)), (Lands, Size(1)), (Lands + 0.1f, new Vector3(1.1f, 0.88f, 1)), (Lands + 0.3f, Size(1)), .. Bursts(later),
        (Back, Vector3.Zero), (Back + 0.3f, Size(1), Ease.OutBack),
    ];

    /// <summary>
    /// Unlike the pair it does not grow back, because the next round starts it at full size above
    /// the picture.
    /// </summary>
    static CurveKey[] Falls() =>
        [(0, Size(1)), (Lands, Size(1)), (Lands + 0.1f, new Vector3(1.15f, 0.8f, 1)), (Lands + 0.3f, Size(1)), .. Bursts(0.16f)];

    /// <summary>
    /// Swells to 1.3 and is gone 0.2 seconds after its start: with a delay of 0.16 that is at 3.26
    /// seconds.
    /// </summary>
    static CurveKey[] Bursts(float later) =>
        [(Tap + later, Size(1)), (Tap + later + 0.1f, Size(1.3f)), (Tap + later + 0.2f, Vector3.Zero)];

    static CurveKey[] Dances() => [(Lands + 0.4f, 0), (Lands + 0.6f, -8), (Lands + 0.9f, 8), (Lands + 1.2f, -8), (Lands + 1.5f, 8), (Tap, 0)];

    /// <summary>
    /// The stars leave the centre at 3 seconds, just as the tapped toy is at its largest, and hold
    /// their places until Shines has begun to shrink them at 5.1.
    /// </summary>
    static CurveKey[] Flies(float x, float y) =>
        [(Tap + 0.1f, Vector3.Zero), (Tap + 0.7f, new Vector3(x, y, 0), Ease.OutBack), (End - 0.9f, new Vector3(x, y, 0))];

    static CurveKey[] Shines() =>
    [
        (0, Vector3.Zero), (Tap + 0.1f, Vector3.Zero), (Tap + 0.6f, Size(1), Ease.OutBack), (End - 0.9f, Size(1)), (End - 0.6f, Vector3.Zero),
    ];

    static Vector3 Size(float size) => new(size, size, 1);
}
