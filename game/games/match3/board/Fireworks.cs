using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Match3;

/// <summary>The lights, bangs and rockets that the shows on one board are made of. Lengths are world units; all goes with the board.</summary>
sealed class Fireworks(Pictures pictures, SceneObject board)
{
    public static readonly Color Gold = Palette.Yellow;

    const float BeamLength = 17, RocketRange = 9;
    const float BangTime = 0.42f, ChargeTime = 0.45f, CometTime = 0.16f, TrailTime = 0.3f;

    /// <summary>How bright all of it is, 0 to 1: blasts that follow each other quickly are faint, for the eyes' sake.</summary>
    public float Brightness { get; set; } = 1;

    /// <summary>A wave that runs outwards.</summary>
    public void Ring(Vector2 at, Color color, float width) => Light("ring", at, color, new(0.5f), new(width), 0.45f);

    public void Rainbow(Vector2 at, float width) => Light("halo", at, Color.White, new(0.8f), new(width), 0.65f);

    public void Flash(Vector2 at, Color color, float width)
    {
        Light("glow", at, color, new(width * 0.5f), new(width * 1.1f), 0.4f);
        Light("glow", at, Color.White, new(width * 0.6f), new(width * 0.5f), 0.3f);
    }

    /// <summary>A jagged star as in a comic, which swells and is gone.</summary>
    public void Bang(Vector2 at, float width)
    {
        var bang = Place(pictures["bang"], at, Color.White, new(width * 0.3f), Layers.Bangs);
        bang.TurnBy(new(0, 0, 40), BangTime, Ease.Linear);
        bang.Over(BangTime, done => bang.Scale = new(width * Ease.OutBack.At(Math.Min(1, 0.1f + done * 3)) * (1 - Ease.InQuart.At(done))));
        bang.Remove(BangTime);
    }

    /// <summary>Light gathers in a point, as if it drew breath.</summary>
    public void Charge(Vector2 at, Color color, float width, int layer)
    {
        Light("ring", at, color, new(width), new(0.4f), ChargeTime * 0.7f);
        var rays = Place(pictures.Rays, at, color, new(0.5f), layer);
        rays.ScaleTo(width, ChargeTime, Ease.OutCubic);
        rays.TurnBy(new(0, 0, -100), ChargeTime, Ease.InQuad);
        rays.FadeOut(ChargeTime, Ease.InQuint);
        rays.Remove(ChargeTime);
    }

    /// <summary>A beam right across the board, and a rocket towards each of its ends.</summary>
    /// <param name="speed">Along a row or a column; slanting rockets are faster, and so pass their cells at the same time.</param>
    public void Rockets(Vector2 at, Color color, float degrees, float size, float speed)
    {
        var seconds = RocketRange / speed;
        Light("beam", at, color, new(1, size * 0.8f), new(BeamLength, size * 0.5f), seconds).Turn = new(0, 0, degrees);
        Light("beam", at, Color.White, new(1, size * 0.4f), new(BeamLength, size * 0.15f), seconds).Turn = new(0, 0, degrees);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        var way = new Vector3(cos, sin, 0) / Math.Max(Math.Abs(cos), Math.Abs(sin)) * RocketRange;
        for (var back = 0; back <= 1; back++, way = -way)
        {
            var rocket = Place(pictures["rocket"], at, Color.White, new(size * 1.2f), Layers.Bangs);
            rocket.Turn = new(0, 0, degrees + 180 * back);
            rocket.MoveBy(way, seconds, Ease.Linear);
            rocket.FadeOut(seconds, Ease.InExpo);
            rocket.Remove(seconds);
        }
    }

    /// <summary>A shooting star in a bow.</summary>
    public void Comet(Vector2 from, Vector2 to)
    {
        var comet = Place(pictures.Star, from, Color.White, new(0.6f), Layers.Bangs);
        comet.Add(new Trail { Life = TrailTime, Width = 0.5f, Color = Color.White, EndColor = Gold, DrawOrder = Layers.Lights });
        comet.Over(CometTime, done => comet.Position = new(Vector2.Lerp(from, to, done) + new Vector2(0, MathF.Sin(done * MathF.PI)), 0));
        comet.FadeOut(CometTime + TrailTime / 2, Ease.InQuart);
        comet.Remove(CometTime + TrailTime);
    }

    public void Quake(float reach)
    {
        board.StopTweens();
        board.Position = Vector3.Zero;
        board.Shake(reach, 0.35f);
    }

    /// <summary>A picture that changes its size quickly and fades.</summary>
    SceneObject Light(string picture, Vector2 at, Color color, Vector2 from, Vector2 to, float seconds)
    {
        var light = Place(pictures[picture], at, color, from, Layers.Lights + (color == Color.White ? 1 : 0));
        light.ScaleTo(new Vector3(to, 1), seconds, Ease.OutCubic);
        light.FadeOut(seconds, Ease.InQuad);
        light.Remove(seconds);
        return light;
    }

    SceneObject Place(Texture picture, Vector2 at, Color color, Vector2 size, int layer)
    {
        SceneObject item = new("Firework")
        {
            Position = new(at, 0),
            Scale = new(size, 1),
            Components = { new Sprite(picture) { Size = Vector2.One, Tint = color.Fade(color.A * Brightness), DrawOrder = layer } },
        };
        Run.Current.Scenes.Place(item, board);
        return item;
    }
}
