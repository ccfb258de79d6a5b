/*
 * Builds the things for the exercises as one set per exercise, and the place of a set in the array
 * is the number of its exercise: Gym pairs set 3 with the sound "gym_3", and Playground3D shows it
 * for the trigger "Gym_3". A set must therefore not change places without its clip and sound. Most
 * things carry a clip player of their own, whose times are matched by hand to the baby's clip.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>What each exercise needs. It keeps time with the clips "gym_0" to "gym_7", which find their rhythm after <see cref="Begins"/>.</summary>
static class Equipment
{
    const float Begins = 0.35f; // seconds

    public static SceneObject[][] Make(SceneObject baby) =>
    [
        [Held(baby, "Prop_L"), Held(baby, "Prop_R")],
        [Playthings.Take("Rope", 0, Gym.Floor + 1.3f, 0, Round(Property.Turn, 0.7f, new(180, 0, 0), new(-180, 0, 0)))],
        [new("Hips") { Position = new(0, Gym.Floor + 0.78f, 0), Components = { Round(Property.Turn, 0.8f, default, new(0, 360, 0)) }, Children = { Hoop() } }],
        [Playthings.Take("Trampoline", 0, Gym.Floor), Playthings.Take("Cloth", 0, 0, 0, Cloth())],
        [Playthings.Take("Barbell", 0, Gym.Floor + 1.2f, -0.62f, Barbell())],
        [Treadmill()],
        [Playthings.Take("Hopper", 0, Gym.Floor, 0, Hopper())],
        [Playthings.Take("Wobbler", 1.35f, Gym.Floor, -0.55f, Wobbler())],
    ];

    /// <summary>Follows a hand.</summary>
    static SceneObject Held(SceneObject baby, string hand)
    {
        // The bone gives the place, so the position stays zero. As a child of the baby it already
        // has a parent, and Gym does not move it to its own object.
        var item = Playthings.Take("Dumbbell", 0, 0, 0, new OnBone(hand));
        baby.Children.Add(item);
        return item;
    }

    static SceneObject Hoop()
    {
        // Lies 0.55 off the centre of "Hips", so the turning parent swings it round the body and
        // carries the tilt of 9 degrees along.
        var hoop = Playthings.Take("Hoop", 0, 0, 0.55f);
        hoop.Turn = new(9, 0, 0);
        return hoop;
    }

    static SceneObject Treadmill() => new("Aside")
    {
        Position = new(0, Gym.Floor, 0), Turn = new(0, -50, 0),
        Children = { Playthings.Take("Treadmill"), Playthings.Take("Belt", 0, 0, 0, Round(Property.Z, 0.3f, default, new(0.5f, 0, 0))) },
    };

    /// <summary>Evenly from one value to another, again and again.</summary>
    static ClipPlayer Round(Property property, float seconds, Vector3 from, Vector3 to) =>
        new(new("round") { Curves = { { property, (0, from), (seconds, to, Ease.Linear) } } }) { Loops = true };

    /// <summary>Gives way when the baby lands.</summary>
    static ClipPlayer Cloth() => new(new("cloth")
    {
        Curves =
        {
            {
                Property.Y, (0, Gym.Floor + 0.52f), (0.68f, Gym.Floor + 0.52f),
                (0.85f, Gym.Floor + 0.36f, Ease.OutQuad), (1, Gym.Floor + 0.52f, Ease.OutBack)
            },
        },
    })
    { Loops = true };

    /// <summary>Up and down with the hands; in the end it drops.</summary>
    static ClipPlayer Barbell()
    {
        // After the lift at 0.35 the keys alternate every 0.7 seconds: low at 1.05, high at 1.75,
        // and so on to the eighth at 5.95. Eight is even, so the bar is up when it drops, and it
        // reaches the floor at 6.3.
        const float beat = 0.7f, high = Gym.Floor + 1.2f, low = Gym.Floor + 0.7f, floor = Gym.Floor + 0.46f;
        var keys = new List<CurveKey> { (0, low), (Begins, high) };
        for (var i = 1; i <= 8; i++) keys.Add((Begins + i * beat, i % 2 == 0 ? high : low));
        keys.Add((Begins + 8 * beat + 0.35f, floor, Ease.OutBounce));
        return new(new("barbell") { Curves = { { Property.Y, [.. keys] } } });
    }

    /// <summary>
    /// Height and scale have the same values at 0 and at 0.7, so the loop closes without a jump;
    /// the squash falls on the moment of touching the floor.
    /// </summary>
    static ClipPlayer Hopper() => new(new("hopper")
    {
        Curves =
        {
            { Property.Y, (0, Gym.Floor), (0.35f, Gym.Floor + 0.55f, Ease.OutQuad), (0.7f, Gym.Floor, Ease.InQuad) },
            {
                Property.Scale, (0, new Vector3(1.15f, 0.8f, 1.15f)), (0.12f, new Vector3(0.95f, 1.08f, 0.95f)),
                (0.58f, Vector3.One), (0.7f, new Vector3(1.15f, 0.8f, 1.15f))
            },
        },
    })
    { Loops = true };

    /// <summary>Falls over at every blow and stands up again.</summary>
    static ClipPlayer Wobbler()
    {
        // Blows fall at 0.75, 1.55 and so on to 4.75. The keys of one blow reach 0.75 seconds past
        // it, just short of the next at 0.8; a beat below 0.75 would put the keys out of order.
        const float beat = 0.8f;
        var keys = new List<CurveKey> { (0, Vector3.Zero) };
        for (var i = 0; i < 6; i++)
        {
            var hit = Begins + 0.4f + i * beat;
            keys.AddRange([(hit, Vector3.Zero), (hit + 0.2f, new Vector3(0, 0, -38), Ease.OutQuad)]);
            keys.AddRange([(hit + 0.55f, new Vector3(0, 0, 9)), (hit + 0.75f, new Vector3(0, 0, -3))]);
        }
        return new(new("wobbler") { Curves = { { Property.Turn, [.. keys] } } });
    }
}
