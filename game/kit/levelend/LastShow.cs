namespace Playhouse.Game.Kit;

/// <summary>What a game still shows when its level has ended. It lasts while the object of that name is active.</summary>
public sealed record LastShow(string ObjectName, float MostSeconds);
