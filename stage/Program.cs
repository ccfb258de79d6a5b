using Playhouse.Engine.Platform;
using Playhouse.Stage.Play;

namespace Playhouse.Stage;

static class Program
{
    static int Main(string[] words)
    {
        try
        {
            var asked = Arguments.Read(words);
            return asked.Scene == null ? Show() : Play(asked);
        }
        catch (Exception error) when (error is FormatException or ArgumentException or IOException)
        {
            Console.Error.WriteLine(error.Message);
            return 2;
        }
    }

    /// <summary>A window with a list of all scenes.</summary>
    static int Show()
    {
        using var host = new Host("Playhouse workbench", new() { Scenes = Workbench.Scenes, LogOutput = Console.WriteLine }, fullScreen: false);
        host.Run.Scenes.Load(Workbench.Menu);
        host.Play();
        return host.Run.Log.ErrorCount > 0 ? 1 : 0;
    }

    /// <summary>Plays one scene without a window or a person and reports what it cost.</summary>
    static int Play(Arguments asked)
    {
        var moves = asked.Moves == null ? [] : File.ReadAllLines(asked.Moves);
        var draws = asked.Picture != null || moves.Any(static line => line.Contains("picture"));
        using var window = draws ? Window.Offscreen(asked.Width, asked.Height) : null;
        using var player = new Player(asked.Scene!, new()
        {
            Width = asked.Width, Height = asked.Height, Seed = asked.Seed, DataFolder = asked.Data,
            CanDraw = draws, LogOutput = Console.WriteLine,
        });
        string? wanted = null;
        Moves.Plan(player, moves, name => wanted = name, player.Run.Sound.Record);
        player.Report.Restart();
        var updates = (int)(asked.Seconds * 60);
        for (var i = 1; i <= updates && !player.Run.QuitRequested; i++)
        {
            if (i == updates) wanted ??= asked.Picture;
            player.Picture(ref wanted);
        }
        foreach (var line in player.Report.Lines()) Console.WriteLine(line);
        return player.Run.Log.ErrorCount > 0 ? 1 : 0;
    }
}
