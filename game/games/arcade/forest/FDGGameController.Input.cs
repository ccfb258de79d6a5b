using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Sound;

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

    const float LaneWidth = 1.4f, TouchWidth = 0.35f, TouchHeight = 0.4f; // metres from the middle of a lane, round a finger, and over the ground

    readonly Clip touchSound = Run.Content.Get<Clip>("effects/tap");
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
            if (finger.Phase == FingerPhase.Ended && !Run.Interface.Has(finger)) TakeStroke(finger);
    }

    /// <summary>A stroke leads to the next lane. The lanes are buttons, too: a tap on one leads to the next lane on the way there.</summary>
    void TakeStroke(Finger finger)
    {
        var way = finger.Position.X - finger.StartPosition.X;
        if (MathF.Abs(way) <= SwipeDistance)
        {
            if (TouchedLane(finger.Position) is { } lane && lane != CurrentLane) ChangeLane(Math.Sign(lane - CurrentLane));
        }
        else if (finger.Seconds < SwipeTimeout) ChangeLane(MathF.Sign(way));
    }

    /// <summary>What a finger touches answers at once: an animal asks for its food, stars fly up from a path.</summary>
    void AnswerTouches()
    {
        foreach (var finger in Run.Input.Fingers)
        {
            if (finger.Phase != FingerPhase.Began || Run.Interface.Has(finger)) continue;
            if (TouchedAnimal(finger.Position) is { } animal) animal.Ask();
            else if (TouchedGround(finger.Position) is { } place)
            {
                TouchEffect.Copy(place + TouchHeight * Vector3.UnitY);
                Run.Sound.PlayOnce(touchSound);
            }
        }
    }

    int? TouchedLane(Vector2 point)
    {
        if ((TouchedAnimal(point)?.Object.Position ?? TouchedGround(point)) is not { } place) return null;
        var lane = 0;
        for (var i = 1; i < LanePositions.Length; i++)
            if (MathF.Abs(LanePositions[i] - place.X) < MathF.Abs(LanePositions[lane] - place.X)) lane = i;
        return MathF.Abs(LanePositions[lane] - place.X) < LaneWidth ? lane : null;
    }

    FDGEnemy? TouchedAnimal(Vector2 point)
    {
        var ray = Camera.GetMain().RayAt(point);
        var touches = Run.Physics.SweepBall(ray.Start, TouchWidth, ray.Direction, out var hit, layers: PhysicsWorld.LayerBit(Layers.Animals));
        return touches ? hit.Object.Find<FDGEnemy>() : null;
    }

    /// <summary>Up to the hedge.</summary>
    Vector3? TouchedGround(Vector2 point) =>
        Camera.GetMain().RayAt(point).Meets(Vector3.Zero, Vector3.UnitY) is { } place && place.Z < LaneLength ? place : null;

    /// <summary>Where buttons for food are on the screen, those throw it.</summary>
    void TakeShots()
    {
        if (display.UsesButtons || PlayerObject == null) return;
        for (var kind = 0; kind < shootButtons.Length; kind++)
            if (Run.Input.Down(shootButtons[kind]) && !Run.Interface.IsTouched) PlayerObject.Get<FDGPlayer>().Shoot(kind);
    }
}
