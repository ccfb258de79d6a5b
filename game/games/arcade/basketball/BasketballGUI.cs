/*
 * Runs a timed round from countdown to result. Start begins Intro, which switches the shooter off,
 * shows the best score, counts down and after three seconds lets the round go by setting
 * StartGame. From then on Update compares goalArea's score with tempScore in every frame, hands a
 * change to TakeOver for extra seconds and a possible record, and runs the clock down. When no
 * time is left it begins End, which stops the round, lets the baby dance and fills the result
 * panel.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>The round: its clock, its score and what is written about them.</summary>
public sealed class BasketballGUI : Component
{
    public const string HighScoreKey = "ArcadeBasketball_HighScore";

    const int FirstHighScore = 10, BonusEvery = 10;

    /// <summary>Of the baby, between the end of the round and its result.</summary>
    const int Dances = 2;
    const float DanceTime = 2.5f; // seconds

    const float BallGoes = 0.2f; // seconds in which the last ball makes room for the button

    /// <summary>Seconds left.</summary>
    public float time = 60;

    /// <summary>Seconds for a basket, and those for every tenth one instead.</summary>
    const float SecondsPerScore = 1, SecondsBonus = 5;

    public int highScore;
    public required Shooter shooter;
    public required GoalArea goalArea;
    public required SceneObject gameOverPanel;

    /// <summary>What happens, and what rains, for a new best score.</summary>
    public required SceneObject party, confetti;

    public required Label bonusText, introText, finalScore, finalHighScore, newRecord;
    /// <summary>
    /// Names and contents differ: textShotPower has the seconds left, textDirection the best score.
    /// </summary>
    public required Label textScore, textShotPower, textDirection;
    public required BasketBallSound Sounds;

    bool record;
    int tempScore;

    /// <summary>The round is running.</summary>
    public bool StartGame { get; private set; }

    /// <summary>
    /// Without a stored score 10 is the one to beat, so the first record takes 11 baskets.
    /// </summary>
    static int StoredHighScore => Run.Prefs.GetInt(HighScoreKey, FirstHighScore);

    /// <summary>A new round.</summary>
    public void PushedResetButton() => Way.To(Scenes.Active.Name, doors: false);

    protected override void Start() => Begin(Intro());

    protected override void Update()
    {
        // A ball that drops in after the round has ended still raises goalArea.score, but no
        // longer counts here.
        if (!StartGame) return;
        // Baskets come before the clock: with time at -0.01, a basket brings it to 0.99 and the
        // round goes on.
        if (goalArea.score != tempScore) TakeOver(goalArea.score);
        if (time > 0)
        {
            time -= Time.Delta;
            ShowTime();
            return;
        }
        introText.Text = "Time's Up";
        shooter.Enabled = false;
        Begin(End());
    }

    IEnumerator<Wait> Intro()
    {
        shooter.Enabled = false;
        highScore = StoredHighScore;
        textDirection.Set(highScore);
        ShowTime();
        yield return Wait.Seconds(1);
        introText.Text = "Ready?";
        Sounds.PlayClip(0);
        yield return Wait.Seconds(2);
        introText.Text = "GO!";
        Sounds.PlayClip(1);
        shooter.Enabled = true;
        StartGame = true;
        yield return Wait.Seconds(1);
        introText.Text = "";
    }

    IEnumerator<Wait> End()
    {
        // Must come before the first wait, or Update would begin another End in the next frame.
        StartGame = false;
        Sounds.PlayClip(2);
        party.Active = confetti.Active = record;
        for (var dance = 0; dance < Dances; dance++)
        {
            if (tempScore > 0) goalArea.Rejoice();
            else goalArea.FailAnimation();
            yield return Wait.Seconds(DanceTime);
        }
        introText.Text = "";
        shooter.Ball?.ScaleTo(0, BallGoes, Ease.InBack);
        gameOverPanel.Active = true;
        finalScore.Set(tempScore);
        finalHighScore.Set(StoredHighScore);
        if (!record) yield break;
        newRecord.Text = "New Highscore!";
        Sounds.PlayClip(3);
    }

    void TakeOver(int score)
    {
        tempScore = score;
        // The tenth basket gives 5 seconds, the eleventh 1 again.
        var bonus = score % BonusEvery == 0 ? SecondsBonus : SecondsPerScore;
        time += bonus;
        bonusText.Text = FormattableString.Invariant($"Time Bonus +{bonus}");
        Begin(ClearBonus());
        textScore.Set(score);
        // Equalling the best is no record. Once it is beaten, highScore rises with each further
        // basket, and record stays set for End.
        if (score <= highScore) return;
        (record, highScore) = (true, score);
        textDirection.Set(score);
        Run.Prefs.KeepBest(HighScoreKey, score);
    }

    IEnumerator<Wait> ClearBonus()
    {
        yield return Wait.Seconds(1.5f);
        bonusText.Text = "";
    }

    /// <summary>
    /// The cast cuts off the fraction: 59.9 shows as 59, and a clock slightly below zero as 0.
    /// </summary>
    void ShowTime() => textShotPower.Set((long)time);
}
