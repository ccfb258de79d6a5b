using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Input;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// Lets a thing go a part of its way and spring back, to show that it can be drawn there. It is only seen: whoever asks the thing for its
/// place, or gives it another one, meets the true place. Any stroke of a finger ends it.
/// </summary>
public sealed class Lean : Component
{
    /// <summary>Towards the viewer: what is drawn passes in front of the others.</summary>
    internal static readonly Vector3 InFront = new(0, 0, -0.02f);

    const float SpringTime = 0.5f, LetGo = 14; // seconds, and the parts of what is left that go in a second
    const float TapReach = 0.36f, TapTime = 0.13f, TapStays = 0.08f; // of a way, for a thing that was only tapped
    const float SquashTime = 0.2f; // seconds

    /// <summary>Of its size, while a finger presses on it.</summary>
    static readonly Vector3 squash = new(0.12f, -0.2f, 0);

    Vector3 home, size, way, shift, left;
    float time, goes, stays, presses;
    bool isUnderWay, isAside;

    /// <summary>For a thing that was tapped, but wants to be drawn.</summary>
    /// <param name="way">To where it could go, in the world. What the hand holds goes on with the hand.</param>
    public static void Towards(SceneObject thing, Vector3 way)
    {
        if (thing.Find<Lean>() is not { IsHeld: true }) Along(thing, way * TapReach + InFront, 0, TapTime, TapStays);
    }

    /// <param name="after">Seconds until it sets off, and those that it goes and stays.</param>
    /// <param name="presses">Those before it sets off in which a finger presses on it already; none where no finger does.</param>
    internal static void Along(SceneObject thing, Vector3 way, float after, float goes, float stays, float presses = 0)
    {
        var lean = thing.Find<Lean>() ?? thing.Add(new Lean());
        (lean.left, lean.way, lean.time, lean.goes, lean.stays, lean.presses) = (lean.shift, way, -after, goes, stays, presses);
        if (!lean.isUnderWay) lean.Begin(lean.PutBack());
    }

    protected override void LateUpdate()
    {
        if (!isUnderWay) return;
        time += Time.RealDelta;
        if (IsStroked()) (left, way, presses) = (shift, Vector3.Zero, 0);
        left *= Math.Max(0, 1 - LetGo * Time.RealDelta);
        shift = way * Part() + left;
        (home, size, isAside) = (Object.Position, Object.Scale, true);
        Object.WorldPosition += shift;
        Object.Scale *= Vector3.One + squash * Squashed();
    }

    protected override void SwitchedOff()
    {
        GoHome();
        (isUnderWay, shift) = (false, Vector3.Zero);
    }

    /// <summary>A finger draws something itself.</summary>
    internal static bool IsStroked()
    {
        foreach (var finger in Run.Input.Fingers)
            if (finger.Swipe != SwipeDirection.None) return true;
        return false;
    }

    bool IsHeld => isUnderWay && presses > 0 && time < goes + stays;

    /// <summary>0 to 1; it springs back when the finger lets go.</summary>
    float Squashed()
    {
        if (presses == 0) return 0;
        return IsHeld ? Ease.OutBack.At((time + presses) / SquashTime) : 1 - Ease.OutElastic.At((time - goes - stays) / SpringTime);
    }

    float Part()
    {
        if (time < goes) return Ease.InOutSine.At(time / goes);
        return 1 - Ease.OutBack.At((time - goes - stays) / SpringTime);
    }

    /// <summary>After each picture.</summary>
    IEnumerator<Wait> PutBack()
    {
        isUnderWay = true;
        while (time < goes + stays + SpringTime)
        {
            yield return Wait.EndOfFrame;
            GoHome();
        }
        (isUnderWay, shift) = (false, Vector3.Zero);
    }

    void GoHome()
    {
        if (isAside) (Object.Position, Object.Scale) = (home, size);
        isAside = false;
    }
}
