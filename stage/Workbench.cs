/*
 * Builds the one list of scenes that the workbench's hosts and menu use. List takes the game's own
 * scenes first, then adds the menu, the blank scene, the adverts, the feature table and the
 * example kit, each with a name, a number and a path or as a ready group. Scenes are opened by
 * name, so a name must stay unlike the others. The table holds functions, so listing a scene does
 * not build it.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Stage.Features;
using Playhouse.Stage.Helpers;

namespace Playhouse.Stage;

/// <summary>All that the workbench can open: the game's scenes and one small scene for each thing that the engine can do.</summary>
public static class Workbench
{
    /// <summary>
    /// Also compared with the active scene's name, by the menu to know when to draw and by Travel
    /// to leave the menu out of its round.
    /// </summary>
    public const string Menu = "Workbench", Blank = "Blank";

    /// <summary>
    /// Features are numbered upwards from 1000 and the kit's example from 1900, so the table has
    /// room for 900 entries before the two meet.
    /// </summary>
    const int FirstFeature = 1000, FirstKitExample = 1900;

    /// <summary>The feature scenes, in the order in which a newcomer may want to read them.</summary>
    static readonly (string Name, Func<Scene> Make)[] features =
    [
        ("Toys", () => new ToysScene()),
        ("Baby", () => new BabyScene()),
        ("Page", () => new PageScene()),
        ("Texts", () => new TextScene()),
        ("Sprites", () => new SpritesScene()),
        ("Moves", () => new MovesScene()),
        ("Pile", () => new PileScene()),
        ("Sparks", () => new SparksScene()),
        ("Comets", () => new CometsScene()),
        ("Paper", () => new PaperScene()),
        ("Lamps", () => new LampsScene()),
        ("Road", () => new RoadScene()),
        ("Shots", () => new ShotsScene()),
        ("Stroll", () => new StrollScene()),
        ("Band", () => new BandScene()),
        ("Rides", () => new RidesScene()),
        ("Parents", () => new Consent.ParentsScene()),
        ("Crowd", () => new CrowdScene()),
        ("TapTools", () => new Game.Kit.PlayPage(Game.Games.BoxTap.BoxGame.Kit, new Features.Tap.TapToolsScene())),
        ("Helpers", () => new HelpersScene()),
        ("Storm", () => new StormScene()),
        ("Ears", () => new EarsScene()),
        ("Island Tools", () => new IslandToolsScene()),
        ("Hockey Photo", () => new Arcade.SnapshotScene()),
        ("Darts Tricks", Arcade.ArcadeTricks.Darts),
        ("Forest Tricks", Arcade.ArcadeTricks.Forest),
        ("Shooter Tricks SCN", Arcade.ArcadeTricks.Shooter),
        ("Level Constructor", () => new Puzzles.ConstructorScene()),
        ("Fitting", () => new Puzzles.FittingScene()),
        ("Coins Textures", () => new Puzzles.Coins.CoinsScene(Puzzles.Coins.CoinsScene.Kind.Textures)),
        ("Coins Forms", () => new Puzzles.Coins.CoinsScene(Puzzles.Coins.CoinsScene.Kind.Forms)),
        ("Coins Flat", () => new Puzzles.Coins.CoinsScene(Puzzles.Coins.CoinsScene.Kind.Flat)),
        ("Resting Ring", () => new Game.Games.Puzzles.Rotator.RotatorScene { AnimLineAtEachTurn = true }),
        ("Endless Terrain", () => new Runner.TerrainScene()),
        ("Run Tricks", () => new Runner.TricksScene()),
        ("Toy Town", () => new Runner.StreetScene(0)),
        ("China Town", () => new Runner.StreetScene(1)),
        ("Italian Town", () => new Runner.StreetScene(2)),
        ("Street Points", () => new Runner.StreetScene(null)),
        ("Block Constructor", () => new ColourBlocks.BlockConstructorScene()),
        ("Vehicle Constructor", () => new SlidingVehicle.VehicleConstructorScene()),
        ("Records", () => new Racing.RecordsScene()),
        ("Space Tools", () => new Racing.SpaceToolsScene()),
        ("Sound Tools", () => new SoundToolsScene()),
        ("Flight Times", () => new Game.Games.Racing.Endless.FlightScene { ShowsTimes = true }),
    ];

    /// <summary>
    /// Must stay below the features table: static fields are set in the order of the text, and List
    /// would find the table null if it ran earlier.
    /// </summary>
    public static SceneList Scenes { get; } = List();

    static SceneList List()
    {
        var all = new SceneList { Game.Scenes.All };
        // The menu gets 999 and the blank scene 998, just below the features, so that adding a
        // feature moves neither.
        all.Add(Menu, FirstFeature - 1, "Stage/" + Menu, () => new MenuScene());
        all.Add(Blank, FirstFeature - 2, "Stage/" + Blank, () => new BlankScene());
        all.Add("Adverts", AdvertsScene.Index, "Stage/Features/Adverts", () => new AdvertsScene());
        // The place in the table gives the number: "Toys" is 1000, "Baby" 1001. An entry put in
        // the middle shifts all later ones, one at the end shifts none.
        for (var i = 0; i < features.Length; i++)
            all.Add(features[i].Name, FirstFeature + i, "Stage/Features/" + features[i].Name, features[i].Make);
        all.Add(Kit.ExampleGame.Kit.Scenes(FirstKitExample));
        // Starts at 1950, which leaves the example's own scenes the 50 numbers from 1900 to 1949.
        all.Add(Kit.ExampleGame.Editor.Scenes(FirstKitExample + 50));
        return all;
    }
}
