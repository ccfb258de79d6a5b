/*
 * Holds the parts of the screen that change and switches them when GameManager says so, without
 * knowing the rules. ShowList opens the list; Announce and then Begin lead into a level;
 * ShowProgress follows it until one of the three result panels is shown. These open over the
 * picnic, as InGamePanel is switched off only by ShowList.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.ReactionGame;

/// <summary>The panels and labels that the game switches and fills.</summary>
public sealed class GameDisplay
{
    public required SceneObject LevelSelectPanel { get; init; }
    public required SceneObject InGamePanel { get; init; }
    public required SceneObject StageClearPanel { get; init; }
    public required SceneObject GameOverPanel { get; init; }
    public required SceneObject GameClearPanel { get; init; }
    public required SceneObject CountDown { get; init; }
    public required LevelListContainer LevelList { get; init; }
    public required Label LevelText { get; init; }
    public required Label LevelClearText { get; init; }

    /// <summary>The place behind everything.</summary>
    public required Action<Texture> ShowPlace { get; init; }

    /// <summary>It comes with the next level.</summary>
    public required Action<Texture> ForeseePlace { get; init; }

    /// <summary>Part of the pictures that have come and gone.</summary>
    public required Image Progress { get; init; }

    /// <summary>What ended the attempt, and whether it should have been eaten.</summary>
    public required Image Reason { get; init; }

    public required Image Verdict { get; init; }
    public required Texture Tick { get; init; }
    public required Texture Cross { get; init; }

    /// <summary>
    /// Comes before a possible advertisement, so the result of the last attempt is gone while Begin
    /// still has to wait.
    /// </summary>
    public void Announce(int level)
    {
        GameOverPanel.Active = StageClearPanel.Active = false;
        LevelText.Text = $"Level {level}";
    }

    public void Begin(LevelProperties level)
    {
        CountDown.Active = false; // begins to count again
        CountDown.Active = true;
        ShowPlace(level.Bg);
        ShowProgress(0);
        LevelSelectPanel.Active = false;
        InGamePanel.Active = true;
    }

    /// <summary>
    /// From 0 to 1: 3 of 12 pictures gone give 0.25.
    /// </summary>
    public void ShowProgress(float part) => Progress.Filled = part;

    public void ShowGameOver(Texture picture, bool wasRight)
    {
        (Reason.Picture, Verdict.Picture) = (picture, wasRight ? Tick : Cross);
        GameOverPanel.Active = true;
    }

    /// <summary>
    /// Takes the number counted from 1. GameManager raises its index, which starts at 0, before the
    /// call, so the first level is announced as 1.
    /// </summary>
    public void ShowStageClear(int level)
    {
        LevelClearText.Text = $"Congratulations!\nYou have successfully completed Level {level}";
        StageClearPanel.Active = true;
    }

    public void ShowGameClear() => GameClearPanel.Active = true;

    public void ShowList(IReadOnlyList<LevelProperties> levels)
    {
        // The list can be asked for in any status, so each other panel is closed, whichever was
        // open.
        StageClearPanel.Active = GameOverPanel.Active = GameClearPanel.Active = InGamePanel.Active = false;
        LevelSelectPanel.Active = true;
        LevelList.UpdateLevelList(levels);
    }
}
