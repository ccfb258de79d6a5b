using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>What the player touches.</summary>
public sealed partial class MyCharacter
{
    const float ProbeRadius = 0.5f, ProbeLength = 0.05f;

    /// <summary>Seconds within which touches count as one: whoever scrapes along a thing, or a row of them, has stumbled once.</summary>
    const float OneScrape = 0.4f;

    /// <summary>Units from the lane's middle from which on the player is on its way there.</summary>
    const float OnItsWay = 0.2f;

    /// <summary>Part of a contact's normal from which on the thing lies in that direction.</summary>
    const float Facing = 0.7f;

    readonly List<Collider> switchedOff = [];
    [NotCopied] Collider? scraped;
    float scrapedUntil, stumbledUntil;

    /// <summary>Judges a touch.</summary>
    /// <param name="isCharacterController">From the side or by the controller; else head-on.</param>
    public bool HandelOnCollistion(Collider c, bool isCharacterController)
    {
        switch (c.Object.Tag)
        {
            case Tags.Items:
                HandelItems(c);
                return false;
            case Tags.TrashCan or Tags.Manhole or Tags.Ball or Tags.Chicken when IsNew(c, isCharacterController):
                return HitProp(c);
            case Tags.Obstacles when IsNew(c, isCharacterController):
                Play(c);
                return isCharacterController ? Scrape(c) : Crash(c);
            case Tags.WinTrigger when !isGameOver:
                Finish(c.Object.Get<WinTrigger>()!);
                return true;
            default:
                return false;
        }
    }

    /// <summary>Whether the player moves to this side (-1 left, 1 right), or keeps its lane: what it leaves behind cannot trip it up.</summary>
    public bool MovesTowards(float side) => (LaneX - Object.Position.X) * side > -OnItsWay;

    /// <summary>A run ends once, and a thing is hit once however many feelers it touches.</summary>
    bool IsNew(Collider c, bool isSideways)
    {
        if (isGameOver || !c.IsOn) return false;
        if (isSideways && Time.Now < stumbledUntil) return false;
        if (Time.Now < scrapedUntil && ReferenceEquals(c, scraped)) return false;
        (scraped, scrapedUntil) = (c, Time.Now + OneScrape);
        return true;
    }

    /// <summary>The player has passed them: they are whole again when their place in the street is used once more.</summary>
    internal void MendPassed()
    {
        for (var i = switchedOff.Count - 1; i >= 0; i--)
        {
            var collider = switchedOff[i];
            if (collider != null && collider.Object.ActiveInTree && collider.Object.WorldPosition.Z > Object.Position.Z) continue;
            switchedOff.RemoveAt(i);
            if (collider == null) continue;
            collider.Enabled = true;
            if (!OBjectPooling.Instance!.CarsPools.Contains(collider.Object)) collider.Object.Active = true;
        }
    }

    void SwitchOff(Collider collider)
    {
        collider.Enabled = false;
        switchedOff.Add(collider);
    }

    void Touched(Hit hit)
    {
        if (hit.Object.Tag == "") return;
        // What is straight ahead belongs to the body, even when a long step brings the controller there first.
        if (hit.Normal.Z < -Facing) return;
        if (MathF.Abs(hit.Normal.X) > Facing && !MovesTowards(-hit.Normal.X)) return;
        HandelOnCollistion(hit.Collider, true);
    }

    void UpdateCollistion()
    {
        var from = ForwardRayPoint.WorldPosition;
        if (Run.Physics.SweepBall(from, ProbeRadius, Vector3.UnitZ, out var hit, ProbeLength, Layers.ObstacleBit)) HandelOnCollistion(hit.Collider, false);
    }

    bool HitProp(Collider c)
    {
        Am.Trigger("LeftHit");
        if (c.Object.Get<Animator>() is { } own) own.Trigger("HitAction");
        else if (c.Object.GetBelow<Animator>(alsoInactive: true) is { } below) below.Enabled = true;
        switch (c.Object.Tag)
        {
            case Tags.Ball:
                AudioManager.PlaySoundFx(BallSound);
                return true;
            case Tags.Chicken:
                AudioManager.PlaySoundFx(CheckenSound);
                return true;
            case Tags.TrashCan:
                AudioManager.PlaySoundFx(TrashCanHit);
                if (c.Object.GetAbove<AddToPool>() is { } pooled) pooled.Enabled = false;
                AudioManager.PlaySoundFx(SideHitSound);
                AudioManager.PlaySoundFx(DogBarkingSound);
                break;
        }
        if (c.Object.Get<ClipPlayer>() is { } clip) clip.Play();
        if (isShiledStarted)
        {
            Begin(DisbaleShieldWithDelay(c));
            return true;
        }
        if (isInkart) StopKart(c);
        if (isPoliceIsNear)
        {
            Begin(CallGameOver(c, false));
            return false;
        }
        Begin(MovePoliceBack());
        stumbledUntil = Time.Now + OneScrape;
        SwitchOff(c);
        return true;
    }

    static void Play(Collider c)
    {
        if (c.Object.Get<Animator>() is { } moves) moves.Trigger("HitAction");
        if (c.Object.Get<ClipPlayer>() is { } clip) clip.Play();
    }

    /// <summary>A stumble that throws the player back to the lane from which it came.</summary>
    bool Scrape(Collider c)
    {
        stumbledUntil = Time.Now + OneScrape;
        if (!isShiledStarted && !IsInVehicle)
        {
            if (isPoliceIsNear)
            {
                Begin(CallGameOver(c, false));
                return false;
            }
            Begin(MovePoliceBack());
            Am.Trigger("LeftHit");
        }
        var back = PreviousSwip == enumSwip.Left ? enumSwip.Right : enumSwip.Left;
        CurrentPosition = Neighbour(CurrentPosition, back) ?? CurrentPosition;
        if (CH.IsGrounded) Am.Trigger(back == enumSwip.Right ? "IsRight" : "IsLeft");
        return true;
    }

    bool Crash(Collider c)
    {
        if (isShiledStarted || IsInVehicle)
        {
            if (IsInVehicle) rideEnds = 0;
            Begin(DisbaleShieldWithDelay(c));
        }
        else if (isInkart)
        {
            StopKart(c);
        }
        else
        {
            AudioManager.PlaySoundFx(KartEnd);
            Begin(CallGameOver(c, false));
        }
        return true;
    }

    public IEnumerator<Wait> DisbaleShieldWithDelay(Collider? c)
    {
        if (c != null)
        {
            if (c.Object.Get<DestroyeParent>() is { } whole) Smash(whole.Parent);
            Smash(c.Object);
        }
        Shield.Active = false;
        var stop = ShieldStopTime;
        yield return Wait.Seconds(0.3f);
        if (ShieldStopTime == stop) isShiledStarted = false; // else there is a new one
    }

    /// <summary>Gone at once for all that still touches it.</summary>
    static void Smash(SceneObject? item)
    {
        if (item == null) return;
        item.Active = false;
        item.Remove();
    }

}
