/*
 * Builds what is thrown and what is left when it hits. Shot makes the flying food for one kind and
 * gives its FDGShot the tag of the animals that like it, together with the effect from Crumbs.
 * That effect always has crumbs, and also a splash, which SticksToOthers shows only while the
 * effect hangs on another object.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>What the baby throws.</summary>
static class Food
{
    /// <summary>
    /// The order is a contract: the index picks the animal that likes the food, the crumb colours
    /// and the button on the screen, and the name picks models and pictures.
    /// </summary>
    public static readonly string[] Kinds = ["carrot", "fish", "banana"];

    /// <summary>Colours of the crumbs.</summary>
    static readonly Color[][] crumbs = [[0xFF7A1A, 0xFFB070, Palette.Green], [0x3D93F5, 0xBFE0FF, 0x1F6FD6], [0xFFD23A, 0xFFF0B0, Palette.Yellow]];

    /// <summary>
    /// One full turn at even speed, so the loop shows no seam.
    /// </summary>
    static readonly MotionClip tumbling = new("Tumble") { Curves = { { Property.Turn, (0, Vector3.Zero), (0.5f, new Vector3(360, 0, 0), Ease.Linear) } } };

    /// <summary>
    /// Without gravity it keeps its height in flight. The tumbling clip is on the child, so it
    /// turns only the picture and not the body.
    /// </summary>
    public static SceneObject Shot(int kind) => new(Kinds[kind])
    {
        Layer = Layers.Food,
        Components =
        {
            new BallCollider { Radius = 0.3f, IsTrigger = true },
            new Body { GravityFactor = 0 },
            new FDGShot(Animals.Tag(kind)) { HitEffect = Crumbs(kind) },
        },
        Children = { new("Look") { Components = { new ClipPlayer(tumbling) { Loops = true } }, Children = { ModelTree.Read(Animals.Things, Kinds[kind]) } } },
    };

    /// <summary>Crumbs fly; on somebody who does not like it, a splash sticks for a while.</summary>
    static SceneObject Crumbs(int kind) => new("Crumbs")
    {
        Components = { new RemoveAfterTime(1.6f), new SticksToOthers() },
        Children =
        {
            new("Bits")
            {
                Components =
                {
                    new Particles
                    {
                        // Crumbs live 0.7 seconds at most, so they are gone before the whole
                        // effect is removed after 1.6; the splash stays for the rest.
                        Loops = false, InWorld = true, Most = 20, Bursts = [new(0, 14)], Life = (0.35f, 0.7f), Speed = (2, 4.5f), Drag = 1.5f,
                        Gravity = new(0, -7, 0), Size = (0.12f, 0.3f),
                        Colors = crumbs[kind], ColorOverLife = [Color.White, Color.White, Color.White.Fade(0)],
                    },
                },
            },
            new("Splash")
            {
                Active = false,
                Children =
                {
                    new("Form")
                    {
                        // With both ranges at zero only the turn about z is still drawn, from 0 to
                        // 360: splashes differ but stay flat against their holder.
                        Components = { new FDGRandomizeTransform { RotationRangeX = (0, 0), RotationRangeY = (0, 0), ScaleRange = (1, 1.3f) } },
                        Children = { ModelTree.Read(Animals.Things, $"splat_{Kinds[kind]}") },
                    },
                },
            },
        },
    };

    /// <summary>Shows the splash once the crumbs hang on something.</summary>
    sealed class SticksToOthers : Component
    {
        /// <summary>
        /// Checked in each update, because the effect may get its parent only after it was made.
        /// Without one the splash stays hidden.
        /// </summary>
        protected override void Update() => Object.Child("Splash").Active = Object.Parent != null;
    }
}
