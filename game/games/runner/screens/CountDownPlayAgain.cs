namespace Playhouse.Game.Games.Runner;

/// <summary>Goes on by itself when nobody presses a button.</summary>
public sealed class CountDownPlayAgain : CountDownGeneral
{
    /// <summary>The screen that it belongs to.</summary>
    public required ResultScreen myUIGameOver;

    protected override void Update()
    {
        if (IsOver) return;
        base.Update();
        if (IsOver) myUIGameOver.GoOn();
    }
}
