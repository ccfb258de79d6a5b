using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Shows a ride with fewer triangles, and without the shadows of small things, while the camera is far away.</summary>
/// <param name="coarse">The same parts in the same order.</param>
sealed class FromAfar(Mesh[] coarse) : Component
{
    const float Far = 32, Near = 28; // units between the camera and the ride; in between it stays as it is
    const float LeastShadow = 1.6f; // radius of what throws one from afar

    (MeshVisual Part, Mesh Fine, Mesh Coarse)[] parts = [];
    bool isFar;

    protected override void Wake() =>
        parts = [.. Object.AllBelow<MeshVisual>(alsoInactive: true).Zip(coarse, static (part, coarse) => (part, part.Mesh!, coarse))];

    protected override void LateUpdate()
    {
        if (Camera.Main is not { } camera) return;
        var distance = Vector3.Distance(camera.Object.WorldPosition, Object.WorldPosition);
        if (isFar ? distance > Near : distance < Far) return;
        isFar = !isFar;
        foreach (var (part, fine, rough) in parts)
        {
            part.Mesh = isFar ? rough : fine;
            part.CastsShadow = !isFar || fine.Bounds.Radius > LeastShadow;
        }
    }
}
