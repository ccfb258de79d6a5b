namespace Playhouse.Game.Games.Match3;

/// <summary>Cells that still have jelly.</summary>
public sealed class JellyCounter : Counter
{
    protected override int Count() => Session.field.JellyCount;
}
