using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The chase, and the end of a run.</summary>
public sealed partial class MyCharacter
{
    const float PoliceCatchDuration = 5; // seconds for which the police stay close
    const float DieOffSetFront = 2; // units that a crash throws the player back
    const float PoliceClose = -5.75f, PoliceFar = -15, PoliceComes = 15, PoliceGoes = 0.05f, GivesUp = 1;
    const float GiftAfter = 25; // seconds of running

    /// <summary>What ended the run.</summary>
    [NotCopied] Collider? temCol;

    bool isFirstHitSound;

    /// <summary>No run came further.</summary>
    public bool IsBestRun { get; private set; }

    /// <summary>The run was long enough for a gift, or one was found on the way.</summary>
    public bool HasEarnedGift => GiftCount > 0 || Time.Now - gameStartTime > GiftAfter;

    /// <summary>The chaser comes close, and goes back when nothing has happened for a while.</summary>
    public IEnumerator<Wait> MovePoliceBack()
    {
        if (isInkart || isFlying || isJetUp) yield break; // nobody is chased through the air
        isPoliceIsNear = true;
        var chaser = SubObject.Get<SmoothFollow>()!;
        (chaser.Offset.Z, chaser.temSpeed) = (PoliceClose, PoliceComes);
        chaser.MoveClose();
        if (isFirstHitSound) AudioManager.PlaySoundFx(DogBarkingSound);
        isFirstHitSound = true;
        for (var until = Time.Now + PoliceCatchDuration; Time.Now < until && isPoliceIsNear;) yield return Wait.Frame;
        if (!isGameOver) FallBack(PoliceGoes);
    }

    void FallBack(float speed)
    {
        isPoliceIsNear = false;
        var chaser = SubObject.Get<SmoothFollow>()!;
        (chaser.Offset.Z, chaser.temSpeed) = (PoliceFar, speed);
    }

    /// <param name="isDieManHole">It fell down a manhole.</param>
    public IEnumerator<Wait> CallGameOver(Collider? c, bool isDieManHole)
    {
        temCol = c;
        State = RunState.Crashed;
        KeepBest();
        if (isDieManHole)
        {
            yield return Wait.Seconds(0.1f);
        }
        else
        {
            Am.Trigger("isDie");
            Begin(MovePoliceBack());
            Object.Position -= new Vector3(0, 0, DieOffSetFront);
            yield return Wait.Seconds(0.5f);
            AudioManager.PlaySoundFx(DieSound);
            AudioManager.PlaySoundFx(SideHitSound);
            yield return Wait.Seconds(0.5f);
        }
        End.GoOn();
    }

    /// <summary>Whoever leaves before the result is shown has run so far all the same. An endless run counts metre by metre.</summary>
    void KeepBest()
    {
        if ((int)MetersRun <= Run.Prefs.GetInt(UIGameOver.Best)) return;
        Run.Prefs.SetInt(UIGameOver.Best, (int)MetersRun);
        IsBestRun = true;
    }

    /// <summary>Up again, with a shield, and with nothing in the way.</summary>
    public void Review()
    {
        if (temCol != null) SwitchOff(temCol);
        if (isFlying) rideEnds = 0;
        State = RunState.Running;
        End.Show(EndScreen.None);
        Am.Object.Active = true;
        Am.Trigger("Review");
        listeners.Value.DeleteCloseObjects?.Invoke();
        listeners.Value.Review?.Invoke();
        ShieldAction(3f);
    }

    void Finish(WinTrigger finish)
    {
        State = RunState.Arrived;
        LevelManager.Instance!.OpenNextStage();
        FallBack(GivesUp);
        Begin(MoveRo(finish.GoToPoint.WorldPosition));
        finish.Anm.Trigger("Open");
        AudioManager.Instance?.StopLoopAudio();
        if (isInkart) StopKart(null);
        if (isFlying) rideEnds = 0;
    }

    public IEnumerator<Wait> MoveRo(Vector3 pos)
    {
        while (true)
        {
            Object.Position = Smooth.Towards(Object.Position, pos, CurrentSpeed * 0.5f * Time.Delta);
            yield return Wait.Frame;
        }
    }

    /// <summary>The door of the house has closed behind the player.</summary>
    public void FinishTheLevelBased()
    {
        isLevelWin = true;
        End.GoOn();
    }
}
