using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>The canvas of play and the pages that take its place: the pause, and the end with the points.</summary>
/// <param name="game">Buttons and counters.</param>
/// <param name="levelUp">Comes for a moment with each new level; its child "Text" says which.</param>
public sealed class PlayCanvases(SceneObject game, SceneObject levelUp, SceneObject pause, SceneObject over)
{
    const float LevelTime = 2.2f, ForeseeDelay = 3; // seconds

    public IEnumerable<SceneObject> All => [game, levelUp, pause, over];

    public void ShowLevelUp(string name)
    {
        var text = levelUp.Child("Text");
        text.Get<Label>().Text = name;
        levelUp.Active = true;
        text.Get<PopIn>().Come();
        text.Get<PopIn>().Leave(LevelTime);
        Engine.Run.Current.Sound.PlayOnce("effects/win");
    }

    public void ShowPause(bool shows)
    {
        if (pause.Removed) return;
        (pause.Active, game.Active) = (shows, !shows);
    }

    /// <summary>The pictures of the end are unpacked while the game goes on, but not while it still opens.</summary>
    /// <param name="player">The game that plays.</param>
    public void ForeseeGameOver(SceneObject player) => player.After(ForeseeDelay, over.Foresee);

    /// <param name="known">The best score of all games before this one.</param>
    public void ShowGameOver(float score, float highScore, float known)
    {
        var isRecord = highScore > known;
        over.Child("Record").Active = isRecord;
        over.Child("Loss").Active = !isRecord;
        pause.Remove();
        game.Remove();
        over.Active = true;
        Write("TextScore", $"SCORE {score:F0}");
        Write("TextHighScore", $"HIGH SCORE {highScore:F0}");
        Engine.Run.Current.Sound.PlayOnce(isRecord ? "effects/party" : "effects/fail_soft");
    }

    void Write(string text, string words) => over.Child("Panel/" + text).Get<Label>().Text = words;
}
