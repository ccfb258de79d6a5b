using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>For who makes levels; the game only reads them.</summary>
public sealed partial class GameStateData
{
    public void SaveData(string folder) => GameStateXML.CreateXML(Path.Combine(folder, FILE_NAME_XML), GameStateXML.SerializeObject(myData, isMarked: true));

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
