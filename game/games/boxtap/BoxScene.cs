using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The tap game with four containers, surprises among the boxes, five buttons below them, and hands that show the first steps.</summary>
public sealed class BoxScene() : TapScene(BoxGame.Rules)
{
    /// <summary>Ready before they are needed: a bang must not come late.</summary>
    static readonly string[] sounds =
    [
        "effects/count_tick", "effects/crash_soft", "effects/explosion_soft", "effects/fuse", "effects/gem", "effects/giggle_toy", "effects/magic", "effects/monster", "effects/munch",
        "effects/party", "effects/slide", "effects/spawn", "effects/splash", "effects/ui_off", "effects/ui_on", "effects/whoosh_1", "effects/whoosh_3", "effects/zap_soft", "voice/hiccup", "voice/snore",
    ];

    /// <summary>Leaves room for the buttons.</summary>
    protected override float EyeHeight => 3.97f;

    protected override float ContainerHeight => 3.3f;

    protected override IEnumerable<Component> HandParts() => [new IdenticalMode(), new Hand()];

    protected override IEnumerable<Component> ContainerParts() => [new SpecialDrops()];

    /// <summary>What a level does not begin with is hidden before play.</summary>
    protected override IEnumerable<SceneObject> PreparedPieces() =>
    [
        .. Heap.Lay(Heap.Odd, -ContainerHeight), .. Heap.Lay(Heap.Pyramid, -ContainerHeight, pyramid: true),
        Lying(Special.Bomb(), Jar.Middle, 2.95f), Lying(Special.Dynamite(), -1.8f, 0.46f), Lying(Special.Eater(), 2.5f, 0.47f), Lying(Special.Monster(), -1.8f, 0.47f),
        Lying(Special.Generator(), 1.6f, 0.4f, shown: false),
    ];

    protected override IEnumerable<SceneObject> Containers()
    {
        var main = Container();
        (main.Name, main.Tag) = ("Container0", switchContainers.Tag + 0);
        return [main, .. Lesson.Containers()];
    }

    protected override IEnumerable<SceneObject> More()
    {
        foreach (var sound in sounds) Run.Current.Content.Get<Clip>(sound);
        return Things();
    }

    static IEnumerable<SceneObject> Things() =>
    [
        new("Level") { Components = { new switchContainers { Order = -2 }, new PreparedThings { Order = -1 } } },
        .. Lesson.Furniture(),
        .. PowerPage.Make(),
        new("ButtonsManager") { Components = { new ButtonsManager() } },
        Points("HandLevel1", LessonBox), Points("HandLevel2", LessonBox), Points("HandLevel3", LessonBox),
        Points("HandLevel4", static () => Thing("Bomb")), Points("HandLevel5", static () => Thing("MoreObjectsGenerator")), Points("HandLevel6", static () => Thing("Eater")),
        Points("HandDynamite", static () => Thing("Dynamite")), Points("HandIdentical2", Guide.FindBest, shown: false),
        Guide.Make(), DeadLineTrough.Make(), animObject.Make(), moveAway.Make(),
    ];

    SceneObject Lying(SceneObject thing, float x, float y, bool shown = true)
    {
        (thing.Position, thing.Active) = (new(x, y - ContainerHeight, 0), shown);
        return thing;
    }

    static SceneObject Points(string name, Func<SceneObject?> target, bool shown = true) => new(name) { Active = shown, Components = { new PointingHand(target) } };

    static SceneObject? LessonBox() => Run.Current.Scenes.Find<LessonField>()?.Best;

    /// <summary>The first thing in play whose name holds a word.</summary>
    static SceneObject? Thing(string word)
    {
        if (Run.Current.Scenes.Find("Container") is { } container)
            foreach (var child in container.Children)
                if (child.ActiveInTree && child.Name.Contains(word)) return child;
        return null;
    }
}
