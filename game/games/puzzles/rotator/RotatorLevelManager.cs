using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

public sealed class RotatorLevelManager : OnePerScene<RotatorLevelManager>
{
    const int FirstLong = 5, FirstWild = 100;
    const float ShareOfLong = 0.4f, ShareOfWild = 0.8f;

    /// <summary>Level n stands at n - 1.</summary>
    readonly Level[] levels = [.. Enumerable.Range(1, Level.maxLevel).Select(Make)];

    public Level GetLevel(int level) => levels[Math.Clamp(level, 1, levels.Length) - 1];

    /// <summary>Twenty lollipops on a ring that rests and rushes would be too much at once: the crowd grows up to the last level, and at first no ring is wild.</summary>
    static Level Make(int number)
    {
        Level level = new(number);
        if (number < FirstLong) return level;
        var share = number < FirstWild
            ? float.Lerp(ShareOfLong, ShareOfWild, (number - FirstLong) / (float)(FirstWild - FirstLong))
            : float.Lerp(ShareOfWild, 1, (number - FirstWild) / (float)(Level.maxLevel - FirstWild));
        return level with
        {
            numberDotsToCreate = Part(level.numberDotsToCreate),
            numberDotsOnCircle = Part(level.numberDotsOnCircle),
            rotateEase = number < FirstWild || level.rotateEase.IsUnfair() ? level.rotateEase.Gentle() : level.rotateEase,
        };

        int Part(int dots) => (int)MathF.Round(dots * share);
    }

    protected override void Wake()
    {
        base.Wake();
        if (Run.Prefs.GetInt(RotatorConstant.LAST_LEVEL_PLAYED) > Level.maxLevel) Run.Prefs.SetInt(RotatorConstant.LAST_LEVEL_PLAYED, Level.maxLevel);
    }
}
