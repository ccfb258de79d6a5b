/*
 * Plays one clip state on a GuestBaby for five updates and reads the model's pose, where a raised
 * left hand shows that the clip moved the bones and a Surprised weight above one half that it
 * moved the face.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Game.Frame;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Frame;

public class ClipPackTests
{
    [Fact]
    public void Clips_of_a_pack_move_bones_and_face()
    {
        var scene = new TestScene(static () => [GuestBaby.Make(new() { States = { new("Fall", "fall") } }, "baby/walks")]);
        using var run = new Run(new() { Scenes = { { "Test", 1, "Tests/Test", () => scene } } });
        run.Scenes.Load("Test");
        run.Updates(5);
        var model = run.Scenes.Get("Baby").Get<Model>();
        Assert.True(model.PlaceOf("Hand_L").Translation.Y > 1.4f);
        Assert.True(model.Pose.Shapes[model.File.Shape("Surprised")] > 0.5f);
    }
}
