/*
 * Makes a copy of a particle template on the first update, moves it along with its own object each
 * frame, and removes it when switched off. Aura builds the inactive child that carries this
 * component and a pulsing star, so activating that child starts the cycle.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Keeps a glitter at its object's place: on the star of a box that counts as the same as all others for now.</summary>
public sealed class identicalManager : Component
{
    /// <summary>
    /// The first and last sizes are equal, so the loop has no jump.
    /// </summary>
    static readonly MotionClip breathes = new("Breathes")
    {
        Curves = { { Property.Scale, (0, new Vector3(0.85f)), (0.45f, new Vector3(1.2f)), (0.9f, new Vector3(0.85f)) } },
    };

    SceneObject? identical;

    public required SceneObject identicalParticle;

    bool particleInstantiated => identical != null;

    /// <summary>The child of a box that waits, hidden, for Identical.</summary>
    public static SceneObject Aura() => new("MagicAura")
    {
        Active = false,
        Position = new(0, 0, -0.75f),
        Components = { new identicalManager { identicalParticle = Glitter() } },
        Children =
        {
            new("Star")
            {
                Position = new(0.26f, 0.29f, 0),
                Components = { new Sprite("ui/star") { Size = new(0.42f), DrawOrder = 2 }, new ClipPlayer(breathes) { Loops = true } },
            },
        },
    };

    /// <summary>
    /// Calling this while a copy exists would drop the only reference to the old one, hence the
    /// check in Update. The rotation is taken just once, here.
    /// </summary>
    public void InstantiateThisParticle() => identical = identicalParticle.Copy(Object.WorldPosition, Object.WorldRotation);

    protected override void Update()
    {
        if (!particleInstantiated) InstantiateThisParticle();
        identical!.Position = Object.WorldPosition;
    }

    protected override void SwitchedOff()
    {
        if (particleInstantiated) identical!.Remove();
        // Makes particleInstantiated false again, so that the next time it is switched on it gets
        // a new copy instead of moving a removed one.
        identical = null;
    }

    static SceneObject Glitter() => new("Glitter")
    {
        Components =
        {
            new Particles("tapgame/spark")
            {
                Rate = 3, Source = Source.Box, SourceSize = new(0.9f, 0.9f, 0.1f), Life = (0.4f, 0.8f),
                Speed = 0.2f, Size = (0.16f, 0.32f), Spin = (-200, 200),
                SizeOverLife = [0, 1, 0], ColorOverLife = [Color.White], Colors = [0xFFF6A0, Color.White, Palette.Rose], DrawOrder = 3, Most = 6,
            },
        },
    };
}
