using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>
/// Pictures that a server names: from the cache, else from those that came with the game, else by download.
/// Files are read, decoded and written beside the game, and only what could be decoded is kept.
/// </summary>
/// <param name="BuiltIn">The folder of content with the pictures that came with the game.</param>
public sealed record PictureStore(string Category, string BuiltIn, float Timeout1, float Timeout2)
{
    public static readonly PictureStore StartAndQuit = new("prepostad", "_ZelvoraBasic/pp/", 2, 7);
    public static readonly PictureStore Interstitials = new("interstitial", "_ZelvoraBasic/it/", 4, 15);
    public static readonly PictureStore AppIcons = new("appspot", "_ZelvoraBasic/as/", 4, 15) { MostBytes = LongestIcon, MostPixels = LargestIcon };
    public static readonly PictureStore ShopIcons = new("shopspot", "_ZelvoraBasic/sh/", 4, 15) { MostBytes = LongestIcon, MostPixels = LargestIcon };

    const int LongestIcon = 500_000, LargestIcon = 512 * 512;

    /// <summary>The bytes that all downloads may take of the disk.</summary>
    const long MostKept = 50_000_000;

    /// <summary>Larger pictures count as not available.</summary>
    public int MostBytes { get; init; } = ZVWeb.LongestFile;

    public int MostPixels { get; init; } = ZVWeb.MostPixels;

    public string Folder => ZVSave.createdirectories(Category);

    /// <summary>Begins the search on a routine of the asker; look at the result once a frame until it is done.</summary>
    /// <param name="link">Where it can be downloaded; "" looks only on this machine.</param>
    public PictureSearch Find(Component asker, string fileName, string link = "", Form? form = null)
    {
        var search = new PictureSearch();
        asker.Begin(Search(search, fileName, link, form));
        return search;
    }

    IEnumerator<Wait> Search(PictureSearch search, string fileName, string link, Form? form)
    {
        if (ZVSave.CleanName(fileName) == fileName && !fileName.Contains(".."))
        {
            var cached = Path.Combine(Folder, fileName);
            var builtIn = Path.Combine(Run.Current.Content.Folder, BuiltIn, fileName);
            var reading = Beside(() => Read(search, cached, builtIn));
            while (!reading.IsCompleted) yield return Wait.Frame;
            if (search.Picture == null && Servers.Current.MayLeadTo(link))
            {
                var web = ServerCall.Bytes(link, Servers.Current.Own(link) ? form : null, Timeout1, Timeout2, MostBytes);
                while (!web.status) yield return Wait.Frame;
                var belowRoot = Path.GetRelativePath(ZVSave.createdirectories(""), cached);
                var keeping = Beside(() => Keep(search, web.bytesResult, belowRoot));
                while (!keeping.IsCompleted) yield return Wait.Frame;
            }
        }
        search.IsDone = true;
    }

    void Read(PictureSearch search, string cached, string builtIn)
    {
        if (File.Exists(cached) && !Take(search, File.ReadAllBytes(cached), PictureSource.Cache)) File.Delete(cached);
        if (search.Picture == null && File.Exists(builtIn)) Take(search, File.ReadAllBytes(builtIn), PictureSource.BuiltIn);
    }

    void Keep(PictureSearch search, byte[]? file, string path)
    {
        if (file == null || !Take(search, file, PictureSource.Download)) return;
        ZVSave.SaveData(path, file);
        ZVSave.DeleteOldest(MostKept);
    }

    bool Take(PictureSearch search, byte[] file, PictureSource source)
    {
        if (Decode(file) is not { } picture) return false;
        (search.Picture, search.Source, search.Bytes) = (picture, source, file.Length);
        return true;
    }

    Texture? Decode(byte[] file)
    {
        try
        {
            return ServerPicture.Decode(file, MostBytes, MostPixels);
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }

    /// <summary>A disk that fails is a picture that is not there.</summary>
    static Task Beside(Action work)
    {
        var run = Run.Current;
        var task = new Task(() =>
        {
            run.Enter();
            try
            {
                work();
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                run.Log.Warning($"a picture cannot be read: {error.Message}");
            }
        });
        if (run.Time.IsByHand) task.RunSynchronously(TaskScheduler.Default);
        else task.Start(TaskScheduler.Default);
        return task;
    }
}
