using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Kit;

/// <summary>The word before the number of the page that is shown.</summary>
/// <param name="CountsLoneGroupPage">It is there even where all groups fit on one page.</param>
public sealed record PageLabel(string pageString, Color pageColor, bool CountsLoneGroupPage)
{
    public static readonly PageLabel Stage = new("Stage", Color.White, true), Page = new("page", 0x7DF09B, false);
}
