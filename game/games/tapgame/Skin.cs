using System.Collections.Immutable;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// All in which one tap game differs from another: its toys, its place, its rules. What is not set is as in the candy game.
/// Levels are counted through all groups, from 1.
/// </summary>
public sealed record Skin
{
    /// <summary>Fewer pieces make no combo.</summary>
    const int ComboFrom = 3;

    /// <summary>Seconds between two pieces.</summary>
    public static readonly ByLevel<float> levelsTime = new(
        (10, 1.10f), (20, 1.05f), (33, 1.00f), (43, 0.95f), (53, 0.90f), (58, 0.88f), (63, 0.85f), (68, 0.83f), (78, 0.80f), (83, 0.78f),
        (88, 0.75f), (93, 0.73f), (105, 0.70f), (115, 0.68f), (125, 0.65f), (135, 0.63f), (145, 0.60f), (155, 0.59f), (160, 0.58f), (165, 0.57f),
        (170, 0.56f), (175, 0.55f), (180, 0.54f), (185, 0.53f), (190, 0.52f), (195, 0.51f), (200, 0.50f));

    /// <summary>Kinds at the end of the list that do not fall yet.</summary>
    public static readonly ByLevel<int> levelFacility = new((9, 2), (49, 1), (int.MaxValue, 0));

    /// <summary>The game on the kit that this belongs to.</summary>
    public required Func<KitGame> Kit { get; init; }

    public required SkinArt Art { get; init; }

    /// <summary>How far above the container things begin to fall.</summary>
    public float DropHeight { get; init; } = 10;

    /// <summary>Where this game begins within every ten of the <see cref="FirstHeap"/>s.</summary>
    public int HeapTurn { get; init; }

    // What counts

    /// <summary>What pieces that burst together are worth, from few to many.</summary>
    public ImmutableArray<Award> Awards { get; init; } =
    [
        new(3, 30, "effects/combo_3"), new(4, 50, "effects/combo_4"), new(5, 100, "effects/combo_5"), new(6, 150, "effects/combo_6"),
        new(7, 150, "effects/combo_7"), new(8, 300, "effects/combo_8"), new(10, 0), new(11, 500, "effects/combo_10"),
    ];

    /// <summary>How many times its points a burst earns on top, by how many equal ones came in a row.</summary>
    public Func<int, int> ComboShare { get; init; } = static streak => streak;

    /// <summary>What a tap on a lone piece costs, by group and level in the group.</summary>
    public Func<int, int, int> WrongTouchCost { get; init; } = static (_, _) => 50;

    /// <summary>What makes two pieces one kind, out of an object's name.</summary>
    public Func<string, string> KindOf { get; init; } = static name => name;

    /// <summary>A factor on the squared distance at which a piece touches another; true when the burst already spreads.</summary>
    public Func<SceneObject, SceneObject, bool, float> ReachOf { get; init; } = static (_, _, _) => 1;

    // How a level ends

    public ByLevel<Goal> Goals { get; init; } = new(
        (9, new(200)), (19, new(350)), (29, new(400)), (49, new(550)), (89, new(600)),
        (119, new(700)), (159, new(850)), (179, new(1000)), (int.MaxValue, new(1200)));

    /// <summary>By group.</summary>
    public Func<int, int> Lives { get; init; } = static _ => 3;

    /// <summary>Whether a spilled thing costs no life, by whether "Killer" is enabled and whether the thing is a neutral one.</summary>
    public Func<bool, bool, bool> Spares { get; init; } = static (enabled, isNeutral) => !enabled || isNeutral;

    /// <summary>The least stars for a won level, by group and level in the group.</summary>
    public Func<int, int, int> LeastStars { get; init; } = static (_, _) => 1;

    /// <summary>The level's end shows the score as it was played, not as its part of the goal.</summary>
    public bool ShowsPlainScore { get; init; }

    public Ending Ending { get; init; } = new();

    /// <summary>How many equal bursts have come in a row with this one.</summary>
    /// <param name="last">The count of the burst before.</param>
    public static int StreakAfter(int count, int last, int streak) => count == last && count >= ComboFrom ? streak + 1 : 1;

    /// <summary>What a number of pieces earns; nothing when it has no award.</summary>
    public Award AwardFor(int count)
    {
        for (var i = Awards.Length - 1; i >= 0; i--)
            if (count >= Awards[i].Count) return Awards[i];
        return default;
    }
}
