/*
 * Builds the hero's shot as one inactive object that begins at the given point and runs along x,
 * so that switching it on brings light, bubbles, sound and collision together. One length goes to
 * the collision, the sprite and the box of the particles, which keeps what is seen as long as what
 * hits.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>What the hero shoots: a rainbow with soap bubbles in it.</summary>
static class Beam
{
    const float Thickness = 0.5f;

    /// <param name="from">Where it leaves the hero.</param>
    /// <param name="puff">What is left of cars.</param>
    public static SceneObject Make(float length, Vector3 from, Pool? puff = null) => new("Beam")
    {
        Active = false,
        Position = from,
        Components =
        {
            new LaserCollision(length, Thickness) { Puff = puff },
            new AudioSource("effects/endless_beam_loop") { Loop = true, PlayOnStart = true, Volume = 0.6f },
        },
        Children =
        {
            new("Light")
            {
                // Half the length sets the middle, so that the light begins at the hero: a beam of
                // 4.6 has its centre at 2.3 and reaches from 0 to 4.6.
                Position = new(length / 2, 0, 0),
                Components = { new Sprite("endless/beam") { Size = new(length, Thickness * 1.5f), DrawOrder = 8 } },
            },
            new("Bubbles")
            {
                Position = new(length / 2, 0, -0.1f),
                Components =
                {
                    new Particles("ui/star")
                    {
                        Rate = 40, Most = 40, Source = Source.Box, SourceSize = new(length, 0.3f, 0.1f),
                        Life = (0.2f, 0.5f), Speed = (0.2f, 0.8f), Size = (0.12f, 0.3f),
                        SizeOverLife = [0.3f, 1, 0],
                        ColorOverLife = [Color.White], DrawOrder = 9,
                    },
                },
            },
        },
    };
}
