using System.Runtime.InteropServices;

namespace Playhouse.Engine.Storage;

/// <summary>
/// What the last run told, in a small file of the data folder: whoever starts the game with a double click sees no console, but can send this.
/// The player's own folder is not named.
/// </summary>
public sealed class LastRun : IDisposable
{
    public const string FileName = "last-run.txt";

    const int MostLetters = 100_000;

    readonly string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile, Environment.SpecialFolderOption.DoNotVerify);
    readonly Lock gate = new();
    StreamWriter? file;
    int letters;

    public LastRun(string folder)
    {
        try
        {
            file = new(Path.Combine(folder, FileName)) { AutoFlush = true };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { } // the game plays without it
        Write($"{DateTime.Now:yyyy-MM-dd HH:mm} {RuntimeInformation.OSDescription} {RuntimeInformation.ProcessArchitecture}");
        AppDomain.CurrentDomain.UnhandledException += Note;
    }

    public void Write(string line)
    {
        lock (gate)
        {
            if (file == null || letters > MostLetters) return;
            if (home.Length > 1) line = line.Replace(home, "~");
            letters += line.Length;
            try
            {
                file.WriteLine(line);
            }
            catch (IOException) // the disk is full
            {
                file = null;
            }
        }
    }

    public void Dispose()
    {
        AppDomain.CurrentDomain.UnhandledException -= Note;
        lock (gate)
        {
            file?.Dispose();
            file = null;
        }
    }

    void Note(object sender, UnhandledExceptionEventArgs end)
    {
        letters = 0; // the most important line has room in a full file, too
        Write($"the program ended: {end.ExceptionObject}");
    }
}
