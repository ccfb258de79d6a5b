/*
 * Moves a car across a camera's view, one unit per update and without drawing, and checks that the
 * watcher on the car tells of its coming and going once each. The mesh hangs on a child, so the
 * watcher has to look below its own object.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Graphics;

public class SightTests
{
    [Fact]
    public void A_car_made_out_of_view_appears_once_and_vanishes_once_also_when_nothing_is_drawn()
    {
        var told = new List<string>();
        var car = new SceneObject("Car")
        {
            Position = new(-20, 0, 0),
            Components = { new ViewWatcher { Appeared = () => told.Add("appeared"), Vanished = () => told.Add("vanished") } },
            Children = { new("Body") { Components = { new MeshVisual(Toy.Box()) } } },
        };
        // The map camera would have the car in view all along, but it draws layer 9 alone and so
        // must not count.
        using var run = TestRun.Of(
            car,
            new("Camera") { Position = new(0, 0, -10), Components = { new Camera() } },
            new("Map") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = 100, Layers = 1 << 9 } } });
        for (var x = -20; x <= 20; x++)
        {
            car.Position = new(x, 0, 0);
            run.Update();
            // At -5 the car must not have been told of yet; at 0 it has appeared and not vanished.
            if (x is -5 or 0) Assert.Equal(x == 0, told.Count == 1);
        }
        Assert.Equal(["appeared", "vanished"], told);
    }
}
