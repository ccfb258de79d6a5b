using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Foliage that turns about its trunk towards the camera, and is not drawn behind it.</summary>
public sealed class BillboardLaub : Component
{
    Visual leaves = null!;

    protected override void Start() => leaves = Get<Visual>();

    protected override void Update()
    {
        if (Camera.Main is not { } camera) return;
        var (eye, here) = (camera.Object, Object.WorldPosition);
        leaves.Enabled = eye.FromWorld(here).Z >= 0;
        if (leaves.Enabled) Object.LookAt(eye.WorldPosition with { Y = here.Y });
    }
}
