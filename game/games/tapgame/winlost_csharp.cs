using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapGame;

/// <summary>The level's clock and judge, on "Time". A level ends once: when its seconds are over, or when the last life is lost.</summary>
public sealed class winlost_csharp(Skin skin) : Component
{
    const int TestSeconds = 20, TestScore = 10;
    const int GoalPoints = 20000;
    const float VoicePause = 2.2f;

    Level level;
    float quietUntil;

    /// <summary>Seconds played.</summary>
    public float reactionTime;

    /// <summary>The score to reach.</summary>
    public int maxLevelScore = 500;

    public int counterScore;

    /// <summary>The level's length in seconds.</summary>
    public int levelTimer = 60;

    /// <summary>Whole seconds left.</summary>
    public int timeCounter = 60;

    public int starsNumber;

    /// <summary>The level is judged at once.</summary>
    public bool forceCountdown;

    /// <summary>For building: short levels that anyone wins.</summary>
    public bool testApp;

    /// <summary>Nothing is decided yet.</summary>
    public bool detecting = true;

    /// <summary>The level is decided: won or lost.</summary>
    public event Action<bool>? Ended;

    protected override void Start()
    {
        level = Level.Of(skin.Kit());
        (maxLevelScore, levelTimer) = testApp ? new Goal(TestScore, TestSeconds) : skin.Goals[level.Number];
        timeCounter = levelTimer;
        Run.Sound.PlayOnce("effects/level_start", 0.6f);
    }

    protected override void Update()
    {
        if (!detecting) return;
        reactionTime += Time.Delta;
        // Sixtieths add up to a hair less than a second.
        var played = forceCountdown ? levelTimer : (int)(reactionTime + 0.001f);
        timeCounter = Math.Max(0, levelTimer - played);
        if (timeCounter > 0) return;
        if (counterScore >= maxLevelScore) Begin(ShowWinLevelCompleted());
        else YouLost();
    }

    public void YouLost()
    {
        if (!detecting) return;
        detecting = false;
        StopPlay();
        Ended?.Invoke(false);
        Begin(Destroying());
        LevelCompleted.Show(skin.Kit(), success: false, secondsCountPoints: 1);
    }

    /// <summary>One of the pieces says something; they don't all talk at once.</summary>
    public void PlayRandomSound()
    {
        if (skin.Voices.IsEmpty || Time.Now < quietUntil || !detecting) return;
        quietUntil = Time.Now + VoicePause;
        Run.Sound.PlayOnce(skin.Voices[Random.Next(skin.Voices.Length)], 0.45f, Random.Between(1.15f, 1.5f));
    }

    IEnumerator<Wait> ShowWinLevelCompleted()
    {
        detecting = false;
        if (Scenes.Find("Killer") is { } killer) killer.Active = false;
        if (skin.WinPause > 0) yield return Wait.Seconds(skin.WinPause);
        StopPlay();
        Ended?.Invoke(true);
        Begin(Destroying());
        var part = (int)((long)counterScore * GoalPoints / Math.Max(1, maxLevelScore));
        starsNumber = Math.Max(skin.LeastStars(level.Group, level.InGroup), part <= GoalPoints ? 1 : part <= 2 * GoalPoints ? 2 : 3);
        LevelCompleted.Show(skin.Kit(), success: true, starsNumber, skin.ShowsPlainScore ? counterScore : part, skin.ScoreCountUp);
    }

    void StopPlay()
    {
        if (Scenes.Find("Killer") is { } killer) killer.Active = false;
        if (Scenes.Find<clickdetecting_csharp>() is { } hand) hand.Enabled = false;
        if (Scenes.Find<instantiate_csharp>() is { } spawner) (spawner.readyToInstantiate, spawner.Enabled) = (false, false);
    }

    /// <summary>Bursts every second piece, one after the other; the rest goes with the last.</summary>
    IEnumerator<Wait> Destroying()
    {
        if (Scenes.Find("Container") is not { } container) yield break;
        for (var i = 0; i < container.Children.Count; i++)
        {
            Piece.Burst(container.Children[i]);
            yield return Wait.Seconds(skin.ClearEvery);
        }
        foreach (var piece in container.Children) Piece.Burst(piece);
        container.Active = false;
    }
}
