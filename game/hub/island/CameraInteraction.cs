using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Lets the player look round from where a camera is.</summary>
public sealed class CameraInteraction : Component
{
    /// <summary>Degrees up and down, and to either side; 180 is all round.</summary>
    public float maxXRotation = 30, maxYRotation = 180;

    /// <summary>Degrees a second at full deflection.</summary>
    public float sensivity = 10;

    /// <summary>Looks wherever it likes.</summary>
    public bool isSpacailCam;

    Camera cam = null!;
    Vector3 ahead;

    protected override void Wake() => ahead = Object.Turn;

    protected override void SwitchedOn()
    {
        cam = Get<Camera>();
        cam.Object.Turn = ahead; // wherever the player looked the last time
    }

    protected override void Update()
    {
        // A positive turn about x looks down, a drag upwards looks up.
        var rotDir = new Vector3(-Run.Input.Axis("LookVertical"), Run.Input.Axis("LookHorizontal"), 0);
        if (rotDir == Vector3.Zero) return;
        var turn = cam.Object.Turn + rotDir * sensivity * Time.Delta;
        cam.Object.Turn = isSpacailCam ? turn with { Z = 0 } : new(Limit(turn.X, maxXRotation), Limit(turn.Y, maxYRotation), 0);
    }

    static float Limit(float degrees, float most) => Math.Clamp(MathF.IEEERemainder(degrees, 360), -most, most);
}
