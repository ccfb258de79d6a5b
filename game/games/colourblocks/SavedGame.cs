using Playhouse.Engine;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>The board that the player has left, with its level; after a level's end, the beginning of the one that comes next.</summary>
static class SavedGame
{
    /// <summary>Preference: 1 while the game's first page offers to go on with the saved board.</summary>
    public const string OfferKey = "InApp_LumaBricks.ControlButtons.ButtonHome";

    const string Stem = "InApp_LumaBricks.Grid.";
    const string State = Stem + "state", Score = Stem + "score", Time = Stem + "gameTimeDuration", Delay = Stem + "delayTime";
    const string Cells = Stem + "cellItems", Current = Stem + "currentCellItems", Next = Stem + "nextCellItems";
    const string Group = Stem + "group", Level = Stem + "level";

    static Engine.Storage.Preferences Store => Run.Current.Prefs;

    static LevelManager Levels => ColourBlocksGame.Kit.LevelManager;

    public static bool IsOffered
    {
        get => Store.GetInt(OfferKey) == 1;
        set => Store.SetInt(OfferKey, value ? 1 : 0);
    }

    public static void Save(Grid grid) =>
        Write(grid.state, grid.score, grid.gameTimeDuration, grid.delayTime, grid.CellsText(), grid.CurrentText(), grid.NextText());

    /// <param name="cells">The layout of the level that is to be played now.</param>
    public static void SaveBeginning(string cells) => Write(STATE.Init, 0, 0, 0, cells, "", "");

    public static void Clear() => SaveBeginning("");

    /// <summary>Makes the level of the saved board the one to play: another may have been looked at meanwhile.</summary>
    public static void ChooseLevel()
    {
        if (Store.GetInt(Group) > 0) Levels.Choose(Store.GetInt(Group), Store.GetInt(Level, 1));
    }

    public static void Load(Grid grid)
    {
        grid.Restore((STATE)Store.GetInt(State), Store.GetInt(Score), Store.GetFloat(Time), Store.GetFloat(Delay));
        grid.InitGridCellItems(Store.GetText(Cells));
        grid.ReadCurrent(Store.GetText(Current));
        grid.ReadNext(Store.GetText(Next));
    }

    static void Write(STATE state, int score, float gameTime, float delayTime, string cells, string current, string next)
    {
        Store.SetInt(State, (int)state);
        Store.SetInt(Score, score);
        Store.SetFloat(Time, gameTime);
        Store.SetFloat(Delay, delayTime);
        Store.SetText(Cells, cells);
        Store.SetText(Current, current);
        Store.SetText(Next, next);
        var (group, level) = Levels.Current;
        Store.SetInt(Group, group);
        Store.SetInt(Level, level);
    }
}
