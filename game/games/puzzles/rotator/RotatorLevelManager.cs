using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

public sealed class RotatorLevelManager : OnePerScene<RotatorLevelManager>
{
    /// <summary>Level n stands at n - 1.</summary>
    readonly Level[] levels = [.. Enumerable.Range(1, Level.maxLevel).Select(static number => new Level(number))];

    public Level GetLevel(int level) => levels[Math.Clamp(level, 1, levels.Length) - 1];

    protected override void Wake()
    {
        base.Wake();
        if (Run.Prefs.GetInt(RotatorConstant.LAST_LEVEL_PLAYED) > Level.maxLevel) Run.Prefs.SetInt(RotatorConstant.LAST_LEVEL_PLAYED, Level.maxLevel);
    }
}
