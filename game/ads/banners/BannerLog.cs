using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>Debug lines with a prefix, to the log and to the list on the screen.</summary>
readonly record struct BannerLog(string Prefix, bool ToLog, bool ToScreen = false)
{
    public void Info(string line)
    {
        if (ToLog) Run.Current.Log.Info(Prefix + line);
        if (ToScreen) DebugStreamer.Write(Prefix + line);
    }
}
