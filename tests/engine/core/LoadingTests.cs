/*
 * Checks when scene changes take effect and what remains afterwards. Requests go to the run's
 * Scenes and are carried out during a later update, so the tests ask, step frames and then look at
 * the active scene, the objects and the log. A removed object compares equal to null, which is how
 * the tests see that it is gone.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Tests.Core;

public class LoadingTests
{
    [Fact]
    public void A_load_takes_place_at_the_end_of_the_frame_and_kept_objects_survive_it()
    {
        var keeper = new SceneObject("Keeper");
        using var run = TestRun.Of(keeper, new SceneObject("Thing"));
        keeper.Keep();
        var load = run.Scenes.Load("Other");
        // Asking again while the load is pending returns the same load instead of queueing
        // another.
        Assert.Same(load, run.Scenes.Load("Other"));
        Assert.True(run.Scenes.IsLoading);
        Assert.Equal("Test", run.Scenes.Active.Name);
        run.Update();
        Assert.Equal("Other", run.Scenes.Active.Name);
        Assert.True(run.Scenes.Find("Thing") == null);
        Assert.True(run.Scenes.Find("Keeper") != null);
        // Once given back, the keeper is cleared by the next load, even though that load opens the
        // same scene again.
        keeper.GiveBack();
        run.Scenes.Load("Other");
        run.Update();
        Assert.True(keeper == null);
    }

    sealed class Restless(SceneObject remains) : Component
    {
        public int Starts;

        /// <summary>
        /// Asked while "Test" is still opening, which must get one frame of its own: Start runs
        /// once, then "Other" opens.
        /// </summary>
        protected internal override void Wake() => Run.Scenes.Load("Other");
        protected internal override void Start() => Starts++;
        /// <summary>
        /// Makes a new object while the old scene is being cleared; it must not turn up in "Other".
        /// </summary>
        protected internal override void WhenRemoved() => remains.Copy();
    }

    [Fact]
    public void A_scene_that_asks_for_the_next_one_while_it_opens_has_its_frame_and_leaves_nothing_behind()
    {
        var restless = new Restless(new("Spark"));
        using var run = TestRun.Of(new SceneObject("Thing") { Components = { restless } });
        Assert.Equal("Test", run.Scenes.Active.Name);
        run.Update();
        Assert.Equal((1, "Other"), (restless.Starts, run.Scenes.Active.Name));
        Assert.Equal("In Other", Assert.Single(run.Scenes.Objects).Name);
    }

    [Fact]
    public void A_held_load_waits_at_nine_tenths()
    {
        using var run = TestRun.Of(new SceneObject("Thing"));
        var load = run.Scenes.LoadInBackground("Other", hold: true)!;
        run.Updates(30);
        // While held, even thirty frames bring the load no further than 0.9; once Hold is cleared,
        // a single update finishes it.
        Assert.Equal(0.9f, load.Progress);
        Assert.Equal("Test", run.Scenes.Active.Name);
        load.Hold = false;
        run.Update();
        Assert.True(load.Done);
        Assert.Equal("Other", run.Scenes.Active.Name);
    }

    [Theory]
    [InlineData("Nowhere", "there is no scene \"Nowhere\"")]
    [InlineData("Broken", "no picture")]
    public void A_scene_that_cannot_open_leaves_the_open_one(string name, string message)
    {
        using var run = TestRun.Of(new SceneObject("Thing"));
        run.Scenes.LoadInBackground(name);
        run.Updates(10);
        Assert.Equal("Test", run.Scenes.Active.Name);
        // Whether the name is unknown or the scene throws when asked for its objects, the failed
        // load must not stay pending.
        Assert.False(run.Scenes.IsLoading);
        Assert.Contains(message, Assert.Single(run.Log.Errors));
    }

    [Fact]
    public void Content_that_is_missing_is_told_with_the_scene_that_wants_it()
    {
        using var run = new Run(new()
        {
            Scenes = { { "Candy", 0, "Tests/Candy", () => new TestScene(() => [new("Cake") {
            Components = { new Sprite("no/cake") } }]) } }
        });
        run.Scenes.Load("Candy");
        run.Update();
        var error = Assert.Single(run.Log.Errors);
        Assert.True(error.Contains("no/cake") && error.Contains("\"Candy\""), error);
    }

    [Fact]
    public void A_scene_can_come_in_addition_and_go_again()
    {
        using var run = TestRun.Of(new SceneObject("Thing"));
        run.Scenes.Load("Other", adds: true);
        run.Update();
        // An added scene opens beside the first without becoming the active one.
        Assert.Equal("Test", run.Scenes.Active.Name);
        Assert.Equal(2, run.Scenes.Open.Count);
        run.Scenes.Unload("Other");
        run.Update();
        Assert.True(run.Scenes.Find("In Other") == null);
    }
}
