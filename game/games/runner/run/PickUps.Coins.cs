/*
 * Builds groups of coins as templates. Coins and CoinArc only work out the places; Group makes a
 * coin for each, sets its delay and lists it in the CoinSetRotationDelay of the group.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Coins in rows and arcs.</summary>
public sealed partial class PickUps
{
    /// <summary>
    /// Has no curves: it is there for its event, which calls EnableAnimator at time 0 when the
    /// group's clip plays.
    /// </summary>
    static readonly MotionClip appearing = new("Appearing") { Length = 0.1f, Events = { { 0, nameof(CoinSetRotationDelay.EnableAnimator) } } };

    /// <summary>A row of coins along the street, whole again whenever its block is used again.</summary>
    public SceneObject Coins(int count) => Group("Coins", Enumerable.Range(0, count).Select(i => new Vector3(0, 0, i * CoinGap)));

    /// <summary>Coins in the path of a jump, 8 units long; its middle is highest.</summary>
    public SceneObject CoinArc() =>
        Group("Coin Arc", Enumerable.Range(-2, 5).Select(static i => new Vector3(0, 2.2f - 0.45f * i * i, 2 * i)));

    static SceneObject Group(string name, IEnumerable<Vector3> places)
    {
        var set = new CoinSetRotationDelay();
        var group = new SceneObject(name) { Components = { set, new ClipPlayer(appearing) } };
        foreach (var place in places)
        {
            var coin = Coin();
            coin.Position = place;
            // Coins farther along get a longer delay: 0.12 to 0.795 in a row of ten (z 0 to 22.5),
            // 0 to 0.24 in an arc (z -4 to 4). The 4 keeps the arc's first coin from going below
            // zero.
            coin.Get<MagnetMovement>().delay = (place.Z + 4) * 0.03f;
            group.Children.Add(coin);
            set.Coins.Add(coin);
        }
        return group;
    }

    /// <summary>
    /// The collider sits on the still parent and only the disc turns. Its clip does not play at
    /// once, so something has to start it.
    /// </summary>
    static SceneObject Coin()
    {
        var disc = ModelTree.Read(Small, "coin");
        disc.Components.Add(new ClipPlayer(turning) { Loops = true, PlaysAtOnce = false });
        return new("Coin")
        {
            Tag = Tags.Items,
            Layer = Layers.PickUps,
            Components =
            {
                new BallCollider { Radius = 0.75f, Offset = new(0, 0.7f, 0), IsTrigger = true },
                new Items { ItemsType = enumItemType.Coin, Coins = 1, clip = new("effects/coin") { Volume = 0.7f } },
                new MagnetMovement { Child = disc },
            },
            Children = { disc },
        };
    }
}
