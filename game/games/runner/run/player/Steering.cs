/*
 * Turns finger strokes and arrow keys into lane changes, jumps and slides. Each update goes
 * through the fingers first and the keys after them; both end in HandleSwipType, which passes the
 * move on to Running. A finger's number stays in the spent set until a new touch begins with it.
 */
using Playhouse.Engine.Input;

namespace Playhouse.Game.Games.Runner;

/// <summary>Strokes and arrow keys.</summary>
public sealed class Steering(MyCharacter player) : PlayerPart
{
    const float MostSlant = 35; // degrees between a stroke and the nearest axis

    /// <summary>Fingers whose stroke has had its effect.</summary>
    readonly HashSet<int> spent = [];

    /// <summary>Told about each stroke and key.</summary>
    public Action<enumSwiptType>? Steered { get; set; }

    bool CanSteer => player.State == RunState.Running && !Time.Stands;

    /// <summary>
    /// Does not ask CanSteer itself, so a caller from outside must. Listeners hear of the move
    /// before the player makes it.
    /// </summary>
    public void HandleSwipType(enumSwiptType ST)
    {
        Steered?.Invoke(ST);
        switch (ST)
        {
            case enumSwiptType.left: player.Running.ChangeLane(enumSwip.Left); break;
            case enumSwiptType.Right: player.Running.ChangeLane(enumSwip.Right); break;
            case enumSwiptType.Up: player.Running.GoUp(); break;
            case enumSwiptType.Down: player.Running.GoDown(); break;
        }
    }

    protected override void Update()
    {
        foreach (var finger in Run.Input.Fingers)
        {
            if (finger.Phase == FingerPhase.Began) spent.Remove(finger.Number);
            if (finger.Swipe != SwipeDirection.None && !Run.Interface.Has(finger)) HandleOn_Swipe(finger);
        }
        // Stands below the loop so that new touches are still cleared from the spent set while
        // steering is off.
        if (!CanSteer) return;
        if (Run.Input.Down(Key.Up)) HandleSwipType(enumSwiptType.Up);
        if (Run.Input.Down(Key.Down)) HandleSwipType(enumSwiptType.Down);
        if (Run.Input.Down(Key.Left)) HandleSwipType(enumSwiptType.left);
        if (Run.Input.Down(Key.Right)) HandleSwipType(enumSwiptType.Right);
    }

    /// <summary>One stroke does one thing, and a stroke that begins slanted does nothing.</summary>
    void HandleOn_Swipe(Finger finger)
    {
        // The order matters: a stroke made while steering is off is not spent, but a slanted one
        // is. At 40 degrees it is used up, even if it straightens later; exactly 35 still counts.
        if (!CanSteer || !spent.Add(finger.Number) || finger.Slant > MostSlant) return;
        HandleSwipType(finger.Swipe switch
        {
            SwipeDirection.Left => enumSwiptType.left,
            SwipeDirection.Right => enumSwiptType.Right,
            SwipeDirection.Up => enumSwiptType.Up,
            _ => enumSwiptType.Down,
        });
    }
}
