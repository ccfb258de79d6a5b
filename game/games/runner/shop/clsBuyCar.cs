using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A kart of the shop.</summary>
public sealed class clsBuyCar
{
    public int CarID, Coins;

    /// <summary>Hits that it takes, and how high it jumps: 1 to 5.</summary>
    public int Amor = 1, Jump = 1;

    /// <summary>Its model where it is on show.</summary>
    public SceneObject? MainObject;
}
