using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Goes on by itself when nobody presses a button.</summary>
public sealed class CountDownPlayAgain : Component
{
    public float timeLeft = 10; // seconds
    public Label text = new();

    /// <summary>The screen that it belongs to.</summary>
    public UIGameOver myUIGameOver = null!;

    float temptimeLeft;

    protected override void SwitchedOn() => temptimeLeft = timeLeft;

    protected override void Update()
    {
        if (temptimeLeft < 0) return;
        temptimeLeft -= Time.Delta;
        text.Set((long)MathF.Max(0, MathF.Round(temptimeLeft)));
        if (temptimeLeft < 0) myUIGameOver.RestartGame();
    }
}
