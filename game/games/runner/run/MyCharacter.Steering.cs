using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Input;

namespace Playhouse.Game.Games.Runner;

/// <summary>What strokes and arrow keys do, and the way from lane to lane.</summary>
public sealed partial class MyCharacter
{
    const float LeftAndRightMovingSeed = 10; // part of the way to the lane that is covered in a second, about
    const float MostSlant = 35; // degrees between a stroke and the nearest axis

    /// <summary>The outer lanes.</summary>
    float LeftDistance = Street.Lanes[0], RightDistance = Street.Lanes[3];

    /// <summary>Fingers whose stroke has had its effect.</summary>
    readonly HashSet<int> spent = [];

    /// <summary>One stroke does one thing, and a stroke that begins slanted does nothing.</summary>
    void HandleOn_Swipe(Finger finger)
    {
        if (!CanSteer || !spent.Add(finger.Number) || finger.Slant > MostSlant) return;
        switch (finger.Swipe)
        {
            case SwipeDirection.Left: HandleSwipType(enumSwiptType.left); break;
            case SwipeDirection.Right: HandleSwipType(enumSwiptType.Right); break;
            case SwipeDirection.Up: HandleSwipType(enumSwiptType.Up); break;
            case SwipeDirection.Down: HandleSwipType(enumSwiptType.Down); break;
        }
    }

    public void HandleSwipType(enumSwiptType ST)
    {
        FirstStrokes.Learn(ST);
        switch (ST)
        {
            case enumSwiptType.left: ChangeLane(enumSwip.Left); break;
            case enumSwiptType.Right: ChangeLane(enumSwip.Right); break;
            case enumSwiptType.Up when CH.IsGrounded: Jump(); break;
            case enumSwiptType.Up: isOtherJumpActive = true; break;
            case enumSwiptType.Down: GoDown(); break;
        }
    }

    /// <summary>Nothing counts before the run.</summary>
    bool CanSteer => StartMovingFromIntro && !isTemPass && !isGameOver && !Time.Stands;

    void TakeSwipes()
    {
        foreach (var finger in Run.Input.Fingers)
        {
            if (finger.Phase == FingerPhase.Began) spent.Remove(finger.Number);
            if (finger.Swipe != SwipeDirection.None && !Run.Interface.Has(finger)) HandleOn_Swipe(finger);
        }
    }

    void UpdateControl()
    {
        if (!CanSteer) return;
        if (Run.Input.Down(Key.Up)) HandleSwipType(enumSwiptType.Up);
        if (Run.Input.Down(Key.Down)) HandleSwipType(enumSwiptType.Down);
        if (Run.Input.Down(Key.Left)) HandleSwipType(enumSwiptType.left);
        if (Run.Input.Down(Key.Right)) HandleSwipType(enumSwiptType.Right);
    }

    void ChangeLane(enumSwip to)
    {
        var side = to == enumSwip.Left ? "Left" : "Right";
        if (Neighbour(CurrentPosition, to) is not { } lane)
        {
            HitWall(side);
            return;
        }
        CurrentPosition = lane;
        // The first step comes at once: the next physics step may be two updates away.
        UpdateLane();
        if (CH.IsGrounded || isInJetPack) Am.Trigger("Is" + side);
        if (CH.IsGrounded && !isInkart) MoveVector.Y = Hop;
        var leaning = isInkart ? KartSpawnPoint : isFlying ? Missile : BabyRoot;
        leaning.Get<Animator>()!.Trigger("Turn" + side);
        AudioManager.PlaySoundFx(LeftRightSound);
        PreviousSwip = to;
    }

    void HitWall(string side)
    {
        if (isPoliceIsNear)
        {
            Begin(CallGameOver(null, false));
            return;
        }
        Begin(MovePoliceBack());
        AudioManager.PlaySoundFx(SideHitSound);
        Am.Trigger(side + "Hit");
    }

    /// <summary>The lane beside a lane; null where the street ends. The middle has no neighbours and stays.</summary>
    static enumposition? Neighbour(enumposition lane, enumSwip to)
    {
        if (lane == enumposition.Middle) return lane;
        var next = Street.Order.IndexOf(lane) + (to == enumSwip.Left ? -1 : 1);
        return next >= 0 && next < Street.Order.Length ? Street.Order[next] : null;
    }

    void UpdateLane()
    {
        var part = Time.Delta * LeftAndRightMovingSeed;
        Object.Position += new Vector3((LaneX - Object.Position.X) * part, 0, 0);
    }

    float LaneX => CurrentPosition switch
    {
        enumposition.Left => LeftDistance,
        enumposition.Left1 => Street.Lanes[1],
        enumposition.Rigt1 => Street.Lanes[2],
        enumposition.Right => RightDistance,
        _ => 0,
    };
}
