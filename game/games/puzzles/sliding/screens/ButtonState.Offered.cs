using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>What any button may do; none does at present.</summary>
public sealed partial class ButtonState
{
    /// <summary>A break comes first.</summary>
    public bool showZelvoraVideoAds;

    void ZelvoraVideoAds()
    {
        if (Scenes.Find(nameof(ZelvoraVideoAds)) != null) Log.Info("GO");
        AdBreak.Ask(this, _ => _Action());
    }
}
