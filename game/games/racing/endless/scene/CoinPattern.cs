using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Coins that turn like a wave. A pattern that comes back is whole again.</summary>
sealed class CoinPattern : Component
{
    const float Speed = 110, Wave = 30; // degrees a second, and for each unit along the way

    protected override void SwitchedOn()
    {
        foreach (var coin in Object.Children) coin.Active = true;
    }

    protected override void Update()
    {
        var coins = Object.Children;
        for (var i = 0; i < coins.Count; i++)
            if (coins[i].Active) coins[i].Children[0].Turn = new(0, (Time.Now * Speed + coins[i].Position.X * Wave) % 360, 0);
    }
}
