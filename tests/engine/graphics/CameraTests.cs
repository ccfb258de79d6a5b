/*
 * Checks that a camera's ways from world to screen and back undo each other, for a default camera,
 * a flat one and one with a partial viewport. The camera hangs turned under a turned parent, so
 * the results hold only if its place in the world is used.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Graphics;

public class CameraTests
{
    public static TheoryData<string, Camera> Cameras => new()
    {
        { "deep", new() },
        { "flat", new() { Flat = true, Size = 3 } },
        { "part of the picture", new() { Viewport = new(0.5f, 0.25f, 0.5f, 0.5f) } },
    };

    [Theory]
    [MemberData(nameof(Cameras))]
    public void Screen_and_world_agree(string kind, Camera camera)
    {
        var parent = new SceneObject("Crane")
        {
            Position = new(3, 1, -2), Turn = new(0, 40, 0),
            Children = { new("Camera") { Turn = new(15, 10, 5), Components = { camera } } }
        };
        using var run = TestRun.Of(parent);
        run.Screen.Resize(360, 640);
        var eye = camera.Object;

        var middle = camera.WorldToScreen(eye.WorldPosition + eye.Forward * 7);
        var port = camera.Viewport;
        // Z is the depth along the view, here 7. For the partial viewport the middle is (0.75,
        // 0.5) of 360 by 640, so (270, 320).
        Near(new(port.Center * new Vector2(360, 640), 7), middle, kind);
        var upperRight = camera.WorldToScreen(eye.WorldPosition + eye.Forward * 7 + eye.Right + eye.Up);
        Assert.True(upperRight.X > middle.X + 1 && upperRight.Y > middle.Y + 1, kind);

        var point = new Vector2(210, 400);
        var place = camera.ScreenToWorld(point, 5);
        Near(new(point, 5), camera.WorldToScreen(place), kind);
        var ray = camera.RayAt(point);
        // The dot product is the distance along the ray to the point nearest to the place,
        // provided that Direction has length one.
        Near(place, ray.At(Vector3.Dot(place - ray.Start, ray.Direction)), kind);
    }

    static void Near(Vector3 expected, Vector3 found, string kind) =>
        Assert.True(Vector3.Distance(expected, found) < 0.01f, $"{kind}: {found} instead of {expected}");
}
