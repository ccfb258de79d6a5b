/*
 * Lays out one page on which each small helper can be tried by hand. Objects first makes the
 * helpers as locals, then a table of button texts and actions that call them, then the grid of
 * buttons, and last the tree of objects that holds those same helpers. A helper therefore appears
 * twice: once behind its button and once as a component, and both must be the same instance. Some
 * buttons need no local and go through static calls, such as those of ZelvoraLoadLevel.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub;

namespace Playhouse.Stage.Helpers;

/// <summary>The small helpers of frame and hub that no page needs at present, a button for each, with the debug list below.</summary>
sealed class HelpersScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        var content = Run.Current.Content;
        // These are locals because the button actions below capture them; a new instance written
        // straight into the tree would leave its button working on one that is in no scene.
        var (direct, sound) = (new TransitionButtonsDirect(), new PlayTestSound { ClipToPLay = content.Get<Clip>("voice/sing_1") });
        var (navigation, load, test) = (new GameNavagationScript { isLoadMainScene = true }, new LoadScene(), new TestE());
        // Both signs have x 0.3 and so lie on the same spot of the page.
        SceneObject panel = Sign("Game canvas", 0.3f, new Label("the game's panel")), icons = Sign("Icons", 0.3f, new Label("the icons"));
        // Gets references to the two signs, which must also be put under "Page" below to be part
        // of the scene.
        var canvas = new ControlGameCanvas { GameCanvas = panel, AppSpotAndroidIcon = icons };
        // The button "Remove the sign" calls Remove directly, so it need not wait for waitTime to
        // pass.
        var (pages, vanishes, ideas) = (new TransitionButtons(), new removeInSeconds { waitTime = 60 }, new RudozevBehaviours());
        var spinner = new loadingActivityIndicator();
        var permission = new permissionTools { PermissionCanvas = Sign("Permission", 0.9f, new Label("may not hear")) };
        // Takes effect while the objects are being built, before any button can be pressed.
        ZelvoraLoadLevel.Ensure().mainSceneName = "Helpers"; // whose button is hidden here
        // The stars do not start by themselves. "Play sparks" first makes their object active and
        // then calls Activate on moments, which holds that object.
        var stars = new Particles("ui/star") { PlaysAtOnce = false, Rate = 20, Opening = 180 };
        var sparks = new SceneObject("Sparks") { Position = new(0.4f, -2.2f, 8), Components = { stars } };
        var (moments, speed) = (new AnimationEvent { ActivateObject = sparks }, new CheckOptimization { ActiveMemoryCheck = true });
        var baby = Baby.Make(BabyMoves.AtHome);
        baby.Position = new(2.6f, -3.4f, 8);
        // Has to sit on the baby, as the two "Baby" buttons call this very component.
        baby.Components.Add(ideas);
        (string Text, Action Pressed)[] buttons =
        [
            ("To page 2", () => pages.ToPage(HubPages.Dancing)), ("Paint", pages.PaintGame), ("Games page as game", () => pages.PlayGame(GameTable.GamesPage)),
            ("A break", Calls.On<GameManager>(static manager => manager.MakeInterstitial(1))),
            ("Baby: any act", () => ideas.DoRandomAction("3, 5, 8")), ("Baby: more apps", ideas.GoToURL),
            ("Direct: next", direct.Next), ("Direct: previous", direct.Previous), ("Direct: game 0", () => direct.PlayGame(0)),
            ("Direct: home", direct.ToHome), ("Direct: games", direct.ToGames), ("Direct: page 3", () => direct.ToPage(HubPages.SoundBoard)),
            ("Direct: paint", direct.PaintGame), ("Remove the sign", vanishes.Remove),
            ("Navigate home", () => navigation.LoadScene("Page_Main")), ("Load games page", () => load.LoadSceneName("Page_Games")),
            ("Load by routine", () => test.LoadScene("Page_Dancing")), ("Play sound", sound.PlayClip), ("Stop sound", sound.StopClip),
            ("Same scene anew", static () => ZelvoraLoadLevel.Ensure().LoadLevel(0)),
            ("With way to main", static () => ZelvoraLoadLevel.Ensure().LoadLevelMainScene("2048")),
            ("Upright scene", static () => ZelvoraLoadLevel.Ensure().LoadLevelPortrait("Page_Games")),
            ("Set 5 points", static () => ZelvoraController.setPoints(5)),
            ("Helpers", static () => ZelvoraLoadLevel.Ensure().LoadLevel("Helpers")), ("Come back to board 2", navigation.SetupNev),
            ("Spinner", () => spinner.Begin(spinner.loadingTimer(3))), ("Permission settings", permission.goToSettings),
            ("Debug line", static () => DebugStreamer.Write("a line")), ("Show panel", canvas.ShowGameCanvas), ("Hide panel", canvas.HideGameCanvas),
            ("With a break", static () => ZelvoraLoadLevel.Ensure().LoadLevelWithInterstitial("2048")), ("Speed test", speed.StartOptimizationProcess),
            ("Play sparks", () => { sparks.Active = true; moments.Activate(); }), ("Hide sparks", moments.DisableMe),
        ];
        // Six columns of 290 with five gaps of 20 are 1840 wide. The 34 buttons fill five rows and
        // four cells of a sixth, which makes 6 * 90 + 5 * 20 = 640 in height; more than 36 buttons
        // begin a seventh row.
        var grid = new SceneObject("Buttons") { Components = { Place.Between(0, 0.25f, 1, 0.85f), new Stack { Columns = 6, Cell = new(290, 90), Gap = 20 } } };
        // The text serves as the object's name too, so whoever changes a text also renames the
        // object.
        foreach (var (text, pressed) in buttons)
            grid.Children.Add(new(text) { Components = { new Box(Palette.Yellow), new Label(text), new Button(pressed) } });
        // Building the side planes looks up this scene's index under "Helpers" and relies on
        // finding it: the name here, the one in the workbench's list and those used by the loading
        // buttons have to agree.
        return
        [
            new("Spare camera") { Components = { new Camera(), new CameraCheck() } },
            new("Pages")
            {
                Components =
                {
                    new GameManagerDirect(), direct, pages, navigation, load, test,
                    new RestartScenes(), new ControlGameIcons(), permission,
                },
            },
            new(nameof(Zelvora_Orientation)) { Components = { new Zelvora_Orientation { orientationType = ZGP_OrientationType.Landscape } } },
            baby, sparks, new("Moments") { Components = { moments } },
            new(GlobalVariables.ObjectName) { Components = { new GlobalVariables { global_postpread = "pread" } } },
            new("Speed test") { Components = { speed } },
            new(loadingActivityIndicator.ObjectName) { Components = { spinner } },
            new("Sound") { Components = { new AudioSource(), sound } },
            new("Home icon") { Components = { new IconBackToMenu { HomeLevelNumber = 1, backtomenuTexture = content.Get<Texture>("ui/home") } } },
            new("Debug") { Components = { new DebugStreamer { showLineMovement = true } } },
            new(OptimizeScreen.ObjectName) { Components = { new OptimizeScreen { debugShowSpeed = true }, new StartOptimization() } },
            new("Side planes")
            {
                Components = { new Canvas(), new SidePlanesUI { ActivatesOnLevel = [Workbench.Scenes.Find("Helpers")!.Index], OnDebug = true } },
                Children = { Plane(0), Plane(0.97f) },
            },
            new("Page")
            {
                Components = { new Canvas(), canvas },
                Children =
                {
                    grid, panel, icons, permission.PermissionCanvas,
                    Sign("Vanishes", 0.5f, new Label("vanishes"), vanishes), Sign("Points", 0.7f, new Label(), new ReadPoints()),
                },
            },
        ];
    }

    /// <summary>
    /// Takes any number of parts, and adds them after the place in the order given. Only x varies;
    /// the height on the page and the size are the same for all signs, so two with close x overlap.
    /// </summary>
    static SceneObject Sign(string name, float x, params Component[] parts)
    {
        var sign = new SceneObject(name) { Components = { Place.At(x, 0.12f, 600, 100) } };
        foreach (var part in parts) sign.Components.Add(part);
        return sign;
    }

    /// <summary>
    /// A strip over the full height, 0.03 of the width: 0 gives the left edge from 0 to 0.03, and
    /// 0.97 the right one from 0.97 to 1.
    /// </summary>
    static SceneObject Plane(float left) => new("Plane") { Components = { Place.Between(left, 0, left + 0.03f, 1), new Box(Palette.Blue) { Radius = 0 } } };
}
