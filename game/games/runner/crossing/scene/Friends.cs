/*
 * Builds a row of eight animals along the far bank and makes them hop whenever the round's score
 * changes. Make gives each animal two nested objects: the outer one loops the watching clip on its
 * scale, the inner one holds the jumping clip, which moves it up and down. Update compares the
 * game's score with the last one it saw and starts the jumps one after another.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>Animals on the far bank of the river. They watch, and jump for joy whenever the baby has got something.</summary>
public sealed class Friends : Component
{
    const string Model = "karts/boats";
    const float Bank = 11.5f, Size = 1.05f, Lag = 0.06f; // seconds from one to the next

    /// <summary>Between the lanterns.</summary>
    static readonly (string Name, float X)[] places =
    [
        ("bear", -12.7f), ("bunny", -11.6f), ("frog", -9.1f), ("mouse", -7.8f), ("pig", 7.8f), ("cat", 9.1f), ("chick", 11.6f), ("panda", 12.7f),
    ];

    /// <summary>
    /// Two hops, the second lower: up to 0.75 at 0.16 s, down at 0.32 s, up to 0.5 at 0.46 s, and
    /// back to 0 at 0.6 s.
    /// </summary>
    static readonly MotionClip jumping = new("Jumping")
    {
        Curves = { { Property.Y, (0, 0), (0.16f, 0.75f, Ease.OutSine), (0.32f, 0, Ease.InSine), (0.46f, 0.5f, Ease.OutSine), (0.6f, 0, Ease.InSine) } },
    };

    /// <summary>
    /// The keys are multiplied by Size because they drive the same scale that Make sets. The last
    /// key equals the first, so the loop has no jump.
    /// </summary>
    static readonly MotionClip watching = new("Watching")
    {
        Curves =
        {
            {
                Property.Scale,
                (0, new Vector3(Size)), (0.6f, new Vector3(1.04f, 0.94f, 1.04f) * Size, Ease.InOutSine), (1.2f, new Vector3(Size), Ease.InOutSine)
            },
        },
    };

    /// <summary>
    /// Score at the last look; a new round's lower score counts as a change too.
    /// </summary>
    int score;

    public static SceneObject Make()
    {
        var friends = new SceneObject("Friends") { Components = { new Friends() } };
        foreach (var (name, x) in places)
            friends.Children.Add(new(name)
            {
                Position = new(x, 0.1f, Bank),
                Turn = new(0, 180, 0),
                Scale = new(Size),
                Components = { new ClipPlayer(watching) { Loops = true } },
                Children = { new("Jumps") { Components = { new ClipPlayer(jumping) { PlaysAtOnce = false } }, Children = { Friend(name) } } },
            });
        return friends;
    }

    static SceneObject Friend(string name)
    {
        var friend = ModelTree.Read(Model, "driver_" + name);
        friend.Get<MeshVisual>().CastsShadow = false;
        return friend;
    }

    protected override void Update()
    {
        if (Scenes.Find<Crossing>() is not { } game || game.Round.Score == score) return;
        score = game.Round.Score;
        for (var i = 0; i < Object.Children.Count; i++)
        {
            // The first child must stay "Jumps", which carries the jumping clip; the animal's own
            // player holds the watching one.
            var friend = Object.Children[i].Children[0].Get<ClipPlayer>();
            // With eight animals the last starts 7 * 0.06 = 0.42 s after the first.
            friend.Object.After(i * Lag, () => friend.Play());
        }
    }
}
