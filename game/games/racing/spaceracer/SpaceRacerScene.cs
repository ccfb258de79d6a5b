/*
 * Builds the object tree of the race: managers, pools, track, ships, sky, display, menus and
 * cover. Objects first makes what several branches share and then places it, so that one instance
 * reaches all its users, as with the controller, the flashes and the rocket. Track turns the level
 * data into one pool for each block and one child object for each section, whose components decide
 * what that section lays down. Sound and Clips fetch the named effects and songs.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>The baby flies a toy ship over a blanket full of giant toys.</summary>
public sealed class SpaceRacerScene : Scene
{
    const int BlocksInView = 42;

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        // The gifts come before the track because their pools are passed into Track, where the
        // spawners of different sections share the same array.
        var (gifts, giftPools) = Gifts.Make();
        var (blocks, track) = Track(SpaceLevels.Read(), giftPools);
        var (flashes, explosions) = (Effects.Flash(), Effects.Explosion());
        // The same rocket object goes to the player, to the parked ship and to its ShipSkin; the
        // other four go to their ShipSkin alone.
        SceneObject rocket = Ships.Template("rocket", new(0, -0.75f, -3.7f)), duck = Ships.Template("duck", new(0, -1, -3.5f)),
            saucer = Ships.Template("saucer", new(0, -0.75f, -3.6f)), banana = Ships.Template("banana", new(0, 0.1f, -4)),
            whale = Ships.Template("whale", new(0, -1, -3.1f));
        // The page goes among the menus, its button to the MenuSystem, which switches it on and
        // off, and the button's text to the game manager.
        var (restart, again, againText) = Pages.RestartMenu();
        var controller = new ZelvoraController();
        return
        [
            new("Game")
            {
                Components =
                {
                    new GameSpaceRacerManager
                    {
                        // The names in gameclips are keys of the music dictionary made in Sound,
                        // so rename them in both places.
                        playerprefsdistanceNAME = "ZuvedAravuDistance", playerprefscreditsNAME = "ZuvedAravuCredits", zvcontroller = controller,
                        continueButtonText = againText, gameclips = ["Race1", "Race2", "Race3"],
                    },
                    new PowerupManager(),
                },
            },
            new("Sound") { Components = { Sound() } },
            new("Controller") { Components = { controller, new FillsWindow() } },
            new("Zelvora_Orientation") { Components = { new Zelvora_Orientation { orientationType = ZGP_OrientationType.Landscape } } },
            blocks, gifts, track,
            new("Flashes") { Components = { flashes } },
            new("Explosions") { Components = { explosions } },
            Ships.Player(rocket, flashes, explosions),
            Ships.Parked(rocket),
            Sky.Camera(), Sky.Heavens(),
            new("Light") { Components = { Sky.Light() } },
            new("Display") { Components = { Pages.Sheet(90) }, Children = { Pages.HUD() } },
            new("Menus")
            {
                Components = { Pages.Sheet(), new MenuSystem { ContinueButton = again } },
                Children =
                {
                    Pages.MainMenu(), restart,
                    Pages.StoreMenu(
                        Pages.Card(new ShipSkin(rocket) { itemID = "ZuvedAravu_Rocket", cost = 0, ownByDefault = true }, "space/rocket"),
                        Pages.Card(new ShipSkin(duck) { itemID = "ZuvedAravu_Duck", cost = 3000 }, "space/duck"),
                        Pages.Card(new ShipSkin(saucer) { itemID = "ZuvedAravu_Saucer", cost = 6000 }, "space/saucer"),
                        Pages.Card(new ShipSkin(banana) { itemID = "ZuvedAravu_Banana", cost = 10000 }, "space/banana"),
                        Pages.Card(new ShipSkin(whale) { itemID = "ZuvedAravu_Whale", cost = 15000 }, "space/whale"),
                        Pages.Card(new CreditMultiplier { itemID = "ZuvedAravu_Double", cost = 1000, isConsumable = true }, "space/double"),
                        Pages.Card(new CreditMultiplier { itemID = "ZuvedAravu_Triple", cost = 20000, creditMultiplier = 3 }, "space/triple")),
                    Pages.PauseMenu(),
                },
            },
            new("Cover")
            {
                Components = { new Canvas { Depth = 110, TakesTouches = false } },
                Children = { new("ScreenFade") { Components = { new Group(), new Box(Palette.Cream) { Radius = 0 } } } },
            },
        ];
    }

    /// <summary>The pools of blocks, and the sections that take from them.</summary>
    static (SceneObject Blocks, SceneObject Track) Track(SpaceLevels levels, Pool[] gifts)
    {
        var blanket = new Blanket();
        // Pools are made for each block name, not for each section, so sections that name the same
        // block draw on one pool. Its stock is the largest need of any one section: 42 where the
        // block stands alone, 42 / 3 + 4 = 18 where it is one of three. Every block must be named
        // by at least one section, because Max throws on an empty sequence.
        var pools = levels.Blocks.ToDictionary(static block => block.Key, block => new Pool(blanket.Make(block.Value)) { Stock = Stock(levels, block.Key) });
        var (blocks, track) = (new SceneObject("Blocks"), new SceneObject("Track") { Components = { new LevelXManager { horizonWidth = 400 } } });
        foreach (var (name, pool) in pools) blocks.Children.Add(new(name) { Components = { pool } });
        foreach (var plan in levels.Sections)
        {
            // A section may name only blocks that the levels define; any other name throws here,
            // while the scene is being built.
            Pool[] own = [.. plan.Blocks.Select(name => pools[name])];
            var section = new SceneObject(plan.Name) { Components = { new SectionSky(plan.Horizon, plan.Above) } };
            // plan.Length changes its meaning with the kind: the length of a constant or random
            // section, but the rows for each block in a sequence. A constant section uses just its
            // first block and so needs at least one. Any kind other than the two named becomes a
            // sequence.
            section.Components.Add(plan.Kind switch
            {
                SectionKind.Constant => new ConstantSection { block = own[0], length = plan.Length, isInfinite = plan.IsEndless },
                SectionKind.Random => new RandomSection { blocks = own, length = plan.Length },
                _ => new SectionSequence { blockSequence = own, rowsPerBlock = plan.Length, repeats = plan.Times },
            });
            // The value is a chance for each block: at 0.25 about one block in four with spawn
            // points gets a gift. Zero leaves the spawner out altogether.
            if (plan.Gifts > 0) section.Components.Add(new PowerupSpawner { powerups = gifts, powerupFrequency = plan.Gifts });
            if (plan.Says.Length > 0) section.Components.Add(new SectionMessage(plan.Says));
            // Added only above 1, so a factor of 1 or less counts as no change.
            if (plan.Faster > 1) section.Components.Add(new SpeedIncreaser { increaseFactor = plan.Faster });
            track.Children.Add(section);
        }
        return (blocks, track);
    }

    /// <summary>So many copies of a block that hardly any has to be made in flight.</summary>
    static int Stock(SpaceLevels levels, string block) => levels.Sections.Where(section => section.Blocks.Contains(block))
        .Max(static section => BlocksInView / section.Blocks.Length + (section.Blocks.Length > 1 ? 4 : 0));

    static SoundManager Sound() => new()
    {
        sounds = Clips(("ButtonPress", "effects/tap"), ("ButtonInvalid", "effects/menu_cancel"),
            ("Pause", "effects/slide"), ("Explosion", "effects/explosion_soft")),
        music = Clips(("IntroLoop", "music/space_menu"), ("Race1", "music/space_1"), ("Race2", "music/space_2"), ("Race3", "music/space_3")),
    };

    /// <summary>
    /// Two entries with the same name make ToDictionary throw. The clips are fetched while the
    /// scene is being built, not when they are first played.
    /// </summary>
    static Dictionary<string, Clip> Clips(params (string Name, string File)[] clips) =>
        clips.ToDictionary(static clip => clip.Name, static clip => Engine.Run.Current.Content.Get<Clip>(clip.File));
}
