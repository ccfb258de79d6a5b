using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The police behind the player: after a stumble they are close for a while, and the next stumble ends the run.</summary>
public sealed class Chase(MyCharacter player) : PlayerPart
{
    const float PoliceCatchDuration = 5; // seconds for which they stay close

    const float PoliceClose = -5.75f, PoliceFar = -15, PoliceComes = 15, PoliceGoes = 0.05f;

    bool isFirstHitSound;

    /// <summary>The chaser.</summary>
    public SceneObject SubObject { get; set; } = null!;

    /// <summary>The next stumble ends the run.</summary>
    public bool isPoliceIsNear { get; private set; }

    public void Approach() => Begin(MovePoliceBack());

    /// <summary>They are shaken off, wherever they run.</summary>
    public void Lose() => isPoliceIsNear = false;

    /// <summary>
    /// The chaser comes close, and goes back when nothing has happened for a while. Beside a player who has crashed it waits until that one
    /// runs again.
    /// </summary>
    IEnumerator<Wait> MovePoliceBack()
    {
        if (player.Riding.Ride == Ride.Kart) yield break; // too fast
        isPoliceIsNear = true;
        var chaser = SubObject.Get<SmoothFollow>();
        (chaser.Offset.Z, chaser.temSpeed) = (PoliceClose, PoliceComes);
        chaser.MoveClose();
        if (isFirstHitSound) AudioManager.PlaySoundFx(player.Sounds.DogBarkingSound);
        isFirstHitSound = true;
        for (var until = Time.Now + PoliceCatchDuration; Time.Now < until && isPoliceIsNear;) yield return Wait.Frame;
        while (player.isGameOver) yield return Wait.Frame;
        isPoliceIsNear = false;
        (chaser.Offset.Z, chaser.temSpeed) = (PoliceFar, PoliceGoes);
    }
}
