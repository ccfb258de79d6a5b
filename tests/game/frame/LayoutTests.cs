/*
 * Visits every scene of the game in a player of its own, gives the screen four shapes in turn and
 * gathers what ButtonPlaces.Faults finds in each. The scenes run in parallel, so the findings go
 * into concurrent bags and are sorted before they are compared or shown.
 */
using System.Collections.Concurrent;
using Playhouse.Game.Frame;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Frame;

public sealed class LayoutTests
{
    /// <summary>Signs on a map and small buttons on large ones lie as near as this.</summary>
    const float Apart = 0.6f;

    static readonly (int Width, int Height)[] windows = [(1920, 1080), (800, 600), (600, 1000), (2560, 1080)];

    /// <summary>Scenes that lead on at every visit.</summary>
    static readonly string[] goOnByThemselves = ["RudozevGame"];

    [Fact]
    public void In_windows_of_all_shapes_every_button_of_every_scene_is_whole_in_reach_and_apart_from_others()
    {
        var (faults, left) = (new ConcurrentBag<string>(), new ConcurrentBag<string>());
        // Without buffering a thread takes one scene at a time, so a slow scene does not hold up
        // others queued behind it.
        Parallel.ForEach(Partitioner.Create(Game.Scenes.All, EnumerablePartitionerOptions.NoBuffering), entry =>
        {
            using var player = new Player(entry.Name, new() { Preferences = { [StartFlags.StartGDirectly] = "1" } });
            player.Seconds(1);
            if (player.Scene != entry.Name) player.Run.Scenes.Load(entry.Name); // the first visit began with a lesson
            player.Seconds(2.5);
            foreach (var (width, height) in windows)
            {
                player.Run.Screen.Resize(width, height);
                player.Seconds(0.5);
                if (player.Scene != entry.Name)
                {
                    left.Add(entry.Name);
                    // Ends the work on this scene only; its remaining windows are skipped.
                    return;
                }
                foreach (var fault in ButtonPlaces.Faults(player, Apart)) faults.Add($"{entry.Name} in {width} x {height}: {fault}");
            }
        });
        // Must match exactly: a listed scene that stays fails the test just like an unlisted one
        // that leaves.
        Assert.Equal(goOnByThemselves, left.Order());
        Assert.True(faults.IsEmpty, string.Join("\n", faults.Order()));
    }
}
