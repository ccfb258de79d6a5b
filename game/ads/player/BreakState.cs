namespace Playhouse.Game.Ads;

/// <summary>How far an advertisement break has come.</summary>
enum BreakState
{
    /// <summary>There is none.</summary>
    None,

    /// <summary>A scene wants one, and the server is asked what may be shown.</summary>
    Asked,

    /// <summary>A screen of the house shows; it tells when it is over.</summary>
    House,

    /// <summary>A network's advertisement shows; the player may be away from the game.</summary>
    Network,

    /// <summary>The network says that it was closed; the player is still away.</summary>
    Closed,

    /// <summary>The player is back; for a moment the network may still have to say something.</summary>
    Back,
}
