using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>A break for an advertisement where no page changes; no page asks for one at present.</summary>
public sealed partial class GameManager
{
    /// <param name="instant">1: also soon after the last one.</param>
    public void MakeInterstitial(int instant) => AdBreak.Ask(this, ZelvoraVideoAdFinished, instant == 1);

    /// <summary>Doors that somebody closed for the break open again.</summary>
    public void ZelvoraVideoAdFinished(bool flag)
    {
        if (!Scenes.IsLoading) ScreenLOader.Instance?.OpenDoorSoft();
    }
}
