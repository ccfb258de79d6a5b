/*
 * Draws a page with a target and an idle hand, and checks both what the hand says of itself and
 * what the picture shows at one point. Look moves time on before it draws, so its seconds add up
 * from call to call.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Tests.Graphics;

namespace Playhouse.Tests.Frame;

[Collection("Drawing")]
public sealed class PointingHandTests
{
    [SkippableFact]
    public void The_hand_is_seen_below_what_it_points_at_for_as_long_as_that_is_there()
    {
        using var easel = new Easel(new SceneObject("Camera") { Components = { new Camera { Flat = true, Background = Palette.Blue } } });
        SceneObject target = new("Target") { Components = { Place.At(0.5f, 0.4f, 100, 100), new Box(Palette.Blue) } };
        easel.Run.Scenes.Place(new SceneObject("Page") { Components = { new Canvas() }, Children = { target, PointingHand.WhenIdle(() => target) } });
        var hand = easel.Run.Scenes.Get<PointingHand>();
        Assert.Equal((false, false), Look(1));
        // Now 6 seconds have passed without a touch, and the hand must be there.
        Assert.Equal((true, true), Look(5));
        target.Active = false;
        Assert.Equal((false, false), Look(1));

        (bool, bool) Look(int seconds)
        {
            for (var i = 0; i < seconds * 60; i++) easel.Run.Update();
            easel.Draw();
            easel.Draw();
            var (width, height) = (easel.Run.Screen.Width, easel.Run.Screen.Height);
            // The point lies a little right of and below the target's middle. Target and ground
            // are both blue, so strong red there can only be the hand.
            return (hand.IsSeen, easel.At(width * 0.58f, height * 0.52f).R > 0.6f); // skin is red, the ground is not
        }
    }
}
