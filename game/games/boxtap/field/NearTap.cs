using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>For things that watch the player's taps themselves. They look only a short way unless told otherwise.</summary>
public static class NearTap
{
    /// <summary>What a finger that has just come down meets, if that has a body.</summary>
    public static SceneObject? Hit(float reach = 8)
    {
        var run = Run.Current;
        if (run.Time.Scale == 0 || run.Input.Fingers is not [{ Phase: FingerPhase.Began } finger, ..] || Camera.Main is not { } camera) return null;
        var ray = camera.RayAt(finger.Position);
        return run.Physics.Raycast(ray.Start, ray.Direction, out var hit, reach, triggers: false) ? hit.Body?.Object : null;
    }
}
