/*
 * Tests touches on game scenes through real input: whether a quick second tap falls through to the
 * page that the first one opened, and which area of an object in the world takes a press. Places
 * are given as parts of the screen in the first test, and as world points that the camera turns
 * into screen points in the second.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;
using Playhouse.Stage.Play;
using Button = Playhouse.Game.Frame.Touching.Button;

namespace Playhouse.Tests.Frame;

public sealed class WorldButtonTests
{
    [Theory]
    [InlineData("Sliding Puzzle", 0.45f, 0.65f, "Size 3x3")]
    [InlineData("Air Hockey", 0.42f, 0.6f, "Easy")]
    [InlineData("FindFace", 0.86f, 0.5f, "Page 2")]
    public void A_shaking_finger_goes_one_page_on_and_not_two(string scene, float x, float y, string next)
    {
        using var player = new Player(scene, new() { Width = 1280, Height = 720, Preferences = { [StartFlags.StartGDirectly] = "1" } });
        player.Seconds(2);
        player.Tap(x, y);
        // Nine updates later the same spot is touched again. The named control must still be
        // reachable, which it would not be if this tap had turned another page.
        player.Updates(9);
        player.Tap(x, y);
        player.Seconds(1);
        Assert.True(player.Run.Interface.Reaches(player.Object(next).GetBelow<Control>()));
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 1)]
    public void A_solid_thing_is_touched_where_it_is_seen_and_a_flat_one_in_its_rectangle(bool isSolid, int presses)
    {
        var (pressed, camera) = (0, new Camera { Flat = true, Size = 1 });
        var ball = new SceneObject("Ball")
        {
            Components =
            {
                new BallCollider(), new InputController { isRayCastChecker = isSolid, hockeyTableCamera = camera },
                new Button { Pressed = () => pressed++, canPlaySound = false, allowActionOnOther = false },
            },
        };
        var eye = new SceneObject("Eye") { Position = new(0, 0, -5), Components = { camera } };
        using var run = House.Open("Pairs", eye, ball);
        run.Play(0.1);
        // The corner is 0.45 times the root of 2, about 0.64, from the middle: outside the round
        // ball but inside its square, so the ray check counts one press and the rectangle two.
        foreach (var place in (float[])[0, 0.45f]) // its middle, and a corner of the square around it
        {
            var at = run.Scenes.Get<Camera>().WorldToScreen(new(place, place, 0));
            run.Input.Press(Controls.Mouse, new(at.X, at.Y));
            run.Play(0.1);
            run.Input.Release(Controls.Mouse);
            run.Play(0.5);
        }
        Assert.Equal(presses, pressed);
    }
}
