using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>What the player collects.</summary>
static class Pickups
{
    const float Apart = 0.62f; // from coin to coin

    // At the start coins lead the way.
    const int CoinsInBunch = 5;
    const float InBunch = 0.75f; // from coin to coin

    /// <summary>Patterns of coins, "o" is one: few enough that what is dangerous stands out.</summary>
    static readonly string[][] patterns =
    [
        ["ooooo"],
        [" ooo ", "o   o"],
        ["o   o", " ooo "],
        ["oo    ", "  oo  ", "    oo"],
        [" o ", "o o", " o "],
        ["ooo", "ooo"],
    ];

    /// <param name="hover">How far they are in front of their plane.</param>
    public static IEnumerable<Pool> Coins(float hover = 0) => patterns.Select(rows => new Pool(Pattern(rows, hover)) { Stock = 2 });

    /// <summary>The first bunches of a run.</summary>
    /// <param name="height">Their way up and down, by the distance from the start.</param>
    /// <param name="first">Where the first bunch begins.</param>
    /// <param name="apart">From there to the next.</param>
    public static SceneObject[] Opening(Func<float, float> height, int bunches, float first, float apart, float hover = 0) =>
    [
        .. Enumerable.Range(0, bunches).Select(i =>
        {
            var from = first + i * apart;
            var bunch = new SceneObject("Coins") { Position = new(from, 0, 0), Components = { new CoinPattern() } };
            for (var coin = 0; coin < CoinsInBunch; coin++) bunch.Children.Add(Coin(new(coin * InBunch, height(from + coin * InBunch), -hover)));
            return bunch;
        }),
    ];

    /// <param name="model">A thing that flies in a bubble.</param>
    public static Pool Bubble(string name, string tag, string model)
    {
        var thing = ModelTree.Read("endless/flight", model);
        return new(new(name)
        {
            Children =
            {
                new("Bubble")
                {
                    Tag = tag,
                    Components = { new BallCollider { Radius = 0.72f, IsTrigger = true }, new Bobbing() },
                    Children = { thing, Effects.Bubble(1) },
                },
            },
        })
        { Stock = 1 };
    }

    static SceneObject Pattern(string[] rows, float hover)
    {
        var pattern = new SceneObject("Coins") { Components = { new CoinPattern() } };
        var middle = new Vector2(rows[0].Length - 1, rows.Length - 1) / 2;
        for (var row = 0; row < rows.Length; row++)
            for (var column = 0; column < rows[row].Length; column++)
                if (rows[row][column] == 'o') pattern.Children.Add(Coin(new((column - middle.X) * Apart, (middle.Y - row) * Apart, -hover)));
        return pattern;
    }

    static SceneObject Coin(Vector3 at)
    {
        var look = ModelTree.Read("endless/flight", "coin");
        look.Get<MeshVisual>().CastsShadow = false;
        return new("Coin") { Tag = Tags.Coin, Position = at, Components = { new BallCollider { Radius = 0.3f, IsTrigger = true } }, Children = { look } };
    }
}
