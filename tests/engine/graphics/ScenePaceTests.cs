using Playhouse.Engine.Graphics;
using Playhouse.Engine.Platform;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Graphics;

public class ScenePaceTests
{
    const float Quick = 1 / 60f, Middling = 1 / 36f, Slow = 1 / 28f, Heavy = 1 / 20f;

    [Fact]
    public void ScenesAreSmoothedWhileThereIsTimeAndOneThatWasTooSlowIsNotTriedAgain()
    {
        using var run = TestRun.Of();
        var pace = new ScenePace(run);
        Assert.False(Play(Quick), "never in the middle of a scene");
        Assert.False(Open("Test"), "flat things gain nothing");

        var baby = new SceneObject { Components = { new MeshVisual(Toy.Ball()) } }.Copy();
        baby.Keep();
        Play(Quick);
        Assert.False(Open("Other"), "a quick flat scene promises nothing");
        Play(Middling);
        Assert.False(Open("Other"));
        Play(Quick);
        Assert.True(Open("Other"));
        Assert.True(Play(Middling));
        Assert.False(Play(Slow));
        Play(Quick);
        Assert.False(Open("Other"));
        Assert.True(Open("Test"));
        Play(Middling);
        Open("Other");
        Play(Slow);
        Assert.True(Open("Test"), "its own time counts");
        Assert.Equal(1, run.Screen.SceneScale);

        Open("Other");
        Play(Heavy);
        Assert.InRange(run.Screen.SceneScale, 0.5f, 0.7f);
        Open("Test");
        Assert.Equal(1, run.Screen.SceneScale);
        Open("Other");
        Assert.InRange(run.Screen.SceneScale, 0.5f, 0.7f);
        Play(Quick);
        Open("Other");
        Assert.InRange(run.Screen.SceneScale, 0.75f, 0.85f);

        bool Open(string scene)
        {
            run.Scenes.Load(scene);
            run.Update();
            return run.Graphics.HasTimeForSamples;
        }

        bool Play(float pictureTime)
        {
            for (var i = 0; i < 100; i++) pace.Note(i % 20 == 0 ? 1 : pictureTime);
            return run.Graphics.HasTimeForSamples;
        }
    }
}
