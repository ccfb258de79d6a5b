namespace Playhouse.Engine.Storage;

/// <summary>
/// Keeps a data folder for one running copy of the program (single instance): a second would write its old values over the first one's progress.
/// The system lets go of it however the program ends.
/// </summary>
public sealed class FolderLock : IDisposable
{
    readonly FileStream? file;

    FolderLock(FileStream? file) => this.file = file;

    /// <summary>What is stored here outlives the run.</summary>
    public bool CanWrite => file != null;

    /// <summary>Null when another copy has the folder. One that cannot be written to is given to everybody: nothing can be lost there.</summary>
    public static FolderLock? Take(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new(new(Path.Combine(folder, "running.lock"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return IsTaken(error) ? null : new(null);
        }
    }

    public void Dispose() => file?.Dispose();

    /// <summary>What each system answers for a file that another holds.</summary>
    static bool IsTaken(Exception error)
    {
        const int sharingViolation = unchecked((int)0x80070020), wouldBlockLinux = 11, wouldBlockMac = 35;
        return error.HResult == (OperatingSystem.IsWindows() ? sharingViolation : OperatingSystem.IsLinux() ? wouldBlockLinux : wouldBlockMac);
    }
}
