using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>What the player touches, and what comes of it.</summary>
public sealed class Contacts(MyCharacter player) : PlayerPart
{
    const float ProbeRadius = 0.5f, ProbeLength = 0.05f;

    /// <summary>Seconds for which several feelers feel the same touch of a thing.</summary>
    const float OneTouch = 0.4f;

    /// <summary>Units from the lane's middle from which on the player is on its way there.</summary>
    const float OnItsWay = 0.2f;

    /// <summary>Part of a contact's normal from which on the thing lies in that direction.</summary>
    const float Facing = 0.7f;

    readonly clsAudio TrashCanHit = new("effects/runner_bin");
    readonly clsAudio BallSound = new("effects/ball");
    readonly clsAudio CheckenSound = new("effects/runner_chicken");

    readonly List<Collider> switchedOff = [];
    Collider? touched;
    float touchedUntil;

    public SceneObject ForwardRayPoint { get; set; } = null!;

    bool IsProtected => player.Powers.isShiledStarted || player.Riding.IsInVehicle;

    /// <summary>Judges a touch.</summary>
    /// <param name="isCharacterController">From the side or by the controller; else head-on.</param>
    public bool HandelOnCollistion(Collider c, bool isCharacterController)
    {
        switch (c.Object.Tag)
        {
            case Tags.Items:
                player.Collecting.HandelItems(c);
                return false;
            case Tags.TrashCan or Tags.Manhole or Tags.Ball or Tags.Chicken when IsNew(c):
                return HitProp(c);
            case Tags.Obstacles when IsNew(c):
                Play(c);
                return isCharacterController ? Scrape(c) : RunInto(c);
            case Tags.WinTrigger when !player.isGameOver:
                player.Arrive(c.Get<WinTrigger>());
                return true;
            default:
                return false;
        }
    }

    /// <summary>Whether the player moves to this side (-1 left, 1 right), or keeps its lane: what it leaves behind cannot trip it up.</summary>
    public bool MovesTowards(float side) => player.Running.WayTo(side) > -OnItsWay;

    /// <summary>Gone at once for all that still touches it.</summary>
    public static void Smash(SceneObject? item)
    {
        if (item == null) return;
        item.Active = false;
        item.Remove();
    }

    /// <summary>Nobody can run into it any more, until the player has passed.</summary>
    public void SwitchOff(Collider collider)
    {
        collider.Enabled = false;
        switchedOff.Add(collider);
    }

    public void Hide(Collider collider)
    {
        switchedOff.Add(collider);
        collider.Object.Active = false;
    }

    /// <summary>The player has passed them: they are whole again when their place in the street is used once more.</summary>
    internal void MendPassed()
    {
        switchedOff.RemoveAll(static collider => collider == null);
        foreach (var collider in switchedOff.FindAll(collider => !LiesAhead(collider.Object)))
        {
            switchedOff.Remove(collider);
            collider.Enabled = true;
            if (!OBjectPooling.Instance.CarsPools.Contains(collider.Object)) collider.Object.Active = true;
        }
    }

    /// <summary>Still at its place in the street, hidden or not.</summary>
    bool LiesAhead(SceneObject item)
    {
        var isInUse = item.Parent == null ? !OBjectPooling.Instance.CarsPools.Contains(item) : item.Parent.ActiveInTree;
        return isInUse && item.WorldPosition.Z > Object.Position.Z;
    }

    /// <summary>Feels for what is straight ahead.</summary>
    internal void LookAhead()
    {
        var from = ForwardRayPoint.WorldPosition;
        if (Run.Physics.SweepBall(from, ProbeRadius, Vector3.UnitZ, out var hit, ProbeLength, Layers.ObstacleBit)) HandelOnCollistion(hit.Collider, false);
    }

    protected override void Wake()
    {
        Get<Walker>().Touched = Touched;
        Run.Physics.Ignore(Layers.Player, Layers.PickUps);
        Run.Physics.Ignore(Layers.Player, Layers.Chaser);
        Run.Physics.Ignore(Layers.Sensors, Layers.Chaser);
    }

    void Touched(Hit hit)
    {
        if (hit.Object.Tag == "") return;
        // What is straight ahead belongs to the body, even when a long step brings the controller there first.
        if (hit.Normal.Z < -Facing) return;
        if (MathF.Abs(hit.Normal.X) > Facing && !MovesTowards(-hit.Normal.X)) return;
        HandelOnCollistion(hit.Collider, true);
    }

    /// <summary>A run ends once, and a thing is hit once however many feelers it touches.</summary>
    bool IsNew(Collider c)
    {
        if (player.isGameOver || !c.IsOn) return false;
        if (Time.Now < touchedUntil && ReferenceEquals(c, touched)) return false;
        (touched, touchedUntil) = (c, Time.Now + OneTouch);
        return true;
    }

    bool HitProp(Collider c)
    {
        player.Am.Trigger("LeftHit");
        if (c.Object.Find<Animator>() is { } own) own.Trigger("HitAction");
        else if (c.Object.FindBelow<Animator>(alsoInactive: true) is { } below) below.Enabled = true;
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
                if (c.Object.FindAbove<AddToPool>() is { } pooled) pooled.Enabled = false;
                AudioManager.PlaySoundFx(player.Sounds.SideHitSound);
                AudioManager.PlaySoundFx(player.Sounds.DogBarkingSound);
                break;
        }
        if (c.Object.Find<ClipPlayer>() is { } clip) clip.Play();
        if (player.Powers.isShiledStarted)
        {
            Begin(player.Powers.DisbaleShieldWithDelay(c));
            return true;
        }
        if (player.Riding.Ride == Ride.Kart) player.Karting.StopKart(c);
        if (!Stumble(c)) return false;
        SwitchOff(c);
        return true;
    }

    static void Play(Collider c)
    {
        if (c.Object.Find<Animator>() is { } moves) moves.Trigger("HitAction");
        if (c.Object.Find<ClipPlayer>() is { } clip) clip.Play();
    }

    /// <summary>A touch from the side throws the player back to the lane from which it came.</summary>
    bool Scrape(Collider c)
    {
        if (!IsProtected)
        {
            if (!Stumble(c)) return false;
            player.Am.Trigger("LeftHit");
        }
        player.Running.BounceBack();
        return true;
    }

    /// <returns>Whether the run goes on.</returns>
    bool Stumble(Collider? over)
    {
        if (player.Chase.isPoliceIsNear)
        {
            player.Crash(over);
            return false;
        }
        player.Chase.Approach();
        return true;
    }

    bool RunInto(Collider c)
    {
        if (IsProtected)
        {
            player.Riding.EndVehicle();
            Begin(player.Powers.DisbaleShieldWithDelay(c));
        }
        else if (player.Riding.Ride == Ride.Kart)
        {
            player.Karting.StopKart(c);
        }
        else
        {
            AudioManager.PlaySoundFx(player.Sounds.KartEnd);
            player.Crash(c);
        }
        return true;
    }
}
