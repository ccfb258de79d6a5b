/*
 * Turns the vessel's model into scene objects: the visible shape, a floor, two mirrored walls of
 * box colliders with a lamp on each rim, and, made apart from these, a figure that flies past
 * behind. The constructor reads the wall's outline once, and the sizes, the room check and the
 * colliders all derive from it. The outline's points are already scaled and count from the
 * vessel's own middle, so Holds, which takes scene places, subtracts Middle first.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.TapGame;

/// <summary>What holds the pieces, and what goes on around it. Its model tells the right half of its inner wall: nodes "wall 0", "wall 1"...</summary>
public sealed class Vessel
{
    /// <summary>Where its middle stands, and how high one of full size is inside.</summary>
    public const float Middle = 0.36f, Rim = 7.5f;

    const float Thick = 0.34f, Deep = 4, WallFriction = 0.05f;
    const float PasserSpeed = 0.9f, PasserSize = 1.5f, Behind = 3;

    /// <summary>
    /// Both curves end on the value they began with, so the sway repeats without a jump.
    /// </summary>
    static readonly MotionClip action_03 = new("action_03")
    {
        Curves = { { Property.Spin, (0, -7), (0.9f, 7), (1.8f, -7), (2.5f, -7) }, { Property.Y, (0, 0), (0.6f, 0.12f), (1.6f, -0.1f), (2.5f, 0) } },
    };

    /// <summary>
    /// Moves the child named "Shine" that Lamp makes, so the two names must agree. At 1.6 seconds
    /// it ends before the next two-second beat of AnimationLoopManagement, which plays it again
    /// only once it has stopped.
    /// </summary>
    static readonly MotionClip shines = new("Shines")
    {
        Curves = { { Property.Scale.On("Shine"), (0, new Vector3(0.7f)), (0.4f, new Vector3(1.3f)), (1.6f, new Vector3(0.7f)) } },
    };

    readonly SkinArt art;
    readonly float size;
    readonly SceneObject model;
    /// <summary>
    /// Right half of the inner outline, from bottom to top: X is the distance from the middle, Y
    /// the height. It has at least two points, which Height and the segment loops rely on.
    /// </summary>
    readonly Vector2[] wall;

    /// <param name="size">How large its model is shown.</param>
    public Vessel(SkinArt art, float size)
    {
        (this.art, this.size) = (art, size);
        model = ModelTree.Read(art.Vessel);
        // Sorted by height and not by name, as "wall 10" would come before "wall 2".
        var points = model.Children.Where(static node => node.Name.StartsWith("wall ")).OrderBy(static node => node.Position.Y);
        wall = [.. points.Select(node => size * new Vector2(MathF.Abs(node.Position.X), node.Position.Y))];
        if (wall.Length < 2) wall = [new(3.2f, 0), new(3.2f, size * Rim)]; // a broken model still holds pieces
    }

    /// <summary>How high it is inside.</summary>
    public float Height => wall[^1].Y;

    /// <summary>Its inner width at the rim.</summary>
    public float Opening => 2 * wall[^1].X;

    /// <summary>With its walls, where it is widest.</summary>
    public float Width => 2 * (wall.Max(static point => point.X) + Thick);

    /// <summary>Whether a piece has its place between the walls; they may push it a little.</summary>
    public bool Holds(Vector3 place)
    {
        const float push = 0.3f;
        // The upper end of the segment at this height. Below the first point the search gives 0,
        // which Max lifts to 1 so that i - 1 exists; above the rim it gives -1, and the next line
        // picks the last segment instead.
        var i = Math.Max(1, Array.FindIndex(wall, point => point.Y >= place.Y));
        if (place.Y >= Height) i = wall.Length - 1;
        // Between points (3, 0) and (4, 2), a place at height 1 gives 0.5, so the wall stands 3.5
        // from the middle. The clamp keeps the end widths for places below or above the outline.
        var part = Math.Clamp((place.Y - wall[i - 1].Y) / (wall[i].Y - wall[i - 1].Y), 0, 1);
        return MathF.Abs(place.X - Middle) + Piece.Width / 2 <= float.Lerp(wall[i - 1].X, wall[i].X, part) + push;
    }

    /// <summary>
    /// The floor's box is 1 high and centred at -0.5, so its upper face lies at height 0; it
    /// reaches out under the thickness of both walls.
    /// </summary>
    public SceneObject Make() => new("Vessel")
    {
        Position = new(Middle, 0, 0),
        Children =
        {
            Shown("vessel", "Look", size),
            new("Shadow")
            {
                Position = new(0.2f, -1.0f, 1.2f),
                Components = { new Sprite("tapgame/light") { Size = new(Width + 1, 1.4f), Tint = Palette.Ink.Fade(0.4f) } },
            },
            new("Bottom") { Position = new(0, -0.5f, 0), Components = { new BoxCollider { Size = new(2 * (wall[0].X + Thick), 1, Deep), Friction = 0.3f } } },
            Side(-1),
            Side(1),
        },
    };

    /// <summary>Flies past behind the vessel again and again; in a wide picture it has to climb over it.</summary>
    public SceneObject Passer(bool wide)
    {
        // A wide picture shows the sides too, so the flight starts low and rises over the rim;
        // otherwise it stays above the rim all the way.
        var (reach, low, high) = wide ? (11.5f, 3.3f, Height + 0.5f) : (6.2f, Height + 0.9f, Height + 1.1f);
        // Wide: 23 units at 0.9 a second, about 25.6 seconds.
        var seconds = 2 * reach / PasserSpeed;
        // X runs evenly, so from 0.35 to 0.65 of the time the figure is within 0.3 of its reach
        // from the middle, 3.45 units when wide. It holds its full height just there.
        var flight = new MotionClip("Flight")
        {
            Curves =
            {
                { Property.X, (0, Middle - reach), (seconds, Middle + reach, Ease.Linear) },
                {
                    Property.Y,
                    (0, low),
                    (0.2f * seconds, low + 0.6f),
                    (0.35f * seconds, high),
                    (0.65f * seconds, high),
                    (0.8f * seconds, low + 0.6f),
                    (seconds, low)
                },
            },
        };
        // This player doesn't start by itself: animObject finds the figure by this name and starts
        // it on its beat.
        var figure = Shown("passer", animObject.Figure);
        figure.Components.Add(new ClipPlayer(action_03) { PlaysAtOnce = false });
        return new("Passer")
        {
            Position = new(Middle - reach, low, Behind),
            Scale = new(PasserSize),
            Components = { new ClipPlayer(flight) { Loops = true }, new AudioSource(art.Sound("passer_loop")) { Volume = 0.2f }, new animObject() },
            Children = { figure },
        };
    }

    SceneObject Shown(string node, string name, float size = 1)
    {
        // A node missing from the model leaves a visual without mesh or materials instead of an
        // exception here.
        var form = model.FindChild(node)?.Find<MeshVisual>();
        return new(name) { Scale = new(size), Components = { new MeshVisual { Mesh = form?.Mesh, Materials = form?.Materials ?? [], CastsShadow = false } } };
    }

    IEnumerable<SceneObject> Side(int side)
    {
        for (var i = 1; i < wall.Length; i++)
        {
            // The wall ends below its round top.
            var (from, to) = (wall[i - 1], i == wall.Length - 1 ? wall[i] - new Vector2(0, Thick / 2) : wall[i]);
            var way = Vector2.Normalize(to - from);
            // For a segment going up, (way.Y, -way.X) points outwards. Moving the box by half its
            // thickness that way puts its inner face on the outline, so the inner width stays as
            // the model tells it.
            var middle = (from + to) / 2 + new Vector2(way.Y, -way.X) * Thick / 2;
            yield return new("Wall")
            {
                Position = new(side * middle.X, middle.Y, 0),
                Turn = new(0, 0, -side * float.RadiansToDegrees(MathF.Atan2(way.X, way.Y))),
                Components = { new BoxCollider { Size = new(Thick, Vector2.Distance(from, to), Deep), Friction = WallFriction } },
            };
        }
        // The ball's centre lies half a thickness below the rim, where the last box ends, so its
        // top reaches Height exactly.
        yield return Lamp(new(side * (wall[^1].X + Thick / 2), Height - Thick / 2, 0));
    }

    /// <summary>The round top of a wall: it shines and puffs in a steady beat.</summary>
    SceneObject Lamp(Vector3 at) => new("Lamp")
    {
        Position = at,
        Components =
        {
            new BallCollider { Radius = Thick / 2, Friction = WallFriction },
            new Particles(art.Bits)
            {
                PlaysAtOnce = false, Length = 3, Bursts = [new(0.15f, 3)], Most = 8, Source = Source.Cone,
                Opening = 28, Speed = (0.5f, 1.1f), Life = (1, 1.7f),
                Size = (0.14f, 0.28f), SizeOverLife = [0, 1, 1, 0], Turn = (-20, 20), Colors = [art.Lamps, Color.White], ColorOverLife = [Color.White],
            },
            new ClipPlayer(shines) { PlaysAtOnce = false },
            new PointLight { Color = art.Lamps, Strength = 0.25f },
            new AnimationLoopManagement { LightOn = true, ParticleSystemOff = false, LightMin = 2.4f, LightMax = 3 },
        },
        Children =
        {
            new("Shine") { Position = new(0, 0.05f, 0.3f), Components = { new Sprite("tapgame/light") { Size = new(1.2f), Tint = art.Lamps.Fade(0.6f) } } },
        },
    };
}
