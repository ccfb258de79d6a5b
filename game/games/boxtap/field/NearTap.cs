using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>For things that watch the player's taps themselves. They look only a short way unless told otherwise.</summary>
public static class NearTap
{
    /// <summary>What a finger that has just come down meets, if that has a body.</summary>
    public static SceneObject? Hit(float reach = 8)
    {
        var run = Run.Current;
        if (run.Time.Stands || !run.Input.Pressed) return null;
        var at = Fingertip.OnField(run.Input.MousePosition);
        return Vector3.Distance(Camera.GetMain().Object.WorldPosition, at) <= reach ? Fingertip.Under(at) : null;
    }
}
