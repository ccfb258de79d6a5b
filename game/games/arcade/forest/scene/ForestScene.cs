/*
 * Builds the playing scene of the three-lane forest game and the short effects its controller
 * shows. Objects makes the level loader first, because the display needs it, then the controller
 * from the display; the same loader later goes onto the "Controller" object. The light and the
 * drifting things read the controller's level through callbacks, so they follow it as it changes.
 * FirstStep is another callback, asked by the pointing hand, and looks up the running game, the
 * baby and the animals afresh at each call.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Three paths through the forest, seen from behind the baby.</summary>
public sealed class ForestScene : Scene
{
    const int Often = 4, Seldom = 1;
    const int LevelsADay = 3; // the last one of them has a king
    /// <summary>
    /// Half a metre to either side still counts as the same lane, both for the baby and for flying
    /// food.
    /// </summary>
    const float InLane = 0.5f, Near = 7; // metres

    static readonly TextStyle points = new(0.95f, Color.White) { Outline = 0.2f, OutlineColor = 0xE0642A };
    static readonly TextStyle calls = new(250, Color.White) { Outline = 40, OutlineColor = Palette.Blue };

    /// <summary>
    /// The text climbs from 2.2 to 4.2, is at full size from 0.22 to 0.65 seconds, then shrinks
    /// away. The curves find their target by the name "Text", so the child made in Bonus must keep
    /// it.
    /// </summary>
    static readonly MotionClip rising = new("Rise")
    {
        Length = 0.9f,
        Curves =
        {
            { Property.Y.On("Text"), (0, 2.2f), (0.9f, 4.2f, Ease.OutCubic) },
            {
                Property.Scale.On("Text"), (0, new Vector3(0.2f)), (0.22f, Vector3.One, Ease.OutBack),
                (0.65f, Vector3.One), (0.9f, new Vector3(0.01f), Ease.InBack)
            },
        },
    };

    public override Orientation Orientation => Orientation.Landscape;
    public override string? Music => ForestScenes.Game.Song;

    public override IEnumerable<SceneObject> Objects()
    {
        var loader = new LevelLoader(ForestScenes.Game) { LevelName = ForestScenes.Game.Start };
        var display = new Display(loader);
        var baby = Hero.Make();
        // Keyed by the animal's name for the level reader; two kinds with one name would throw
        // here.
        var kings = ToyAnimal.Kinds.Select(static (name, kind) => (name, Animals.King(kind))).ToDictionary();
        var game = new FDGGameController(display, FDGLevel.Read(Engine.Run.Current.Content.Text("levels/forest.txt") ?? "", kings))
        {
            PlayerObject = baby, LanePositions = Clearing.Lanes, LaneLength = Clearing.Length, StartDelay = 1.8f,
            Spawns = [.. ToyAnimal.Kinds.SelectMany(static (_, kind) => new Spawn[] { new(Animals.Small(kind), Often), new(Animals.Greedy(kind), Seldom) })],
            Tips = new(TipCards.All()), BonusEffect = Bonus(), ReadyGoEffect = ReadyGo(), TouchEffect = Sparkle(),
        };
        var (camera, light) = (Clearing.Camera(new(0, 6.2f, -12.5f), 17, 36, narrow: 1), Clearing.Light());
        // Whole-number division turns levels into days: levels 0 to 2 give 0, 3 to 5 give 1, 6 to
        // 8 give 2.
        light.Components.Add(new DaysGoBy(camera.Get<Camera>(), () => game.CurrentLevel / LevelsADay, Clearing.Morning, Daylight.Evening, Daylight.Night));
        return
        [
            camera,
            light,
            Clearing.Land(),
            .. Clearing.Life(),
            new Drifting(() => game.CurrentLevel / LevelsADay).Make(),
            Clearing.HedgeWall(),
            Clearing.LastLine(),
            baby,
            new("Game") { Tag = "GameController", Components = { game } },
            .. display.Canvases.All,
            new("Hint") { Components = { new PointingHand(FirstStep) } },
            Pages.Home(),
            GlobalMusic.Make(),
            new("Controller") { Components = { new ZelvoraController(), loader } },
        ];
    }

    /// <summary>In a lesson a hand shows where to go and what to throw: all the time in the first level, and later for an animal that has come near.</summary>
    static SceneObject? FirstStep()
    {
        var scenes = Engine.Run.Current.Scenes;
        // No hint outside lessons, nor while a page with FDGPause is up.
        if (scenes.Find<FDGGameController>() is not { IsLesson: true } game || scenes.Find<FDGPause>() != null) return null;
        if (scenes.Find<FDGPlayer>() is not { } baby) return null;
        FDGEnemy? next = null;
        // Takes the animal with the smallest Z whose hunger is greater than the food already in
        // its lane, so the hand moves on once enough has been thrown.
        foreach (var animal in scenes.All<FDGEnemy>())
            if (animal.Hunger > ComingTo(animal) && (next == null || animal.Object.Position.Z < next.Object.Position.Z)) next = animal;
        if (next == null || (game.CurrentLevel > 0 && next.Object.Position.Z > Near)) return null;
        var way = next.Object.Position.X - baby.Object.Position.X;
        // An animal 2 metres to the right gives "Right"; one at 0.3 counts as in front, and the
        // hand goes to its food. Animals.Tags and Food.Kinds must therefore keep the same order,
        // and the animal's tag must be among the tags.
        return scenes.Find(way switch
        {
            < -InLane => "Left",
            > InLane => "Right",
            _ => Food.Kinds[Array.IndexOf(Animals.Tags, next.Object.Tag)],
        });
    }

    /// <summary>What flies along its lane already.</summary>
    static float ComingTo(FDGEnemy animal)
    {
        var food = 0f;
        // Only the sideways distance counts, not how far along the lane the food is.
        foreach (var shot in Engine.Run.Current.Scenes.All<FDGShot>())
            if (MathF.Abs(shot.Object.Position.X - animal.Object.Position.X) < InLane) food += FDGShot.ShotDamage;
        return food;
    }

    /// <summary>Flies up from the ground.</summary>
    static SceneObject Sparkle() => new("Sparkle") { Components = { Sprays.Stars(8, 1.2f), new RemoveAfterTime(1) } };

    static SceneObject Bonus() => new("Bonus")
    {
        Components = { new ClipPlayer(rising), new RemoveAfterTime(rising.Length) },
        Children = { new("Text") { Position = new(0, 0, -1.2f), Components = { new TextVisual("", points) { DrawOrder = 5 } } } },
    };

    /// <summary>
    /// Words and voices share their delays: READY comes at 0.1 and leaves at 0.95, GO! comes at 1.1
    /// and leaves at 1.8, before all of it is removed at 2 seconds.
    /// </summary>
    static SceneObject ReadyGo() => new("Ready, go")
    {
        Components = { new Canvas { TakesTouches = false }, new PlaySound("voice/ready", 0.1f), new PlaySound("voice/go", 1.1f), new RemoveAfterTime(2) },
        Children = { Call("READY", 0.1f, 0.85f), Call("GO!", 1.1f, 0.7f) },
    };

    static SceneObject Call(string word, float comes, float stays)
    {
        var entry = new PopIn { Delay = comes };
        return new(word) { Components = { new Place(Anchor.Center, 1400, 340, 0, -120), new Label(word, calls), entry, new Leaves(entry, comes + stays) } };
    }
}
