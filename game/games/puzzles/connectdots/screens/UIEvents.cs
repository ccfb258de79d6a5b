using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>What the buttons of all scenes do.</summary>
public sealed class UIEvents : Component
{
    const string Refused = "effects/lock";

    public void LoadMainScene() => LoadScene(DotsPage.mainScene);
    public void LoadHowToPlayScene() => LoadScene(DotsPage.htpScene);
    public void LoadSettingsScene() => LoadScene(DotsPage.settingsSecne);
    public void LoadWorldsScene() => LoadScene(DotsPage.worldsScene);
    public void LoadLevelsScene() => LoadScene(DotsPage.levelsScene);
    public void LoadGameScene() => LoadScene(DotsPage.gameScene);

    public void OnWorldClick(World world)
    {
        World.selectedWorld = world;
        LoadLevelsScene();
    }

    public void OnLevelClick(int level)
    {
        World.selectedLevel = level;
        LoadGameScene();
    }

    public void ShowResetGameConfirmDialog() => Show("ResetGameConfirmDialog");
    public void ShowExitConfirmDialog() => Show("ExitConfirmDialog");

    /// <summary>After an advertisement, if there is one. After the last figure of a world comes its list of levels.</summary>
    public void LoadNextShape() => AdBreak.Ask(this, _ => NextLevel());

    public void LoadPreviousShape()
    {
        if (World.selectedLevel > 1) OnLevelClick(World.selectedLevel - 1);
        else Run.Sound.PlayOnce(Refused);
    }

    /// <summary>With the sound of a page that turns.</summary>
    public void LoadScene(string scene)
    {
        if (LoadSceneAsync(scene)) GeneralCanvas.PlayLazerSound();
    }

    /// <summary>False while another scene is on its way.</summary>
    public bool LoadSceneAsync(string scene)
    {
        if (!Way.To(scene, doors: false, after: PopIn.LeaveTime)) return false;
        foreach (var part in Scenes.All<PopIn>()) part.Leave();
        return true;
    }

    void Show(string dialog) => Scenes.GetAny(dialog).Get<ConfirmDialog>().Show();

    void NextLevel()
    {
        var (world, next) = (World.selectedWorld!, World.selectedLevel + 1);
        if (next > world.shapes.Length) LoadLevelsScene();
        else if (DataManager.instance[world].FindLevelDataById(next)!.isLocked) Run.Sound.PlayOnce(Refused);
        else OnLevelClick(next);
    }
}
