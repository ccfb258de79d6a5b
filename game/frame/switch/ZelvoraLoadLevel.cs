using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Leads from one scene to the next: asks for a break, notes the way back, loads, and has the doors opened.</summary>
public sealed class ZelvoraLoadLevel : Component
{
    /// <summary>Preference: the scene that was last asked for.</summary>
    public const string SceneToClos = "SceneToClos";

    const int SmallMemory = 1499; // MB

    string _name = "";

    /// <summary>The way back of <see cref="LoadLevelMainScene"/>, and the game button that is hidden because the player is in that game.</summary>
    public string mainSceneName = "";

    SceneLoad? load;

    /// <summary>The first living switcher.</summary>
    public static ZelvoraLoadLevel? Instance => Scenes.FindAny<ZelvoraLoadLevel>();

    /// <summary>The switcher, made together with its doors when no scene has brought any.</summary>
    public static ZelvoraLoadLevel Ensure() => ScreenLOader.Ensure().Get<ZelvoraLoadLevel>();

    /// <summary>Behind closing doors, with a break: the way into a mini-game.</summary>
    public void LoadLevelWithInterstitialNotInstant(string name)
    {
        if (Way.IsTaken) return;
        Log.Info("LoadLevelWithInterstitialNotInstant");
        _name = name;
        Run.Prefs.SetText(ScreenLOader.SceneToLoad, name);
        ScreenLOader.Ensure().LoadGame();
    }

    /// <summary>With a break, without doors.</summary>
    public void LoadLevelWithInterstitial(string name)
    {
        _name = name;
        ZelvoraVideoAds();
    }

    /// <summary>Asks for a break, then loads the scene that was named last.</summary>
    public void ZelvoraVideoAds()
    {
        var name = _name;
        AdBreak.Ask(this, _ => LoadLevel(name));
    }

    /// <summary>At once: without doors and break.</summary>
    public void LoadLevel(string name) => Leave(name, Scenes.Active.Name);

    /// <summary>Loads an open scene anew, by its position among the open ones.</summary>
    public void LoadLevel(int index)
    {
        if (index >= 0 && index < Scenes.Open.Count) LoadLevel(Scenes.Open[index].Name);
        else Log.Error($"no scene is open at position {index}; asked for in scene \"{Scenes.Active.Name}\"");
    }

    /// <summary>As <see cref="LoadLevel(string)"/>, but the way back leads to the main scene.</summary>
    public void LoadLevelMainScene(string name) => Leave(name, mainSceneName);

    /// <summary>At once and without a way back; the scene brings its own shape.</summary>
    public void LoadLevelPortrait(string name) => Scenes.Load(name);

    void Leave(string name, string wayBack)
    {
        if (load is { Done: false }) return;
        load = Scenes.Exists(name) ? Scenes.LoadInBackground(name) : null;
        if (load == null)
        {
            Log.Error($"there is no scene \"{name}\" to go to from scene \"{Scenes.Active.Name}\"");
            ScreenLOader.Instance?.FinishLOading();
            return;
        }
        ReturnState.Store(wayBack);
        Run.Prefs.SetText(SceneToClos, name);
        Begin(Follow(load));
    }

    IEnumerator<Wait> Follow(SceneLoad load)
    {
        while (!load.Done)
        {
            ScreenLOader.Instance?.ShowProgress(load.Progress);
            yield return Wait.Frame;
        }
        FreeMemory();
        if (ScreenLOader.Instance is not { } doors) yield break;
        yield return Begin(doors.Settle());
        doors.FinishLOading();
    }

    /// <summary>After a change of scene: lets go of what is no longer used, where memory is scarce.</summary>
    public static void FreeMemory()
    {
        if (Run.Device.Memory <= SmallMemory) Scenes.FreeUnused();
    }
}
