namespace Playhouse.Game.Games.Match3;

public sealed partial class LevelProfile
{
    /// <summary>The level that was picked last; none on entering the scene.</summary>
    public static LevelProfile? main
    {
        get => UIServer.main.LevelInPlay;
        set => UIServer.main.LevelInPlay = value;
    }
}
