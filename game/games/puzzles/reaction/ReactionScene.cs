/*
 * Builds the scene of the reaction game and ties its parts together. Objects loads the pictures,
 * reads the levels from a text, makes the eight plates and the baby, and hands the panels to a
 * GameDisplay and that to the GameManager, which then runs the game. The helpers below it each
 * make one panel or part. Buttons and the hint reach the manager through the scene, since they are
 * made before it. Plates, mouth and blanket have two places, one for a wide picture and one for an
 * upright one.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.Puzzles.ReactionGame;

/// <summary>A picnic: eight plates on a blanket, and a hungry baby beside it.</summary>
public sealed class ReactionScene : Scene
{
    /// <summary>
    /// The far plane and the reach of the shadows grow with it, to 60 and 40.
    /// </summary>
    const float Distance = 20; // of the baby from the camera
    const float PlateSize = 266;
    const int Pictures = 12;

    /// <summary>
    /// Each name needs a second picture with the ending _tall. The order is shared by bgs and
    /// highBgs, so one index finds both.
    /// </summary>
    static readonly string[] places = ["garden", "beach", "snow", "sweets", "night"];

    /// <summary>Where the painted plates lie, and the baby's mouth, in canvas units from the picture's middle.</summary>
    static readonly Vector2[] widePlates = [.. from y in new[] { -70, 290 } from x in new[] { -140, 155, 450, 745 } select new Vector2(x, y)];
    /// <summary>
    /// Same count and order as widePlates, as a plate's id is the index into both: plate 5 lies at
    /// (155, 290) in the wide picture and at (-325, 730) in the upright one.
    /// </summary>
    static readonly Vector2[] highPlates =
        [new(-325, 110), new(0, 110), new(325, 110), new(-170, 420), new(170, 420), new(-325, 730), new(0, 730), new(325, 730)];

    static readonly Vector2 wideMouth = new(-632, 112), highMouth = new(0, -473);

    static readonly TextStyle number = new(420, Color.White) { Outline = 34, OutlineColor = Palette.Ink }, words = new(32, Palette.Ink);

    readonly ViewOrientation view = new();

    public override Orientation Orientation => Orientation.Any;
    public override string? Music => "music/reaction";

    public override IEnumerable<SceneObject> Objects()
    {
        var content = Run.Current.Content;
        var (bgs, highBgs) = (All("", places), All("", places.Select(static place => place + "_tall")));
        var data = new LevelGeneratorData
        {
            StagesData = content.Text("levels/reaction.txt") ?? "", Bgs = bgs,
            RightObjects = All("right_", Enumerable.Range(0, Pictures)), WrongObjects = All("wrong_", Enumerable.Range(0, Pictures)),
        };
        var levels = data.Read();
        var slots = widePlates.Select(static (_, i) => Slot(i)).ToArray();
        var baby = Eater.Make();
        // The manager does not exist yet, so it is looked up when a level is pressed.
        var container = LevelListContainer.Make(levels.Count, static level => Run.Current.Scenes.Get<GameManager>().StartLevel(level));
        var (levelText, clearText) = (new Label("", KitPage.Words), new Label("", words) { Wraps = true });
        var (progress, reason, verdict) = (new Image("ui/bar_fill") { Fit = Fit.Stretch }, new Image(), new Image());
        var (bg, highBg) = (new Image(bgs[0]), new Image(highBgs[0]));
        // Inactive until GameDisplay.Begin switches it on. Its 3 goes with FirstSpawn in
        // GameManager, the seconds before the first picture.
        var countDown = new SceneObject("Count down") { Active = false, Components = { new Label("", number), new PopIn(), new Countdown(3, holds: false) } };
        // ShowPlace sets both backgrounds, so a turned screen still shows the same place, while
        // ForeseePlace asks only for the one in use. The upright picture is found by the index in
        // bgs: beach, at 1, leads to beach_tall. A level's Bg must therefore come from bgs, as any
        // other texture gives -1 and throws.
        var display = new GameDisplay
        {
            LevelSelectPanel = List(container),
            InGamePanel = Picnic(slots, OnBlanket(countDown, 600, 600), levelText, progress),
            StageClearPanel = Card("Stage clear", "ui/next",
                Confetti.Pop("Confetti", 5),
                Star(-250, 60, 0.6f), Star(0, 0, 0.75f), Star(250, 60, 0.9f),
                new SceneObject("Praise") { Components = { new Place(Anchor.Top, 760, 90, 0, 222), clearText } }),
            GameOverPanel = Card("Game over", "ui/replay",
                new SceneObject("Reason") { Components = { new Place(Anchor.Top, 300, 300, -110, 30), reason } },
                new SceneObject("Verdict") { Components = { new Place(Anchor.Top, 170, 170, 160, 95), verdict } }),
            GameClearPanel = AllClear(),
            CountDown = countDown, LevelList = container.Get<LevelListContainer>(), LevelText = levelText, LevelClearText = clearText,
            ShowPlace = place => (bg.Picture, highBg.Picture) = (place, highBgs[Array.IndexOf(bgs, place)]),
            ForeseePlace = place => (bg.Object.Active ? place : highBgs[Array.IndexOf(bgs, place)]).Foresee(),
            Progress = progress, Reason = reason, Verdict = verdict, Tick = content.Get<Texture>("ui/tick"), Cross = content.Get<Texture>("ui/close"),
        };
        // The plates are found by the child's name, Slot, and keep the order of their ids.
        var game = new GameManager
        {
            Display = display, Levels = levels, CharacterAnim = baby.Get<Animator>(),
            Objects = [.. slots.Select(static slot => slot.Child("Slot").Get<ReactionObjects>())],
            RightClip = content.Get<Clip>("effects/munch"), WinClip = content.Get<Clip>("effects/Game_WIN"), LoseClip = content.Get<Clip>("effects/fail_soft"),
            AppearClip = content.Get<Clip>("effects/pop_small"),
        };
        // The panels listed here are the very objects that display switches, so a new one has to
        // be added both here and in GameDisplay.
        return
        [
            view.Background(bg, highBg),
            new("Main Camera")
            {
                Position = new(0, 0, -Distance),
                Components = { new Camera { Clear = Clear.Depth, Far = 3 * Distance }, view },
            },
            new("Light") { Components = { new SceneLight { Floor = -20, ShadowReach = 2 * Distance } } },
            view.Put(new("Guest") { Children = { baby } }, new(-6.35f, -4.75f, 2), new(0, 1.1f, 2)),
            new("Game") { Components = { game } },
            new("Panels")
            {
                Components = { new Canvas() },
                Children =
                {
                    display.LevelSelectPanel, display.InGamePanel, display.StageClearPanel, display.GameOverPanel, display.GameClearPanel,
                    new HomeButton(),
                },
            },
            new("Controller") { Components = { new ZelvoraController() } },
        ];

        // Keeps the order of the names; the kind "right_" turns 3 into reaction/right_3.
        Texture[] All<T>(string kind, IEnumerable<T> names) => [.. names.Select(name => content.Get<Texture>($"reaction/{kind}{name}"))];
    }

    /// <summary>Over the blanket's middle.</summary>
    /// <param name="upright">Its height in an upright picture.</param>
    static SceneObject OnBlanket(SceneObject item, float width, float height, float? upright = null)
    {
        // The middle of the eight plates is (0, 420) in the upright picture and about (302, 110)
        // in the wide one. Upright the width is held to 1010, so the list's 1236 shrinks while a
        // card's 920 stays. The height is the same in both unless upright is given, as the list's
        // 970.
        item.Components.Add(new Place(Anchor.Center, MathF.Min(width, 1010), upright ?? height, 0, 420));
        return item.InWide(new Place(Anchor.Center, width, height, 302, 110));
    }

    static SceneObject Slot(int id)
    {
        var (picture, rest) = (new Image(), new Image());
        // Worked out when Leftover asks, so it fits the way the screen is held then. It leads from
        // the plate to the mouth: wide plate 0 gives (-632 + 140, 112 + 70) = (-492, 182).
        var leftover = new Leftover(rest, () => Run.Current.Screen.IsWide ? wideMouth - widePlates[id] : highMouth - highPlates[id]);
        var slot = new ReactionObjects(id, picture, leftover);
        return new("Plate")
        {
            Components = { On(highPlates[id]), new WidePlace(On(widePlates[id])) },
            Children =
            {
                new("Slot")
                {
                    // GameManager takes a slot that is not active as free, so all start that way.
                    // Leftover lies beside the slot, not below it, and so is not hidden with it.
                    Active = false,
                    Components = { picture, new Button(slot.ClickObject) { Sound = "", Reach = 28 }, new PopIn { Seconds = 0.2f }, slot },
                },
                new("Leftover") { Active = false, Components = { rest, leftover } },
            },
        };
    }

    static Place On(Vector2 plate) => new(Anchor.Center, PlateSize, PlateSize, plate.X, plate.Y);

    /// <summary>
    /// The one panel that starts active, as GameManager opens the list in its Start.
    /// </summary>
    static SceneObject List(SceneObject container)
    {
        var play = Way("Play", "ui/play", Place.At(0.8f, 0.33f, 300, 300), static game => game.StartNextLevelPlayed(), 0.15f)
            .InWide(Place.At(0.17f, 0.27f, 260, 260));
        return new("Level selection")
        {
            Children =
            {
                OnBlanket(new("Tray")
                {
                    Components = { new Image("ui/panel") { Edge = 60, EdgeScale = 1.4f }, new PopIn() },
                    Children =
                    {
                        new("Window") { Components = { Place.Fill(36), new ScrollView { Horizontal = true, Margin = 0 } }, Children = { container } },
                    },
                }, 1236, 725, upright: 970),
                play,
                PointingHand.OnMenu(() => play, patience: 1),
            },
        };
    }

    /// <summary>
    /// The hint asks for BiteToShow anew at each call, so the hand can point to another plate when
    /// one is gone.
    /// </summary>
    static SceneObject Picnic(SceneObject[] slots, SceneObject countDown, Label levelText, Image progress) => new("Picnic")
    {
        Active = false,
        Children =
        {
            slots,
            Way("Back", "ui/levels", new(Anchor.TopLeft, 170, 170, 222, 32), static game => game.EnableLevelSelectMenu()),
            new SceneObject("Level") { Components = { new Place(Anchor.Top, 330, 80, 150, 60), levelText } }.InWide(new Place(Anchor.Top, 330, 80, 30, 44)),
            new("Progress")
            {
                Components =
                {
                    new Place(Anchor.Top, 760, 84, 0, 236), new WidePlace(new(Anchor.Top, 620, 84, 560, 40)),
                    new Image("ui/bar_frame") { Edge = 39, EdgeScale = 1.05f },
                },
                Children = { new("Fill") { Components = { Place.Fill(17), progress } } },
            },
            countDown,
            new("Hint") { Components = { new PointingHand(static () => Run.Current.Scenes.Get<GameManager>().BiteToShow) } },
        },
    };

    /// <summary>What is shown between two attempts, with a button for who will not wait.</summary>
    static SceneObject Card(string name, string picture, params SceneObject[] parts) => OnBlanket(new(name)
    {
        Active = false,
        Components = { new Image("ui/panel") { Edge = 60, EdgeScale = 1.4f }, new PopIn { Delay = 0.5f } },
        Children =
        {
            parts,
            Way("Go on", picture, new(Anchor.Bottom, 240, 240, 0, -44), static game => game.StartLevel(), 0.7f),
        },
    }, 920, 620);

    /// <param name="delay">One that comes late is the way on, and breathes.</param>
    static SceneObject Way(string name, string picture, Place place, Action<GameManager> press, float delay = 0)
    {
        var way = new PictureButton(name, picture, place, Calls.On(press)) { Delay = delay };
        // Back passes no delay and stands still; Play with 0.15 and Go on with 0.7 breathe. Go on
        // also comes after its card, which waits 0.5.
        if (delay > 0) way.Components.Add(new ClipPlayer(KitPage.Breathes) { Loops = true });
        return way;
    }

    /// <summary>On the upper edge of a card.</summary>
    static SceneObject Star(float x, float y, float delay) =>
        new("Star") { Components = { new Place(Anchor.Top, 260, 260, x, y - 70), new Image("ui/star"), new PopIn { Delay = delay } } };

    /// <summary>
    /// Has no button that leads on: GameManager returns to the list by itself after 7 seconds, and
    /// the back key does so earlier.
    /// </summary>
    static SceneObject AllClear() => new("Game clear")
    {
        Active = false,
        Children =
        {
            new("Confetti") { Components = { new Confetti() } },
            OnBlanket(new("Champion") { Components = { new Image("kit/champion"), new PopIn() } }, 860, 780),
        },
    };
}
