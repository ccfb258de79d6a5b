/*
 * Tests the dressing room on the main page: what is worn must survive a restart, the arrows must
 * wrap around, and the room must open only after the ad has answered. The tests call the wardrobe
 * and the baby directly and then look at stored values or at the objects in the scene.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub;
using Playhouse.Stage.Play;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Hub;

public sealed class DressingRoomTests : InFolder
{
    [Fact]
    public void What_it_wears_is_kept_and_the_arrows_go_round()
    {
        using (var player = new Player("Page_Main", new() { DataFolder = folder }))
        {
            var wardrobe = player.The<Customizer>();
            // One step back from the first skin wraps to the last, number 5; the next step forward
            // wraps to 0 again.
            wardrobe.PreviousItem(Equipment.Skin);
            wardrobe.NextItem(Equipment.Eyes);
            Assert.Equal(5, player.Run.Prefs.GetInt("Equipment_2_Set"));
            wardrobe.NextItem(Equipment.Skin);
            Assert.Equal(0, player.Run.Prefs.GetInt("Equipment_2_Set"));
            // Leaves skin 5 on, which the second player must find in the same folder.
            wardrobe.PreviousItem(Equipment.Skin);
            player.Set("Equipment_3_Set", "999"); // a hat that is gone
        }
        using (var player = new Player("Page_Main", new() { DataFolder = folder }))
        {
            player.Update();
            Assert.Equal(5, player.Run.Prefs.GetInt("Equipment_2_Set"));
            Assert.Equal(1, player.Run.Prefs.GetInt("Equipment_4_Set"));
            // The stored 999 matches no hat, so it must fall back to 0 without an error being
            // logged.
            Assert.Equal(0, player.Run.Prefs.GetInt("Equipment_3_Set"));
            Assert.Equal(0, player.Run.Log.ErrorCount);
        }
    }

    [Fact]
    public void The_room_waits_for_a_break_and_a_second_press_only_puts_the_shelf_away()
    {
        using var player = new Player("Page_Main");
        var (baby, ads) = (player.The<RudozevBehaviours>(), new Frame.AdPlayer());
        // Swaps the scene's ad object for one that answers only when the test says so.
        player.Run.Scenes.Find("ZelvoraVideoAds")?.RemoveNow();
        player.Run.Scenes.Place(Frame.AdPlayer.Make(ads));
        player.Update();
        baby.CustomizeMode();
        // The ad has not answered yet, so the shelf must not be there.
        Assert.Null(player.Run.Scenes.Find("Options"));
        ads.Answer();
        Assert.NotNull(player.Run.Scenes.Find("Category 0"));

        baby.CustomizeMode();
        // The second press removes the shelf, but the baby stays in the dressing room and the
        // games do not come back.
        Assert.True(baby.IsCustomizing && player.Run.Scenes.Find("Options") == null && player.Run.Scenes.Find("games") == null);
        // The second press must not ask for another ad.
        Assert.Single(ads.Requests);
    }

    [Fact]
    public void The_back_key_leaves_the_dressing_room_first()
    {
        using var player = new Player("Page_Main");
        var baby = player.The<RudozevBehaviours>();
        baby.CustomizeMode();
        player.Seconds(1);
        Assert.NotNull(player.Run.Scenes.Find("Options"));
        // Escape closes the room and brings back the games, while the page itself stays open.
        player.Key(Key.Escape);
        Assert.False(baby.IsCustomizing);
        Assert.NotNull(player.Run.Scenes.Find("games"));
        Assert.Equal("Page_Main", player.Scene);
    }
}
