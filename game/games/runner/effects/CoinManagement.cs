/*
 * While the magnet is on, sends each listed coin less than 50 units ahead of the player on its
 * flight.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The magnet's power: coins ahead of the player fly to it.</summary>
public sealed class CoinManagement : Component
{
    const float Reach = 50;

    public required MyCharacter myCharacter;

    protected override void Start() => MagnetMovement.Coins.Clear();

    protected override void Update()
    {
        if (!myCharacter.Powers.isMagnetStarted) return;
        var player = myCharacter.Object.WorldPosition.Z;
        var coins = MagnetMovement.Coins;
        // Backwards, as RemoveAt shifts the coins behind it.
        for (var i = coins.Count - 1; i >= 0; i--)
        {
            var coin = coins[i];
            var ahead = coin.WorldPosition.Z - player;
            if (ahead <= 0 || ahead >= Reach) continue;
            // Off the list, or the next frame would start a second flight.
            coins.RemoveAt(i);
            coin.Get<MagnetMovement>().StartMoving();
        }
    }
}
