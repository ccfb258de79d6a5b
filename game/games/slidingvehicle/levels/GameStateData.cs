using Playhouse.Game.Frame;
using static Playhouse.Game.Games.SlidingVehicle.MD;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>The levels. The game reads those that come with it; the editor of the workbench writes them below the data folder.</summary>
public sealed partial class GameStateData : OnePerScene<GameStateData>
{
    public const string XML_LEVEL_NAME = "SAVED_LEVELS";

    public MD myData = new();

    /// <summary>An unreadable text gives no levels, and an error for developers.</summary>
    public void LoadData(string text)
    {
        myData = new();
        if (text == "") return;
        try
        {
            myData = Read(text);
        }
        catch (Exception error) when (error is InvalidOperationException or FormatException or OverflowException)
        {
            Log.Error($"level file \"{XML_LEVEL_NAME}\" cannot be read: {error.Message}");
        }
    }

    /// <exception cref="InvalidOperationException">The text is no level file.</exception>
    /// <exception cref="FormatException">A cell of a target board is no number.</exception>
    public static MD Read(string text)
    {
        var data = GameStateXML.DeserializeObject<MD>(text);
        var whole = data.ls.Where(static level => level.mB != null);
        data.ls = [.. whole.Select(static level => level with { bs = level.bs ?? [], tBS = FromStringToList(level.tBSS) })];
        return data;
    }

    /// <summary>The first level of a number, or null.</summary>
    public LD? Find(int levelNumber) => IndexOf(levelNumber) is >= 0 and var found ? myData.ls[found] : null;

    int IndexOf(int levelNumber) => myData.ls.FindIndex(level => level.lN == levelNumber);
}
