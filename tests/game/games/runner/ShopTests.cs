/*
 * These tests play the shop panels of the menu through a simulated player and compare what is then
 * owned and left in the purse. Enter starts "MainMenue" with the purse given as preferences and
 * opens a panel by tapping its name; Tap then presses buttons by path and waits. Results are read
 * from ShopData, Characters.Owned and Karts.Owned, or from the player's preferences. The offers
 * after a run are not opened from the menu: Offer puts their popup on a screen of its own, and the
 * test calls its methods directly.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Games.Runner;

/// <summary>Shopping in the runner's menu, with real touches.</summary>
public class ShopTests : InFolder
{
    /// <summary>
    /// The rows lie on both sides of a price. Character 1 costs 250 coins: 300 leaves 50, 250
    /// leaves nothing, and 249 buys nothing and stays whole. Character 7 takes two potions (3
    /// leaves 1) and character 8 two robots.
    /// </summary>
    [Theory]
    [InlineData(1, "CoinsInHand 300", true, 50, 0, 0)]
    [InlineData(1, "CoinsInHand 250", true, 0, 0, 0)]
    [InlineData(1, "CoinsInHand 249", false, 249, 0, 0)]
    [InlineData(7, "PotionInHand 3", true, 0, 1, 0)]
    [InlineData(7, "PotionInHand 1", false, 0, 1, 0)]
    [InlineData(8, "RobotsInHand 2", true, 0, 0, 0)]
    [InlineData(8, "RobotsInHand 1", false, 0, 0, 1)]
    public void A_character_costs_what_is_on_its_button(int number, string purse, bool isBought, int coins, int potions, int robots)
    {
        using var player = Enter("Characters", purse);
        player.The<MyCharacterSelection>().Show(number);
        player.Updates(30);
        Tap(player, "Buy");
        // With nothing owned beforehand, a failed purchase must leave the choice at 0, so both
        // halves are checked together.
        Assert.Equal((isBought, isBought ? number : 0), (Characters.Owned.Has(number), Characters.Owned.Chosen));
        Assert.Equal((coins, potions, robots), (ShopData.CoinsInHand, ShopData.PotionInHand, ShopData.RobotsInHand));
        // One box excludes the other: "Message" comes with a purchase, "Not Enough" with a
        // refusal.
        Assert.Equal(!isBought, player.Run.Scenes.Find("Not Enough") != null);
        Assert.Equal(isBought, player.Run.Scenes.Find("Message") != null);
    }

    [Fact]
    public void Strokes_leaf_through_the_characters_and_stop_at_both_ends()
    {
        using var player = Enter("Characters");
        var shop = player.The<MyCharacterSelection>();
        // A stroke to the right leafs back, so at character 0 it must change nothing.
        player.Drag(0.3f, 0.5f, 0.4f, 0.5f);
        Assert.Equal(0, shop.Shown);
        // Count - 1 strokes to the left are enough to reach the last character; the two further
        // ones push against the end.
        for (var i = 0; i < Characters.Owned.Count + 1; i++) player.Drag(0.4f, 0.5f, 0.3f, 0.5f, 0.05);
        Assert.Equal(Characters.Owned.Count - 1, shop.Shown);
    }

    [Fact]
    public void A_bought_kart_is_chosen_with_its_levels_and_can_be_changed_for_the_first()
    {
        using var player = Enter("Karts", "CoinsInHand 2000");
        Tap(player, "Tile 3");
        Tap(player, "Buy");
        Tap(player, "Message/Card/Close");
        // Kart 3 costs 1600 of the 2000 coins, and buying it also chooses it. The 400 left cannot
        // pay for kart 4, which is why the coins stay the same after the next attempt.
        Assert.Equal((400, 3, 3, 3), (ShopData.CoinsInHand, Stored("CurrentCar"), Stored("KartShield"), Stored("KartJump")));
        Tap(player, "Tile 4");
        Tap(player, "Buy");
        Assert.Equal((400, false), (ShopData.CoinsInHand, Karts.Owned.Has(4)));
        player.Seconds(3); // the notice
        Tap(player, "Tile 0");
        Tap(player, "Choose");
        // Choosing kart 0 must also bring its own shield level back; a shield still at 3 would
        // mean that the levels did not follow the choice.
        Assert.Equal((0, 1), (Stored("CurrentCar"), Stored("KartShield")));

        // Reads the preferences themselves, so the test sees what was stored and not just what the
        // panel shows.
        int Stored(string key) => player.Run.Prefs.GetInt(key);
    }

    /// <summary>
    /// A price of 0 marks a level at which nothing is for sale. From level 1 the purse goes from
    /// 5000 to 4750, from level 3 to 3800. Level 7 lies above the last one sold and must be neither
    /// raised nor cut back to 4.
    /// </summary>
    [Theory]
    [InlineData(1, 2, 250)]
    [InlineData(3, 4, 1200)]
    [InlineData(4, 4, 0)]
    [InlineData(7, 7, 0)] // as the fortune wheel leaves it
    public void A_power_up_is_sold_level_by_level_up_to_the_fourth(int level, int then, int price)
    {
        using var player = Enter("Upgrades", "CoinsInHand 5000", $"MagnetLevel {level}");
        var buy = player.Object("Magnet").Child("Buy");
        Assert.Equal(price > 0, buy.Get<Button>().Usable);
        // The tap is made even when the button is not usable, to show that it then changes neither
        // level nor coins.
        player.Tap(buy);
        Assert.Equal((then, 5000 - price), (ShopData.MagnetLevel, ShopData.CoinsInHand));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Lives_are_confirmed_and_the_panel_closes_by_button_and_by_key(bool byKey)
    {
        using var player = Enter("Lives", "CoinsInHand 100");
        Tap(player, "1 Lives");
        Assert.Equal((10, 0), (ShopData.KeyInHand, ShopData.CoinsInHand));
        if (byKey) player.Key(Key.Escape);
        else Tap(player, "Message/Card/Close");
        // Closing the message must take the lives panel with it, while the menu scene itself
        // stays, also after Escape.
        Assert.Null(player.Run.Scenes.Find<UILife>());
        Assert.Equal("MainMenue", player.Scene);
    }

    [Fact]
    public void Nothing_is_charged_for_lives_that_were_not_given()
    {
        using var player = Enter("Lives", "CoinsInHand 1000");
        var pack = player.The<BuyLife>();
        // Both calls come without an update between them. The first gives 10 lives for 100 coins;
        // the second gives none and so must leave the 900 coins alone.
        pack.BuyLIfe();
        pack.BuyLIfe();
        Assert.Equal((10, 900), (ShopData.KeyInHand, ShopData.CoinsInHand));
    }

    [Fact]
    public void The_message_box_leaves_the_back_key_alone_while_it_is_closed()
    {
        using var track = new Track();
        var sender = track.Player.Object("Coins");
        // "Coins" is handed over as the sender and the box is closed again at once. If Escape in
        // the pause still worked on the closed box, it could show in the sender, which therefore
        // has to stay active.
        PurchaseConformation.Instance.ShowMessage(sender, null, "");
        PurchaseConformation.Instance.Close();
        track.Player.The<GUIScript>().Pause();
        track.Player.Key(Key.Escape);
        Assert.True(sender.ActiveInTree);
    }

    /// <summary>
    /// An offer needs more than the bare price: Kitten costs 250 and is offered at 251 but not at
    /// 250, although the menu sells it at exactly 250. Once she is owned the offer moves on to
    /// Bunny, and with both owned 501 coins bring no offer.
    /// </summary>
    [Theory]
    [InlineData("CoinsInHand 250", null)]
    [InlineData("CoinsInHand 251", "Kitten")]
    [InlineData("CoinsInHand 501 isPurchad1 1", "Bunny")]
    [InlineData("CoinsInHand 501 isPurchad1 1 isPurchad2 1", null)]
    public void After_a_run_only_what_is_new_and_can_be_paid_is_offered(string stored, string? offered)
    {
        // The row is cut into pairs of words, since Enter wants one entry for each preference:
        // "CoinsInHand 501 isPurchad1 1" becomes "CoinsInHand 501" and "isPurchad1 1".
        using var player = Enter(null, [.. stored.Split(' ').Chunk(2).Select(static pair => string.Join(' ', pair))]);
        var offer = Offer(player, CharacterSelectionPopup.ForCharacters());
        Assert.Equal(offered != null, offer.CheckIfHaveMOneyToBuyCoins());
        if (offered == null) return;
        Assert.Equal(offered, offer.CatName.Text);
        var price = Characters.All().Find(one => one.CharacterName == offered)!.Price;
        var coins = ShopData.CoinsInHand;
        offer.BuyCat();
        // A second call must not charge again: the 251 coins of the Kitten row end at 1, not below
        // zero.
        offer.BuyCat();
        Assert.Equal((coins - price, offered), (ShopData.CoinsInHand, Characters.All()[Characters.Owned.Chosen].CharacterName));
    }

    [Fact]
    public void Karts_that_the_player_has_are_not_offered_again()
    {
        using var player = Enter(null, "CoinsInHand 500", "Kart-1 1");
        Assert.False(Offer(player, CharacterSelectionPopup.ForKarts()).CheckIfHaveMOneyToBuyCoins());
    }

    [Fact]
    public void What_was_bought_is_there_in_the_run_also_after_a_restart()
    {
        // Both players use the same folder, and the first is disposed before the second starts, so
        // the second can know of the purchases only from what was saved there.
        using (var player = new Player("MainMenue", new() { DataFolder = folder, Preferences = { ["CoinsInHand"] = "900" } }))
        {
            player.Seconds(1);
            Tap(player, "Characters");
            Tap(player, "Tile 2");
            Tap(player, "Buy");
            Tap(player, "Message/Card/Close");
            Tap(player, "Character Panel/Card/Close");
            Tap(player, "Karts");
            Tap(player, "Tile 1");
            Tap(player, "Buy");
        }
        // The kart in hand is added here because StartKart needs one to use; which kart appears,
        // and how high it jumps, comes from the purchase before.
        using (var again = new Player("Game", new() { DataFolder = folder, Preferences = { ["IsInfinity"] = "1", ["KartInHand"] = "1" } }))
        {
            again.Updates(3);
            again.The<LoadMainScene>().proceedWithGameLoad();
            again.Seconds(1);
            var baby = again.The<MyCharacter>();
            Assert.True(baby.Am.Object.Child("bunny_tail").Active);
            again.The<POwerUpButtons>().StartKart();
            Assert.Equal((true, 2), (baby.Karting.kartObject[1].Active, baby.Karting.KartJumpHight));
        }
    }

    /// <param name="stored">Preferences, as "CoinsInHand 100".</param>
    static Player Enter(string? panel, params string[] stored)
    {
        // Each entry must be a key and a value with one space between them. An entry without a
        // value or a key given twice throws here, before a player is made.
        var preferences = stored.Select(static entry => entry.Split(' ')).ToDictionary(static words => words[0], static words => words[1]);
        var player = new Player("MainMenue", new() { Preferences = preferences });
        player.Seconds(1);
        if (panel != null) Tap(player, panel);
        return player;
    }

    static CharacterSelectionPopup Offer(Player player, SceneObject offer)
    {
        // The popup gets a canvas above it and two updates before a test calls its methods.
        player.Run.Scenes.Place(new("Screen") { Components = { new Playhouse.Engine.Interface.Canvas() }, Children = { offer } });
        player.Updates(2);
        return offer.Get<CharacterSelectionPopup>();
    }

    /// <param name="path">A name, or a path below one.</param>
    static void Tap(Player player, string path)
    {
        // Only the first slash divides: "Message/Card/Close" looks for "Message" in the scene and
        // then for "Card/Close" below it, which tells apart the Close buttons of different panels.
        var parts = path.Split('/', 2);
        var found = player.Object(parts[0]);
        player.Tap(parts.Length == 1 ? found : found.Child(parts[1]));
        // Gives the panel or message time to appear or go before the next step looks for it.
        player.Seconds(0.7);
    }
}
