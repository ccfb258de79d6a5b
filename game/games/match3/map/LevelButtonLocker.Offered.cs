namespace Playhouse.Game.Games.Match3;

/// <summary>What the map offers to who builds levels.</summary>
public sealed partial class LevelButtonLocker
{
    public static void UnlockAllLevels(Skin skin)
    {
        foreach (var level in LevelButton.all.Keys) skin.Complete(level);
    }
}
