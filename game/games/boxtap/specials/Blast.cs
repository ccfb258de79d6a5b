/*
 * Makes the short-lived effects of the box game, such as bangs, twinkles, rays and camera shakes,
 * and finds what lies around a blast. Show, Puff, Ray and Twinkle take world positions, pass them
 * through TapScene.InFrontOf and place fresh objects in the current scene; these objects remove
 * themselves, so callers have nothing to keep. Shine and Sparks differ: they return bare emitters
 * that the caller hangs on an object of its own.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>A cartoon bang: a flash, a ring of puffs and stars, and the picture shakes.</summary>
public static class Blast
{
    const float PuffTime = 0.35f;

    /// <summary>
    /// The size scales the flash, the puffs and the speed of all that flies, but the stars
    /// themselves stay between 0.3 and 0.6. Without a colour the puffs are orange; the flash is
    /// cream in any case.
    /// </summary>
    public static void Show(Vector3 at, float size = 1, Color? color = null)
    {
        var main = color ?? Palette.Orange;
        Place(at, Light(4.4f * size, Palette.Cream, 0.22f));
        Place(at, new Particles // a ring of puffs
        {
            Loops = false, Bursts = [new(0, 30)], Most = 40, Life = (0.4f, 0.85f),
            Speed = (2.5f * size, 6 * size), Size = (0.55f * size, 1.25f * size), Drag = 4,
            Colors = [main, Color.Mix(main, Palette.Yellow, 0.6f), 0xFFE9B0, Palette.Cream], SizeOverLife = [0.4f, 1, 0.9f, 0],
            DrawOrder = 4, RemovesObject = true,
        });
        Place(at, new Particles("ui/star")
        {
            Loops = false, Bursts = [new(0, 10)], Most = 20, Life = (0.6f, 1.1f), Speed = (3 * size, 7 * size),
            Size = (0.3f, 0.6f), Spin = (-300, 300), Gravity = new(0, -7, 0),
            SizeOverLife = [0.5f, 1, 0.8f, 0], ColorOverLife = [Color.White], DrawOrder = 5, RemovesObject = true,
        });
    }

    /// <summary>Stars that go on twinkling on a treasure.</summary>
    public static Particles Shine() => new("ui/star")
    {
        Rate = 7, Source = Source.Box, SourceSize = new(1.1f, 1.1f, 0.1f), Life = (0.5f, 0.9f),
        Speed = 0.3f, Size = (0.2f, 0.42f), Spin = (-160, 160), Most = 12,
        SizeOverLife = [0, 1, 0], ColorOverLife = [Color.White], DrawOrder = 3,
    };

    /// <summary>Of a burning fuse.</summary>
    public static Particles Sparks() => new("ui/star")
    {
        Rate = 10, InWorld = true, Life = (0.2f, 0.45f), Speed = (0.5f, 1.3f), Size = (0.1f, 0.22f), Spin = (-300, 300), Gravity = new(0, -2, 0), Most = 8,
        Colors = [0xFFB020, 0xFFF2B0], SizeOverLife = [1, 0], ColorOverLife = [Color.White], DrawOrder = 3,
    };

    /// <summary>
    /// A single particle that stands still and grows from 0.4 of its size to the whole of it; then
    /// its object goes too.
    /// </summary>
    static Particles Light(float size, Color color, float seconds) => new()
    {
        Loops = false, Bursts = [new(0, 1)], Most = 1, Life = seconds, Speed = 0, Size = size, Colors = [color],
        SizeOverLife = [0.4f, 0.9f, 1], DrawOrder = 3, Glows = true, RemovesObject = true,
    };

    /// <summary>A small bang that is soon over.</summary>
    public static void Puff(Vector3 at, Color color)
    {
        var puffs = new Particles
        {
            Loops = false, Bursts = [new(0, 16)], Most = 16, Life = PuffTime, Speed = (1.5f, 4), Size = (0.4f, 0.8f), Drag = 4, Colors = [color, Palette.Cream],
            SizeOverLife = [0.4f, 1, 0], DrawOrder = 4,
        };
        // All 16 puffs start at once and live as long as this timer runs, so the object goes just
        // when they have shrunk away.
        var end = new AutoDestruct { timeBeforeDestruct = PuffTime };
        Run.Current.Scenes.Place(new("Puff") { Position = TapScene.InFrontOf(at), Components = { puffs, end } });
    }

    /// <summary>What lies around a thing in the container.</summary>
    /// <param name="reach">Squared distance of the centres.</param>
    public static SceneObject[] Around(SceneObject middle, float reach) =>
    [
        .. middle.Parent!.Children.Where(child =>
        {
            // Depth is left out, so only the distance across the picture counts. The lower limit
            // drops the middle itself, and anything within 0.01 of its centre. Since the reach is
            // squared, 0.4 catches centres up to about 0.63 away. The result is an array of its
            // own, so startBomb can burst what it gets while going through it.
            var way = child.WorldPosition - middle.WorldPosition;
            var distance = way.X * way.X + way.Y * way.Y;
            return child.Active && distance > 0.0001f && distance < reach;
        }),
    ];

    /// <summary>How often the picture's height goes into its width: a factor on the reach of blasts.</summary>
    public static int Proportion => Run.Current.Screen.Width / Run.Current.Screen.Height;

    /// <summary>The whole picture feels it.</summary>
    public static void Shake(float strength)
    {
        // Without a main camera nothing shakes.
        if (Camera.Main is { } eye) eye.Object.Shake(0.16f * strength, 0.35f);
    }

    /// <summary>A short beam of light between two things.</summary>
    public static void Ray(Vector3 start, Vector3 end, Color color)
    {
        var line = new Line
        {
            Points = { TapScene.InFrontOf(start), TapScene.InFrontOf(end) },
            Width = 0.14f,
            Color = Color.White,
            EndColor = color,
            DrawOrder = 4,
        };
        var ray = new SceneObject("Ray") { Components = { line } };
        Run.Current.Scenes.Place(ray);
        // The beam thins to nothing in the same 0.3 seconds after which its object is removed;
        // change both times together.
        ray.Over(0.3f, t => line.Width = 0.14f * (1 - t));
        ray.Remove(0.3f);
    }

    /// <summary>Small stars that say "here".</summary>
    public static void Twinkle(Vector3 at, Color color, int count = 8) => Place(at, new Particles("ui/star")
    {
        Loops = false, Bursts = [new(0, count)], Most = 30, Life = (0.4f, 0.8f), Speed = (1, 2.6f),
        Size = (0.18f, 0.36f), Spin = (-200, 200), Colors = [color, Color.White],
        SizeOverLife = [0, 1, 0], ColorOverLife = [Color.White], DrawOrder = 5, RemovesObject = true,
    });

    /// <summary>
    /// Nothing here cleans up: the particles handed in must have RemovesObject set, or their object
    /// would stay in the scene.
    /// </summary>
    static void Place(Vector3 at, Particles particles) =>
        Run.Current.Scenes.Place(new("Sparkle") { Position = TapScene.InFrontOf(at), Components = { particles } });
}
