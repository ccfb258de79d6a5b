/*
 * Flies the space racer through a simulated player and checks steering, menus, pauses, crashes,
 * credits, power-ups, records and advertisements. Menu opens the scene and lets it settle; Race
 * starts from there and returns once a ship is present; Crash steers aside until that ship is
 * gone. Much of the game's state is read from static members of GameSpaceRacerManager, while
 * credits, records and purchases are read from the player's preferences. Many tests press a button
 * twice or leave in the middle of a change, then let seconds pass so that a late effect would
 * show.
 */
using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Racing.SpaceRacer;
using Playhouse.Stage.Play;
using Playhouse.Stage.Racing;
using Playhouse.Tests.Frame;

namespace Playhouse.Tests.Games.Racing;

public sealed class SpaceRacerTests
{
    /// <summary>
    /// Preference keys: the credits kept between races, and the longest distance flown.
    /// </summary>
    const string Credits = "ZuvedAravuCredits", Record = "ZuvedAravuDistance";

    /// <summary>Three attempts keep luck out of it: other blocks mean other flights.</summary>
    [Fact]
    public void A_robot_flies_for_five_minutes_through_every_section()
    {
        for (var seed = 1; seed <= 3; seed++)
        {
            using var player = Race(new() { Seed = seed });
            var (robot, track, seen) = (new SpaceRobot(player), player.The<LevelXManager>(), new HashSet<string>());
            // A hundred turns of three seconds make the five minutes. The section is noted after
            // each turn, so one that lasts less than three seconds could be missed.
            for (var i = 0; i < 100 && !robot.IsOver; i++)
            {
                robot.Fly(3);
                seen.Add(track.Section.Object.Name);
            }
            // Checked before the crash is excused, so a flight that ends early must be free of
            // errors too.
            Assert.Empty(player.Run.Log.Errors);
            if (robot.IsOver) continue;
            // One child of the track is not among the sections to be flown through, hence the one
            // less.
            Assert.Equal(track.Object.Children.Count - 1, seen.Count);
            return;
        }
        Assert.Fail("It hit something every time.");
    }

    [Fact]
    public void Who_does_nothing_flies_for_ten_seconds_and_a_held_half_of_the_screen_or_a_key_steers()
    {
        using var player = Race();
        player.Seconds(10);
        var ship = player.The<PlayerControl>();
        Assert.Equal(0, ship.Steer);
        // A finger on the left half gives a negative Steer; the right key must then bring it past
        // zero to the positive side within half a second, with the ship tilted to a negative
        // Turn.Z.
        player.Press(0.3f, 0.6f);
        player.Seconds(0.3);
        Assert.InRange(ship.Steer, -34, -15);
        player.Release();
        player.Run.Input.PressKey(Key.Right);
        player.Seconds(0.5);
        Assert.InRange(ship.Steer, 12, 34);
        Assert.InRange(ship.Object.Turn.Z, -30, -20);
    }

    [Fact]
    public void A_touch_of_the_ship_starts_and_it_steers_as_long_as_a_finger_lies()
    {
        using var player = Menu();
        player.Tap(0.4f, 0.4f);
        player.Until(() => player.Run.Scenes.Find<PlayerControl>() != null);
        var (ship, aside) = (player.The<PlayerControl>(), 0f);
        player.Press(0.7f, 0.6f);
        player.Updates(5);
        player.Release();
        for (var i = 0; i < 60; i++)
        {
            player.Update();
            // Adds up the way to the side after the finger was lifted, with each update as a
            // sixtieth of a second. A touch of only five updates must still carry the ship 1 to 3
            // units, and the steering must have died down at the end.
            aside += ship.Steer / 60;
        }
        Assert.InRange(aside, 1, 3);
        Assert.Equal(0, ship.Steer, 0.1f);
    }

    [Theory]
    [InlineData("", 14)]
    [InlineData("keyboard", 0)]
    public void A_tablet_can_be_leaned_unless_keys_were_chosen(string input, float steer)
    {
        // Power-ups are kept out. The tablet leans equally in both cases, and a stored choice of
        // the keyboard must make that count for nothing.
        using var player = Race(new() { Preferences = { ["input"] = input } }, withGifts: false);
        player.Run.Input.Lean(0.125f);
        player.Seconds(1);
        Assert.Equal(steer, player.The<PlayerControl>().Steer, 0.1f);
    }

    [Fact]
    public void Only_the_main_menu_is_left_after_a_crash_and_a_pause_in_one_second()
    {
        using var player = Race();
        Crash(player);
        player.Key(Key.Escape);
        player.Seconds(0.5);
        player.Tap(player.Object("Menu"));
        // Other tests find the menu that follows a crash after three seconds; waiting four shows
        // that it does not come up over the main menu.
        player.Seconds(4);
        Assert.Equal(("MainMenu", 0f), (GameSpaceRacerManager.MenuSystem.CurrentScreen!.Object.Name, player.Object("HUD").Get<Group>().Opacity));
        Assert.Null(player.Run.Scenes.Find("RestartMenu"));
    }

    [Theory]
    [InlineData("Continue", GameState.Playing)]
    [InlineData("Menu", GameState.InMenus)]
    public void Escape_right_after_a_choice_leaves_no_pause_behind(string choice, GameState state)
    {
        using var player = Race();
        Crash(player);
        player.Seconds(3);
        player.Tap(player.Object(choice));
        // Escape falls into the change that the choice has begun. A second later the state must be
        // the chosen one, time must run at its normal pace and no pause menu may be left.
        player.Seconds(0.3);
        player.Key(Key.Escape);
        player.Seconds(1);
        Assert.Equal((state, 1f, null), (GameSpaceRacerManager.CurrentState, player.Run.Time.Pace, player.Run.Scenes.Find("PauseMenu")));
    }

    [Fact]
    public void Behind_the_menu_the_calm_goes_on_and_nothing_is_announced()
    {
        using var player = Menu();
        player.Seconds(150);
        Assert.Equal(("Calm", ""), (player.The<LevelXManager>().Section.Object.Name, player.Object("InfoPopup").Child("Text").Get<Label>().Text));
    }

    [Fact]
    public void Who_leaves_before_the_race_begins_keeps_what_was_bought_for_it()
    {
        using var player = Menu(new() { Preferences = { ["ZuvedAravu_Double"] = "1" } });
        AdPlayer.In(player);
        player.Key(Key.Return);
        // Escape comes while the start is still under way. A race that begins uses the multiplier
        // up, so a stock that is still 1 after thirty seconds shows that none began.
        player.Seconds(0.3);
        player.Key(Key.Escape);
        player.Seconds(30);
        Assert.Equal(1, player.Run.Prefs.GetInt("ZuvedAravu_Double"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_ship_that_is_left_shortly_before_a_crash_does_not_crash_behind_the_menu_or_an_advertisement(bool forTheHub)
    {
        // The first flight only finds the frame of the crash. The second has the same seed and the
        // same press, so it would crash at the same frame. Both flights must therefore get the
        // same input up to that point.
        long crash;
        using (var first = Race(new() { Seed = 5 }))
        {
            Crash(first);
            crash = first.Run.Time.Frame;
        }
        using var player = Race(new() { Seed = 5 });
        var ads = AdPlayer.In(player);
        player.Press(0.8f, 0.6f);
        // Stops 15 updates short of the crash: if that came at frame 900 and the player is now at
        // 300, 585 updates are made.
        player.Updates((int)(crash - player.Run.Time.Frame) - 15);
        player.Key(Key.Escape);
        player.Release();
        player.Seconds(0.5);
        // Taken while the game is paused. If the ship flew on unseen, the record would have grown
        // by the last check.
        var metres = player.Run.Prefs.GetFloat(Record);
        if (forTheHub) player.Key(Key.Escape);
        else player.Tap(player.Object("Menu"));
        player.Seconds(30);
        // Only the way to the hub asks for an advertisement, and just once. No restart menu may
        // appear, as that would mean a crash behind the scenes.
        Assert.Equal((forTheHub ? 1 : 0, null), (ads.Requests.Count, player.Run.Scenes.Find("RestartMenu")));
        if (forTheHub)
        {
            ads.AnswersAtOnce = true;
            ads.Answer();
            player.Until(() => HubPages.Current != null);
        }
        else Assert.Equal("MainMenu", GameSpaceRacerManager.MenuSystem.CurrentScreen!.Object.Name);
        Assert.Equal(metres, player.Run.Prefs.GetFloat(Record));
    }

    [Fact]
    public void A_continue_keeps_distance_and_credits_and_the_next_crash_ends_the_race()
    {
        using var player = Race();
        GameSpaceRacerManager.AwardCredits(700.2f);
        Crash(player);
        player.Seconds(3);
        // GetAny is needed because the ship is inactive after the crash, and Find no longer
        // returns it.
        var (track, ship) = (player.The<LevelXManager>(), player.Run.Scenes.GetAny<PlayerControl>());
        var distance = track.TotalDistance;
        Assert.Equal("1x Continue", player.Object("Continue").GetBelow<Label>().Text);
        player.Tap(player.Object("Continue"));
        // The second tap must not cost or do anything: the distance stays as it was and the count
        // of continues stops at 0.
        player.Tap(player.Object("Continue"));
        player.Until(() => ship.Object.Active);
        Assert.Equal((distance, 0, 80f), (track.TotalDistance, GameSpaceRacerManager.amountContinue, ship.speed));
        Assert.True(GameSpaceRacerManager.CreditsThisRace >= 701);

        // With no continue left, this crash ends the race, so the state is Dead and the button is
        // missing.
        var earned = Crash(player);
        player.Seconds(3);
        Assert.Equal(GameState.Dead, GameSpaceRacerManager.CurrentState);
        Assert.Null(player.Run.Scenes.Find("Continue"));
        Assert.Equal(MathF.Max(distance, track.TotalDistance), player.Run.Prefs.GetFloat(Record));
        // The player began without credits, so the stored sum must equal what this race earned,
        // including the part before the continue.
        Assert.Equal(earned, player.Run.Prefs.GetInt(Credits));
        player.Tap(player.Object("Restart"));
        player.Until(() => ship.Object.Active);
        // A restart must not add the credits again; the race's own count goes back to 0 and one
        // continue is given anew.
        Assert.Equal((earned, 0, 1), (player.Run.Prefs.GetInt(Credits), GameSpaceRacerManager.CreditsThisRace, GameSpaceRacerManager.amountContinue));
        Assert.True(track.TotalDistance < 50);
    }

    [Fact]
    public void After_a_crash_there_is_music()
    {
        using var player = Race();
        Crash(player);
        // With effects silent, any sample other than zero has to come from the music.
        player.Run.Sound.EffectsVolume = 0;
        player.Seconds(5);
        var heard = new float[200];
        player.Run.Sound.LastSamples(heard);
        Assert.Contains(heard, static sample => sample != 0);
    }

    [Fact]
    public void A_restart_waits_for_the_advertisement_and_counts_once()
    {
        using var player = Race();
        // Takes away the one continue, so that the crash leads straight to the end of the race.
        GameSpaceRacerManager.ApplyLife(-1);
        Crash(player);
        player.Seconds(3);
        // The scene's own advertisement player has to go first, so that requests reach the one
        // placed below, which holds them until Answer is called.
        player.Run.Scenes.Find("ZelvoraVideoAds")?.RemoveNow();
        var ads = new AdPlayer();
        player.Run.Scenes.Place(AdPlayer.Make(ads));
        player.Tap(player.Object("Restart"));
        player.Tap(player.Object("Restart"));
        player.Seconds(30);
        // Two taps, one request, and even after thirty seconds no race: only the answer may start
        // it.
        Assert.Equal((1, GameState.Dead), (ads.Requests.Count, GameSpaceRacerManager.CurrentState));
        ads.Answer();
        player.Until(() => GameSpaceRacerManager.CurrentState == GameState.Playing);
    }

    [Theory]
    [InlineData("menu")]
    [InlineData("pause")]
    [InlineData("hub")]
    public void Credits_are_counted_once_however_the_player_leaves(string way)
    {
        // Without power-ups the sum is exact: 100 stored and 50 awarded must give 150 on each way
        // out.
        using var player = Race(new() { Preferences = { [Credits] = "100" } }, withGifts: false);
        GameSpaceRacerManager.AwardCredits(50);
        player.Key(Key.Escape);
        player.Seconds(0.5);
        Assert.Equal((GameState.Paused, 0f), (GameSpaceRacerManager.CurrentState, player.Run.Time.Pace));
        if (way == "pause")
        {
            player.Tap(player.Object("Resume"));
            player.Seconds(1);
            player.Run.Sound.EffectsVolume = 0;
            player.Seconds(0.1);
            var heard = new float[200];
            player.Run.Sound.LastSamples(heard);
            Assert.Contains(heard, static sample => sample != 0); // the song goes on
            // Here the scene is replaced in the middle of a running race, without any menu, and
            // the credits must be stored all the same.
            player.Run.Scenes.Load("Blank");
        }
        else if (way == "menu") player.Tap(player.Object("Menu"));
        else player.Key(Key.Escape);
        player.Until(() => player.Run.Prefs.GetInt(Credits) > 100);
        // Leaves time for a second count, which would show as 200.
        player.Seconds(3);
        Assert.Equal((150, 1f), (player.Run.Prefs.GetInt(Credits), player.Run.Time.Pace));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void A_bought_ship_is_flown_from_the_next_start_on()
    {
        // Enough for the duck, which costs 3000 and leaves 500, but not for the whale. The refused
        // purchase must take nothing, or the duck's check would fail.
        using var player = Menu(new() { Preferences = { [Credits] = "3500" } });
        player.Tap(player.Object("Store"));
        player.Seconds(1.5);
        var (duck, whale) = (player.Object("ZuvedAravu_Duck"), player.Object("ZuvedAravu_Whale"));
        player.Tap(whale);
        Assert.Equal("NOT ENOUGH CREDITS", Status(whale));
        player.Tap(duck);
        Assert.Equal(("ACTIVE", 500), (Status(duck), player.Run.Prefs.GetInt(Credits)));
        player.Key(Key.Escape);
        player.Seconds(1.5);
        // Two starts, because the choice has to last beyond the first race after the purchase.
        for (var start = 0; start < 2; start++)
        {
            player.Key(Key.Return);
            player.Until(() => player.Run.Scenes.Find<PlayerControl>() != null);
            Assert.NotNull(player.The<PlayerControl>().anim.Object.FindChild("duck(Clone)"));
            player.Key(Key.Escape);
            player.Seconds(0.5);
            player.Tap(player.Object("Menu"));
            player.Seconds(3);
        }

        static string Status(SceneObject card) => card.Child("StatusText").Get<Label>().Text;
    }

    [Fact]
    public void A_multiplier_that_is_used_up_doubles_the_credits_of_one_race()
    {
        using var player = Race(new() { Preferences = { ["ZuvedAravu_Double"] = "1" } });
        GameSpaceRacerManager.AwardCredits(500);
        // The multiplier leaves the stock when the race begins and then doubles each award, so 500
        // become 1000.
        Assert.Equal((1000, 0), (GameSpaceRacerManager.CreditsThisRace, player.Run.Prefs.GetInt("ZuvedAravu_Double")));
        player.Run.Scenes.Get<GameSpaceRacerManager>().ClearInventory();
        Assert.Equal(0, player.Run.Prefs.GetInt("ZuvedAravu_Rocket"));
    }

    [Fact]
    public void One_power_up_acts_at_a_time_and_what_is_collected_may_stand_there_again_at_once()
    {
        using var player = Race(withGifts: false);
        var ship = player.The<PlayerControl>();
        var boost = Gift("flash");
        Collect(boost);
        player.Seconds(0.6);
        Assert.Equal(1.3f, ship.SpeedMultiplier, 0.01f);
        Collect(Gift("coin"));
        // Collecting a coin ends the boost at once, without the gradual change that its start and
        // normal end may have.
        Assert.Equal((1f, 1000), (ship.SpeedMultiplier, GameSpaceRacerManager.CreditsThisRace));

        Collect(Gift("flash"));
        // The pool may hand out the very object that was just collected. When the first boost runs
        // out during the next four seconds, it must not switch that object off again.
        var again = Gift("flash");
        player.Seconds(4);
        Assert.True(again.Active, "A boost that ended took a thing from the blanket.");
        Assert.Equal(1, ship.SpeedMultiplier, 0.001f);
        Collect(Gift("heart"));
        Collect(Gift("heart"));
        // One continue from the start and two hearts make three, and the manager and the ship must
        // agree.
        Assert.Equal((3, 3), (GameSpaceRacerManager.amountContinue, ship.continueamount));
        Collect(Gift("snail"));
        player.Seconds(0.5);
        Assert.Equal(0.4f, ship.SpeedMultiplier, 0.01f);
        PowerupManager.CancelAllPowerups();
        Assert.Equal(1, ship.SpeedMultiplier);

        // The query is lazy: it takes one object from each pool in turn and stops at the first
        // whose name fits. Pools before the match therefore give one away as well. The place, 500
        // units ahead, keeps them clear of the ship.
        SceneObject Gift(string kind) => player.Object("Rings").Children.SelectMany(static o => o.Components).OfType<Pool>()
            .Select(static pool => pool.Take(new(0, 0, 500))).First(gift => gift.Name.StartsWith(kind, StringComparison.Ordinal));

        static void Collect(SceneObject gift) => gift.Get<PowerupCollectable>().OnCollected();
    }

    [Fact]
    public void A_record_is_announced_once_and_stored_while_it_grows()
    {
        using var player = Race(new() { Preferences = { [Record] = "100" } });
        var said = 0;
        var text = player.Object("InfoPopup").Child("Text").Get<Label>();
        // Keeps the text of the update before, so that an announcement is counted when it appears
        // and not again for each update it stays.
        for (var before = ""; player.The<LevelXManager>().TotalDistance < 400; before = text.Text)
        {
            player.Update();
            if (text.Text == "NEW RECORD!" && before != text.Text) said++;
        }
        Assert.Equal(1, said);
        var flown = player.The<LevelXManager>().TotalDistance;
        Assert.InRange(player.Run.Prefs.GetFloat(Record), flown - 3, flown); // as of the update before
        Assert.Equal(flown, GameSpaceRacerManager.RecordDistance);
        Crash(player);
        Assert.Equal(GameSpaceRacerManager.RecordDistance, player.Run.Prefs.GetFloat(Record));
        player.Seconds(3);
        Assert.Equal(1, player.Object("NewRecordScreen").Get<Group>().Opacity);
    }

    [Fact]
    public void Rows_line_up_however_far_the_ship_steers()
    {
        using var player = Race();
        var track = player.The<LevelXManager>();
        player.Press(0.2f, 0.5f);
        player.Seconds(2.5);
        player.Release();
        foreach (var block in track.Blocks)
        {
            // The offset from the first block in whole blocks, such as (2, 0, -1). Any fraction
            // would be a gap or an overlap between rows.
            var way = (block.Object.Position - track.Blocks[0].Object.Position) / LevelXManager.kBlockSize;
            Assert.True(Vector3.Distance(way, new(MathF.Round(way.X), 0, MathF.Round(way.Z))) < 0.001f, $"{way}");
        }
        Assert.Equal(42, track.Blocks.Count);
        // Steering aside for 2.5 seconds must not leave the field of blocks far off to one side.
        Assert.InRange(track.Blocks.Average(static block => block.Object.Position.X), -96, 96);
    }

    /// <summary>Steers to the side until it hits something, and tells the credits of the race.</summary>
    static int Crash(Player player)
    {
        player.Press(0.8f, 0.6f);
        player.Until(() => player.Run.Scenes.Find<PlayerControl>() == null, 60);
        player.Release();
        return GameSpaceRacerManager.CreditsThisRace;
    }

    /// <summary>
    /// Only the seed and the preferences are taken over from the settings; the size is fixed, and
    /// anything else a caller sets there has no effect. The caller disposes the player.
    /// </summary>
    static Player Menu(PlaySettings? settings = null)
    {
        settings ??= new();
        var player = new Player("Zuved Aravu", new() { Seed = settings.Seed, Width = 1280, Height = 720, Preferences = settings.Preferences });
        player.Seconds(1);
        return player;
    }

    static Player Race(PlaySettings? settings = null, bool withGifts = true)
    {
        var player = Menu(settings);
        if (!withGifts)
            foreach (var spawner in player.Run.Scenes.AllAny<PowerupSpawner>()) spawner.powerupFrequency = 0;
        player.Key(Key.Return);
        player.Until(() => player.Run.Scenes.Find<PlayerControl>() != null);
        return player;
    }
}
