namespace Playhouse.Game.Frame;

/// <summary>Ways without doors that any scene may use; none does at present. They note the way back as those into a mini-game do.</summary>
public sealed partial class ZelvoraLoadLevel
{
    /// <summary>The way back of <see cref="LoadLevelMainScene"/>, and the game button that is hidden because the player is in that game.</summary>
    public string mainSceneName = "";

    public void LoadLevelWithInterstitial(string name)
    {
        _name = name;
        ZelvoraVideoAds();
    }

    /// <summary>Asks for a break, then loads the scene that was named last.</summary>
    public void ZelvoraVideoAds() => Way.To(_name, doors: false, withBreak: true, wayBack: Scenes.Active.Name);

    public void LoadLevel(string name) => Way.To(name, doors: false, wayBack: Scenes.Active.Name);

    /// <summary>Loads an open scene anew, by its position among the open ones.</summary>
    public void LoadLevel(int index)
    {
        if (index >= 0 && index < Scenes.Open.Count) LoadLevel(Scenes.Open[index].Name);
        else Log.Error($"no scene is open at position {index}; asked for in scene \"{Scenes.Active.Name}\"");
    }

    /// <summary>As <see cref="LoadLevel(string)"/>, but the way back leads to the main scene.</summary>
    public void LoadLevelMainScene(string name) => Way.To(name, doors: false, wayBack: mainSceneName);

    /// <summary>Without a way back; the scene brings its own shape.</summary>
    public void LoadLevelPortrait(string name) => Way.To(name, doors: false);
}
