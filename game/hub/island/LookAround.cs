using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Turns the cameras round the baby as the player looks round; meanwhile and shortly after they do not turn by themselves.</summary>
public sealed class LookAround : Component
{
    const float Speed = 130; // degrees a second at full deflection

    /// <summary>Degrees up and down.</summary>
    public const float maxXRotation = 30;

    const float timeAfterEnableCamera = 1; // seconds

    public required FollowCamera camController;

    /// <summary>The last look: up and down, to the sides.</summary>
    public Vector3 rotDir { get; private set; }

    /// <summary>When that was.</summary>
    public float time { get; private set; }

    protected override void LateUpdate()
    {
        rotDir = new(Run.Input.Axis("LookVertical"), Run.Input.Axis("LookHorizontal"), 0);
        if (rotDir != Vector3.Zero) (camController.Enabled, time) = (false, Time.Now);
        else if (!camController.Enabled && Time.Now - time > timeAfterEnableCamera) camController.Enabled = true;

        var boom = camController.Object;
        var turn = boom.Turn + new Vector3(-rotDir.X, rotDir.Y, 0) * Speed * Time.Delta;
        boom.Turn = new(Math.Clamp(MathF.IEEERemainder(turn.X, 360), -maxXRotation, maxXRotation), turn.Y, 0);
    }
}
