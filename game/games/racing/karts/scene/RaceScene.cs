/*
 * Assembles the objects of a race, for boats and cars alike; a derived scene supplies the RaceKind
 * and the manager that runs it. Objects makes the lands first, then racers and screens, then the
 * overture, finale and driving views, which need the player, and at last the manager, which is
 * handed nearly all of them. Swims decides what only boats get, such as the change of view and the
 * panels after the race.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>A race for the baby and five animals.</summary>
public abstract class RaceScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    protected abstract RaceKind Kind { get; }

    /// <summary>Runs the race.</summary>
    protected abstract CircuitManager Manager(Circuit circuit);

    public override IEnumerable<SceneObject> Objects()
    {
        var kind = Kind;
        var explosion = Bursts.Explosion();
        // Without the file, "0" stands for one stage with no obstacles: its single field is the
        // first, which is not read, so Has is false for each obstacle.
        var stages = new StageText(Engine.Run.Current.Content.Text($"levels/karts/{kind.Stages}.txt") ?? "0");
        var lands = new Lands(kind, explosion);
        var world = new SceneObject("Lands") { Components = { lands } };
        var course = lands.Of(CircuitManager.LastOpen(stages)).Course; // all of them have their start in the same place
        var racers = new Racers(course, kind);
        // An array, because the rivals are used more than once below: a lazy query would build new
        // ones each time, and the fading would be added to others than those in the scene.
        var rivals = Enumerable.Range(0, Racers.Rivals).Select(racers.Rival).ToArray();
        var views = new Views();
        var screens = new RaceScreens(kind.Brake, views.Menu(course), Views.Map(), kind.Swims ? Calls.On<ViewSwitch>(static views => views.Change()) : null);
        var flag = Track.FinishFlag(course);
        var player = racers.Player(spray => new()
        {
            leftSteeringButton = screens.Left, rightSteeringButton = screens.Right, breakRightButton = screens.Brake, breakLeftButton = screens.BrakeAtLeft,
            slider = screens.Sensitivity, sensibilityToggle = screens.LeanSwitch, waterParticle = spray,
            FinishFalg = kind.Swims ? flag.Find<MeshVisual>() : null,
        });
        player.Components.Add(new DrivesByItself());
        player.Components.Add(new SteeringButtons());
        player.Components.Add(new SetsRight());
        player.Components.Add(new PosesInMenu(course.At(-3.6f), -14));
        var speedometer = new HUD(player.Get<KartController>(), Picture("speedometer"), Picture("needle"));
        // Comes into the scene with the race screen, which holds Controls, so it is missing from
        // the list below.
        screens.Controls.Children.Add(new SceneObject("Speedometer") { Components = { speedometer } });

        // Finale takes the face view and Onwards as its children, so they are there only while it
        // is switched on. Cars pass null and get no early way on.
        var (overture, finale) = (views.Overture(player), Finale.Make(player, views.Face(player), kind.Swims ? screens.Onwards : null));
        var driving = views.Driving(player, kind.Swims);
        foreach (var rival in rivals) rival.Components.Add(new FadesBeforeCamera(driving[0], player.Get<ExamplePlayerController>()));
        var weather = new Weather(views.All);
        player.Children.Add(weather.Lamp);
        var music = new AudioSource { Loop = true };
        var manager = Manager(new(stages, lands, weather, screens, player, rivals, music, overture, finale));
        // Only roots are listed; the lamp comes with the player, and Onwards with the finale.
        // NextLevelUI and Restart are built for cars too, but only boats put them in the scene.
        return
        [
            new("Weather") { Components = { new SceneLight { ShadowsFrom = Quality.Medium, ShadowReach = 45 }, weather }, Children = { weather.Sky } },
            Track.Floor(), flag, world, explosion,
            player, .. rivals, .. driving, overture, finale,
            screens.Menu, screens.Race, .. kind.Swims ? [screens.NextLevelUI, screens.Restart] : Array.Empty<SceneObject>(),
            new("Circuit") { Components = { music, manager } },
            new("Ambience") { Components = { new AudioSource(kind.Ambience) { Loop = true, PlayOnStart = true, Volume = 0.3f } } },
            new("Controller") { Components = { new ZelvoraController { doNotCheckKeyEscape = kind.Swims }, new FillsWindow() } },
        ];
    }

    /// <summary>Ready before the race begins.</summary>
    static Texture Picture(string name)
    {
        var picture = Engine.Run.Current.Content.Get<Texture>("karts/" + name);
        picture.Foresee();
        return picture;
    }
}
