/*
 * Takes the layout of the box game, switches off what would end or disturb a session, and adds a
 * panel of buttons that call rarely used parts directly. Furnish does this once, on top of the
 * base class's work, and hangs everything new under one object, Tools. The buttons hold no
 * references: at each press they look up their targets by type or name, so the names given in
 * Tools and Furnish are part of how it works. Things to drop go through Drop, into the game's own
 * instantiate_csharp.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.BoxTap;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Stage.Features.Tap;

/// <summary>The box game without clock and lives, with the parts that none of its levels uses, and a button for each thing that they can do.</summary>
public sealed class TapToolsScene : BoxScene
{
    /// <summary>
    /// The actions are static and have no scene instance, so they reach the objects through the
    /// current run, asked anew at each use.
    /// </summary>
    static World Scenes => Run.Current.Scenes;

    /// <summary>
    /// The order here is the order on the screen. "Light fuse" names what it drops "Dynamite"
    /// because "Put it out" looks for that name; change both together.
    /// </summary>
    static readonly (string Name, Action Do)[] buttons =
    [
        ("Monster", static () => Drop(Special.Hungry(monsterTransform.Name, "monster", new monsterTransform()))),
        ("Eater", static () => Drop(Special.Eater())),
        ("Fade", static () => Scenes.All<Eating>().ForEach(static one => one.removeEater())),
        ("Blast", static () => Scenes.All<Eating>().ForEach(static one => one.startBomb())),
        ("Count down", static () => Scenes.Find<Eating>()?.Call(nameof(Eating.StartCountDownToExplosion))),
        ("Light fuse", static () => Drop(Special.Dynamite()).Name = "Dynamite"),
        ("Put it out", static () => Scenes.Get<ButtonsManager>().changeSpriteImage("Dynamite")),
        ("Fireball", ThrowFireball),
        ("New order", static () => Scenes.Place(new("Reorganizer") { Components = { new newOrder() } })),
        ("Gem", static () => Drop(Special.Stone("pink"))),
        ("Hide gems", static () => Scenes.All<pingpongSuperStone>().ForEach(static gem => gem.Object.Add(new AutoDestruct { OnlyDeactivate = true }))),
        ("Level's place", ShowPlaceOfLevel),
        ("Present", static () => Scenes.Find("Present watcher")?.Get<minimizeAllObjects>().startGenerate()),
        ("Short level", BeginShortLevel),
        ("Overlay", static () => Scenes.GetAny("Waiting picture").Active = true),
    ];

    /// <summary>
    /// The base must furnish first, as all that follows looks up children which it has made.
    /// </summary>
    protected override void Furnish(SceneObject layout, bool wide)
    {
        base.Furnish(layout, wide);
        // Only disabled, not removed: BeginShortLevel switches it on again.
        layout.Child("Time").Get<winlost_csharp>().Enabled = false;
        layout.Child("Killer").Active = false;
        layout.Child("CanvasLayoutText/Begin again").Active = false;
        var container = layout.Child("Container0");
        // The lessons' containers give way, whatever level is stored.
        foreach (var lesson in layout.Children.Where(static one => one.Name is "Container1" or "Container2" or "Container3" or "Level")) lesson.Active = false;
        // Sets each child one way or the other, so whatever the base had left active is hidden too
        // unless its name has "Piramide" in it.
        foreach (var thing in container.Children) thing.Active = thing.Name.Contains("Piramide");
        container.Name = "Container";
        // Covers the boxes that already stand in the container and those in touchablesArray.
        // Things whose name gives no kind are passed over. The component is added disabled and
        // waits until something enables it.
        foreach (var box in container.Children.Concat(container.Get<instantiate_csharp>().touchablesArray))
            if (Boxes.KindIn(box.Name) != null) box.Components.Add(new monsterTransformManager { Enabled = false });
        layout.Children.Add(Tools());
    }

    /// <summary>
    /// Hand throws its faces from "SmileParticleStartPoint", and buttons look for "Present
    /// watcher", "Tools" and "Waiting picture", so renaming one breaks its user. Buttons fill
    /// columns of nine: index 10 goes to x = 16 + 260 = 276, y = 370 + 68 = 438. A full column ends
    /// at 370 + 8 * 68 + 60 = 974, just above the level text at 984.
    /// </summary>
    static SceneObject Tools() => new("Tools")
    {
        Children =
        {
            new("Present watcher") { Components = { new minimizeAllObjects() } },
            new("SmileParticleStartPoint") { Position = new(Vessel.Middle, Rim, -2) },
            PointerHand("Open hand", 1.4f, new() { standardPointer = false }),
            PointerHand("Pressing hand", 1.1f, new() { iAmHandClick = true, smileHappy = Smile("tapgame/happy"), smileSad = Smile("tapgame/sad") }),
            new("Buttons")
            {
                Components = { new Canvas { Depth = 120 } },
                Children =
                {
                    buttons.Select(static (button, i) => new SceneObject(button.Name)
                    {
                        Components =
                        {
                            new Place(Anchor.TopLeft, 250, 60, 16 + i / 9 * 260, 370 + i % 9 * 68),
                            new Box(Palette.Yellow),
                            new Label(button.Name, new(40)),
                            new Button(button.Do),
                        },
                    }),
                    new("LevelText")
                    {
                        Components = { new Place(Anchor.TopLeft, 250, 80, 16, 984), new Label(), new gui_csharp(BoxGame.Kit) { useGuiText = true } },
                    },
                    Overlay(),
                },
            },
        },
    };

    /// <summary>
    /// Both hands follow the same pointer, and Hand moves the one not wanted out of sight: the open
    /// one shows while nothing is held, the other during a press. The pivot is the finger tip, so
    /// that the tip and not the picture's middle marks the spot.
    /// </summary>
    static SceneObject PointerHand(string name, float size, Hand hand) =>
        new(name) { Components = { hand, new Sprite("ui/hand") { Size = new(size), Pivot = PointingHand.FingerTip, DrawOrder = 20 } } };

    /// <summary>
    /// Begins inactive, because the Start of TouchGUITexture stops the clock; the "Overlay" button
    /// wakes it.
    /// </summary>
    static SceneObject Overlay()
    {
        var overlay = new SceneObject("Waiting picture") { Active = false, Components = { new Place(Anchor.Center, 500, 500), new Image("ui/replay") } };
        // Added after construction, since the component needs a reference to the very object that
        // carries it.
        overlay.Components.Add(new TouchGUITexture { main = overlay });
        return overlay;
    }

    /// <summary>Of the level that is stored under "LEVEL", in place of one by chance.</summary>
    static void ShowPlaceOfLevel() => Scenes.Get("Tools").Add(new changeBackground
    {
        backgroundPic = BoxGame.Rules.Art.Places, randomBackground = false, showThisBackgroundTillLevels = [5, 10, 20],
        Preferences = BoxGame.Kit.KitPreferences,
    });

    /// <summary>Ten points in twenty seconds, and what is spilled costs nothing.</summary>
    static void BeginShortLevel()
    {
        // GetAny and not Get, because Furnish has made the object that carries this inactive.
        Scenes.GetAny<killer_csharp>().enable = false;
        var judge = Scenes.GetAny<winlost_csharp>();
        // Runs from right to left: Enabled is set first, then testApp.
        judge.testApp = judge.Enabled = true;
    }

    /// <summary>
    /// Hands back the object, so that a caller can still change it, as "Light fuse" does with the
    /// name.
    /// </summary>
    static SceneObject Drop(SceneObject thing) => Scenes.Get<instantiate_csharp>().Drop(thing);

    static void ThrowFireball()
    {
        // Starts two units above the rim. It is placed in the scene before it gets its manager,
        // and the movement begins last, as that also starts the countdown to its removal.
        var fireball = thunderboltManager.Fireball(1);
        fireball.Position = new(Vessel.Middle, Rim + 2, -1);
        Scenes.Place(fireball);
        fireball.Add<fireBallManager>().StartFireballMovement(Scenes.Get("Vessel"));
    }
}
