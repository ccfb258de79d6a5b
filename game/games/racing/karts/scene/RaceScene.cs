using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>A race for the baby and five animals.</summary>
public abstract class RaceScene : Scene
{
    const uint WorldLayers = ~(1u << Racers.MapLayer);

    public override Orientation Orientation => Orientation.Landscape;

    protected abstract RaceKind Kind { get; }

    /// <summary>Runs the race; what both races have in common is set here.</summary>
    protected abstract CircuitManager Manager(RaceScreens screens);

    public override IEnumerable<SceneObject> Objects()
    {
        var kind = Kind;
        var (explosion, fireworks, rockets) = (Bursts.Explosion(), Bursts.Fireworks(), Bursts.Rockets());
        Land[] lands = [.. kind.Courses.Select(name => Land.Make(name, kind.Swims, explosion))];
        var course = lands[0].Course; // all of them have their start in the same place
        var racers = new Racers(course, kind);
        var rivals = Enumerable.Range(0, Racers.Rivals).Select(racers.Rival).ToArray();
        var views = kind.Swims ? new ViewSwitch() : null;
        var screens = new RaceScreens(kind.Brake, MenuEye(course), Map(), kind.Swims ? Calls.On<ViewSwitch>(static views => views.Change()) : null);
        var flag = ModelTree.Read(Pieces.Model, "banner");
        (flag.Position, flag.Turn) = (course.At(0).Place, new(0, course.At(0).Turn, 0));
        flag.Get<MeshVisual>()!.Enabled = false;
        var player = racers.Player(spray => new()
        {
            leftSteeringButton = screens.Left, rightSteeringButton = screens.Right, breakRightButton = screens.Brake, breakLeftButton = screens.BrakeAtLeft,
            slider = screens.Sensitivity, sensibilityToggle = screens.LeanSwitch, waterParticle = spray, FinishFalg = kind.Swims ? flag.Get<MeshVisual>() : null,
        });
        player.Components.Add(new DrivesByItself());
        player.Components.Add(new SteeringButtons());
        player.Components.Add(new PosesInMenu(course.At(-3.6f), -14));
        screens.Controls.Children.Add(new SceneObject("Speedometer") { Components = { new HUD(player.Get<KartController>()!, Picture("speedometer"), Picture("needle")) } });

        var music = new AudioSource(kind.Song) { Loop = true };
        var manager = Manager(screens);
        manager.stages = new(Engine.Run.Current.Content.Text($"levels/karts/{kind.Stages}.txt") ?? "0");
        (manager.Lands, manager.obstacles) = (lands, [.. lands.SelectMany(static land => land.Obstacles)]);
        manager.ais = [.. rivals.Select(static rival => rival.Get<ExampleAIController>()!)];
        manager.player = player.Get<ExamplePlayerController>()!;
        (manager.levelManagerMenu, manager.inGameMenu) = (screens.Menu, screens.Race);
        var prizes = new SceneObject("Prizes");
        foreach (var prize in (string[])["cup_1", "cup_2", "cup_3", "duck"]) prizes.Children.Add(ModelTree.Read(Pieces.Model, prize));
        (manager.Controls, manager.Overture) = (screens.Controls, Circling("Overture", player, 3, toFace: false));
        manager.Finale = new("Finale") { Active = false, Components = { new Finale(player, prizes, fireworks) }, Children = { Circling("Face", player, 2, toFace: true), prizes } };
        SceneObject[] eyes = [.. Views(player, views), screens.Menu.Child("Menu camera")!, manager.Overture, manager.Finale.Child("Face")!];
        var light = new SceneLight { ShadowsFrom = Quality.Medium, ShadowReach = 45 };
        manager.Weather = new(light, [.. eyes.Select(static eye => eye.Get<Camera>()).OfType<Camera>()], rockets);
        (manager.levelText, manager.countDown, manager.lapText, manager.placeText) = (screens.LevelText, screens.CountDown, screens.LapText, screens.PlaceText);
        (manager.soundSource, manager.winClip, manager.loseClip) = (music, Sound("yay_0"), Sound("try_again"));
        (manager.countdown3, manager.countdown2, manager.countdown1, manager.countdownGO) = (Sound("number_3"), Sound("number_2"), Sound("number_1"), Sound("go"));
        return
        [
            new("Light") { Components = { light, manager.Weather } }, .. manager.Weather.Sky, rockets,
            .. eyes[..^3], Track.Floor(), flag, .. lands.Select(static land => land.Object),
            player, .. rivals, manager.Overture, manager.Finale, fireworks, explosion,
            screens.Menu, screens.Race, .. kind.Swims ? [screens.NextLevelUI, screens.Restart] : Array.Empty<SceneObject>(),
            new("Circuit") { Components = { music, manager } },
            new("Ambience") { Components = { new AudioSource(kind.Ambience) { Loop = true, PlayOnStart = true, Volume = 0.3f } } },
            new("Controller") { Components = { new ZelvoraController { doNotCheckKeyEscape = kind.Swims }, new FillsWindow() } },
        ];
    }

    static Clip Sound(string name) => Engine.Run.Current.Content.Get<Clip>("voice/" + name);

    static Texture Picture(string name) => Engine.Run.Current.Content.Get<Texture>("karts/" + name);

    /// <summary>Behind the player, and for boats one just above the bow.</summary>
    static IEnumerable<SceneObject> Views(SceneObject player, ViewSwitch? views)
    {
        var ahead = new SceneObject("Ahead") { Position = new(0, 1.6f, 5) };
        player.Children.Add(ahead);
        var chase = new SceneObject("Chase camera")
        {
            Position = player.Position + Vector3.Transform(new(0, 5, -9), player.Rotation),
            Components = { Eye(0), new Lens(52), new Body { Motion = Motion.Kinematic }, new CameraController(ahead) { followOffset = new(0, 3.1f, -12.5f), smoothTime = 0.28f } },
        };
        yield return chase;
        if (views == null) yield break;
        var bow = new SceneObject("Bow") { Position = new(0, 1.95f, 0.55f), Turn = new(6, 0, 0) };
        player.Child("Body")!.Children.Add(bow);
        var low = new SceneObject("Low camera") { Active = false, Components = { Eye(0), new Lens(58), new CameraBoat(bow) } };
        yield return low;
        (views.Chase, views.Low) = (chase, low);
        yield return new("Views") { Components = { views } };
    }

    static SceneObject Circling(string name, SceneObject player, float seconds, bool toFace) =>
        new(name) { Active = toFace, Components = { Eye(1), new Lens(52), new CirclingView(player, seconds, toFace) } };

    /// <summary>In front of the start, where all faces are seen.</summary>
    static SceneObject MenuEye(Course course)
    {
        var (place, turn) = course.At(7, 0);
        return new("Menu camera") { Position = place with { Y = 4.2f }, Turn = new(13, turn + 180, 0), Components = { Eye(1), new Lens(43) } };
    }

    static SceneObject Map()
    {
        var camera = new Camera { Depth = 50, Flat = true, Layers = 1u << Racers.MapLayer, Background = 0x57B8E8 };
        return new("Map camera") { Turn = new(90, 0, 0), Components = { camera, new MapCamera() } };
    }

    static Camera Eye(int depth) => new() { Depth = depth, Near = 0.5f, Far = 900, Layers = WorldLayers };
}
