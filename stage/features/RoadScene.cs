/*
 * Gives the impression of a drive while the camera stands still. The ground's texture scrolls, the
 * trees move towards the camera, and Winding bends the view. The Planter takes trees from the pool
 * far ahead, Passing carries them back, and they are returned behind or after a set time. Shared
 * constants keep ground and trees at one pace.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>
/// A bent world: a straight road winds out of sight. Its texture scrolls, and the trees go back to their pool when no camera sees them any
/// more.
/// </summary>
sealed class RoadScene : Scene
{
    const float Length = 140, Speed = 14, Tile = 7;
    /// <summary>
    /// Cuts the ground into strips of 140 / 70 = 2 units, so that it has enough corners to follow
    /// the bend.
    /// </summary>
    const int Strips = 70;

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera") { Position = new(0, 4, -8), Turn = new(9, 0, 0), Components = { new Camera { Background = 0xD4F0F7, Sky = 0x7FC0DC }, new Winding() } },
        new("Light") { Components = { new SceneLight { ShadowReach = 50, FogStart = 70, FogEnd = Length } } },
        Ground("Meadow", 400, -0.05f, new(0x8FD16A)),
        Ground("Road", Tile, 0, new() { Texture = Dashes() }),
        new("Baby") { Position = new(0, 0, 4), Scale = new(0.7f), Components = { new Model("baby") { Wears = ["Baby", "Hair", "Clothes0"] } } },
        new("Trees") { Components = { new Pool(Tree()) { Stock = 50 }, new Planter() } },
    ];

    /// <summary>
    /// The centre at z = 62 lets the ground run from -8, below the camera, to 132. The meadow is
    /// passed a slightly lower height than the road, so that the two do not flicker into each
    /// other.
    /// </summary>
    static SceneObject Ground(string name, float width, float height, Material material) => new(name)
    {
        Position = new(0, height, Length / 2 - 8),
        Components =
        {
            new MeshVisual(Toy.Floor(width, Length, Tile, Strips), material) { TextureOffset = new(0.5f, 0) },
            new TextureScroll(new(0, -Speed / Tile)),
        },
    };

    static SceneObject Tree()
    {
        var tree = new SceneObject("Tree")
        {
            Children =
            {
                new("Trunk") { Position = new(0, 0.8f, 0), Components = { new MeshVisual(Toy.Cylinder(0.5f, 1.6f), new Material(0xA9713F)) } },
                new("Crown") { Position = new(0, 2.5f, 0), Components = { new MeshVisual(Toy.Ball(2.4f, 16), new Material(Palette.Green)) } },
            },
        };
        tree.Add(new Passing());
        tree.Add(new ViewWatcher { Vanished = () => ReturnBehind(tree) });
        return tree;
    }

    /// <summary>A tree far ahead may only have swung out of the picture.</summary>
    static void ReturnBehind(SceneObject tree)
    {
        // The limit is 35: a tree that vanishes at z = 60 is kept, as the bend may bring it back,
        // while one at -10 is returned.
        if (tree.Position.Z < Length / 4) Pool.Return(tree);
    }

    static Texture Dashes()
    {
        const int side = 64;
        var pixels = new uint[side * side];
        for (var i = 0; i < pixels.Length; i++)
        {
            // The distance from the middle runs from 0.5 to 31.5, equal on both sides because of
            // the added half.
            var (across, along) = (Math.Abs(i % side - side / 2 + 0.5f), i / side);
            // Gives three pixels of line at each edge and two in the middle. The middle line fills
            // only half the rows, so dash and gap are 3.5 units each on a tile of 7.
            var isLine = across > 29 || (across < 1.5f && along < side / 2);
            pixels[i] = new Color(isLine ? 0xFFF6E3u : 0x8C93A8u).Packed;
        }
        return Texture.FromPixels(side, side, pixels, repeats: true);
    }

    sealed class Winding : Component
    {
        /// <summary>
        /// Only the sideways part swings, between -30 and 30, about once in 16 seconds; the
        /// downward part stays at -5.
        /// </summary>
        protected override void Update() => Get<Camera>().Bend = new(new(30 * MathF.Sin(Time.Now * 0.4f), -5), Distance: 80, Start: 10);
    }

    sealed class Passing : Component
    {
        protected override void Update() => Object.Position -= Vector3.UnitZ * Speed * Time.Delta;
    }

    sealed class Planter : Component
    {
        const float Gap = 3.5f, Verge = 5.5f, Furthest = Length - 12;

        /// <summary>
        /// The z at which the next tree is due. It moves with the world, so gaps stay even at any
        /// frame rate.
        /// </summary>
        float next;
        int side = 1;

        protected override void Update()
        {
            // Starting from 0, the first update plants the whole road, about 37 trees; later ones
            // add a tree whenever 3.5 units have passed. The sides alternate. The time of 140 / 14
            // = 10 seconds takes a tree from 128 to -12, behind the camera.
            for (next -= Speed * Time.Delta; next < Furthest; next += Gap, side = -side)
                Get<Pool>().Take(new(side * Verge, 0, next), seconds: Length / Speed);
        }
    }
}
