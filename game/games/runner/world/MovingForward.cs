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

    public bool isMoveStarted, isAudioPlay;

    /// <summary>Something is in its way.</summary>
    public bool isStopMovment;

    /// <summary>Game time until which it does nothing.</summary>
    public float StartAfter;

    /// <summary>It never sets off.</summary>
    public bool stopMove;

    public bool isDebug;

    /// <summary>It belongs to its block and begins at the same place each time.</summary>
    public bool DontPool;

    public bool isSpawnOnes;
    public Vector3 localPos;

    bool isParked;

    public IEnumerator<Wait> StartMoveNow()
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

    public IEnumerator<Wait> resetValues()
    {
        yield return Wait.Seconds(Settling);
        isMoveStarted = isAudioPlay = isStopMovment = false;
        stopMove = isParked;
    }

    protected override void SwitchedOn()
    {
        isMoveStarted = isAudioPlay = isStopMovment = false;
        stopMove = isParked = isRandomizeMove && Random.Next(3) == 0;
        MC = MyCharacter.Instance;
        StartAfter = Time.Now + FirstStart;
        Begin(resetValues());
        if (!DontPool) return;
        if (isSpawnOnes) Object.Position = localPos;
        else (localPos, isSpawnOnes) = (Object.Position, true);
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
        if (MC.isGameOver && isAudioPlay && sound != null) sound.Stop();
        if (!MC.StartMovingFromIntro || Time.Now < StartAfter) return;
        if (!isAudioPlay && AwayFromPlayer < StartAudioAt)
        {
            isAudioPlay = true;
            if (sound != null)
            {
                (sound.Clip, sound.Volume, sound.Pitch) = (Audio.Clip, Audio.Volume, Audio.pitch);
                sound.Play();
            }
        }
        if (isMoveStarted || stopMove || AwayFromPlayer >= StartAt) return;
        isMoveStarted = true;
        Begin(StartMoveNow());
    }

    protected override void ContactBegan(Contact contact)
    {
        if (contact.Object.Tag == Tags.Obstacles) isStopMovment = true;
    }

    protected override void WhenRemoved()
    {
        if (OBjectPooling.Instance is { } pools) pools.CarsPools.Remove(Object);
    }

    float AwayFromPlayer => MathF.Abs(MC!.Object.WorldPosition.Z - Object.WorldPosition.Z);
}
