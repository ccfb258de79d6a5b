/*
 * Assembles a run of the street game: it makes the pick-ups and the three cities, the player,
 * cameras and chaser, then the managers that keep the run going, and returns them as one list of
 * scene objects. The parts know each other by reference, so each must exist before the one that
 * takes it: the screen needs the pause object, the player needs the screen, and the chaser needs
 * the figure and main camera. Components such as the block list and pools only join the scene
 * through the object that carries them in the returned list.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>A run through the streets of three cities.</summary>
public sealed class GameScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        var pickUps = new PickUps();
        var cities = new Cities(pickUps);
        // Needs the start blocks, which the constructor of Cities has filled by now. The loop must
        // not run past their number, as StartBlock indexes an array directly.
        for (var city = 0; city < LevelManager.Cities; city++) pickUps.Welcome(cities.StartBlock(city));
        var (pause, countDown) = RunPause.Make();
        var screen = RunDisplay.Make(pause);
        var player = PlayerFigure.Make(screen.Get<GUIScript>());
        var figure = player.Object;
        var (main, firstPerson) = RunCameras.Make(figure, player);
        // The chaser goes into the player's chase as well as the local variable, which the running
        // animation below and the returned list both need.
        var chaser = player.Chase.SubObject = ChaserFigure.Make(figure, main);
        // The dog jumps with the baby.
        player.Running.AmSub = chaser.Get<SmoothFollow>().Dog.Find<Animator>();

        var blocks = new BlockList { Order = -7, Blocks = cities.Blocks, EmptyBlock = cities.EmptyBlock };
        var cars = new SceneObject("Cars") { Components = { new CarPark { Order = -7, Templates = cities.Traffic } } };
        var pools = new OBjectPooling { Order = -6, BlockList = blocks, CarsRoot = cars };
        var level = new LevelManager
        {
            Order = -3, Mc = player, MainCamera = main, _BlockList = blocks, _ObjectPooling = pools,
            _LevelManager = cities.Stages, _InfinitySettings = EndlessRun.Speeds(cities), _InfinityItemsSettings = EndlessRun.Items(pickUps),
            GiftBox = pickUps.Gift, Potion = pickUps.Potion, Robot = pickUps.Robot, BlockMaterials = cities.Materials,
            CharacterSelection = player.Am.Get<IntroCharacterChange>().CharacterSelection,
        };
        var end = RunEnd.Make(player, screen);
        // ToArray matters: the intro and CityMusic have to share the same three audio objects, and
        // a lazy query would make new ones for each of them. The first is read from
        // "music/runner_normal".
        var songs = new[] { "normal", "china", "italy" }.Select(static city => new clsAudio("music/runner_" + city) { Volume = 0.5f }).ToArray();
        var (intro, choice) = Intro.Make(player, level, screen, songs);
        var sound = RunnerSound.Make();
        var message = PurchaseConformation.Make();
        message.Child("Message").Components.Add(new HoldsTime());
        sound.Components.Add(new CityMusic { Songs = songs });
        var light = new SceneLight { ShadowReach = 60, ShadowsFrom = Quality.Medium, FogStart = 90, FogEnd = 165, Floor = Street.Surface };
        return
        [
            new("Shop") { Components = { new ShopData { Order = -9 } } },
            sound,
            new("Peformance") { Components = { new Peformance { Order = -10 } } },
            new("Blocks") { Components = { blocks, pools } },
            cars,
            new("Coins") { Components = { new CoinManagement { Order = -5, myCharacter = player } } },
            figure,
            new("Level Manager") { Components = { level } },
            chaser,
            main, firstPerson,
            new("Light") { Components = { light } },
            new("Controller") { Components = { new ZelvoraController(), new FillsWindow(), new FirstStrokes() } },
            new("Zelvora_Orientation") { Components = { new Zelvora_Orientation { orientationType = ZGP_OrientationType.Landscape } } },
            TouchSpark.Make(),
            screen, pause, countDown, intro, choice, message,
            .. end,
            .. cities.Scenery,
        ];
    }
}
