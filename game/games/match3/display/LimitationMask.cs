namespace Playhouse.Game.Games.Match3;

/// <summary>For levels with certain limits.</summary>
public sealed class LimitationMask(params Limitation[] visibleMask) : LevelMask
{
    protected override bool IsFor(LevelProfile level) => visibleMask.Contains(level.limitation);
}
