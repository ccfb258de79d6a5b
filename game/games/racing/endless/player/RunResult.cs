using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Beside the player: shows what the run has earned, keeps the record, and lets it go on after its end.</summary>
/// <param name="marker">Shows where the best run ended.</param>
public sealed class RunResult(RunDisplay display, SceneObject marker) : Component
{
    const float ShieldSeconds = 3;

    /// <summary>Seconds in which the child can choose to go on.</summary>
    const int cotinuewaittime = 5;

    float continuewaitpast = cotinuewaittime;

    /// <summary>How often the run may still go on after its end.</summary>
    public int usedContinues { get; private set; } = 2;

    bool CanContinue => usedContinues >= 1 && continuewaitpast > 0;

    /// <summary>What the page at the end offers: 1 just now, 0 when the time to go on is over.</summary>
    public float ContinueLeft => CanContinue ? continuewaitpast / cotinuewaittime : 0;

    TwoDEndlessPlayerControl Player => Get<TwoDEndlessPlayerControl>();

    /// <summary>Goes on where the run ended, or begins anew.</summary>
    public void RestartGame()
    {
        if (!Player.dead || Way.IsTaken) return;
        if (CanContinue) AdBreak.Ask(this, _ => Continue());
        else Way.To(Object.Scene!.Name, doors: false, withBreak: true);
    }

    protected override void Start()
    {
        display.GameOver.Active = false;
        if (Record.Of(Player.TopDownRacer).Place is { } end) marker.Copy(end, Object.Rotation, Object.Parent);
    }

    protected override void Update()
    {
        var (coins, metres) = (Player.coins, (int)Player.Distance);
        display.Coins.Set(coins);
        display.Distance.Set(metres);
        if (!Player.dead) return;
        Record.Of(Player.TopDownRacer).Offer(metres, Object.Position);
        Run.Prefs.SetInt("DistanceReach", metres);
        Run.Prefs.SetInt("CoinsCollected", (int)coins);
        display.GameOver.Active = true;
        display.EndCoins.Set(coins);
        RunDisplay.ShowNumber(display.EndDistance, "", metres, " M");
        if (CanContinue)
        {
            continuewaitpast -= Time.Delta;
            RunDisplay.ShowNumber(display.EndButton, "Continue ", (int)MathF.Max(0, continuewaitpast), "");
        }
        else display.EndButton.Set("Retry");
    }

    void Continue()
    {
        display.GameOver.Active = false;
        usedContinues--;
        continuewaitpast = cotinuewaittime;
        Player.Revive(ShieldSeconds);
    }
}
