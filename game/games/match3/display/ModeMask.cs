namespace Playhouse.Game.Games.Match3;

/// <summary>For levels with certain targets.</summary>
public sealed class ModeMask(params FieldTarget[] visibleMask) : LevelMask
{
    protected override bool IsFor(LevelProfile level) => visibleMask.Contains(level.target);
}
