using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Kit;

/// <summary>Tells the thing under the first finger "TouchOnDown", "TouchOnDrag" and "TouchOnUp", with the place on the screen.</summary>
public sealed class TouchController : Component
{
    /// <summary>Where they overlap, the first one has the finger.</summary>
    public required SceneObject[] buttons { get; init; }

    public SceneObject? GetTouchedButton(Vector2 worldPoint) => buttons.FirstOrDefault(button => button != null && Pointer.Hits(button, worldPoint));

    protected override void Update()
    {
        if (Pointer.First is not { } finger) return;
        var message = finger.Phase switch
        {
            FingerPhase.Began => "TouchOnDown",
            FingerPhase.Ended => "TouchOnUp",
            FingerPhase.Moved => "TouchOnDrag",
            _ => null,
        };
        if (message != null) GetTouchedButton(Pointer.InWorld(finger.Position))?.Send(message, new Vector3(finger.Position, 0));
    }
}
