using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>
/// Three equal toys lie side by side. A hand taps the last one: they only shake. It taps the one in the middle: all burst into stars.
/// </summary>
public sealed class TapLesson : Component
{
    const float Toy = 250;
    const float Row = 70;
    const float FirstTap = 1.3f, SecondTap = 3.3f, End = 6.2f; // seconds
    const float HandComes = 0.4f, HandGoes = 4, TapTime = 0.25f;

    static readonly Vector3 away = new(100, 260, 0), atEnd = new(-Toy, Row + 70, 0), atMiddle = new(0, Row + 70, 0);

    static readonly MotionClip play = new("Lesson")
    {
        Length = End,
        Curves =
        {
            { Property.Position.On("Finger tip"), Points() },
            { Property.Spin.On("Toy 0"), Shake() }, { Property.Spin.On("Toy 1"), Shake() }, { Property.Spin.On("Toy 2"), Shake() },
            { Property.Scale.On("Toy 0"), Bursts(0.16f) }, { Property.Scale.On("Toy 1"), Bursts(0) }, { Property.Scale.On("Toy 2"), Bursts(0.16f) },
            { Property.Position.On("Star 0"), Flies(-330, -260) }, { Property.Scale.On("Star 0"), Shines() },
            { Property.Position.On("Star 1"), Flies(0, -360) }, { Property.Scale.On("Star 1"), Shines() },
            { Property.Position.On("Star 2"), Flies(330, -260) }, { Property.Scale.On("Star 2"), Shines() },
        },
        Events = { { FirstTap, nameof(TapEnd) }, { SecondTap, nameof(TapMiddle) } },
    };

    float Now => Get<ClipPlayer>().Progress % 1 * End;

    public static SceneObject Make(IReadOnlyList<string> toys)
    {
        var lesson = new TapLesson();
        var tip = new SceneObject("Finger tip") { Components = { new Place(Anchor.Center, 1, 1), new Box(Color.Clear) } };
        var hand = new PointingHand(() => lesson.Now is > HandComes and < HandGoes ? tip : null) { Lifted = () => lesson.Lifted() };
        return new("Lesson")
        {
            Components = { lesson, new ClipPlayer(play) { Loops = true } },
            Children =
            {
                Picture("Other 0", toys[1], -Toy / 2, Row - Toy * 0.87f, Toy), Picture("Other 1", toys[1], Toy / 2, Row - Toy * 0.87f, Toy),
                Picture("Toy 0", toys[0], -Toy, Row, Toy), Picture("Toy 1", toys[0], 0, Row, Toy), Picture("Toy 2", toys[0], Toy, Row, Toy),
                Picture("Star 0", "ui/star", 0, 0, 230), Picture("Star 1", "ui/star", 0, 0, 230), Picture("Star 2", "ui/star", 0, 0, 230),
                tip,
                new("Hand") { Components = { hand } },
            },
        };
    }

    public void TapEnd() => Run.Sound.PlayOnce("effects/wrong", 0.6f);

    public void TapMiddle()
    {
        Run.Sound.PlayOnce("effects/combo_3");
        Run.Sound.PlayOnce("effects/pop_1");
    }

    /// <summary>The finger is down at the very moments at which the toys answer.</summary>
    float Lifted()
    {
        var fromTap = Math.Min(Math.Abs(Now - FirstTap), Math.Abs(Now - SecondTap));
        return Ease.OutSine.At(Math.Min(1, fromTap / TapTime));
    }

    static SceneObject Picture(string name, string picture, float x, float y, float size) => new(name)
    {
        Components = { new Place(Anchor.Center, size, size, x, y), new Image(picture) },
    };

    static CurveKey[] Points() =>
        [(0, away), (HandComes, away), (FirstTap - TapTime, atEnd), (2.3f, atEnd), (SecondTap - TapTime, atMiddle), (HandGoes, atMiddle)];

    static CurveKey[] Shake() => [(FirstTap, 0), (FirstTap + 0.1f, -9), (FirstTap + 0.25f, 9), (FirstTap + 0.4f, -6), (FirstTap + 0.55f, 0)];

    static CurveKey[] Bursts(float later) =>
    [
        (0, Size(1)), (SecondTap + later, Size(1)), (SecondTap + later + 0.1f, Size(1.3f)), (SecondTap + later + 0.2f, Vector3.Zero),
        (End - 0.5f, Vector3.Zero), (End - 0.2f, Size(1), Ease.OutBack),
    ];

    static CurveKey[] Flies(float x, float y) =>
        [(SecondTap + 0.1f, Vector3.Zero), (SecondTap + 0.7f, new Vector3(x, y, 0), Ease.OutBack), (End - 0.9f, new Vector3(x, y, 0))];

    static CurveKey[] Shines() =>
    [
        (0, Vector3.Zero), (SecondTap + 0.1f, Vector3.Zero), (SecondTap + 0.6f, Size(1), Ease.OutBack), (End - 0.9f, Size(1)), (End - 0.6f, Vector3.Zero),
    ];

    static Vector3 Size(float size) => new(size, size, 1);
}
