using System.Numerics;
using Playhouse.Engine.Input;

namespace Playhouse.Engine.Interface;

/// <summary>
/// An unseen touch pad for looking round: the speed of a finger or the held mouse that is dragged over it becomes two axes, read with
/// <c>Run.Input.Axis</c>. Taps go through it to the world, and controls come first.
/// </summary>
public sealed class LookPad : Element
{
    /// <summary>The way that makes a press a drag, as a part of the picture's height.</summary>
    const float DragStart = 0.02f;

    /// <summary>Part of a change that the axes follow in one update: a mouse reports unevenly.</summary>
    const float Follows = 0.4f;

    /// <summary>Picture heights a second that count as full deflection.</summary>
    const float FullSpeed = 1.2f;

    const string AxisX = "LookHorizontal", AxisY = "LookVertical";
    const float Rest = 0.005f;
    const int Nobody = -1;

    int looker = Nobody;
    Vector2 deflection;

    /// <summary>Whether this finger looks round, or did until it was lifted: its release is no tap. Holds in physics steps too.</summary>
    public bool Took(Finger finger) => finger.Number == looker;

    protected internal override void Update()
    {
        var wanted = Vector2.Zero;
        foreach (var finger in Run.Input.Fingers)
        {
            if (finger.Phase == FingerPhase.Began && Took(finger)) looker = Nobody;
            if (BeginsToLook(finger)) looker = finger.Number;
            if (Took(finger) && finger.IsDown) wanted = finger.Delta / (Run.Screen.Height * FullSpeed * Time.RealDelta);
        }
        deflection = Vector2.Lerp(deflection, wanted, Follows);
        if (wanted == Vector2.Zero && deflection.Length() < Rest) deflection = Vector2.Zero;
        Say();
    }

    protected internal override void SwitchedOff()
    {
        (looker, deflection) = (Nobody, Vector2.Zero);
        Say();
    }

    bool BeginsToLook(Finger finger)
    {
        if (IsLooking() || Run.Interface.Has(finger)) return false;
        if (Vector2.Distance(finger.Position, finger.StartPosition) < DragStart * Run.Screen.Height) return false;
        Run.Interface.ArrangeAll();
        return Pane.TakesTouches && Pane.Contains(finger.StartPosition with { Y = Run.Screen.Height - finger.StartPosition.Y });
    }

    bool IsLooking()
    {
        foreach (var finger in Run.Input.Fingers)
            if (Took(finger)) return true;
        return false;
    }

    void Say()
    {
        Run.Input.SetAxis(AxisX, deflection.X);
        Run.Input.SetAxis(AxisY, deflection.Y);
    }
}
