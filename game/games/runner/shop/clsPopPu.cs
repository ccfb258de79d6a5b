namespace Playhouse.Game.Games.Runner;

/// <summary>Something that may be offered after a run.</summary>
public sealed record clsPopPu(int ID, string Name, int Coins, int Amor = 0, int Jump = 0);
