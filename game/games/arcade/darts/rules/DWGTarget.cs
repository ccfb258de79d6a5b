using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>A target on the wheel. It closes when it is hit.</summary>
/// <param name="hitDistance">Its rings, the smallest first.</param>
public sealed class DWGTarget(params HitDistance[] hitDistance) : Component
{
    const int MostTilt = 10; // degrees
    const float Soft = 0.45f; // a good thrower hears it every second

    static readonly MotionClip targetOpen = Flip("TargetOpen", 180, 360), targetClose = Flip("TargetClose", 0, 180);

    bool isHit;

    /// <summary>Tells word and points; its child "Text" shows them.</summary>
    public required SceneObject BonusEffect { get; init; }

    public bool IsOpen => !isHit;

    public void OpenTarget()
    {
        Get<ClipPlayer>().Play(targetOpen);
        isHit = false;
    }

    public void CheckHit(DWGDart dart)
    {
        if (isHit) return;
        var (at, middle) = (dart.Object.WorldPosition, Object.WorldPosition);
        var distance = Vector2.Distance(new(at.X, at.Y), new(middle.X, middle.Y));
        var ring = Array.FindIndex(hitDistance, ring => ring.hitDistance > distance);
        if (ring < 0) return;
        dart.HitTarget(Object);
        var (_, points, word, sound) = hitDistance[ring];
        var bonus = BonusEffect.Copy(middle with { Z = BonusEffect.Position.Z });
        bonus.Child("Text").Get<TextVisual>().Text = $"{word}\n{points}";
        bonus.Turn = new(0, 0, Random.Next(-MostTilt, MostTilt));
        isHit = true;
        Get<ClipPlayer>().Play(targetClose);
        Run.Sound.PlayOnce(sound, Soft);
        var game = DWGGameController.Instance;
        game.ChangeScore(points);
        game.Begin(game.ReduceTarget());
    }

    protected override void Start() => OpenTarget();

    /// <summary>Turns the plate over; darts stick to what is behind it.</summary>
    static MotionClip Flip(string name, float from, float to) => new(name)
    {
        Curves =
        {
            { Property.Turn.On("Plate"), (0, new Vector3(0, from, 0)), (0.45f, new Vector3(0, to, 0), Ease.OutBack) },
            { Property.Scale.On("Plate"), (0, Vector3.One), (0.1f, new Vector3(1.2f)), (0.45f, Vector3.One, Ease.OutBack) },
        },
    };
}
