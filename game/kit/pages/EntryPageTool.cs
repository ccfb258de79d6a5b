using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>Leads from a game's first page to its levels, or straight on with the level that comes next.</summary>
public sealed class EntryPageTool(KitGame game) : Component
{
    /// <summary>Preference, shared by all games: 1 when the first page that opens next leads on to its levels at once.</summary>
    public const string OpensLevels = "HomeButtonPressedInGame";

    const float OptionsClose = 0.37f;

    /// <summary>The big button of a new player, and that of one who has played.</summary>
    public required SceneObject StartButton { get; init; }
    public required SceneObject ResumeButton { get; init; }

    public required SceneObject LevelsButton { get; init; }
    public required SceneObject SettingsButton { get; init; }
    public required SceneObject Options { get; init; }

    protected override void Wake()
    {
        var levels = game.LevelManager;
        levels.StoreGroups();
        if (game.StartsPlaying && StartFlags.isLoadAutoEntryPage)
        {
            StartFlags.isLoadAutoEntryPage = false;
            Scenes.Load(game.GameScene);
        }
        else if (Run.Prefs.GetInt(OpensLevels) == 1) Scenes.Load(game.LevelsScene);
        var hasPlayed = levels.GetLastUnlockedLevelInGroup(1) >= 2;
        StartButton.Active = !hasPlayed;
        ResumeButton.Active = LevelsButton.Active = hasPlayed;
        if (!hasPlayed) SettingsButton.Get<Place>()!.Min = SettingsButton.Get<Place>()!.Max = new(0.5f, 0.885f);
        ResumeButton.GetBelow<Label>(alsoInactive: true)!.Set(levels.GetCurrentLevelInCurrentGroup());
        Bind("BUTTON_MUSIC", SoundSwitches.Music, static on => SoundSwitches.Music = on);
        Bind("BUTTON_SOUND", SoundSwitches.Sounds, static on => SoundSwitches.Sounds = on);
    }

    public void OpenLevels()
    {
        if (NextStep.GoTo(game.LevelsScene)) game.LevelManager.SetReturnedFromGame(false);
    }

    public void Resume() => NextStep.GoTo(game.GameScene);

    public void OpenOptions()
    {
        Options.Get<Engine.Interface.Group>()!.Opacity = 1;
        Options.Active = true;
    }

    /// <summary>False when they are not open.</summary>
    public bool CloseOptions()
    {
        if (!Options.Active) return false;
        Options.Get<Engine.Interface.Group>()!.Fade(0, OptionsClose);
        NextStep.Do(() => Options.Active = false, OptionsClose);
        return true;
    }

    void Bind(string name, bool value, Action<bool> changed)
    {
        var toggle = Options.Child("Panel/" + name)!.Get<Toggle>()!;
        (toggle.Value, toggle.Changed) = (value, changed);
    }
}
