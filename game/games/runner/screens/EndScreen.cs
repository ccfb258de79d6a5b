namespace Playhouse.Game.Games.Runner;

/// <summary>What may follow a run.</summary>
public enum EndScreen
{
    None,

    /// <summary>The offer to be revived.</summary>
    Revive,

    Gift,

    /// <summary>The fortune wheel.</summary>
    Wheel,

    GameOver,
    GameWin,
}
