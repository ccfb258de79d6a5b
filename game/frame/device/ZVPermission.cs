using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>Asks for the microphone and the like. A desktop grants them without a question.</summary>
public static class ZVPermission
{
    static readonly string[] known = ["RECORD_AUDIO", "WRITE_EXTERNAL_STORAGE", "READ_EXTERNAL_STORAGE"];

    static readonly PerRun<IPermissions> system = new(static () => new Desktop());

    public static IPermissions System
    {
        get => system.Value;
        set => system.Value = value;
    }

    /// <summary>True when granted. Where the system shows a dialog of its own, the quit menu does not greet the player's return.</summary>
    public static bool askPermission(string permissionType)
    {
        if (!known.Contains(permissionType)) return false;
        if (System.Check("android.permission." + permissionType) == Permission.ShouldAsk)
            Run.Current.Scenes.Find("Quit Menu")?.Send("SkipResume");
        return System.Request("android.permission." + permissionType) == Permission.Granted;
    }

    /// <summary>"granted", "denied", "shouldask"; "" for what is not known.</summary>
    public static string checkPermission(string permissionType) =>
        known.Contains(permissionType) ? System.Check("android.permission." + permissionType).ToString().ToLowerInvariant() : "";

    sealed class Desktop : IPermissions
    {
        public Permission Check(string name) => Permission.Granted;
        public Permission Request(string name) => Permission.Granted;
        public void OpenSettings() { }
    }
}
