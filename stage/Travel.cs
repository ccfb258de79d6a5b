/*
 * Loads all scenes but the menu in turn, lets each run and draw for a moment, and after each full
 * round and at the end prints the memory in use. Growth from one line to the next shows what
 * scenes leave behind.
 */
using System.Diagnostics;
using Playhouse.Engine.Platform;
using Playhouse.Stage.Play;

namespace Playhouse.Stage;

/// <summary>Opens every scene in turn, again and again, and tells whether memory grows: nothing may be left behind.</summary>
static class Travel
{
    const int Updates = 20; // in each scene

    public static int Play(Arguments asked)
    {
        using var window = Window.Offscreen(asked.Width, asked.Height);
        var settings = new PlaySettings { Width = asked.Width, Height = asked.Height, Seed = asked.Seed, CanDraw = true, LogOutput = Console.WriteLine };
        using var player = new Player(Workbench.Menu, settings);
        var scenes = Workbench.Scenes.Where(static s => s.Name != Workbench.Menu).ToArray();
        for (var i = 1; i <= asked.Changes; i++)
        {
            player.Run.Scenes.Load(scenes[i % scenes.Length].Name);
            player.Updates(Updates);
            player.Step(draw: true);
            if (i % scenes.Length == 0 || i == asked.Changes) Tell(player, i);
        }
        return player.Run.Log.ErrorCount > 0 ? 1 : 0;
    }

    static void Tell(Player player, int changes)
    {
        // Each measurement is taken in the menu, so that the lines can be compared whatever scene
        // came before. The updates let the change and the freeing happen before the collection.
        player.Run.Scenes.Load(Workbench.Menu);
        player.Updates(2);
        player.Run.Scenes.FreeUnused();
        player.Updates(2);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        player.Step(draw: true);
        var all = Process.GetCurrentProcess().WorkingSet64 >> 20;
        // True makes it collect once more, which also takes objects whose finalizers have just
        // run.
        var managed = GC.GetTotalMemory(true) / 1048576.0;
        Console.WriteLine($"after {changes} changes: {managed:0.0} MB of objects, {all} MB in all, {player.Run.Scenes.Objects.Count()} objects");
    }
}
