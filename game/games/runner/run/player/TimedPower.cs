using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;

namespace Playhouse.Game.Games.Runner;

/// <summary>A power that lasts for a while. Its picture on the screen of the run is in full colour meanwhile, and the ring about it fills up.</summary>
/// <param name="stock">How many are left. The picture is pale afterwards when there are none.</param>
sealed class TimedPower(Image ring, Image picture, Func<int> stock)
{
    const float PercentPerLevel = 20; // that an upgrade adds

    public bool IsOn { get; private set; }

    /// <summary>Game time.</summary>
    public float Ends { get; private set; }

    static float Now => Run.Current.Time.Now;

    public static float Upgraded(float seconds, int level) => seconds + level * PercentPerLevel * seconds / 100;

    /// <summary>
    /// Begins the power. When it is on, it lasts its whole time again from now on; the ring still counts from the beginning, so it only drops back.
    /// </summary>
    /// <param name="turn">Does what the power does, on and off.</param>
    /// <param name="isSeen">On the screen of the run.</param>
    public IEnumerator<Wait> Last(float seconds, Action<bool> turn, bool isSeen = true)
    {
        var begun = Now;
        Ends = begun + seconds;
        ring.Filled = 0;
        if (isSeen) GUIScript.Show(picture, isBright: true);
        var wasOn = IsOn;
        IsOn = true;
        turn(true);
        if (wasOn) yield break;
        while (IsOn && Now < Ends)
        {
            if (isSeen) ring.Filled = (Now - begun) / (Ends - begun);
            yield return Wait.Frame;
        }
        IsOn = false;
        turn(false);
        ring.Filled = 0;
        GUIScript.Show(picture, isBright: stock() > 0);
    }

    /// <summary>Before its time.</summary>
    public void End() => IsOn = false;
}
