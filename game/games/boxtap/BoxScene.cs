/*
 * Fits the general tap scene to the box game by overriding its measures and the methods that
 * supply its objects. Containers fills the main crate with a heap and the special things, and adds
 * the lesson's containers; Furnish adds to the layout the power-ups, the pointing hands and the
 * templates for smiles. The hands hold no boxes: each gets a search that goes through InPlay and
 * looks among the children of the object named "Container".
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The tap game with four containers, surprises among the boxes, five buttons, and hands that show the first steps.</summary>
public class BoxScene() : TapScene(BoxGame.Rules)
{
    /// <summary>Ready before they are needed: a bang must not come late.</summary>
    static readonly string[] sounds =
    [
        "effects/count_tick", "effects/crash_soft", "effects/explosion_soft", "effects/fuse", "effects/gem", "effects/magic", "effects/monster",
        "effects/munch", "effects/party", "effects/slide", "effects/splash", "effects/ui_on", "effects/whoosh_3", "effects/zap_soft",
    ];

    /// <summary>How high the crate is inside.</summary>
    public const float Rim = CrateSize * Vessel.Rim;

    /// <summary>Boxes fill it with fewer than toys would.</summary>
    const float CrateSize = 0.9f;

    static readonly Vector3 heapMiddle = new(Vessel.Middle, 1.2f, 0);

    protected override float VesselSize => CrateSize;

    protected override (float Height, float Middle) WideView => (8.5f, 3.3f);

    /// <summary>The crate stands between the buttons on its left and those below.</summary>
    protected override float UprightSky => 3.6f;

    protected override float ContainerHeight => 3.3f;

    protected override KitPreferences BackgroundPreferences => BoxGame.Kit.KitPreferences;

    protected override IEnumerable<string> Sounds() => [.. base.Sounds(), .. sounds];

    protected override IEnumerable<SceneObject> Lives(killer_csharp killer) => TapPage.CountedLives(BoxGame.Rules);

    /// <summary>What a level does not begin with is hidden before play.</summary>
    protected override IEnumerable<SceneObject> Containers(Vessel vessel)
    {
        var main = Container(vessel, Boxes.All());
        main.Tag = switchContainers.Tag + 0;
        main.Components.Add(new SpecialDrops());
        var level = Level.Of(BoxGame.Kit);
        var isPyramid = PreparedThings.HasPyramid(level);
        // All four special things are put in whatever the level is, and only the generator starts
        // hidden. The heap alone depends on the level here, and both Heap calls must get the same
        // isPyramid.
        SceneObject[] prepared =
        [
            .. Heap.Lay(Heap.First(level.Number, isPyramid), -ContainerHeight, isPyramid),
            Lying(Special.Bomb(), Vessel.Middle, 2.85f), Lying(Special.Dynamite(), -1.8f, 0.46f), Lying(Special.Eater(), 2.5f, 0.47f),
            Lying(Special.Generator(), 1.6f, 0.4f, shown: false),
        ];
        foreach (var thing in prepared) main.Children.Add(thing);
        // The orders fix the sequence of these two, whatever their place in the list.
        return [main, .. Lesson.Containers(level), new("Level") { Components = { new switchContainers { Order = -2 }, new PreparedThings { Order = -1 } } }];
    }

    protected override void Furnish(SceneObject layout, bool wide)
    {
        var eye = layout.Child("Main Camera");
        eye.Components.Add(new IdenticalMode());
        eye.Components.Add(new LessonEnd());
        // The camera must already carry this component when Furnish runs, since it is fetched here
        // and not added.
        var hand = eye.Get<clickdetecting_csharp>();
        (hand.happySmile, hand.sadSmile) = (Smile("tapgame/happy"), Smile("tapgame/sad"));

        var page = PowerPage.Make(wide);
        // Hidden at first, and hung on the power-ups' page rather than on the layout like the
        // hands below.
        page.Children.Add(Points("HandIdentical2", MiddleBox, shown: false));
        SceneObject[] things =
        [
            .. Lesson.Furniture(),
            page,
            new("ButtonsManager") { Components = { new ButtonsManager() } },
            Points("HandLevel1", LessonBox), Points("HandLevel2", LessonBox), Points("HandLevel3", LessonBox),
            Points("HandLevel4", static () => Thing("Bomb")),
            Points("HandLevel5", static () => Thing("MoreObjectsGenerator")),
            Points("HandLevel6", static () => Thing("Eater")),
            Points("HandDynamite", static () => Thing("Dynamite")),
            DeadLineTrough.Make(),
            moveAway.Balloon(),
        ];
        foreach (var thing in things) layout.Children.Add(thing);
    }

    /// <summary>A template: a round face that floats down from its place, below the sign that rises.</summary>
    public static SceneObject Smile(string picture) => new("Smile")
    {
        Components =
        {
            new Particles(picture)
            {
                // The one face appears after 0.1 seconds and lives 0.8, so it is gone at 0.9, just
                // before AutoDestruct removes the object at 1. From rest, a gravity of 1 lets it
                // sink 0.8 * 0.8 / 2 = 0.32 units.
                Loops = false, Bursts = [new(0.1f, 1)], Most = 1, Life = 0.8f, Speed = 0,
                Gravity = new(0, -1, 0), Size = 0.7f, SizeOverLife = [0, 1.1f, 1, 1, 1, 0],
                ColorOverLife = [Color.White], DrawOrder = 7,
            },
            new AutoDestruct { timeBeforeDestruct = 1 },
        },
    };

    /// <summary>
    /// Takes a height that still includes ContainerHeight and makes it local to the container: the
    /// bomb's 2.85 becomes 2.85 - 3.3 = -0.45.
    /// </summary>
    SceneObject Lying(SceneObject thing, float x, float y, bool shown = true)
    {
        (thing.Position, thing.Active) = (new(x, y - ContainerHeight, 0), shown);
        return thing;
    }

    static SceneObject Points(string name, Func<SceneObject?> target, bool shown = true) => new(name)
    {
        Active = shown,
        Components = { new PointingHand(target) },
    };

    static SceneObject? LessonBox() => InPlay(static thing => thing.Tag == Heap.Shown);

    /// <summary>
    /// KindIn leaves out things that are no boxes. The first match wins, not the nearest: a box 0.6
    /// to the side and 0.6 up is 0.85 away and counts, one at 0.8 and 0.8 is 1.13 away and does
    /// not.
    /// </summary>
    static SceneObject? MiddleBox() => InPlay(static thing => Boxes.KindIn(thing.Name) != null && Vector3.Distance(thing.WorldPosition, heapMiddle) < 1);

    /// <summary>
    /// Matches the word anywhere in the name, with upper and lower case as written, so renaming a
    /// special thing can leave its hand without a target.
    /// </summary>
    static SceneObject? Thing(string word) => InPlay(thing => thing.Name.Contains(word));

    /// <summary>
    /// Gives the first fitting child in the container's order, skipping hidden ones. It looks at
    /// direct children only, and returns null if there is no container or nothing fits.
    /// </summary>
    static SceneObject? InPlay(Func<SceneObject, bool> isMeant)
    {
        if (Run.Current.Scenes.Find("Container") is { } container)
            foreach (var child in container.Children)
                if (child.ActiveInTree && isMeant(child)) return child;
        return null;
    }
}
