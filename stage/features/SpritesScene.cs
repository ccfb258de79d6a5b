/*
 * Fills the view with many small sprites that share a few textures painted in code. Objects first
 * paints the textures with Flower, then yields the camera and the sprites one by one, each with a
 * random place, tint, heading and spin. From then on each sprite's own Drift moves and turns it
 * and sends it back at the edges.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>Ten thousand sprites of fifty pictures, moving, turning and tinted.</summary>
sealed class SpritesScene : Scene
{
    const int Count = 10_000, Pictures = 50, Side = 64;
    const float HalfWidth = 5, HalfHeight = 9;

    public override IEnumerable<SceneObject> Objects()
    {
        // The fixed seed gives the same scene at every start. All values come from this one
        // sequence, so an added or moved draw changes everything after it.
        var random = new Random(5);
        var pictures = Enumerable.Range(0, Pictures).Select(Flower).ToArray();
        yield return new("Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = HalfHeight, Background = Palette.Floor } } };
        for (var i = 0; i < Count; i++)
        {
            var way = random.NextSingle() * MathF.Tau;
            yield return new("Flower")
            {
                Position = new((random.NextSingle() * 2 - 1) * HalfWidth, (random.NextSingle() * 2 - 1) * HalfHeight, random.NextSingle() * 5),
                Components =
                {
                    new Sprite(pictures[i % Pictures]) { PixelsPerUnit = 180, Tint = Color.Mix(Color.White, Palette.Yellow, random.NextSingle()) },
                    new Drift { Speed = new(MathF.Cos(way) * 0.02f, MathF.Sin(way) * 0.02f, 0), Spin = random.NextSingle() * 4 - 2 },
                },
            };
        }
    }

    /// <summary>Petals around a middle; each picture has another colour, number of them or middle.</summary>
    static Texture Flower(int number)
    {
        Color[] colors = [Palette.Pink, Palette.Orange, Palette.Violet, Palette.Blue, Palette.Green];
        var pixels = new uint[Side * Side];
        for (var i = 0; i < pixels.Length; i++)
        {
            // The pixel's middle, scaled to run from -1 to 1 over the picture: column 0 gives 0.5
            // / 64 * 2 - 1 = -0.984.
            var point = (new Vector2(i % Side, i / Side) + new Vector2(0.5f)) / Side * 2 - Vector2.One;
            var (radius, angle) = (point.Length(), MathF.Atan2(point.Y, point.X));
            // Four to seven petals. Number 37 has 37 / 5 = 7, 7 % 4 = 3, so seven. A whole number
            // of waves meets itself without a seam where the angle jumps from pi to -pi.
            var edge = 0.72f + 0.22f * MathF.Cos(angle * (4 + number / colors.Length % 4));
            // The middle grows after every twenty pictures, 0.2, 0.28, 0.36, because colours and
            // petals repeat after 5 * 4 = 20.
            var color = radius < 0.2f + number / 20 * 0.08f ? Palette.Cream : colors[number % colors.Length];
            // One unit is 32 pixels, so opacity falls from 1 to 0 across a single pixel and the
            // rim looks smooth.
            pixels[i] = color.Fade(Math.Clamp((edge - radius) * Side / 2, 0, 1)).Packed;
        }
        return Texture.FromPixels(Side, Side, pixels, shares: true);
    }

    sealed class Drift : Component
    {
        /// <summary>
        /// Units for each update, not each second; Spin is likewise degrees for each update.
        /// </summary>
        public Vector3 Speed;
        public float Spin;
        float turn;

        protected override void Update()
        {
            var place = Object.Position + Speed;
            // The step that crosses the edge is still taken. The next one, turned round, brings
            // the sprite back by the same amount, so it doesn't flip again and stick there.
            if (MathF.Abs(place.X) > HalfWidth) Speed.X = -Speed.X;
            if (MathF.Abs(place.Y) > HalfHeight) Speed.Y = -Speed.Y;
            Object.Position = place;
            Object.Turn = new(0, 0, turn += Spin);
        }
    }
}
