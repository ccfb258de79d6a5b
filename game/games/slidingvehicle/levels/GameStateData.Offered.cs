using Playhouse.Game.Frame;
using static Playhouse.Game.Games.SlidingVehicle.MD;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>What the workbench's level editor does with the levels; the game only reads them.</summary>
public sealed partial class GameStateData
{
    public static readonly string FILE_NAME_XML = Path.Combine("InApp_Clear_Path", "ClearPath", "Game", "Levels", XML_LEVEL_NAME + ".xml");

    public static string Write(MD data)
    {
        data.ls = [.. data.ls.Select(static level => level with { tBSS = FromListToString(level.tBS) })];
        return GameStateXML.SerializeObject(data, isMarked: true);
    }

    public void SaveData() => GameStateXML.SaveXML(FILE_NAME_XML, Write(myData));

    /// <summary>Deletes a level, or saves the vehicles of the board as that level, at the end. False: there was nothing to delete or to save.</summary>
    public bool ManageData(int levelNumber, bool delete)
    {
        var found = IndexOf(levelNumber);
        if (delete)
        {
            if (found >= 0) myData.ls.RemoveAt(found);
            return found >= 0;
        }

        var blocks = Grid.Instance.blocks;
        var main = blocks.Find(static block => block.isMain);
        var others = blocks.Where(static block => !block.isMain).Select(static block => block.Data).ToList();
        if (main == null || others.Count == 0) return false;
        List<int[]> targets = found >= 0 ? [.. myData.ls[found].tBS] : [];
        if (found >= 0) myData.ls.RemoveAt(found);
        myData.ls.Add(new() { lN = levelNumber, mB = main.Data, bs = others, tBS = targets });
        return true;
    }

    /// <summary>Lets hints of a level aim at the board as it is now. False: there is no such level.</summary>
    public bool SaveTargetBoardsSolver(int levelNumber)
    {
        if (Find(levelNumber) is not { } level) return false;
        level.tBS.Add(Grid.Instance.GetBoard());
        return true;
    }
}
