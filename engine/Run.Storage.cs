/*
 * Opens the stored preferences from the data folder, and at the end disposes of the web client
 * before them.
 */
using Playhouse.Engine.Storage;

namespace Playhouse.Engine;

public sealed partial class Run
{
    /// <summary>Values by key that outlive the run.</summary>
    public Preferences Prefs { get; private set; } = null!;

    partial void CreateStorage() => Prefs = new(Settings.DataFolder, Log);

    partial void DisposeStorage()
    {
        Web.Dispose();
        Prefs.Dispose();
    }
}
