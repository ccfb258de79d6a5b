using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>Carries the squirrel and the camera along while the run is under way.</summary>
public sealed class MoveForward : Component
{
    /// <summary>Units a second: a turn is due every two units.</summary>
    public float sensitivity { get; init; } = 1;

    protected override void Update()
    {
        if (Player.Instance is { isStarted: true, isGameOver: false }) Object.Position += new Vector3(0, 0, sensitivity * Time.Delta);
    }
}
