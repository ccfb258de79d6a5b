/*
 * Creates the input services and passes them their turns, one for each update and one for each
 * physics step.
 */
using Playhouse.Engine.Input;

namespace Playhouse.Engine;

public sealed partial class Run
{
    /// <summary>Fingers, mouse, keys.</summary>
    public Controls Input { get; private set; } = null!;

    /// <summary>Who answers the back key.</summary>
    public BackKey BackKey { get; private set; } = null!;

    partial void CreateInput()
    {
        BackKey = new(Log);
        // Takes the back key, which therefore must exist already.
        Input = new(Screen, Time, BackKey);
    }

    partial void TakeInput() => Input.TakeUpdate();

    partial void TakeStepInput() => Input.TakePhysicsStep();
}
