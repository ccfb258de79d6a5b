using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>The finger tip of the hand that teaches: it waits a moment, presses, and glides over the well. The frame's hand points at this object.</summary>
public sealed class Hand : Component
{
    const float PressDelay = 0.7f, Glide = 0.7f, Stays = 0.7f; // seconds
    const float deltaDistanceAccuracy = 2; // cells at which it has arrived; so a tap and a short push act at once
    const float Pressing = 0.15f; // seconds in which the finger goes down or up

    Vector3 start, end;
    float time;
    Action? done;

    /// <summary>From the beginning of a stroke until a little after its end.</summary>
    public bool IsShown { get; private set; }

    /// <summary>How far the finger is off the well, 0 to 1.</summary>
    public float Lifted => done == null ? Math.Clamp(time / Pressing, 0, 1) : Math.Clamp((PressDelay - time) / Pressing, 0, 1);

    /// <summary>So many cells to the right and down its stroke has gone.</summary>
    public Vector2 Way => done == null ? default : new Vector2(end.X - start.X, start.Y - end.Y) * Part;

    /// <summary>How far the band from the finger to the piece has grown, 0 to 1: it comes as the finger goes down.</summary>
    public float Reach => done == null ? 0 : 1 - Lifted;

    float Part => Math.Clamp((time - PressDelay) / Glide, 0, 1);

    /// <summary>Draws a stroke between two points of the board's space.</summary>
    public void SetHand(Vector3 from, Vector3 to, Action whenDone)
    {
        (start, end, done, time, IsShown) = (from, to, whenDone, 0, true);
        Object.Position = InSight(from);
    }

    /// <summary>Taps once.</summary>
    /// <param name="place">In the board's space.</param>
    public void Tap(Vector3 place)
    {
        (time, IsShown) = (0, true);
        Object.Position = InSight(place);
    }

    public void StopHand()
    {
        done = null;
        time = 0;
    }

    static Vector3 InSight(Vector3 place) => place - new Vector3(0, Board.main.Sight.Lowered(-place.Y, -place.Y), 0);

    protected override void Update()
    {
        if (!IsShown) return;
        time += Time.Delta;
        if (done == null)
        {
            IsShown = time < Stays;
            return;
        }
        Object.Position = InSight(Vector3.Lerp(start, end, Part));
        if ((1 - Part) * Vector3.Distance(start, end) >= deltaDistanceAccuracy) return;
        var move = done;
        StopHand();
        move();
    }
}
