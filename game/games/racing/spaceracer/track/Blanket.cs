/*
 * Turns a BlockPlan into a scene object: Sew makes the coloured floor mesh, then toys and gift
 * points are hung below it at their planned places. A toy gets its models from Form, and its
 * colliders, random looks and motion from the fields of its ToyPlan. River pieces take a path of
 * their own through Water. The two materials are shared by the blocks that one Blanket makes.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Builds the blocks that the levels describe: a sewn blanket and the toys on it.</summary>
sealed class Blanket
{
    const string Models = "space/toys";

    /// <summary>From here on toys are shown by their rough forms.</summary>
    const float FarFrom = 110;

    const int Patches = 4; // along each side of a block
    const float PatchSize = (float)LevelXManager.kBlockSize / Patches;
    const float ToyHeight = 16, BobHeight = 1.2f;

    const string River = "river";
    const float PlaceSize = SpaceLevels.PlaceSize, RiverWidth = 13, WaterHeight = 0.08f;

    static readonly Color[] pillows = [Palette.Lilac, Palette.Rose, Palette.Mint, Palette.Peach, Palette.Sky];

    readonly Material cloth = new() { Texture = Texture.Repeating("space/cloth"), Gloss = 0 }, water = new() { Texture = Texture.Repeating("space/river") };

    public SceneObject Make(BlockPlan plan)
    {
        var block = new SceneObject(plan.Name)
        {
            Components = { new Block(), new MeshVisual(Sew(plan), cloth) { CastsShadow = false } },
        };
        // Block gathers the colliders and gift points below it in its Wake, so both have to hang
        // here before that.
        foreach (var (toy, at) in plan.Toys) block.Children.Add(Make(toy, at));
        foreach (var at in plan.Gifts) block.Children.Add(new("Gift") { Position = at, Components = { new PowerupSpawnPoint() } });
        return block;
    }

    SceneObject Make(ToyPlan plan, Vector3 at)
    {
        // A river returns early, so width, legs and motion in its plan have no effect.
        if (plan.Forms is [River]) return Water(at);
        var made = new SceneObject(plan.Forms[0]) { Position = at };
        foreach (var form in plan.Forms) made.Children.Add(Form(form));
        // With several forms all are made as children, and RandomObject is handed the whole list.
        if (plan.Forms.Length > 1) made.Components.Add(new RandomObject([.. made.Children]));
        // Only toys without a collider vary in size, from 0.7 to 1.3.
        if (plan.Width == 0) made.Components.Add(new RandomScaler { minScale = new(0.7f), maxScale = new(1.3f) });
        if (plan.Forms is ["pillow"]) made.Children[0].Components.Add(new RandomColor { Colors = pillows });
        // Width 0 gives no collider, legs 0 one in the middle, otherwise one at either side. Width
        // 3 with legs 5 puts capsules of radius 1.5 at x -5 and 5, which leaves a gap of 7 units.
        foreach (var x in plan.Width == 0 ? [] : plan.Legs == 0 ? [0f] : new[] { -plan.Legs, plan.Legs })
            made.Components.Add(new CapsuleCollider { Radius = plan.Width / 2, Height = ToyHeight, Offset = new(x, ToyHeight / 4, 0) });
        switch (plan.Motion)
        {
            case ToyMotion.Bobs: made.Components.Add(new SlideMotion { offset = new(0, BobHeight, 0) }); break;
            case ToyMotion.Slides: made.Components.Add(new SlideMotion { offset = new(plan.Way, 0, 0) }); break;
            case ToyMotion.Spins: made.Components.Add(new AutoRotate()); break;
        }
        return made;
    }

    /// <summary>A piece of a river that flows across.</summary>
    SceneObject Water(Vector3 at) => new(River)
    {
        Position = at with { Y = WaterHeight },
        Components =
        {
            new MeshVisual(Toy.Floor(PlaceSize, RiverWidth), water) { TextureScale = new(1 / PlaceSize, 1 / RiverWidth), TextureOffset = new(0, 0.5f) },
            new TextureScroll(new(0.4f, 0)),
        },
    };

    /// <summary>A thing of the model, with its rough form.</summary>
    SceneObject Form(string name)
    {
        var made = ModelTree.Read(Models, name);
        // The model needs a MeshVisual on its topmost object; the rough one may have it further
        // down, or lack it, and then Far is null.
        var look = made.Get<MeshVisual>();
        (look.Far, look.FarFrom) = (ModelTree.Read(Models + "_far", name).Find<MeshVisual>()?.Mesh, FarFrom);
        return made;
    }

    /// <summary>Squares of cloth; each block has its own order of colours.</summary>
    static Mesh Sew(BlockPlan plan)
    {
        var made = new MeshBuilder();
        // The sum of the letters' codes, so a name gives the same order in every run: "ab" is 97 +
        // 98 = 195, which shifts a quilt of four colours by 3.
        var shift = plan.Name.Sum(static letter => letter);
        for (var row = 0; row < Patches; row++)
            for (var column = 0; column < Patches; column++)
            {
                // Rows add 0, 2, 5 and 7, so with four colours they begin at 0, 2, 1 and 3 before
                // the shift. The quilt needs at least one colour, or the remainder divides by
                // zero.
                var color = plan.Quilt[(column + row * 2 + row / 2 + shift) % plan.Quilt.Length];
                // Patches start at -32, -16, 0 and 16, which centres the 64 units of the block on
                // its own origin.
                var at = new Vector3(column - Patches / 2, 0, row - Patches / 2) * PatchSize;
                // The triangles count on from this index, so the four corners must be added in a
                // row and in this order. Patches share no corners, which keeps their colours
                // apart.
                var first = Corner(at, 0, 0, color);
                Corner(at, 0, 1, color);
                Corner(at, 1, 1, color);
                Corner(at, 1, 0, color);
                made.Triangle(first, first + 1, first + 2);
                made.Triangle(first, first + 2, first + 3);
            }
        return made.Build();

        uint Corner(Vector3 at, int x, int z, Color color) => made.Corner(at + new Vector3(x, 0, z) * PatchSize, Vector3.UnitY, new(x, 1 - z), color);
    }
}
