using System.Net.NetworkInformation;
using System.Runtime.InteropServices;

namespace Playhouse.Engine.Device;

/// <summary>What the machine is and can, as games ask for it. Workbench and tests may set other values.</summary>
public sealed class Machine
{
    /// <summary>Numbers of the C library's settings.</summary>
    const int MostUnused = -1, OwnPlace = -3, MostArenas = -8;

    readonly string? idFile;
    string? id;

    internal Machine(Run run)
    {
        idFile = run.Settings.DataFolder is { } folder ? Path.Combine(folder, "installation.txt") : null;
        Network = new(run.Time, NetworkInterface.GetIsNetworkAvailable);
        Links = run.Time.IsByHand ? new RecordedLinks() : new SystemLinks(run.Log);
    }

    /// <summary>The edition that the game presents itself as.</summary>
    public Platform Platform { get; } = Platform.Android;

    /// <summary>Held in the hands: the picture may turn.</summary>
    public bool IsHandheld { get; } = true;

    public int Cores { get; set; } = Environment.ProcessorCount;

    /// <summary>Megabytes of memory.</summary>
    public int Memory { get; set; } = (int)Math.Min(int.MaxValue, GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>Megabytes of the graphics card; 0: not known.</summary>
    public int GraphicsMemory { get; }

    /// <summary>What kind of machine it is; never the name that its owner gave it, which may be a child's.</summary>
    public string Name { get; } = "PC";

    /// <summary>The operating system in words.</summary>
    public string System { get; } = Environment.OSVersion.VersionString;

    public SystemLanguage Language { get; set; } = SystemLanguage.Ask();

    public Network Network { get; }

    /// <summary>Where links to web pages go.</summary>
    public ILinks Links { get; set; }

    /// <summary>Address of the store's page of an app, up to the app's id. None: store links open nothing.</summary>
    public string StorePage { get; set; } = "";

    /// <summary>Random, and the same for as long as this installation lives.</summary>
    public string Id => id ??= ReadId();

    /// <summary>
    /// Has the C library keep less memory for threads, and take a place of their own for large pictures, which leaves no gap when they go; at the
    /// start of a program. Smaller pieces must not: a processor that draws takes some for each picture, and would need twice the time.
    /// </summary>
    internal static void KeepLittleMemory() => AskLibrary(static () =>
    {
        mallopt(MostArenas, 2);
        mallopt(OwnPlace, 4 << 20);
        mallopt(MostUnused, int.MaxValue);
    });

    /// <summary>
    /// Whether the C library keeps what is freed for the next picture, as it must while a game is played, or gives it back. Each thread's
    /// memory only goes back in the moment in which something is freed there.
    /// </summary>
    internal static void KeepUnusedMemory(bool keeps) =>
        AskLibrary(keeps ? static () => mallopt(MostUnused, int.MaxValue) : static () => mallopt(MostUnused, 1 << 17));

    /// <summary>Gives the system back all that the program needs no more. It takes a tenth of a second.</summary>
    internal static void ReturnMemory()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers();
        Run.Current.Graphics.Gpu?.EmptyGarbage();
        AskLibrary(static () => malloc_trim(0));
    }

    /// <summary>Only GNU's C library knows these calls; others keep less back.</summary>
    static void AskLibrary(Action ask)
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            ask();
        }
        catch (EntryPointNotFoundException) { }
    }

    /// <summary>Opens a web page in the player's browser. Only http and https, and store links as web pages; false for all else.</summary>
    public bool OpenLink(string address)
    {
        foreach (var store in (string[])["market://details?id=", "market://details/?id="])
            if (address.StartsWith(store, StringComparison.OrdinalIgnoreCase) && StorePage != "") address = StorePage + address[store.Length..];
        return Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" && Links.Open(uri);
    }

    [DllImport("libc")]
    static extern int malloc_trim(nint pad);

    [DllImport("libc")]
    static extern int mallopt(int what, int value);

    string ReadId()
    {
        var fresh = Guid.NewGuid().ToString("N");
        if (idFile == null) return fresh;
        try
        {
            if (File.Exists(idFile) && Guid.TryParseExact(File.ReadAllText(idFile).Trim(), "N", out var known)) return known.ToString("N");
            Directory.CreateDirectory(Path.GetDirectoryName(idFile)!);
            File.WriteAllText(idFile, fresh);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { } // a new one in the next run
        return fresh;
    }
}
