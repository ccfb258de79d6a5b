using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>A few little stars that glint around a thing on a canvas, wherever it moves.</summary>
public sealed class Twinkles : Element
{
    const int Count = 7;
    const float Around = 0.52f; // of the thing's size, from its middle
    const float Seconds = 1.1f, Size = 0.2f;

    readonly Texture star = Run.Content.Get<Texture>("ui/star");
    Element? thing;
    float began;

    public void Surround(SceneObject place) => (thing, began) = (place.GetBelow<Element>(), Run.Interface.Now);

    protected override void Draw(SpriteBatch batch)
    {
        if (thing == null || !thing.Object.ActiveInTree) return;
        var pane = thing.Pane;
        var time = Run.Interface.Now - began;
        for (var i = 0; i < Count; i++)
        {
            // Each star has its own moment; a golden angle lies between two neighbours.
            var part = time / Seconds - i * 0.17f;
            if (part is < 0 or > 1) continue;
            var (sin, cos) = MathF.SinCos(i * 2.4f + began);
            var size = Size * pane.Size.X * MathF.Sin(part * MathF.PI) * (0.6f + 0.4f * (i % 3) / 2);
            var middle = pane.Size * (new Vector2(0.5f) + Around * (0.85f + 0.2f * part) * new Vector2(cos, sin));
            batch.Add(star, pane.Sheet, new(middle.X - size / 2, middle.Y - size / 2, size, size), Area.Whole, pane.Paint(Color.White));
        }
    }
}
