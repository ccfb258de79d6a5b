using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>Below the advertisement player: shows in place of an advertisement while there is no network, until it is back or the time is over.</summary>
public sealed class zelvoraNoConnection : Component
{
    const string Prefix = "VAD*zelvora No Connection Function -- ";

    /// <summary>Seconds. A game may stop its clock meanwhile.</summary>
    const float TimerSeconds = 15;

    public required SceneObject adCanvas;
    public required zelvoraTimer timer;
    public bool debugMessages;

    bool pauseCounting;

    Log? Debug => debugMessages ? Log : null;

    public void showNoConnectionInterstitial()
    {
        Debug?.Info(Prefix + "Start");
        Begin(CountDown());
    }

    protected override void Start()
    {
        if (Scenes.Find<zelvoraNoConnection>() != this) Object.Remove();
    }

    protected override void Paused(bool away) => pauseCounting = away;

    IEnumerator<Wait> CountDown()
    {
        if (Time.Scale < 1) yield return Wait.Frame; // its time would hardly pass
        else
        {
            Debug?.Info(Prefix + "1");
            timer.time = TimerSeconds;
            adCanvas.Active = true;
            Debug?.Info(Prefix + "2");
            for (var left = TimerSeconds; left > 0; left -= Time.RealDelta)
            {
                var wasPaused = pauseCounting;
                if (wasPaused) left = TimerSeconds;
                yield return Wait.Frame;
                if (wasPaused || !Run.Device.Network.IsOnline) continue;
                Debug?.Info(Prefix + "is online again 1");
                break;
            }
            adCanvas.Active = false;
        }
        Object.GetAbove<AdPlayer>().ZelvoraNoConnection();
        Debug?.Info(Prefix + "3");
    }
}
