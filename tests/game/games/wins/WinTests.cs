/*
 * Checks for each listed win that it outlives the end of the program. The test plays a win, leaves
 * in one of three ways, and looks for the result in a new player on the same data folder; then it
 * plays worse and looks once more. The ways run in parallel, each with a folder of its own.
 */
using Playhouse.Engine.Input;
using Playhouse.Stage.Play;
using Playhouse.Tests.Frame;

namespace Playhouse.Tests.Games.Wins;

public sealed class WinTests
{
    /// <summary>Every game with levels, records or coins has a row in one of these tables.</summary>
    static readonly Win[] all = [.. BoardWins.All, .. TapWins.All, .. ArcadeWins.All, .. RacingWins.All, .. RunnerWins.All, .. PuzzleWins.All];

    /// <summary>
    /// The last way does nothing: the player is simply disposed right after the win.
    /// </summary>
    static readonly (string Name, Action<Player> Leave)[] ways =
        [("Escape", ByEscape), ("the buttons", ByButtons), ("the end of the program", static _ => { })];

    /// <summary>
    /// Names must be unique, since the test finds its row with Single.
    /// </summary>
    public static TheoryData<string> Names => [.. all.Select(static win => win.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void What_is_won_is_kept_when_the_player_leaves_at_once_and_when_he_plays_worse_later(string name)
    {
        var win = all.Single(one => one.Name == name);
        Parallel.ForEach(ways, way =>
        {
            var data = Directory.CreateTempSubdirectory("win").FullName;
            object won;
            // Only this first player gets the preset values. The later ones open with none, so
            // whatever they find comes from the folder.
            using (var player = Open(win, data, win.Preferences))
            {
                won = win.Play(player);
                way.Leave(player);
                Assert.Empty(player.Run.Log.Errors);
            }
            // The name of the way is part of both sides, so a failure tells which way lost the
            // win.
            using (var again = Open(win, data, [])) Assert.Equal((way.Name, won), (way.Name, win.Find(again)));
            // Worse may return a new expectation, for results that add up or where the last one
            // counts.
            using (var worse = Open(win, data, [])) won = win.Worse(worse, won);
            using (var last = Open(win, data, [])) Assert.Equal(("worse", won), ("worse", win.Find(last)));
            Directory.Delete(data, recursive: true);
        });
    }

    static Player Open(Win win, string data, Dictionary<string, string> preferences) => new(win.Scene, new()
    {
        Width = win.IsWide ? 960 : 540, Height = win.IsWide ? 540 : 960, DataFolder = data, Preferences = preferences,
    });

    static void ByEscape(Player player)
    {
        player.Key(Key.Escape);
        Assert.True(new Monkey(player, seed: 1).GoBackToHub(), $"Escape does not lead out of \"{player.Scene}\".");
    }

    static void ByButtons(Player player)
    {
        var monkey = new Monkey(player, seed: 1);
        while (!monkey.IsInHub)
        {
            player.Until(() => monkey.IsInHub || WayOut.Button(player) != null, what: "a button that leads back");
            // The wait also ends in the hub, where there may be no button; then the loop ends
            // without a tap.
            if (WayOut.Button(player) is { } button) player.Tap(button);
        }
    }
}
