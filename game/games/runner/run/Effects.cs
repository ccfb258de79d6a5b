/*
 * Builds the scene objects and particle clouds for a run's shield, magnet, coin sparkle, cheer,
 * puff and dust. Each call makes new objects, while the two motion clips and the bubble's material
 * are shared by all of them. Bubble, Magnet, Sparkle, Wow and ThiefPuff come back inactive, so the
 * caller attaches them once and switches them on when needed. Dust and ThiefPuff both start from
 * Cloud, and Dust then changes how its cloud moves and ends.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What flashes, puffs and sparkles in a run.</summary>
static class Effects
{
    /// <summary>
    /// Ends at the scale it began with, so the loop closes without a jump; halfway it is 5% wider
    /// and 3% lower.
    /// </summary>
    static readonly MotionClip breathing = new("Breathing")
    {
        Curves = { { Property.Scale, (0, new Vector3(1)), (0.5f, new Vector3(1.05f, 0.97f, 1.05f)), (1, new Vector3(1)) } },
    };

    static readonly Material air = new(new Color(0x9FD4FF).Fade(0.22f)) { Gloss = 1, Glow = 0.4f };

    static readonly MotionClip turning = new("Turning") { Curves = { { Property.Turn, Turns.Round(1.2f) } } };

    /// <summary>
    /// The clip sits on the parent, so ball and skin swell together.
    /// </summary>
    public static SceneObject Bubble() => new("Shield")
    {
        Active = false,
        Position = new(0, 0.42f, 0),
        Components = { new ClipPlayer(breathing) { Loops = true } },
        Children =
        {
            new("Inside") { Components = { new MeshVisual(Toy.Ball(2.6f, 24), air) { CastsShadow = false } } },
            new("Skin") { Position = new(0, 0, -0.2f), Components = { new Sprite("runner/bubble") { Size = new(3), DrawOrder = 5 } } },
        },
    };

    /// <summary>The point to which coins fly. It floats calmly over a baby that leans to all sides.</summary>
    public static SceneObject Magnet()
    {
        var magnet = ModelTree.Read("runner/pickups", "magnet");
        (magnet.Position, magnet.Scale) = (new(0, 0.6f, 0), new(0.8f));
        // The spin is on the inner model and RotationZero on the holder, so the two don't work on
        // the same object.
        magnet.Components.Add(new ClipPlayer(turning) { Loops = true });
        return new("Magnet") { Active = false, Position = new(0, 1.4f, 0.3f), Components = { new RotationZero() }, Children = { magnet } };
    }

    /// <summary>Lit by a coin.</summary>
    public static SceneObject Sparkle(Color color) => new("Sparkle")
    {
        Active = false,
        Position = new(0, 0.1f, 0.6f),
        Components =
        {
            new Particles("runner/spark")
            {
                // One burst of five fills Most exactly; a bigger burst needs a higher Most too.
                Loops = false, Bursts = [new(0, 5)], Most = 5, Source = Source.Ball, SourceSize = new(0.6f), Speed = (1.5f, 3), Drag = 2, Life = (0.3f, 0.45f),
                Size = (0.25f, 0.45f), Spin = (-240, 240), SizeOverLife = [0.4f, 1, 0], ColorOverLife = [Color.White], Colors = [color, Color.White],
            },
            new Deactivate(),
        },
    };

    /// <summary>A fountain of stars and a shout of joy.</summary>
    public static SceneObject Wow(string voice, Color color) => new("Wow")
    {
        Active = false,
        Components =
        {
            new Particles("runner/spark")
            {
                // The bursts add up to 26, below Most. The second comes after 0.1 seconds, before
                // the shortest life of 0.4 is over, so all 26 are alive together.
                Loops = false, Bursts = [new(0, 16), new(0.1f, 10)], Most = 30, Source = Source.Ball, SourceSize = new(0.8f), Speed = (4, 7), Drag = 2.4f,
                Life = (0.4f, 0.5f), Size = (0.4f, 0.9f), Spin = (-300, 300), SizeOverLife = [0.3f, 1, 1, 0],
                ColorOverLife = [Color.White], Colors = [color, Color.White, 0xFFE27A],
            },
            new PlayAudio { audioClip = new(voice) { Volume = 0.5f } },
            new Deactivate(),
        },
    };

    public static SceneObject ThiefPuff() => new("Puff")
    {
        Active = false,
        Components = { Cloud(18, 1), new PlayAudio { audioClip = new("voice/oh_no") { Volume = 0.5f } }, new Deactivate() },
    };

    /// <summary>A template; it removes itself.</summary>
    public static SceneObject Dust(string name, int bits, float size)
    {
        var cloud = Cloud(bits, size);
        (cloud.RemovesObject, cloud.InWorld) = (true, true);
        return new(name) { Components = { cloud } };
    }

    /// <summary>Denser than dust, and it goes along with its object.</summary>
    public static Particles Cloud(int bits, float size)
    {
        var cloud = Sprays.Dust(bits, 1.15f * size);
        (cloud.InWorld, cloud.DrawOrder) = (false, 0);
        // Stays nearly opaque through the middle step and only then fades to nothing, which makes
        // it look dense.
        cloud.ColorOverLife = [Color.White.Fade(0.9f), Color.White.Fade(0.8f), Color.White.Fade(0)];
        return cloud;
    }
}
