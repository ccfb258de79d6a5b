using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Squirrel;

/// <summary>Carries the squirrel and the camera along while the run is under way.</summary>
public sealed class MoveForward : Component
{
    /// <summary>Units a second: a turn is due every two units.</summary>
    public float Sensitivity { get; init; } = 1;

    protected override void Update()
    {
        if (Player.Instance is { IsStarted: true, IsGameOver: false }) Object.Position += new Vector3(0, 0, Sensitivity * Time.Delta);
    }
}
