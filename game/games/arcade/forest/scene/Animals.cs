/*
 * Builds the animals that come down the lanes, each as a tree of objects with its collider, body,
 * sound, hunger and effects. Small, Greedy and King only choose hat, size and hunger; Make
 * assembles the rest, and King adds a shake of the camera. Make also prepares what the animal
 * shows later: the hearts from Hearts and the farewell from Fed. A kind is an index into
 * ToyAnimal.Kinds, Food.Kinds and the cries here, so these lists must keep the same order.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>The hungry animals. Each kind has a size that is fed with one helping, a greedy one, and a king.</summary>
static class Animals
{
    public const string Things = "forest/things";

    static readonly string[] cries = ["effects/squeak_2", "effects/cat", "effects/forest_monkey"];

    const float AboveHead = 2.25f, AboveEars = 2.95f; // metres, where its wish is seen: over long ears, or a hat

    /// <summary>Tells the kinds apart. The food at the same place of <see cref="Food.Kinds"/> is theirs.</summary>
    public static string Tag(int kind) => $"Enemy{kind + 1}";

    /// <summary>
    /// Taken from ToyAnimal.Kinds, so a new kind there is also noticed by the last line behind the
    /// baby. The array is built anew on each read.
    /// </summary>
    public static string[] Tags => [.. ToyAnimal.Kinds.Select(static (_, kind) => Tag(kind))];

    public static SceneObject Small(int kind) => Make(kind, "", size: 1.1f, hunger: 5);

    public static SceneObject Greedy(int kind) => Make(kind, "party_hat", size: 1.32f, hunger: 10);

    public static SceneObject King(int kind)
    {
        // Hunger grows with the kind: 20, 30 and 40 for kinds 0, 1 and 2.
        var king = Make(kind, "crown", size: 1.62f, hunger: 20 + 10 * kind);
        king.Components.Add(new FDGShakeCamera(delay: AnimalMoves.Landing));
        return king;
    }

    /// <summary>
    /// The hat also tells the sizes apart: with an empty name the animal comes with a pop and,
    /// except for kind 0, wears its wish lower; with any hat it comes with the cry of its kind and
    /// the wish sits higher.
    /// </summary>
    static SceneObject Make(int kind, string hat, float size, float hunger)
    {
        // Kept in a variable because the same object is needed twice: as a child, to move along
        // with the animal, and as the effect that FDGEnemy controls.
        var hearts = Hearts();
        return new(ToyAnimal.Kinds[kind])
        {
            Tag = Tag(kind),
            Layer = Layers.Animals,
            Scale = new(size),
            Components =
            {
                new BallCollider { Radius = 0.62f, Offset = new(0, 0.85f, 0), IsTrigger = true },
                new Body { Motion = Motion.Kinematic },
                new ClipPlayer(),
                new PlaySound(hat == "" ? "effects/pop_3" : cries[kind]),
                new FDGEnemy(hunger) { DeathEffect = Fed(kind, hat), LowHealthEffect = hearts, TouchFunctions = [new(nameof(FDGPlayer.Die), "Player")] },
            },
            Children = { ToyAnimal.Make(kind, hat), Wish.Make(Food.Kinds[kind], kind == 0 || hat != "" ? AboveEars : AboveHead), hearts, RoundShadow.Make() },
        };
    }

    static SceneObject Hearts() => new("Hearts")
    {
        Active = false,
        Position = new(0, 2, 0),
        Components =
        {
            new Particles("ui/heart")
            {
                // At 7 a second and at most 1.1 seconds of life, about 8 hearts are there at once,
                // far below Most.
                InWorld = true, Rate = 7, Most = 24, Source = Source.Box, SourceSize = new(1.1f, 0.3f, 0.6f), Life = (0.7f, 1.1f),
                Speed = (0.7f, 1.4f), Size = (0.3f, 0.5f), SizeOverLife = [0.3f, 1, 0.6f],
            },
        },
    };

    /// <summary>It has had enough: leaps for joy and is gone, and stars and hearts drop round about.</summary>
    static SceneObject Fed(int kind, string hat)
    {
        var bits = new[] { "heart", "star", "heart", "star", "heart" };
        var fed = new SceneObject("Fed")
        {
            Components = { new FDGExplodeGibs(5), new RemoveAfterTime(1.9f) },
            Children =
            {
                new("Animal")
                {
                    Turn = new(0, 180, 0),
                    Components = { new ClipPlayer(AnimalMoves.Full), new RemoveAfterTime(AnimalMoves.Full.Length) },
                    Children = { ToyAnimal.Make(kind, hat) },
                },
            },
        };
        for (var i = 0; i < bits.Length; i++)
        {
            // Spreads the bits evenly on a ring, each 0.1 higher than the one before. Bit 1 stands
            // at 72 degrees: x = 0.35 * 0.95 = 0.33, y = 1.0, z = 0.35 * 0.31 = 0.11. Neighbours
            // are at least 0.41 apart, more than two radii of 0.16, so their colliders do not
            // start inside each other.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / bits.Length);
            fed.Children.Add(Bit(bits[i], new(0.35f * sin, 0.9f + 0.1f * i, 0.35f * cos)));
        }
        return fed;
    }

    /// <summary>
    /// The body is what FDGExplodeGibs looks for. Random turn and scale go to the child, so the
    /// collider keeps its radius whatever size the picture gets.
    /// </summary>
    static SceneObject Bit(string form, Vector3 place) => new("Bit")
    {
        Layer = Layers.Bits,
        Position = place,
        Components = { new BallCollider { Radius = 0.16f, Bounce = 0.7f }, new Body { Inertia = new(1), Drag = 0.1f } },
        Children =
        {
            new("Form") { Components = { new FDGRandomizeTransform { ScaleRange = (0.9f, 1.3f) } }, Children = { ModelTree.Read(Things, form) } },
        },
    };
}
