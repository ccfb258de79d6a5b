using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>Below the advertisement player: shows in place of an advertisement while there is no network, until it is back or the time is over.</summary>
public sealed class zelvoraNoConnection : Component
{
    const string Prefix = "VAD*zelvora No Connection Function -- ";

    /// <summary>Seconds on the wall: game time stands still during a break.</summary>
    const float TimerSeconds = 15;

    public required SceneObject adCanvas;
    public required zelvoraTimer timer;
    public bool debugMessages;

    bool pauseCounting;

    Log? Debug => debugMessages ? Log : null;

    /// <summary>The game was slow or stood still before the break, and not only because its scene is being left.</summary>
    static bool IsPaused => Time.Scale < 1 || Time.Holders.Any(static holder => holder is not (AdBreak or Way));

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
        if (IsPaused) yield return Wait.Frame;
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
