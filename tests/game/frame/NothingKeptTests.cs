using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Stage.Play;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Frame;

public sealed class NothingKeptTests : InFolder
{
    [Fact]
    public void Parents_are_told_for_a_while_when_the_disk_is_full()
    {
        using var player = new Player("Page_Games", new() { DataFolder = folder });
        NothingKept.Watch(player.Run, folder, canWrite: true);
        Assert.Null(Notice("Pairs"));
        Directory.CreateDirectory(Path.Combine(folder, "preferences.json.new")); // no file can be written there
        player.Run.Prefs.SetInt("a", 1);
        player.Run.Prefs.Save();
        Assert.True(SpinWait.SpinUntil(() => !player.Run.Prefs.AreKept, 30_000));
        Assert.NotNull(Notice("Rotator"));
        player.Seconds(20);
        Assert.Null(Notice("Pairs"));

        SceneObject? Notice(string scene)
        {
            player.Run.Scenes.Load(scene);
            player.Seconds(1);
            return player.Run.Scenes.Find("Nothing kept");
        }
    }
}
