using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>A few little stars that glint around a thing on a canvas, wherever it moves, or fly from it.</summary>
public sealed class Twinkles : Element
{
    const int Count = 7;
    const float Around = 0.52f; // of the thing's size, from its middle
    const float Seconds = 1.1f, Size = 0.2f;
    const float OneByOne = 0.17f; // of a star's time

    readonly Texture star = Run.Content.Get<Texture>("ui/star");
    Element? thing;
    float began;
    bool flies;

    public void Surround(SceneObject place) => Begin(place, false);

    public void FlyFrom(SceneObject place) => Begin(place, true);

    protected override void Foresee() => star.Foresee();

    void Begin(SceneObject place, bool flying) => (thing, began, flies) = (place.FindBelow<Element>(), Run.Interface.Now, flying);

    protected override void Draw(SpriteBatch batch)
    {
        if (thing == null || !thing.Object.ActiveInTree) return;
        var pane = thing.Pane;
        var time = Run.Interface.Now - began;
        for (var i = 0; i < Count; i++)
        {
            // A golden angle lies between two neighbours.
            var part = flies ? 2 * time / Seconds : time / Seconds - i * OneByOne;
            if (part is < 0 or > 1) continue;
            var (sin, cos) = MathF.SinCos(i * 2.4f + began);
            var size = (flies ? 1.7f : 1) * Size * pane.Size.X * MathF.Sin(part * MathF.PI) * (0.6f + 0.4f * (i % 3) / 2);
            var away = flies ? Around * (0.7f + 0.9f * part * (2 - part)) : Around * (0.85f + 0.2f * part);
            var middle = pane.Size * (new Vector2(0.5f) + away * new Vector2(cos, sin));
            if (pane.Clip is { } clip && !clip.Contains(Vector2.Transform(middle, pane.ToPicture))) continue;
            batch.Add(star, pane.Sheet, new(middle.X - size / 2, middle.Y - size / 2, size, size), Area.Whole, pane.Paint(Color.White));
        }
    }
}
