using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Points: who is fed right after another pays more.</summary>
public sealed partial class FDGGameController
{
    const int HitTargetBonus = 10;
    const float ScoreSpeed = 10; // of the shown score on its way to the true one
    const int MostTilt = 10; // degrees

    /// <summary>Climb a scale, animal by animal.</summary>
    readonly Clip[] bonusSounds = [.. Enumerable.Range(1, 12).Select(static step => Run.Content.Get<Clip>($"effects/combo_{step}"))];

    float scoreCount, score;

    /// <summary>Animals fed in a row, and one more.</summary>
    public int Streak { get; private set; } = 1;

    /// <summary>The true score; the shown one follows.</summary>
    public float Score => scoreCount;

    static string HighScoreKey => Scenes.Active.Name + "HighScore";

    static float HighScore => Run.Prefs.GetFloat(HighScoreKey) is > 0 and < float.PositiveInfinity and var known ? known : 0;

    /// <summary>Pays for an animal.</summary>
    public void HitBonus(SceneObject enemy)
    {
        var points = HitTargetBonus * Streak;
        var bonus = BonusEffect.Copy(enemy.WorldPosition);
        bonus.Child("Text").Get<TextVisual>().Text = $"+{points}";
        bonus.Turn = new(0, 0, Random.Next(-MostTilt, MostTilt));
        Run.Sound.PlayOnce(bonusSounds[Math.Min(Streak, bonusSounds.Length) - 1]);
        ChangeScore(points);
    }

    public void ChangeScore(int change)
    {
        scoreCount += change;
        Run.Prefs.KeepBest(HighScoreKey, scoreCount);
    }

    public void ChangeStreak(int change)
    {
        if (Streak > 1) Tips.Check(Tips.Streak);
        Streak += change;
    }

    /// <summary>Food went where nobody wanted it.</summary>
    public void ResetStreak()
    {
        Tips.Check(Tips.Miss);
        Streak = 1;
    }

    void FollowScore()
    {
        if (score < scoreCount) score += (scoreCount - score) * Math.Min(1, ScoreSpeed * Time.Delta);
        display.ShowScore((int)MathF.Ceiling(score));
    }
}
