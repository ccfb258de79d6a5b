using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>A weak light from the viewer, stronger where that looks against the sun: whatever way a ride turns, faces are never dark.</summary>
sealed class FaceLight : Component
{
    const float Above = 0.35f;
    const float Weak = 0.1f, Strong = 0.78f;
    const float Sunny = 0.7f, Shady = -0.4f; // cosines of the angle between what faces the viewer and the sun

    static readonly Vector3 color = new(1.05f, 1, 0.93f);

    protected override void LateUpdate()
    {
        if (Camera.Main is not { } camera) return;
        var light = Get<SceneLight>();
        var back = -camera.Object.Forward;
        var shade = Math.Clamp((Sunny - Vector3.Dot(back, Vector3.Normalize(light.KeyFrom))) / (Sunny - Shady), 0, 1);
        (light.FillFrom, light.Fill) = (back + new Vector3(0, Above, 0), color * (Weak + (Strong - Weak) * shade));
    }
}
