/*
 * Makes saving fail and follows when the notice about it shows: not over the game 2048, even after
 * 25 seconds, but over the next hub page, and no longer 20 seconds later.
 */
using Playhouse.Game.Frame;
using Playhouse.Stage.Play;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Frame;

public sealed class NothingKeptTests : InFolder
{
    [Fact]
    public void A_full_disk_is_told_over_the_next_page_and_not_over_a_game()
    {
        using var player = new Player("Page_Games", new() { DataFolder = folder });
        NothingKept.Watch(player.Run, folder, canWrite: true);
        Assert.False(IsTold("Page_Main"));
        Directory.CreateDirectory(Path.Combine(folder, "preferences.json.new")); // no file can be written there
        player.Run.Prefs.SetInt("a", 1);
        player.Run.Prefs.Save();
        // The failure may become known only after Save has returned, so the test waits for it, at
        // most 30 seconds.
        Assert.True(SpinWait.SpinUntil(() => !player.Run.Prefs.AreKept, 30_000));
        Assert.False(IsTold("2048"));
        player.Seconds(25);
        Assert.True(IsTold("Page_Games"));
        player.Seconds(20);
        Assert.False(IsTold("Page_Main"));

        bool IsTold(string scene)
        {
            player.Run.Scenes.Load(scene);
            player.Seconds(1);
            return player.Run.Scenes.Find("Nothing kept")?.Child("Sheet").Active == true;
        }
    }
}
