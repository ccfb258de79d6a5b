/*
 * Paints into a single picture of 1080 by 1920 pixels that is never cleared, so strokes stay. In
 * each update the Brush chooses a point, as a fraction of the picture, and a colour, then Dab
 * writes one round spot into the pixels.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>A large texture that changes in every update: a brush follows a held finger or draws loops, and only its rectangle is uploaded.</summary>
sealed class PaperScene : Scene
{
    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Paper") { Components = { new Canvas(), new Image(Texture.Plain(Palette.Cream, 1080, 1920)), new Brush() } },
    ];

    sealed class Brush : Component
    {
        const int Radius = 28;

        protected override void Update()
        {
            var paper = Get<Image>().Picture!;
            // Input counts y from the bottom and the picture counts rows from the top, hence the 1
            // minus.
            var finger = new Vector2(Run.Input.MousePosition.X / Run.Screen.Width, 1 - Run.Input.MousePosition.Y / Run.Screen.Height);
            // Both coordinates stay between 0.1 and 0.9, so the loops keep off the edges.
            var loops = new Vector2(0.5f) + new Vector2(MathF.Sin(Time.Now * 2.1f), MathF.Sin(Time.Now * 0.9f)) * 0.4f;
            var color = Color.Mix(Palette.Pink, Palette.Blue, MathF.Sin(Time.Now) / 2 + 0.5f);
            var at = (Run.Input.Holding ? finger : loops) * new Vector2(paper.Width, paper.Height);
            Dab(paper, (int)at.X, (int)at.Y, color.Packed);
        }

        static void Dab(Texture paper, int middleX, int middleY, uint color)
        {
            // The rectangle only says what changes. The pixels returned are indexed over the whole
            // picture, by row times its full width.
            var pixels = paper.Update(middleX - Radius, middleY - Radius, 2 * Radius, 2 * Radius);
            // Clipped to the picture, as a spot may hang over its edge: with the middle at x = 10
            // the columns run from 0 to 37.
            for (var y = Math.Max(0, middleY - Radius); y < Math.Min(paper.Height, middleY + Radius); y++)
                for (var x = Math.Max(0, middleX - Radius); x < Math.Min(paper.Width, middleX + Radius); x++)
                    if (new Vector2(x - middleX, y - middleY).Length() < Radius) pixels[y * paper.Width + x] = color;
        }
    }
}
