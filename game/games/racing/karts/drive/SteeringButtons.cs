using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Passes the buttons for left and right on to the driver. However short a tap is, it steers for a moment: a turn that can be seen.</summary>
public sealed class SteeringButtons : Component
{
    const float Least = 0.7f; // seconds

    ExamplePlayerController driver = null!;
    int side; // -1 is left, 1 right
    bool isHeld;
    float pressedAt;

    public void Press(int towards)
    {
        (side, isHeld, pressedAt) = (towards, true, Time.Now);
        if (side < 0) driver.LeftSteering();
        else driver.RightSteering();
    }

    /// <summary>The finger has left a button; the other one may be held already.</summary>
    public void Release(int towards) => isHeld &= side != towards;

    protected override void Start() => driver = Get<ExamplePlayerController>();

    protected override void Update()
    {
        if (side == 0 || isHeld || Time.Now - pressedAt < Least) return;
        side = 0;
        driver.ResetSteering();
    }
}
