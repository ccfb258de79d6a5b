using System.Globalization;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>Shows the panel of its state and the time, and keeps what the player has chosen.</summary>
public sealed class Game : OnePerScene<Game>
{
    public required Label gamePlayTimeLabel, popupTimeLabel;
    const string gamePlayTimeText = "Time", popupTimeText = "Your Level Time";

    public required Table table;
    public required Texture[] tableTextures;
    public int tableTexturesIndex;

    /// <summary>Seconds from the solved board to the success screen.</summary>
    public const float durationShowPuzzleSolved = 2.23f;

    /// <summary>Seconds from one stone's appearing to the next one's.</summary>
    public const float stonesAnimationDeltaTime = 0.11f;

    public float timeGamePlay;
    public State state;
    public Mode mode;

    public required SceneObject mainMenu, popupDifficulty, gamePlay, popupSuccess;

    public enum State { MainMenu, PopupDifficulty, GamePlay, PopupSuccess }

    public enum Mode { Pictures, Numbers }

    public Texture CurrentPicture => tableTextures[tableTexturesIndex];

    /// <summary>Lets a sprite show what belongs on a cell: its slice of the picture, or a number.</summary>
    public void Dress(Sprite sprite, Puzzle puzzle, Cell cell, Texture? number)
    {
        var isSlice = mode == Mode.Pictures;
        sprite.Picture = isSlice ? CurrentPicture : number;
        sprite.Sheet = isSlice ? (puzzle.Cols, puzzle.Rows) : (1, 1);
        sprite.Cell = (cell.i - 1) * puzzle.Cols + cell.j - 1;
    }

    /// <summary>Always true.</summary>
    public bool DisableAll()
    {
        mainMenu.Active = popupDifficulty.Active = gamePlay.Active = popupSuccess.Active = false;
        return true;
    }

    protected override void Update()
    {
        ShowTime(gamePlayTimeLabel, gamePlayTimeText);
        ShowTime(popupTimeLabel, popupTimeText);
        var panel = state switch
        {
            State.MainMenu => mainMenu,
            State.PopupDifficulty => popupDifficulty,
            State.GamePlay => gamePlay,
            _ => popupSuccess,
        };
        if (panel.Active) return;
        panel.Active = DisableAll();
        if (state != State.PopupSuccess) table.playmate.EndDance();
        else AudioController.Instance.PlaySound("cheer");
    }

    void ShowTime(Label label, string caption)
    {
        Span<char> text = stackalloc char[64];
        text.TryWrite(CultureInfo.InvariantCulture, $"{caption}: ", out var length);
        ((int)timeGamePlay).TryFormat(text[length..], out var digits, default, CultureInfo.InvariantCulture);
        label.Set(text[..(length + digits)]);
    }
}
