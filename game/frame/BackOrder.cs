namespace Playhouse.Game.Frame;

/// <summary>Who is asked first when the back key is pressed. One press has one effect.</summary>
public static class BackOrder
{
    /// <summary>An advertisement break lies over everything.</summary>
    public const int Advertisement = 0;

    /// <summary>The advertisement at the start, the age gate, a consent or rating dialog.</summary>
    public const int Dialog = 100;

    /// <summary>Closed doors keep the press from everybody behind them.</summary>
    public const int Doors = 150;

    /// <summary>The quit menu and other open menus.</summary>
    public const int Menu = 200;

    /// <summary>A mini-game's own step back: from play to its level page.</summary>
    public const int Game = 300;

    /// <summary>Leaving the scene for the hub.</summary>
    public const int Leave = 400;
}
