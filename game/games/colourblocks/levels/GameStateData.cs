using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>The layouts with which the free levels begin.</summary>
public sealed class GameStateData
{
    public const string XML_FILE_NAME = "LevelConstructor";

    /// <summary>Where the level constructor writes, below the data folder.</summary>
    public static readonly string FILE_NAME_XML = Path.Combine("InApp_LumaBricks", "Levels", XML_FILE_NAME + ".xml");

    public ManagerData myData { get; private set; } = new();

    /// <summary>An empty or unreadable text gives no layouts: every level then begins on an empty board.</summary>
    public void LoadData(string text) => myData = GameStateXML.Read<ManagerData>(text, XML_FILE_NAME);

    public void SaveData(string folder) => GameStateXML.CreateXML(Path.Combine(folder, FILE_NAME_XML), GameStateXML.SerializeObject(myData, isMarked: true));

    /// <summary>Empty when there is no such level.</summary>
    public string GetLevelString(int levelNumber) => myData.levels.Find(level => level.levelNumber == levelNumber).levelString ?? "";

    /// <summary>Deletes a level, or puts it in anew at the end of the list. False when there was none to delete.</summary>
    public bool ManageData(int levelNumber, string levelString, bool delete)
    {
        var found = myData.levels.FindIndex(level => level.levelNumber == levelNumber);
        if (found >= 0) myData.levels.RemoveAt(found);
        if (delete) return found >= 0;
        myData.levels.Add(new() { levelNumber = levelNumber, levelString = levelString });
        return true;
    }
}
