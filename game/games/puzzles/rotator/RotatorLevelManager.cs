using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

public sealed class RotatorLevelManager : OnePerScene<RotatorLevelManager>
{
    const int FirstLong = 5, FirstFull = 100;
    const float ShareOfFirst = 0.4f;

    /// <summary>Level n stands at n - 1.</summary>
    readonly Level[] levels = [.. Enumerable.Range(1, Level.maxLevel).Select(Make)];

    public Level GetLevel(int level) => levels[Math.Clamp(level, 1, levels.Length) - 1];

    /// <summary>Twenty lollipops on a ring that rests and rushes would be too much at once, so the crowd grows from level to level.</summary>
    static Level Make(int number)
    {
        Level level = new(number);
        if (number is < FirstLong or >= FirstFull) return level;
        var share = float.Lerp(ShareOfFirst, 1, (number - FirstLong) / (float)(FirstFull - FirstLong));
        return level with
        {
            numberDotsToCreate = Part(level.numberDotsToCreate),
            numberDotsOnCircle = Part(level.numberDotsOnCircle),
            rotateEase = level.rotateEase.Gentle(),
        };

        int Part(int dots) => (int)MathF.Round(dots * share);
    }

    protected override void Wake()
    {
        base.Wake();
        if (Run.Prefs.GetInt(RotatorConstant.LAST_LEVEL_PLAYED) > Level.maxLevel) Run.Prefs.SetInt(RotatorConstant.LAST_LEVEL_PLAYED, Level.maxLevel);
    }
}
