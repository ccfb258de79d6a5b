using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Hub.Painting;

/// <summary>Blots that fly from where the bucket was tipped. They lie over the paper and leave nothing on it.</summary>
public sealed class Splashes : Element
{
    const int Most = 6, Blots = 11;
    const float Lasts = 0.6f; // seconds
    const float Reach = 190, Fall = 70, Size = 74; // pixels of the paper

    readonly Texture blot = Run.Content.Get<Texture>("painting/splash");
    readonly (Vector2 From, Color Color, float Ends)[] splashes = new (Vector2, Color, float)[Most];
    int next;

    public void Throw(Vector2 from, Color color)
    {
        splashes[next] = (from, color, Run.Interface.Now + Lasts);
        next = (next + 1) % Most;
    }

    protected override void Draw(SpriteBatch batch)
    {
        foreach (var (from, color, ends) in splashes)
        {
            var flown = 1 - (ends - Run.Interface.Now) / Lasts;
            if (flown >= 1) continue;
            for (var i = 0; i < Blots; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / Blots + ends);
                var own = 0.5f + 0.5f * (i * 0.618f % 1);
                var at = from + new Vector2(cos, sin) * Reach * own * Ease.OutSine.At(flown) + new Vector2(0, Fall * flown * flown);
                var size = Size * own * (1 - flown * flown * flown);

                // Every other one is paler, or none would be seen on the paint that has just been poured.
                var shade = Color.Mix(color, Color.White, i % 2 * 0.6f);
                batch.Add(blot, Pane.Sheet, new(at.X - size / 2, at.Y - size / 2, size, size), Area.Whole, Pane.Paint(shade));
            }
        }
    }
}
