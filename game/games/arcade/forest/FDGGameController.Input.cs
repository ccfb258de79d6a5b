using System.Numerics;
using Playhouse.Engine.Input;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Keys and strokes of a finger. The buttons on the screen call the same methods.</summary>
public sealed partial class FDGGameController
{
    const string MoveButton = "Horizontal";
    const float Tilted = 0.1f; // of the axis
    const float MoveDelay = 0.1f; // seconds between two lanes
    const float SwipeDistance = 30, SwipeTimeout = 1; // pixels (a tap trembles), seconds

    /// <summary>The button at an index throws the food at that index.</summary>
    static readonly string[] shootButtons = ["Fire1", "Fire2", "Fire3"];

    float moveDelayCount;
    bool isMoving;

    public void ChangeLane(int step)
    {
        CurrentLane = Math.Clamp(CurrentLane + step, 0, LanePositions.Length - 1);
        BlockMoves();
    }

    void BlockMoves() => (isMoving, moveDelayCount) = (true, MoveDelay);

    void CountMoveDelay()
    {
        if (moveDelayCount > 0) moveDelayCount -= Time.Delta;
        else isMoving = false;
    }

    void TakeMoves()
    {
        if (isMoving) return;
        var tilt = Run.Input.RawAxis(MoveButton);
        if (MathF.Abs(tilt) > Tilted) ChangeLane(MathF.Sign(tilt));
        foreach (var finger in Run.Input.Fingers)
            if (finger is { Phase: FingerPhase.Ended, Seconds: < SwipeTimeout } && !Run.Interface.Has(finger)) TakeStroke(finger.Position - finger.StartPosition);
    }

    void TakeStroke(Vector2 way)
    {
        if (MathF.Abs(way.X) > SwipeDistance) ChangeLane(MathF.Sign(way.X));
    }

    /// <summary>Where buttons for food are on the screen, those throw it.</summary>
    void TakeShots()
    {
        if (display.UsesButtons || PlayerObject == null) return;
        for (var kind = 0; kind < shootButtons.Length; kind++)
            if (Run.Input.Down(shootButtons[kind]) && !Run.Interface.IsTouched) PlayerObject.Get<FDGPlayer>().Shoot(kind);
    }
}
