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
    const int Horizon = 0xD3F1F7, Sky = 0x6FC3EE;
    const uint WorldLayers = ~(1u << Racers.MapLayer);

    public override Orientation Orientation => Orientation.Landscape;

    protected abstract RaceKind Kind { get; }

    /// <summary>Runs the race; what both races have in common is set here.</summary>
    protected abstract CircuitManager Manager(RaceScreens screens, Pieces pieces);

    public override IEnumerable<SceneObject> Objects()
    {
        var (kind, course) = (Kind, Course.Read(Kind.Course));
        var surroundings = Surroundings.Make(kind.Course, !kind.Swims);
        var flag = surroundings.Select(static part => part.Child("Finish flag")).First(static found => found != null)!.Get<MeshVisual>()!;
        flag.Enabled = false;

        var points = Track.CheckPoints(course);
        var racers = new Racers(course, kind);
        var rivals = Enumerable.Range(0, Racers.Rivals).Select(i => racers.Rival(i, points.Children[0])).ToArray();
        var views = kind.Swims ? new ViewSwitch() : null;
        var screens = new RaceScreens(course, kind.Brake, MenuEye(course), Map(course), kind.Swims ? Calls.On<ViewSwitch>(static views => views.Change()) : null);
        var player = racers.Player(spray => new()
        {
            leftSteeringButton = screens.Left, rightSteeringButton = screens.Right, breakRightButton = screens.Brake, breakLeftButton = screens.BrakeAtLeft,
            slider = screens.Sensitivity, sensibilityToggle = screens.LeanSwitch, waterParticle = spray, FinishFalg = kind.Swims ? flag : null,
        });
        player.Components.Add(new DrivesByItself());
        player.Components.Add(new SteeringButtons());
        player.Components.Add(new PosesInMenu(course.At(-3.6f), -14));
        screens.Controls.Children.Add(new SceneObject("Speedometer") { Components = { new HUD(player.Get<KartController>()!, Picture("speedometer"), Picture("needle")) } });

        var pieces = new Pieces(course, kind.Swims);
        var obstacles = pieces.Obstacles();
        var music = new AudioSource(kind.Song) { Loop = true };
        var manager = Manager(screens, pieces);
        manager.stages = new(Engine.Run.Current.Content.Text($"levels/karts/{kind.Course}_stages.txt") ?? "0");
        (manager.checkpointSet, manager.obstacles) = (points, obstacles);
        manager.ais = [.. rivals.Select(static rival => rival.Get<ExampleAIController>()!)];
        manager.player = player.Get<ExamplePlayerController>()!;
        (manager.levelManagerMenu, manager.inGameMenu) = (screens.Menu, screens.Race);
        var prizes = Pieces.Prizes();
        (manager.Controls, manager.Overture) = (screens.Controls, Circling("Overture", player, 3, toFace: false));
        manager.Finale = new("Finale") { Active = false, Components = { new Finale(player, prizes, pieces.Fireworks) }, Children = { Circling("Face", player, 2, toFace: true), prizes } };
        (manager.levelText, manager.countDown, manager.lapText, manager.placeText) = (screens.LevelText, screens.CountDown, screens.LapText, screens.PlaceText);
        (manager.soundSource, manager.winClip, manager.loseClip) = (music, Sound("yay_0"), Sound("try_again"));
        (manager.countdown3, manager.countdown2, manager.countdown1, manager.countdownGO) = (Sound("number_3"), Sound("number_2"), Sound("number_1"), Sound("go"));
        return
        [
            new("Light") { Components = { new SceneLight { Fog = Horizon, ShadowsFrom = Quality.Medium, ShadowReach = 45 } } },
            .. Views(player, views),
            Track.Floor(), Track.Borders(course), points, Track.EndPoint(course), .. surroundings,
            player, .. rivals, manager.Overture, manager.Finale, pieces.Fireworks, pieces.Explosion, .. obstacles, .. pieces.Pickups(),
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
        return new("Menu camera") { Position = place with { Y = 4.4f }, Turn = new(15, turn + 180, 0), Components = { Eye(1), new Lens(38) } };
    }

    static SceneObject Map(Course course)
    {
        var camera = new Camera { Depth = 50, Flat = true, Layers = 1u << Racers.MapLayer, Background = 0x57B8E8 };
        return new("Map camera") { Position = course.Extent.Middle with { Y = 200 }, Turn = new(90, 0, 0), Components = { camera, new MapCamera() } };
    }

    static Camera Eye(int depth) => new() { Depth = depth, Near = 0.5f, Far = 900, Background = Horizon, Sky = Sky, Layers = WorldLayers };
}
