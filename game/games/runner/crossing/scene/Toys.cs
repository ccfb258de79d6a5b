/*
 * Makes the toys to fetch, the ring of toys and the place to bring them, all from the same set of
 * models. Whatever hops has an animator on an outer object and a child named "Look", which the
 * curves move, so position and trigger stay still while the toy bounces. Pick points, ring toys
 * and the return point start inactive; the hopping begins with "Come" and passes into "Hop".
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>What the baby fetches, and where it brings it.</summary>
static class Toys
{
    /// <summary>
    /// Names of forms in the things model. Their order decides which toy stands at which pick point
    /// and where each has its place in the ring. With more than six places the kinds start again:
    /// the seventh is a duck.
    /// </summary>
    static readonly string[] kinds = ["duck", "bear", "ball", "rocket", "drum", "rings"];

    /// <summary>Drops out of nothing, lands softly and goes on hopping a little.</summary>
    static readonly StateMachine hopping = new()
    {
        States =
        {
            new("Come", new MotionClip("Come")
            {
                Curves =
                {
                    { Property.Scale.On("Look"), (0, new Vector3(0.01f)), (0.22f, Size(1.25f, 1.3f)), (0.34f, Size(0.92f, 0.86f)), (0.46f, Vector3.One) },
                    { Property.Y.On("Look"), (0, 1.2f), (0.3f, 0), (0.46f, 0) },
                },
            }) { Loops = false },
            new("Hop", new MotionClip("Hop")
            {
                Curves =
                {
                    { Property.Scale.On("Look"), (0, Size(1.05f, 0.92f)), (0.35f, Size(0.97f, 1.06f)), (0.8f, Size(1.05f, 0.92f)) },
                    { Property.Y.On("Look"), (0, 0), (0.4f, 0.32f), (0.8f, 0) },
                },
            }),
        },
        Transitions = { new("Come", "Hop") { Fade = 0.05f } },
    };

    /// <summary>
    /// Scales the model itself. Hopping toys put it under "Look", so the animated scale near 1
    /// multiplies this size instead of replacing it.
    /// </summary>
    public static SceneObject Shape(string kind, float size = 1)
    {
        var made = ModelTree.Read("crossing/things", kind);
        made.Scale = new(size);
        return made;
    }

    /// <summary>Places for toys, none of them in use yet.</summary>
    public static SceneObject[] Make(params (float X, float Z)[] places) => [.. places.Select(static (place, i) => new SceneObject("Pick point")
    {
        Active = false,
        Position = new(place.X, 0, place.Z),
        Components = { new BallCollider { Radius = 0.75f, Offset = new(0, 0.7f, 0), IsTrigger = true }, new PickPoint(), new Animator(hopping) },
        Children = { new("Look") { Children = { Shape(kinds[i % kinds.Length], 1.15f) } } },
    })];

    /// <summary>One of each kind, in a ring that stands upright. They come when they are switched on.</summary>
    public static SceneObject[] Round(Vector2 radius, float size) => [.. kinds.Select((kind, i) =>
    {
        // Sine goes to x and cosine to y, so angles count from the top towards positive x. With
        // six kinds the steps are 60 degrees, and the added half step puts the first at 30
        // degrees: x 0.5, y 0.87 of the radius. No toy is thus exactly at the top or the bottom.
        var (x, y) = MathF.SinCos((i + 0.5f) * MathF.Tau / kinds.Length);
        // Half the size is taken off the height, so a toy of size 1 has its origin 0.5 below its
        // point on the ring. Different radii for x and y make the ring an oval.
        return new SceneObject(kind)
        {
            Active = false,
            Position = new(x * radius.X, y * radius.Y - size / 2, 0),
            Components = { new Animator(hopping) },
            Children = { new("Look") { Children = { Shape(kind, size) } } },
        };
    })];

    /// <summary>A rug before the toy box.</summary>
    public static SceneObject ReturnPoint() => new("Return point")
    {
        Active = false,
        Position = Town.Beginning,
        Components = { new BoxCollider { Size = new(2, 2, 1.4f), Offset = new(0, 1, 0), IsTrigger = true }, new ReturnPoint() },
        Children =
        {
            Shape("rug", 0.82f),
            new("Box")
            {
                Position = new(2.3f, 0, 0),
                Components = { new Animator(hopping) },
                Children = { new("Look") { Children = { Shape("crate"), Lying("bear", -0.5f, 12), Lying("ball", 0.1f, 40), Lying("rings", 0.6f, -14) } } },
            },
            new("Sign")
            {
                Position = new(0, 1.3f, 0),
                Components = { new Animator(hopping) },
                Children = { new("Look") { Children = { Shape("arrow", 1.3f) } } },
            },
        },
    };

    /// <summary>In the box already.</summary>
    static SceneObject Lying(string kind, float x, float lean)
    {
        // Smaller than the toys in the field, which have 1.15. The caller spreads them by x and
        // leans them differently; height and depth are the same for all, and they hop along with
        // the crate because they share its "Look".
        var toy = Shape(kind, 0.66f);
        (toy.Position, toy.Turn) = (new(x, 0.35f, 0.2f), new(0, 0, lean));
        return toy;
    }

    /// <summary>
    /// Width serves for x and z alike, so a toy is squashed evenly all round: Size(1.05, 0.92)
    /// gives (1.05, 0.92, 1.05), wider as it gets lower.
    /// </summary>
    static Vector3 Size(float wide, float high) => new(wide, high, wide);
}
