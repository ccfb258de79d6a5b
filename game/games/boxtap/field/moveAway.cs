using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>A balloon behind the crate: each tap on anything lifts it, until it flies away. A tap on itself bursts it. Soon there is another.</summary>
public sealed class moveAway : Component
{
    const float Above = 11.5f, Reach = 0.6f, Another = 4;
    const float Swing = 7;

    static readonly Vector3 start = new(Jar.Middle + 1.7f, Jar.Rim - 0.6f, 1.5f);

    float backAt;

    public float moveAwayY = 0.5f;

    public static SceneObject Make() => new("Balloon") { Position = start, Components = { new moveAway() }, Children = { Special.Look("balloon") } };

    protected override void Start() => Scenes.Find<clickdetecting_csharp>()!.Touching += _ => Rise();

    protected override void Update()
    {
        Object.Turn = new(0, 0, Swing * MathF.Sin(Time.Now * 1.4f));
        if (backAt > 0)
        {
            if (Time.Now >= backAt) Come();
        }
        else if (Object.Position.Y > Above) Go();
        else if (Fingers.Touch(Object.WorldPosition, Reach))
        {
            Sparks.Here?.Rain(Object.WorldPosition);
            Run.Sound.PlayOnce("effects/pop_2", 1, 0.8f);
            Go();
        }
    }

    void Rise()
    {
        if (backAt == 0) Object.MoveBy(new(0, moveAwayY, 0), 0.5f, Ease.OutBack);
    }

    void Go()
    {
        Object.StopTweens();
        Object.Scale = new(0.001f);
        backAt = Time.Now + Another;
    }

    void Come()
    {
        (backAt, Object.Position) = (0, start);
        Object.ScaleTo(1, 0.6f, Ease.OutBack);
    }
}
