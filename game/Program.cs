using Playhouse.Engine.Platform;
using Playhouse.Engine.Storage;

namespace Playhouse.Game;

static class Program
{
    const string StartScene = "PrePostAd";

    static int Main()
    {
        var folder = DataFolder();
        using var alone = FolderLock.Take(folder);
        if (alone == null)
        {
            Console.Error.WriteLine($"Playhouse is already running with the data folder \"{folder}\".");
            return 1;
        }
        using var host = new Host("Playhouse", new()
        {
            Scenes = Scenes.All,
            Seed = Environment.TickCount,
            DataFolder = folder,
            LogOutput = Console.Error.WriteLine,
        }, StartScene);
        host.Run.Scenes.Loaded += scene => host.Run.Log.Info($"scene: {scene.Name}");
        host.Play();
        return 0;
    }

    /// <summary>PLAYHOUSE_DATA names another folder for preferences and downloads, for instance a throw-away one.</summary>
    static string DataFolder() => Environment.GetEnvironmentVariable("PLAYHOUSE_DATA") is { Length: > 0 } chosen ? chosen
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Playhouse");
}
