using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Touches on friends that are no part of the game and have no body.</summary>
static class Fingers
{
    /// <summary>A finger has just come down on a place in the scene.</summary>
    public static bool Touch(Vector3 place, float reach)
    {
        var run = Run.Current;
        if (run.Time.Scale == 0 || Camera.Main is not { } camera) return false;
        foreach (var finger in run.Input.Fingers)
        {
            if (finger.Phase != FingerPhase.Began || run.Interface.Has(finger)) continue;
            var at = camera.ScreenToWorld(finger.Position, place.Z - camera.Object.Position.Z);
            if (Vector3.DistanceSquared(at, place) < reach * reach) return true;
        }
        return false;
    }
}
