namespace Playhouse.Engine.Graphics;

/// <summary>When something has its turn among the solid things: what was drawn first comes first. Hash codes would be other ones in every run.</summary>
struct DrawTurn
{
    static ulong last;

    /// <summary>Given at the first question.</summary>
    public ulong Number => field != 0 ? field : field = Interlocked.Increment(ref last);
}
