namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>What a button of the scene may call; none does at present.</summary>
public sealed partial class GameSpaceRacerManager
{
    /// <summary>Gives everything back to the shop.</summary>
    public void ClearInventory()
    {
        foreach (var item in Scenes.AllAny<ShopItem>()) item.RemoveFromInventory();
    }
}
