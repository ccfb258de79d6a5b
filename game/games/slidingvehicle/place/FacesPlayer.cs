using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Scenery that goes round with the player: each level is seen from another side of the board, and its surroundings look the same.</summary>
public sealed class FacesPlayer : Component
{
    const float QuarterTurn = -90;

    /// <param name="side">The side from which the board is seen, 0 to 3.</param>
    public static float Degrees(int side) => side * QuarterTurn;

    protected override void Update() => Object.Turn = new(0, Degrees(Constructor.Instance.cameraOrientationIndex), 0);
}
