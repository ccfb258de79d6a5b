using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>The layouts with which the free levels begin.</summary>
public sealed partial class GameStateData
{
    public const string XML_FILE_NAME = "LevelConstructor";

    /// <summary>Where the level constructor writes, below the data folder.</summary>
    public static readonly string FILE_NAME_XML = Path.Combine("InApp_LumaBricks", "Levels", XML_FILE_NAME + ".xml");

    public ManagerData myData { get; private set; } = new();

    /// <summary>An empty or unreadable text gives no layouts: every level then begins on an empty board.</summary>
    public void LoadData(string text) => myData = GameStateXML.Read<ManagerData>(text, XML_FILE_NAME);

    /// <summary>Empty when there is no such level.</summary>
    public string GetLevelString(int levelNumber) => myData.levels.Find(level => level.levelNumber == levelNumber).levelString ?? "";
}
