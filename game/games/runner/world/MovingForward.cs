using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner;

/// <summary>A car: waits until the player comes near, drives towards it, and is used again once it is far behind.</summary>
public sealed class MovingForward : Component
{
    const float Settling = 0.1f, FirstStart = 0.5f; // seconds

    /// <summary>Distances along the street at which it sets off (and is given back), and at which it is heard.</summary>
    public float StartAt = 5, StartAudioAt = 50;

    /// <summary>Units a second.</summary>
    public float Speed = 3;

    public clsAudio Audio = new();
    public MyCharacter? MC;

    /// <summary>One in three stays parked.</summary>
    public bool isRandomizeMove;

    /// <summary>Drives across the street.</summary>
    public bool isMoveXDirection;

    /// <summary>It belongs to its block and begins at the same place each time.</summary>
    public bool DontPool;

    /// <summary>Something is in its way.</summary>
    public bool isStopMovment;

    public bool isDebug;

    /// <summary>Game time until which it does nothing.</summary>
    float StartAfter;

    bool isHeard;

    /// <summary>Of one that belongs to its block.</summary>
    Vector3? home;

    public CarState State { get; set; }

    IEnumerator<Wait> StartMoveNow()
    {
        while (true)
        {
            if (MC is { isGameOver: false } && !isStopMovment)
                Object.WorldPosition -= (isMoveXDirection ? Vector3.UnitX : Vector3.UnitZ) * Speed * Time.Delta;
            if (!DontPool && AwayFromPlayer > StartAt)
            {
                if (Object.Find<AudioSource>() is { } sound) sound.Stop();
                OBjectPooling.GiveBack(Object);
            }
            yield return Wait.Frame;
        }
    }

    /// <summary>What it touches while it takes its place is not in its way.</summary>
    IEnumerator<Wait> Settle()
    {
        yield return Wait.Seconds(Settling);
        isStopMovment = false;
    }

    protected override void SwitchedOn()
    {
        State = isRandomizeMove && Random.Next(3) == 0 ? CarState.Parked : CarState.Waiting;
        isHeard = isStopMovment = false;
        MC = MyCharacter.Instance;
        StartAfter = Time.Now + FirstStart;
        Begin(Settle());
        if (DontPool) Object.Position = home ??= Object.Position;
    }

    protected override void Update()
    {
        if (MC == null)
        {
            MC = MyCharacter.Instance;
            return;
        }
        if (isDebug) Log.Info("isDebug");
        var sound = Object.Find<AudioSource>();
        if (MC.isGameOver && isHeard && sound != null) sound.Stop();
        if (!MC.StartMovingFromIntro || Time.Now < StartAfter) return;
        if (!isHeard && AwayFromPlayer < StartAudioAt)
        {
            isHeard = true;
            if (sound != null && AudioManager.Music.IsOn)
            {
                (sound.Clip, sound.Volume, sound.Pitch) = (Audio.Clip, Audio.Volume, Audio.pitch);
                sound.Play();
            }
        }
        if (State != CarState.Waiting || AwayFromPlayer >= StartAt) return;
        State = CarState.Driving;
        Begin(StartMoveNow());
    }

    protected override void ContactBegan(Contact contact)
    {
        if (contact.Object.Tag == Tags.Obstacles) isStopMovment = true;
    }

    protected override void WhenRemoved()
    {
        if (Scenes.FindAny<OBjectPooling>() is { } pools) pools.CarsPools.Remove(Object);
    }

    float AwayFromPlayer => MC!.DistanceTo(Object);
}
