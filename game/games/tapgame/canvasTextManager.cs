/*
 * Keeps one label in step with the level, its object's name choosing the number. Start writes the
 * level number once; Update polls time, score or lives and compares them with the last value
 * written, so the label changes only when the number does.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Writes a number of the level beside its picture. Which one, the name of its object says.</summary>
public sealed class canvasTextManager(Skin skin) : Component
{
    readonly string levelText = "Level", timeText = "Time", scoreText = "Score", livesText = "Lives:";
    (int, int) written = (-1, -1);

    protected override void Start()
    {
        if (Object.Name == "LevelText") Get<Label>().Text = $"{levelText} {Level.Of(skin.Kit()).Number}";
    }

    protected override void Update()
    {
        if (Object.Name == "LevelText" || Scenes.Find<winlost_csharp>() is not { } timer) return;
        var now = Object.Name switch
        {
            "TimeText" => (timer.timeCounter, 0),
            "ScoreText" => (timer.counterScore, timer.maxLevelScore),
            "LivesText" => (Scenes.FindAny<killer_csharp>()?.lives ?? 0, 0),
            _ => written,
        };
        // An unknown name yields written itself and stops here, while a first 0 passes because
        // written starts at -1.
        if (now == written) return;
        written = now;
        Get<Label>().Text = Object.Name switch
        {
            "TimeText" => $"{timeText} {now.Item1}",
            "ScoreText" => $"{scoreText} {now.Item1} / {now.Item2}",
            _ => $"{livesText} {now.Item1}",
        };
    }
}
