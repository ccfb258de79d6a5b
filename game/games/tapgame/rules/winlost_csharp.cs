using System.Collections.Immutable;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapGame;

/// <summary>The level's clock and judge, on "Time". A level ends once: when its seconds are over, or when the last life is lost.</summary>
public sealed class winlost_csharp(Skin skin) : Component
{
    const int TestSeconds = 20, TestScore = 10;

    /// <summary>What the score is worth when it equals the target.</summary>
    const int GoalPoints = 20000;

    const float VoiceVolume = 0.7f;

    Level level;

    public readonly string winSound = skin.Art.Sound("win_1"), winSound2 = skin.Art.Sound("win_2");
    public readonly string lostSound = skin.Art.Sound("lost_1"), lostSound2 = skin.Art.Sound("lost_2");
    public readonly ImmutableArray<string> randomSound = skin.Art.Voices;

    /// <summary>They wait, switched off, for a win.</summary>
    public required SceneObject winEfect, finalExplosion;

    /// <summary>Templates: each piece of the clear-out leaves a copy of them.</summary>
    public SceneObject? explosion, particleEffect;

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

    /// <summary>One up to the target, two up to twice the target, then three; some lessons give more.</summary>
    public int StarsOfScore =>
        Math.Max(skin.LeastStars(level.Group, level.InGroup), Points switch { <= GoalPoints => 1, <= 2 * GoalPoints => 2, _ => 3 });

    /// <summary>What the level would give if it ended now.</summary>
    public int EarnedStars => counterScore < maxLevelScore ? 0 : StarsOfScore;

    int ShownScore => skin.ShowsPlainScore ? counterScore : Points;

    int Points => (int)((long)counterScore * GoalPoints / maxLevelScore);

    protected override void Start()
    {
        level = Level.Of(skin.Kit());
        (maxLevelScore, levelTimer) = skin.Goals[level.Number];
        timeCounter = levelTimer;
        Run.Sound.PlayOnce("effects/level_start", 0.6f);
    }

    protected override void Update()
    {
        if (!detecting) return;
        reactionTime += Time.Delta;
        if (testApp) (maxLevelScore, levelTimer) = (TestScore, TestSeconds);
        if (forceCountdown) levelTimer = 0;
        // Sixtieths add up to a hair less than a second.
        timeCounter = Math.Max(0, levelTimer - (int)(reactionTime + 0.001f));
        if (timeCounter > 0) return;
        if (counterScore >= maxLevelScore)
        {
            Begin(ShowWinLevelCompleted());
            return;
        }
        PlayOneOf(lostSound, lostSound2);
        YouLost();
    }

    public void YouLost()
    {
        if (!detecting) return;
        Decide();
        StopPlay();
        Begin(afterGlassBrake());
        LevelCompleted.Show(skin.Kit(), success: false, secondsCountPoints: skin.Ending.LossCountUp);
    }

    /// <summary>One of the pieces says something.</summary>
    public void PlayRandomSound() => Get<AudioSource>().PlayOneShot(Random.Pick(randomSound), VoiceVolume);

    IEnumerator<Wait> ShowWinLevelCompleted()
    {
        Decide();
        var end = LevelCompleted.OfScene;
        end.Init(won: true, StarsOfScore, ShownScore);
        if (skin.Ending.WinPause > 0) yield return Wait.Seconds(skin.Ending.WinPause);
        Begin(deathMonster());
        PlayOneOf(winSound, winSound2);
        winEfect.Active = true;
        StopPlay();
        starsNumber = StarsOfScore;
        end.Rate(starsNumber, ShownScore);
        end.Open(skin.Ending.WinCountUp);
    }

    /// <summary>From now on neither the clock nor a spilled piece changes anything.</summary>
    void Decide()
    {
        detecting = false;
        if (Scenes.Find("Killer") is { } killer) killer.Active = false;
    }

    void StopPlay()
    {
        clickdetecting_csharp.Here.Enabled = false;
        if (Scenes.Find<instantiate_csharp>() is { } spawner) (spawner.readyToInstantiate, spawner.Enabled) = (false, false);
    }

    void PlayOneOf(string first, string second) => Run.Sound.PlayOnce(Random.Between(0, 1) < 0.5f ? first : second);

    IEnumerator<Wait> deathMonster()
    {
        finalExplosion.Active = true;
        finalExplosion.Get<Particles>().Play();
        if (skin.Ending.AfterWin > 0) yield return Wait.Seconds(skin.Ending.AfterWin);
        Begin(Destroying());
    }

    IEnumerator<Wait> afterGlassBrake()
    {
        if (skin.Ending.AfterLoss > 0) yield return Wait.Seconds(skin.Ending.AfterLoss);
        Begin(Destroying());
    }

    /// <summary>The clear-out. A piece that has burst leaves the list, so stepping on passes over the next one.</summary>
    IEnumerator<Wait> Destroying()
    {
        if (Scenes.Find("Container") is not { } container) yield break;
        var next = 0;
        while (next < container.Children.Count)
        {
            var piece = container.Children[next];
            if (!piece.Active)
            {
                next++;
                continue;
            }
            if (!skin.Ending.ClearsAll) next++;
            explosion?.Copy(piece.WorldPosition);
            particleEffect?.Copy(piece.WorldPosition);
            Piece.Burst(piece);
            yield return Wait.Seconds(skin.Ending.ClearEvery);
        }
        container.Active = false;
    }
}
