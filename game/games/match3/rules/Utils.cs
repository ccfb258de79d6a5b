namespace Playhouse.Game.Games.Match3;

/// <summary>Sums with directions, and the wait for a calm board.</summary>
public static class Utils
{
    public static readonly Side[] straightSides = [Side.Top, Side.Bottom, Side.Right, Side.Left];
    public static readonly Side[] slantedSides = [Side.TopLeft, Side.TopRight, Side.BottomRight, Side.BottomLeft];
    public static readonly Side[] allSides = [.. straightSides, .. slantedSides];

    /// <summary>In the order of <see cref="Side"/>.</summary>
    static readonly int2[] offsets = [new(0, 0), new(0, 1), new(0, -1), new(1, 0), new(-1, 0), new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)];

    public static int SideOffsetX(Side side) => offsets[(int)side].x;
    public static int SideOffsetY(Side side) => offsets[(int)side].y;
    public static Side MirrorSide(Side side) => Towards(-SideOffsetX(side), -SideOffsetY(side));
    public static Side SideHorizontal(Side side) => Towards(SideOffsetX(side), 0);
    public static Side SideVertical(Side side) => Towards(0, SideOffsetY(side));

    /// <summary>Ends once a test has held without a break for more than some seconds of real time.</summary>
    public static Pause WaitFor(Func<bool> test, float delay) => new(delay, test);

    static Side Towards(int x, int y) => (Side)Array.IndexOf(offsets, new(x, y));
}
