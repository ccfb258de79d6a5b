/*
 * Starts the game, and turns a start that cannot succeed into a notice for the player. Main checks
 * the copy's files, then Play takes the folder lock, opens the run's log, builds the host and
 * stays in it until the game ends. Each start refused here ends in the last Explain and exit code
 * 1; other exceptions leave Main unhandled.
 */
using Playhouse.Engine.Platform;
using Playhouse.Engine.Storage;
using Playhouse.Game.Frame;

namespace Playhouse.Game;

static class Program
{
    const string Name = "Playhouse", StartScene = "PrePostAd";

    /// <summary>
    /// Null until Play holds the folder lock, so Explain must allow for a failure that comes
    /// earlier.
    /// </summary>
    static LastRun? lastRun;

    static int Main()
    {
        if (Shipment.FirstDamage(AppContext.BaseDirectory) is { } damage) return ExplainDamage(damage);
        try
        {
            return Play();
        }
        catch (UnsuitableComputerException error)
        {
            return Explain(error);
        }
        catch (Exception error) when (error.GetBaseException() is DllNotFoundException missing)
        {
            // GetBaseException digs out the innermost error: a library missing during a static
            // constructor arrives wrapped in a TypeInitializationException.
            return Explain(UnsuitableComputerException.OldSystem(missing));
        }
    }

    static int Play()
    {
        var folder = DataFolder();
        // Declared before the host and therefore released after it, so the folder stays taken
        // while the host closes. The log is opened only once the lock is held, or a second copy
        // would write into the first one's.
        using var alone = FolderLock.Take(folder);
        if (alone == null) return Explain($"{Name} is already open.\nLook for its window, or wait a moment if you have just closed it.");
        lastRun = new(folder);
        using var host = new Host(Name, new()
        {
            Scenes = Scenes.All,
            Seed = Environment.TickCount,
            DataFolder = folder,
            LogOutput = line =>
            {
                lastRun.Write(line);
                Console.Error.WriteLine(line);
            },
        }, StartScene);
        lastRun.Write($"graphics: {host.Run.Graphics.Gpu!.Name}");
        // Subscribed before host.Play, so that scenes loaded from there on are logged.
        host.Run.Scenes.Loaded += scene => host.Run.Log.Info($"scene: {scene.Name}");
        NothingKept.Watch(host.Run, folder, alone.CanWrite);
        host.Play();
        return 0;
    }

    /// <summary>
    /// Runs instead of Play, so it takes the lock and opens the log itself; both are closed after
    /// the notice, the log first.
    /// </summary>
    static int ExplainDamage(string damage)
    {
        var sentence = $"This copy of {Name} is not whole ({damage}).\nUnpack its ZIP file first, or copy the whole folder again.";
        var folder = DataFolder();
        using var alone = FolderLock.Take(folder);
        using var told = alone == null ? null : new LastRun(folder); // a whole copy that runs at the same time keeps its own
        told?.Write(sentence);
        return Explain(sentence, withLibraries: false);
    }

    /// <summary>
    /// The player sees only the message; the cause goes to the log and to Notice.Write.
    /// </summary>
    static int Explain(UnsuitableComputerException error)
    {
        lastRun?.Write($"{error.Message}\n{error.Cause}");
        Notice.Write(error.Cause);
        return Explain(error.Message);
    }

    static int Explain(string sentence, bool withLibraries = true)
    {
        Notice.Show(Name, sentence, exitCode: 1, withLibraries);
        return 1;
    }

    /// <summary>PLAYHOUSE_DATA names another folder for preferences and downloads, for instance a throw-away one.</summary>
    static string DataFolder() => Environment.GetEnvironmentVariable("PLAYHOUSE_DATA") is { Length: > 0 } chosen ? chosen
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), Name);
}
