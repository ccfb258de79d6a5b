namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>A line a stage, also an empty one at the end: its first field is not read, and each next one switches an obstacle on when it is "1".</summary>
public sealed class StageText(string text)
{
    readonly string[] stages = text.Split('\n');

    public int Count => stages.Length;

    /// <param name="stage">From 1.</param>
    public bool Has(int stage, int obstacle)
    {
        var fields = stages[stage - 1].Split(',');
        return obstacle + 1 < fields.Length && fields[obstacle + 1] == "1";
    }
}
