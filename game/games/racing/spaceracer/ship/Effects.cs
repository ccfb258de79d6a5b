/*
 * Builds the effects around the ship. Flash and Explosion return pools from which PlayerControl
 * takes an object at a pickup or a crash, then tints its rings or chooses its particles. Bubble
 * makes the soap bubble both for the explosion and for the shield in Ships.Player. The clips,
 * paint and state machine are static and shared by all copies.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>What bursts and shines about the ship.</summary>
static class Effects
{
    /// <summary>
    /// The two keys of Shown at 0.5 switch the ring off at once instead of fading it. PlayerControl
    /// takes the flash for 1 second, so the ring has finished well before its time is up.
    /// </summary>
    static readonly MotionClip widening = new("Widening")
    {
        Curves =
        {
            { Property.Scale, (0, new Vector3(0.5f)), (0.5f, new Vector3(2.6f), Ease.OutCubic) },
            { Property.Turn, (0, Vector3.Zero), (0.5f, new Vector3(0, 0, 200), Ease.OutCubic) },
            { Property.Shown, (0, 1), (0.5f, 1), (0.5f, 0) },
        },
    };

    /// <summary>Two rings that spin apart, in the colour of what was collected.</summary>
    public static Pool Flash() => new(new("Flash") { Children = { Ring(0), Ring(70) } }) { Stock = 2 };

    static readonly StateMachine floating = new() { States = { new(GuestBaby.Idle, "float") } };

    /// <summary>Clear in the middle, bright at the rim.</summary>
    static readonly Paint skin = new("""
        void paint(inout Surface s)
        {
            s.opacity *= 0.35 + 1.9 * pow(clamp(length(s.local.xy) / 2.6, 0.0, 1.0), 5.0);
            s.glow = 0.6;
        }
        """);

    /// <summary>
    /// Its last key at 2 seconds equals PlayerControl.ExplosionTime, so the flight fills the whole
    /// life of the effect; change the two together. The scale swells to 1.15 and settles at 1.
    /// </summary>
    static readonly MotionClip rising = new("Rising")
    {
        Curves =
        {
            { Property.Position, (0, Vector3.Zero), (0.35f, new Vector3(0, 2.2f, -0.5f), Ease.OutCubic), (2, new Vector3(0, 11, 5)) },
            { Property.Scale, (0, new Vector3(0.3f)), (0.25f, new Vector3(1.15f)), (0.4f, Vector3.One) },
        },
    };

    /// <summary>Stars or hearts, and the baby flies up in a soap bubble and laughs.</summary>
    public static Pool Explosion() => new(new("Explosion")
    {
        Components =
        {
            new PoofTextureSwitch(
                (Engine.Run.Current.Content.Get<Texture>("runner/spark"), [Palette.Yellow, Palette.Pink, Palette.Blue, Palette.Green, 0xFFFFFF]),
                (Engine.Run.Current.Content.Get<Texture>("ui/heart"), [Color.White])),
            new Particles
            {
                Loops = false, Length = 0.2f, Bursts = [new(0, 60)], Most = 60, Source = Source.Point,
                Speed = (6, 22), Life = (0.7f, 1.5f), Size = (0.7f, 2), Drag = 1.6f,
                Spin = (-200, 200), ColorOverLife = [Color.White, Color.White, Color.White.Fade(0)],
            },
        },
        Children =
        {
            new("Bubble")
            {
                // The clip moves this parent, so baby and bubble rise and grow as one.
                Components = { new ClipPlayer(rising), new AudioSource("voice/whee") { PlayOnStart = true, Volume = 0.75f } },
                Children = { Floating(), Bubble() },
            },
        },
    })
    { Stock = 1 };

    static SceneObject Floating()
    {
        // Position and turn set by Ships.Baby for the seat are replaced here, while its scale
        // stays.
        var baby = Ships.Baby(floating);
        (baby.Position, baby.Turn) = (new(0, -1.7f, 0), new(0, 8, 0));
        return baby;
    }

    /// <summary>Seen at its rim, and where light falls on it.</summary>
    public static SceneObject Bubble() => new("Skin")
    {
        Components = { new MeshVisual(Toy.Ball(5.2f), new Material(new Color(0xBFEFFF).Fade(0.4f)) { Gloss = 1, Paint = skin }) { CastsShadow = false } },
    };

    /// <summary>
    /// The clip writes the turn of the object it plays on, which would wipe out the given angle. So
    /// the hoop spins inside a parent that keeps it, and the two rings stay 70 degrees apart.
    /// </summary>
    static SceneObject Ring(float turn)
    {
        var ring = ModelTree.Read("space/things", "hoop");
        ring.Get<MeshVisual>().CastsShadow = false;
        ring.Components.Add(new ClipPlayer(widening));
        return new("Ring") { Turn = new(0, turn, 0), Children = { ring } };
    }
}
