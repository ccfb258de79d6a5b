namespace Playhouse.Game.Hub.Island;

/// <summary>What stands in the way of a finger, and of the cameras that follow the baby.</summary>
static class Layers
{
    /// <summary>The baby itself, unseen walls, and whatever is no attraction: a finger reaches what is behind it.</summary>
    public const int Clear = 9;

    /// <summary>Attractions.</summary>
    public const int Ride = 10;

    public const int AllButClear = ~(1 << Clear);
}
