namespace Playhouse.Game.Games.Runner;

/// <summary>Which pick-ups a stretch of an endless run offers.</summary>
public sealed class clsItemsManagementHead
{
    /// <summary>Length in metres.</summary>
    public int Score;

    public List<clsItemsManagement> Items = [];
}
