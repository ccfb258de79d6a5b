namespace Playhouse.Game.Frame;

/// <summary>Doors that come with a scene open the stored scene as they start; no scene brings any at present.</summary>
public sealed partial class ScreenLOader
{
    /// <summary>Preference: 1 keeps the doors from loading a scene when they start, once.</summary>
    public const string DontLoadAnyScene = "DontLoadAnyScene";

    /// <summary>Loads the stored scene when the doors first appear.</summary>
    public bool LoadsAtStart = true;

    protected override void Start()
    {
        var stays = Run.Prefs.GetInt(DontLoadAnyScene) == 1;
        Run.Prefs.SetInt(DontLoadAnyScene, 0);
        if (LoadsAtStart && !stays && Run.Prefs.Has(SceneToLoad)) LoadGame();
    }

    /// <summary>Opens the scene named in the preferences.</summary>
    public void LoadGame() => Way.To(Run.Prefs.GetText(SceneToLoad), withBreak: true, wayBack: Scenes.Active.Name);
}
