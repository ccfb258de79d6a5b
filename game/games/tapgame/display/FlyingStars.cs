/*
 * Turns the place of a burst into a point on the page and sends up to eight stars from there to
 * the frame of the score bar. Each star starts a little after the one before and removes itself
 * when its flight is over. Without a page or a main camera nothing is shown.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Stars that fly from a burst to the score bar, so that everybody sees what it is filled with.</summary>
static class FlyingStars
{
    const float Size = 88, Flight = 0.75f, Gap = 0.05f;
    const int Most = 8;

    public static void Show(Vector3 from, int count)
    {
        var run = Run.Current;
        if (run.Scenes.Find("Page") is not { } page || Camera.Main is not { } camera) return;
        var seen = camera.WorldToScreen(from);
        var canvas = page.Get<Canvas>().Size;
        var bar = page.Child("Score/Frame").Get<Place>().Offset;
        // Height is flipped because the page counts from the top: a point at a quarter of the
        // screen's width and height starts at 0.25 and 0.75 of the canvas.
        var start = new Vector2(seen.X / run.Screen.Width, 1 - seen.Y / run.Screen.Height) * canvas;
        for (var i = 0; i < Math.Min(count, Most); i++)
        {
            var star = new SceneObject("Flying star")
            {
                Scale = new(0.3f),
                Components = { new Place(Anchor.TopLeft, Size, Size, start.X - Size / 2, start.Y - Size / 2), new Image("ui/star") },
            };
            run.Scenes.Place(star, page);
            // Alternates sides and widens: -60, 85, -110 and so on. It sets the turn, and 0.3 of
            // it spreads the landing points.
            var side = (i % 2 * 2 - 1) * (60 + 25 * i);
            star.ScaleTo(1, 0.2f, Ease.OutBack).After(i * Gap);
            star.ChangeTo(Property.X, bar.X - start.X + side * 0.3f, Flight, Ease.InOutSine).After(i * Gap);
            star.ChangeTo(Property.Y, bar.Y - start.Y, Flight, Ease.InOutQuad).After(i * Gap);
            star.TurnBy(new(0, 0, side), Flight).After(i * Gap);
            star.Remove(i * Gap + Flight);
        }
    }
}
