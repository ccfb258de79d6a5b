/*
 * Draws a burst of stars purely from the time since Play, keeping no state for each star, so
 * calling Play again simply restarts it.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.Match3;

/// <summary>Little stars that fly out of a star when it is earned.</summary>
public sealed class StarBurst : Element
{
    const int Count = 12;
    const float Seconds = 0.7f;
    const float Reach = 1.05f, Size = 0.3f; // of the star's width

    readonly Texture star = Run.Content.Get<Texture>("ui/star");
    /// <summary>
    /// Infinitely long ago, so nothing is drawn before the first Play.
    /// </summary>
    float began = float.NegativeInfinity;

    public void Play() => began = Run.Interface.Now;

    protected override void Draw(SpriteBatch batch)
    {
        var done = (Run.Interface.Now - began) / Seconds;
        if (done >= 1) return;
        for (var i = 0; i < Count; i++)
        {
            // Every other star flies only 0.7 as far and is smaller, which makes two rings.
            var near = i % 2 == 0 ? 1 : 0.7f;
            var (way, size) = (Pane.Size.X * Reach * near * Ease.OutCubic.At(done), Pane.Size.X * Size * near * (1 - done * done));
            // Applied from left to right: spin about itself, move outwards, turn to its own
            // direction (star 3 of 12 by a quarter), then move to the pane's middle.
            var place = Matrix3x2.CreateRotation(4 * done) * Matrix3x2.CreateTranslation(way, 0) * Matrix3x2.CreateRotation(MathF.Tau * i / Count)
                * Matrix3x2.CreateTranslation(Pane.Size / 2) * Pane.ToPicture;
            batch.Add(star, Sheet.OnScreen(place), new(-size / 2, -size / 2, size, size), Area.Whole, Pane.Paint(Color.White));
        }
    }
}
