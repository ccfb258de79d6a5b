/*
 * Builds a sky-coloured backdrop with slowly turning rays and three hopping toys, as one object
 * for a page to place. It keeps no state: the two looping clips do the moving, in real time, so it
 * stays alive while the game stands still. The list must hold at least two pictures, the first of
 * which is used at both sides.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>Behind somebody who has won: beams of light, and toys of the game that hop for joy.</summary>
static class Cheers
{
    static readonly Color sky = 0x53B4E6;

    /// <summary>
    /// A full turn takes 40 seconds, 9 degrees in each. Linear easing and an end at 360 let the
    /// loop close without a jerk.
    /// </summary>
    static readonly MotionClip turns = new("Turns") { Curves = { { Property.Spin, (0, 0), (40, 360, Ease.Linear) } } };

    /// <summary>
    /// The toy ducks, is 80 up at 0.3 seconds, lands at 0.52 and is squashed at 0.58. First and
    /// last keys agree, so hops join smoothly.
    /// </summary>
    static readonly MotionClip hops = new("Hops")
    {
        Curves =
        {
            { Property.Y, (0, 0), (0.08f, 0), (0.3f, -80), (0.52f, 0), (0.75f, 0) },
            { Property.Scale, (0, Size(1, 1)), (0.08f, Size(1.1f, 0.86f)), (0.2f, Size(0.95f, 1.07f)), (0.5f, Size(1, 1)), (0.58f, Size(1.1f, 0.88f)), (0.75f, Size(1, 1)) },
        },
    };

    public static SceneObject Make(IReadOnlyList<string> toys) => new("Cheers")
    {
        Components = { new Box(sky) { Radius = 0 } },
        Children =
        {
            new("Rays")
            {
                Components = { Place.At(0.5f, 0.26f, 2300, 2300), new Image("kit/rays") { Tint = Color.White.Fade(0.5f) }, new ClipPlayer(turns) { Loops = true, RealTime = true } },
            },
            Toy(toys[0], 0.17f, 1), Toy(toys[1], 0.5f, 0.85f), Toy(toys[0], 0.83f, 1.15f),
        },
    };

    /// <summary>
    /// Different speeds keep the toys out of step: a hop lasts 0.75 seconds at speed 1 and about
    /// 0.88 at 0.85.
    /// </summary>
    static SceneObject Toy(string picture, float x, float speed) => new("Toy")
    {
        Components = { Place.At(x, 0.925f, 250, 250), new Image(picture), KitPage.Squeaks(), new ClipPlayer(hops) { Loops = true, RealTime = true, Speed = speed } },
    };

    static Vector3 Size(float width, float height) => new(width, height, 1);
}
