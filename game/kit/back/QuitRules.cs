namespace Playhouse.Game.Kit;

/// <summary>Where the games' quit controllers differ. A quit menu that is brought out but not opened answers the next back key itself.</summary>
/// <param name="IsDetailed">Its lines for developers tell more, and from a scene whose name has "Entry" in it the program starts over.</param>
public sealed record QuitRules(bool OpensMenuOnEntryPage, bool OpensMenuOnGroups, bool IsDetailed)
{
    public static readonly QuitRules Usual = new(OpensMenuOnEntryPage: false, OpensMenuOnGroups: true, IsDetailed: false);
    public static readonly QuitRules Boxes = Usual with { OpensMenuOnGroups = false };
    public static readonly QuitRules Blocks = Boxes with { OpensMenuOnEntryPage = true, IsDetailed = true };
}
