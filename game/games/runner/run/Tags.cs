namespace Playhouse.Game.Games.Runner;

/// <summary>What things of the street are, for those that touch them.</summary>
public static class Tags
{
    public const string Player = "Player", Obstacles = "Obstacles", Items = "Items", TrashCan = "TrashCan", Manhole = "Manhole",
        Ball = "ball", Chicken = "Chicken", Tunnel = "Tunnel", TunnelExt = "TunnelExt", WinTrigger = "WinTrigger",
        WheelArror = "WheelArror"; // the pointer of the fortune wheel
}
