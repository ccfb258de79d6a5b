using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

public sealed class RotatorLevelManager : OnePerScene<RotatorLevelManager>
{
    const int FirstMoody = 30, FirstWild = 100;
    const float Beginning = 0.18f, Wild = 0.335f, End = 0.42f; // parts of the ring that lollipops cover in the end
    const float Growth = 0.7f; // below 1 that part grows faster at first
    const float Sitting = 0.7f; // of those that the rule puts on the ring

    /// <summary>Level n stands at n - 1.</summary>
    readonly Level[] levels = [.. Enumerable.Range(1, Level.maxLevel).Select(Make)];

    public Level GetLevel(int level) => levels[Math.Clamp(level, 1, levels.Length) - 1];

    /// <summary>The rule sets the pace. But large lollipops want large rings, and small children wide gaps, which grow narrower level by level.</summary>
    static Level Make(int number)
    {
        Level level = new(number);
        if (number == 1) return level;
        var size = (1 + level.sizeRayonRation) / 2;
        var room = MathF.Tau * size * RotatorGameManager.LargestRing / DotManager.Width; // lollipops, if they stood side by side
        var together = (int)MathF.Round(room * Covered(number));
        var sitting = Math.Max(1, (int)MathF.Round(Sitting * together * level.numberDotsOnCircle / (level.numberDotsOnCircle + level.numberDotsToCreate)));
        return level with
        {
            sizeRayonRation = size,
            numberDotsToCreate = together - sitting,
            numberDotsOnCircle = sitting,
            rotateEase = EaseOf(level),
        };
    }

    static float Covered(int number) => number < FirstWild
        ? float.Lerp(Beginning, Wild, MathF.Pow(number / (float)FirstWild, Growth))
        : float.Lerp(Wild, End, (number - FirstWild) / (float)(Level.maxLevel - FirstWild));

    /// <summary>At first the ring runs at once, and the lollipop below is soon gone. Later it takes its time, at last it rushes, too.</summary>
    static RingEase EaseOf(Level level) => level.levelNumber switch
    {
        < FirstMoody => level.levelNumber % 2 == 0 ? RingEase.OutSine : RingEase.Linear,
        < FirstWild => level.rotateEase.Gentle(),
        _ => level.rotateEase.IsUnfair() ? level.rotateEase.Gentle() : level.rotateEase,
    };

    protected override void Wake()
    {
        base.Wake();
        if (Run.Prefs.GetInt(RotatorConstant.LAST_LEVEL_PLAYED) > Level.maxLevel) Run.Prefs.SetInt(RotatorConstant.LAST_LEVEL_PLAYED, Level.maxLevel);
    }
}
