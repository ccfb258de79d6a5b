using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Carries what hangs below it round its middle.</summary>
sealed class Circling : Component
{
    public required float Speed { get; init; } // degrees a second

    protected override void Update() => Object.Turn = new(0, (Object.Turn.Y + Speed * Time.Delta) % 360, 0);
}
