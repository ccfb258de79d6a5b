/*
 * Checks how ShopData gives out, keeps and reports the player's goods. The tests place it in a
 * blank scene, where it loads from the stored preferences, and then read its static values.
 */
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Runner;

public class InventoryTests
{
    [Theory]
    [InlineData(null, 9)]
    [InlineData("0", 0)]
    public void The_first_start_gives_nine_lives_and_none_are_given_again(string? stored, int lives)
    {
        using var player = new Player("Blank", new() { Scenes = Playhouse.Stage.Workbench.Scenes });
        // Stored before ShopData exists, since that is when it loads. A stored 0 must stay 0; nine
        // lives come only when nothing is stored.
        if (stored != null) player.Set("KeyInHand", stored);
        player.Run.Scenes.Place(new("Shop") { Components = { new ShopData() } });
        Assert.Equal((lives, 1, 0), (ShopData.KeyInHand, ShopData.MagnetLevel, ShopData.CoinsInHand));
    }

    [Fact]
    public void Changes_are_stored_and_told_once_an_update()
    {
        using var player = new Player("Blank", new() { Scenes = Playhouse.Stage.Workbench.Scenes });
        player.Run.Scenes.Place(new("Shop") { Components = { new ShopData() } });
        var told = new List<enumItemType>();
        ShopData.OnFinishUpgrade += told.Add;
        var shop = ShopData.Instance!;
        player.Updates(2);
        shop.UpdateItems(enumItemType.JumpBall, 1);
        shop.UpdateItems(enumItemType.Life, 1);
        // A negative use adds coins, here 20.
        shop.UseCoin(-20);
        player.Updates(2);
        shop.UpdateItems(enumItemType.kart, 3);
        // Life is not told and its count stays at 9. The kart is told without a further update,
        // while KartInHand still reads 0.
        Assert.Equal([enumItemType.JumpBall, enumItemType.Coin, enumItemType.kart], told);
        Assert.Equal((2, 9, 20, 0), (player.Run.Prefs.GetInt("ShoueLevel"), ShopData.KeyInHand, player.Run.Prefs.GetInt("CoinsInHand"), ShopData.KartInHand));
    }
}
