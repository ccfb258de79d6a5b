/*
 * Drives the scenes of GameTable from the hub into the game and back. The table is split by
 * HubPages.Number: scenes without a page number are games, the others are hub pages, and each list
 * feeds its own theories. Games are entered through their tile or GameManager.PlayGame, then left
 * by the escape key or by the buttons that WayOut finds. A new table row is therefore tested
 * without a change here.
 */
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Frame;

/// <summary>Walks the games table: every game joins by itself.</summary>
public sealed class TourTests
{
    const int Events = 250, MostStepsBack = 6;

    public static TheoryData<string> Games =>
        [.. GameTable.All.Values.Select(static game => game.Scene).Where(static scene => HubPages.Number(scene) == null)];

    /// <summary>Entries of the table that are pages of the hub themselves.</summary>
    public static TheoryData<string> Pages =>
        [.. GameTable.All.Values.Select(static game => game.Scene).Where(static scene => HubPages.Number(scene) != null)];

    [Theory]
    [MemberData(nameof(Games))]
    public void A_game_starts_from_its_picture_survives_the_monkey_and_gives_the_games_page_back(string game)
    {
        using var player = new Player("Page_Games");
        var (monkey, gravity) = (new Monkey(player, seed: 1), player.Run.Physics.Gravity);
        // The budget of 250 events can span several visits: when the monkey gets back to the hub
        // early, the game is started again with what is left.
        for (var events = 0; events < Events;)
        {
            Start(player, game);
            for (; events < Events && ScreenLOader.Instance is not { IsBusy: true } && !monkey.IsInHub; events++) monkey.Act();
            Assert.True(monkey.GoBackToHub(), $"Escape does not lead out of \"{player.Scene}\".");
            if (player.Run.QuitRequested) break; // a game may ask whether to end the program
            player.Seconds(1);
            // A game must hand back what it changed for all: the pace of time, and the gravity
            // read before the first visit.
            Assert.Equal(("Page_Games", 1f, gravity), (player.Scene, player.Run.Time.Pace, player.Run.Physics.Gravity));
        }
        Assert.Empty(player.Run.Log.Errors);
    }

    [Theory]
    [MemberData(nameof(Pages))]
    public void A_page_of_the_hub_starts_like_a_game(string page)
    {
        using var player = new Player("Page_Main");
        player.Seconds(0.5);
        player.The<GameManager>().PlayGame(NumberOf(page));
        player.UntilScene(page);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Theory]
    [MemberData(nameof(Games))]
    public void Buttons_alone_lead_out_to_the_page_that_the_player_came_from(string game)
    {
        using var player = new Player("Page_Main");
        player.Seconds(0.5);
        Way.To("Page_Dancing", withBreak: true);
        player.Seconds(2);
        player.The<GameManager>().PlayGame(NumberOf(game));
        player.Seconds(4);
        Assert.True(HubPages.Current == null, $"\"{game}\" does not open.");
        // HubPages.Current is null inside a game, so the loop ends on the first hub page or after
        // six taps, and then the page check fails.
        for (var step = 0; step < MostStepsBack && HubPages.Current == null; step++)
        {
            var way = WayOut.Button(player);
            Assert.True(way != null, $"\"{player.Scene}\" shows no button named {string.Join(" or ", WayOut.Names)}.");
            player.Tap(way);
            player.Seconds(3.5);
        }
        Assert.Equal(("Page_Dancing", 1f), (player.Scene, player.Run.Time.Pace));
        Assert.Empty(player.Run.Log.Errors);
    }

    static void Start(Player player, string game)
    {
        player.Seconds(1);
        var tile = player.Run.Scenes.FindAny("Game " + NumberOf(game));
        Assert.True(tile != null, $"The games page does not offer \"{game}\": is that scene listed?");
        tile.Get<Button>().Push();
        player.Until(() => HubPages.Current == null && ScreenLOader.Instance is not { IsBusy: true }, what: $"the game \"{game}\"");
    }

    /// <summary>
    /// First throws for a scene that the table lacks, and takes the earliest row when several name
    /// the same scene.
    /// </summary>
    static int NumberOf(string game) => GameTable.All.First(row => row.Value.Scene == game).Key;
}
