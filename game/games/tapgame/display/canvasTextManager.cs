/*
 * Writes level, time, score or lives on a label, chosen by the object's name. Start writes the
 * level number once; LateUpdate compares the others with the last pair written and changes the
 * label only for a new one. Score and lives also make the label jump, time does not.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Writes a number of the level on its object's label. Which one, the name of the object says.</summary>
public sealed class canvasTextManager(Skin skin) : Component
{
    const string levelText = "Level", timeText = "Time", scoreText = "Score", livesText = "Lives:";

    winlost_csharp? counter;
    killer_csharp? killer;
    (int Number, int Of) written = (-1, -1);

    protected override void Start()
    {
        if (Object.Name == "LevelText") Get<Label>().Text = $"{levelText} {Level.Of(skin.Kit()).Number}";
    }

    protected override void LateUpdate()
    {
        // Kept after the first find, so later frames need no search.
        if (counter == null) counter = Scenes.GetAny<winlost_csharp>();
        if (killer == null) killer = Scenes.GetAny<killer_csharp>();
        switch (Object.Name)
        {
            // IsNew also stores the number, but a guard runs only when its name matches, so each
            // label remembers just its own value.
            case "TimeText" when IsNew(counter.timeCounter):
                Get<Label>().Text = $"{timeText} {counter.timeCounter}";
                break;
            case "ScoreText" when IsNew(counter.counterScore, counter.maxLevelScore):
                Get<Label>().Text = $"{scoreText} {counter.counterScore} / {counter.maxLevelScore}";
                Jump();
                break;
            case "LivesText" when IsNew(killer.lives):
                Get<Label>().Text = $"{livesText} {killer.lives}";
                Jump();
                break;
        }
    }

    /// <summary>
    /// A pair, so that a changed goal rewrites the score too. Starting from -1, even a first 0
    /// counts as new.
    /// </summary>
    bool IsNew(int number, int of = 0)
    {
        if (written == (number, of)) return false;
        written = (number, of);
        return true;
    }

    void Jump()
    {
        // Set at once, so that a jump during another starts from full size again.
        Object.Scale = new(1.15f, 1.15f, 1);
        Object.ScaleTo(1, 0.3f, Ease.OutBack);
    }
}
