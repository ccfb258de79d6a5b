namespace Playhouse.Game.Games.Runner;

/// <summary>One prize of the wheel, and how much of it was won since the wheel was made.</summary>
/// <param name="selection">Its sector.</param>
public sealed class clsWheelGifts(enumWheelSelection selection, Prize prize)
{
    public readonly enumWheelSelection selection = selection;
    public readonly Prize Prize = prize;

    /// <summary>Coins or pieces.</summary>
    public int Items;
}
