using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Water, dust or snow flies up where a finger meets the ground instead of a vehicle.</summary>
public sealed class GroundTouch(string sound) : Component
{
    const int Count = 9;
    const float Quiet = 0.3f;

    /// <summary>After the vehicles had their turn.</summary>
    protected override void LateUpdate()
    {
        foreach (var finger in Run.Input.Fingers)
        {
            if (finger.Phase != FingerPhase.Began || Run.Interface.Has(finger)) continue;
            if (Grid.Instance.isMovingBlock && !Hand.IsHandEnabled()) continue;
            if (Grid.Instance.vehiclesCamera.RayAt(finger.Position).Meets(default, Vector3.UnitY) is not { } met) continue;
            Object.WorldPosition = met;
            Get<Particles>().Emit(Count);
            Run.Sound.PlayOnce(sound, Quiet, pitch: 1.3f);
        }
    }
}
