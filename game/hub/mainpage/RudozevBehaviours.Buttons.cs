using Playhouse.Engine.Routines;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>What the page's buttons begin, each after a break for an advertisement.</summary>
public sealed partial class RudozevBehaviours
{
    /// <summary>Dances to any of the songs.</summary>
    public void StartDancing() => StartDancing(Random.Next(musicClips.Length));

    public void StartDancing(int bgmIndex)
    {
        if (interstitial || bgmIndex < 0 || bgmIndex >= musicClips.Length) return;
        bgm = bgmIndex;
        interstitial = true;
        AdBreak.Ask(this, _ =>
        {
            interstitial = false;
            StopPerforming();
            dance = Begin(Dance(musicClips[bgm]));
        });
    }

    IEnumerator<Wait> Dance(Clip song)
    {
        var first = Random.Next(BabyMoves.Dances);
        characterAnim!.Set("danceIndex", first);
        characterAnim.Set("IsDancing", true);
        characterAnim.Trigger($"dance_{first}"); // from whatever it does now
        _AudioPlay?.PlayAudio(song);
        while (_AudioPlay != null && _AudioPlay.isPLaying()) yield return Wait.Frame;
        characterAnim.Set("IsDancing", false);
        WaitAnew();
    }

    /// <summary>Opens the dressing room; in it, puts its shelf away or brings it back. Only what comes out waits for a break.</summary>
    public void CustomizeMode()
    {
        if (interstitial) return;
        interstitial = IsCustomizing = true;
        StopPerforming();
        characterAnim?.Trigger("Idle");
        if (dressingRoom is { customizeOptions.Active: true }) Dress(false);
        else AdBreak.Ask(this, Dress);
    }

    void Dress(bool seen)
    {
        interstitial = false;
        if (IsCustomizing) dressingRoom?.Toggle();
        WaitAnew();
    }

    public void exitDressingRoom()
    {
        IsCustomizing = false;
        dressingRoom?.Close();
        WaitAnew();
    }
}
