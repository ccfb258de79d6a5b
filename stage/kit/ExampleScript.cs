using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.Kit;

/// <summary>How a game without the kit's level end drives the level model: what falls into the trigger wins the level, with stars by the time taken.</summary>
public sealed class ExampleScript(LevelManager levels) : Component
{
    /// <summary>Scenes before the first level.</summary>
    const int MenuScenes = 3;

    /// <summary>From these levels on, both limits are so many seconds longer.</summary>
    static readonly (int Level, int Seconds)[] grace = [(5, 2), (20, 1), (40, 1)];

    int currentGroup, currentLevel;
    float reactionTime;

    public bool showNextLevelButton = true;
    public float secondsToWaitScore3Stars = 5, secondsToWaitScore2Stars = 10;

    public required SceneObject nextlevel { get; init; }

    /// <summary>Shown when nothing is left to play.</summary>
    public required SceneObject congratulations { get; init; }

    protected override void Start()
    {
        var more = grace.Where(step => Scenes.Active.Index - MenuScenes >= step.Level).Sum(static step => step.Seconds);
        secondsToWaitScore3Stars += more;
        secondsToWaitScore2Stars += more;
        (currentGroup, currentLevel) = levels.Current;
    }

    protected override void Update() => reactionTime += Time.Delta;

    protected override void TriggerEntered(Collider other)
    {
        levels.setScoredStarsNumbers(currentGroup, currentLevel, calculateStarsNumbers());
        var result = levels.CheckAndUnlockNextLevelInGroup(currentGroup, currentLevel);
        if (result == LevelResult.AllDone) congratulations.Active = true;
        else if (showNextLevelButton) nextlevel.Active = true;
        other.Object.Remove();
    }

    int calculateStarsNumbers()
    {
        var roundedRT = MathF.Floor(reactionTime);
        if (roundedRT < secondsToWaitScore3Stars) return 3;
        return roundedRT < secondsToWaitScore2Stars ? 2 : 1;
    }
}
