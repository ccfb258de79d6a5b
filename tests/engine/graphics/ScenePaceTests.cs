/*
 * Feeds made-up frame times to ScenePace and watches the scale that it sets on the screen. The
 * scale applies to scenes with meshes and is remembered for each scene by name.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Platform;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Graphics;

public class ScenePaceTests
{
    const float Quick = 1 / 60f, Middling = 1 / 36f, Heavy = 1 / 20f;

    [Fact]
    public void A_heavy_scene_gets_fewer_pixels_and_more_again_once_it_runs_smoothly()
    {
        using var run = TestRun.Of();
        var pace = new ScenePace(run);
        Play(Heavy);
        Assert.Equal(1, run.Screen.SceneScale); // flat things are quick, whatever else the machine does

        var baby = new SceneObject { Components = { new MeshVisual(Toy.Ball()) } }.Copy();
        // The kept mesh goes along through the scene changes, so that Other has something heavy to
        // draw.
        baby.Keep();
        Open("Other");
        Play(Middling);
        Assert.Equal(1, run.Screen.SceneScale);
        Play(Heavy);
        Assert.InRange(run.Screen.SceneScale, 0.5f, 0.7f);
        // Test was never slow with a mesh in it, so it opens at full scale, while Other returns to
        // its lowered one.
        Open("Test");
        Assert.Equal(1, run.Screen.SceneScale);

        Open("Other");
        Assert.InRange(run.Screen.SceneScale, 0.5f, 0.7f);
        Play(Quick);
        Open("Other");
        Assert.InRange(run.Screen.SceneScale, 0.75f, 0.85f);

        void Open(string scene)
        {
            run.Scenes.Load(scene);
            // The load takes effect in an update.
            run.Update();
        }

        void Play(float pictureTime)
        {
            // Five of the hundred times are a whole second; such single hitches must not sway the
            // result.
            for (var i = 0; i < 100; i++) pace.Note(i % 20 == 0 ? 1 : pictureTime);
        }
    }
}
