using Playhouse.Engine.Routines;

namespace Playhouse.Game.Frame;

/// <summary>What any scene may use; none does at present.</summary>
public sealed partial class loadingActivityIndicator
{
    /// <summary>Keeps the spinner up for some seconds of game time.</summary>
    public IEnumerator<Wait> loadingTimer(float seconds)
    {
        timerRunning = true;
        yield return Wait.Seconds(seconds);
        timerRunning = false;
    }
}
