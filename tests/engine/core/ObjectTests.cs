/*
 * Checks scene objects themselves: messages by name, copies, removal, parents, searches, positions
 * and values kept per run. Tests build objects, usually open them with TestRun.Of, and act on them
 * directly, stepping frames where an effect comes later. Leaver, Stubborn and Sweeper change
 * things from within the engine's callbacks, to test removal while it is under way. Remove takes
 * effect during the next update whereas RemoveNow acts at once, and a removed object or component
 * then compares equal to null.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Tests.Core;

public class ObjectTests
{
    sealed class Hearer : Component
    {
        public readonly List<object?> Heard = [];
        public Hearer? Friend;
        public SceneObject? Target;
        public List<Hearer> Friends = [];
        public readonly HashSet<int> Known = [];

        /// <summary>
        /// These methods are private and have no direct caller; Send finds them by name, so
        /// renaming one breaks the tests without a compile error.
        /// </summary>
        void Number(float value) => Heard.Add(value);
        void Nothing() => Heard.Add("nothing");
        void Whole(int value) => Heard.Add(value);
        void Either() => Heard.Add("without");
        void Either(float value) => Heard.Add(value);

        IEnumerator<Wait> Later(string word)
        {
            yield return Wait.Frame;
            Heard.Add(word);
        }
    }

    [Fact]
    public void Messages_reach_methods_by_name_on_active_objects_only()
    {
        var hearer = new Hearer();
        var thing = new SceneObject("Thing") { Components = { hearer } };
        using var run = TestRun.Of(thing);
        thing.Send("Number", 3);
        thing.Send("Nothing", "dropped");
        // Later is an iterator, so the message begins it as a routine and its word arrives one
        // frame later.
        thing.Send("Later", "soon");
        thing.Send("Unknown");
        // The 3 was converted for the float parameter, and "dropped" was discarded because Nothing
        // takes no argument.
        Assert.Equal([3f, "nothing"], hearer.Heard);
        run.Update();
        Assert.Equal("soon", hearer.Heard[^1]);
        thing.Active = false;
        thing.Send("Nothing");
        Assert.Equal(3, hearer.Heard.Count);
        Assert.Equal(0, run.Log.ErrorCount);
        thing.Active = true;
        thing.Send("Unknown", needsReceiver: true);
        Assert.Equal(1, run.Log.ErrorCount);
    }

    [Fact]
    public void A_value_finds_the_method_that_takes_it_as_whole_number_or_fraction()
    {
        var hearer = new Hearer();
        var thing = new SceneObject("Thing") { Components = { hearer } };
        using var run = TestRun.Of(thing);
        thing.Send("Whole", 2.7f);
        thing.Send("Whole", 2.7);
        thing.Send("Number", 0.5);
        thing.Send("Either", 4);
        thing.Send("Either");
        // For an int parameter fractions are cut, not rounded: 2.7 gives 2. Between the two forms
        // of Either, the presence of a value decides.
        Assert.Equal([2, 2, 0.5f, 4f, "without"], hearer.Heard);
    }

    [Fact]
    public void A_copy_links_to_its_own_parts_and_keeps_what_is_switched_off()
    {
        var outside = new SceneObject("Outside");
        var inner = new Hearer();
        // Friend and Friends point inside the template and Target outside it; a copy has to
        // redirect the first two and leave the third.
        var outer = new Hearer { Friend = inner, Target = outside, Friends = [inner] };
        var template = new SceneObject("Box")
        {
            Components = { outer },
            Children = { new("Eyes") { Active = false, Components = { inner } } },
        };
        using var run = TestRun.Of(outside);
        var copy = template.Copy(new Vector3(1, 2, 3));
        var made = copy.Get<Hearer>();
        Assert.Equal("Box(Clone)", copy.Name);
        Assert.Equal(new Vector3(1, 2, 3), copy.Position);
        Assert.Same(copy.Children[0].Find<Hearer>(), made.Friend);
        Assert.Same(made.Friend, Assert.Single(made.Friends));
        Assert.Same(outside, made.Target);
        // The copy needs a set of its own; if it shared the template's, this entry would show up
        // in outer.
        made.Known.Add(1);
        Assert.Empty(outer.Known);
        Assert.False(copy.Children[0].Active);
        Assert.Same(copy, run.Scenes.Find("Box(Clone)"));
    }

    [Fact]
    public void A_removed_object_reads_as_missing_everywhere()
    {
        var hearer = new Hearer();
        var thing = new SceneObject("Thing") { Components = { hearer } };
        using var run = TestRun.Of(thing);
        thing.Remove();
        Assert.True(thing != null);
        run.Update();
        Assert.True(thing == null);
        Assert.True(hearer == null);
        Assert.True(run.Scenes.Find("Thing") == null);
        Assert.Empty(run.Scenes.All<Hearer>());
    }

    sealed class Leaver(Action<SceneObject> leaves) : Component
    {
        protected internal override void Update() => Object.Remove();
        protected internal override void WhenRemoved() => leaves(Object);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Nothing_hangs_below_itself(bool isTemplate)
    {
        var (arm, hand) = (new SceneObject("Arm"), new SceneObject("Hand"));
        var body = new SceneObject("Body") { Children = { arm } };
        arm.Children.Add(hand);
        using var run = isTemplate ? TestRun.Of() : TestRun.Of(body);
        // The tree is body, arm, hand. Arm is hung below its own child, below itself, and below
        // its child again by SetParent. Each attempt must be refused before anything moves, so the
        // same tree is expected after every one.
        foreach (var hang in (Action[])[() => hand.Children.Add(arm), () => arm.Children.Add(arm), () => arm.SetParent(hand)])
        {
            var error = Assert.Throws<InvalidOperationException>(hang);
            Assert.Contains("Body/Arm", error.Message);
            Assert.Equal([body, arm, hand], body.Tree());
        }
    }

    [Fact]
    public void What_removes_itself_while_it_goes_is_gone_once()
    {
        var gone = 0;
        // RemoveNow is called from inside the removal that is already running; the nested call
        // must not raise WhenRemoved again.
        using var run = TestRun.Of(new SceneObject("Thing") { Components = { new Leaver(item => { gone++; item.RemoveNow(); }) } });
        run.Updates(2);
        Assert.Equal(1, gone);
        Assert.Empty(run.Scenes.Objects);
    }

    sealed class Stubborn(List<string> lines) : Diary(lines)
    {
        protected internal override void SwitchedOff()
        {
            base.SwitchedOff();
            // Brings SwitchedOn in the middle of the removal, which therefore has to switch the
            // component off once more before WhenRemoved. That gives off, on, off, gone, and the
            // second off must not start another round.
            Enabled = true;
        }
    }

    [Fact]
    public void What_switches_itself_on_again_as_it_goes_is_gone_all_the_same()
    {
        var lines = new List<string>();
        var stubborn = new Stubborn(lines);
        using var run = TestRun.Of(new SceneObject("Thing") { Components = { stubborn } });
        stubborn.Remove();
        run.Update();
        Assert.Equal(["off", "on", "off", "gone"], lines[^4..]);
        run.Updates(2);
        Assert.Equal("gone", lines[^1]);
        Assert.True(stubborn.Removed);
    }

    sealed class Sweeper(SceneObject child) : Component
    {
        protected internal override void SwitchedOff() => child.RemoveNow();
    }

    [Fact]
    public void A_child_that_goes_while_its_parent_is_switched_off_is_switched_off_first()
    {
        var lines = new List<string>();
        var child = new SceneObject("Child") { Components = { new Diary(lines) } };
        var parent = new SceneObject("Parent") { Components = { new Sweeper(child) }, Children = { child } };
        using var run = TestRun.Of(parent);
        lines.Clear();
        parent.Active = false;
        // Off comes once and before gone, although the child is removed in the midst of its
        // parent's switching off.
        Assert.Equal(["off", "gone"], lines);
    }

    [Fact]
    public void A_removed_parent_is_none()
    {
        var (parent, child) = (new SceneObject("Parent"), new SceneObject("Child"));
        using var run = TestRun.Of(parent, child);
        parent.RemoveNow();
        // A removed parent counts as no parent, so child and copy both end up at the root of the
        // active scene.
        child.SetParent(parent);
        var copy = child.Copy(parent: parent);
        Assert.True(child.ActiveInTree && copy.ActiveInTree);
        Assert.Equal([child, copy], run.Scenes.Active.Objects);
    }

    [Fact]
    public void Searches_follow_names_tags_and_switches()
    {
        var first = new SceneObject("Ball") { Active = false, Tag = "Toy" };
        var second = new SceneObject("Ball") { Tag = "Toy" };
        using var run = TestRun.Of(first, second);
        Assert.Same(second, run.Scenes.Find("Ball"));
        Assert.Same(first, run.Scenes.FindAny("Ball"));
        Assert.Same(second, Assert.Single(run.Scenes.AllTagged("Toy")));
        second.Name = "Container";
        // The other "Ball" is inactive and Find passes over it, so the old name finds nothing once
        // the rename is known to the search.
        Assert.True(run.Scenes.Find("Ball") == null);
        Assert.Same(second, run.Scenes.Find("Container"));
    }

    [Fact]
    public void Turns_apply_z_then_x_then_y_and_parents_carry_children()
    {
        var child = new SceneObject("Child") { Position = new(0, 0, 1) };
        var parent = new SceneObject("Parent") { Position = new(5, 0, 0), Turn = new(0, 90, 0), Scale = new(2), Children = { child } };
        using var run = TestRun.Of(parent);
        // The child's (0, 0, 1) doubles to (0, 0, 2), the quarter turn about y makes it (2, 0, 0),
        // and the parent's 5 brings x to 7.
        Near(new(7, 0, 0), child.WorldPosition);
        // Leaving the parent keeps place and size in the world, so the local values become what
        // the world values were.
        child.SetParent(null);
        Near(new(7, 0, 0), child.Position);
        Near(new(2, 2, 2), child.Scale);
        parent.Turn = new(30, 60, 90);
        Near(new(30, 60, 90), new SceneObject { Rotation = parent.Rotation }.Turn);
        // Turning about z first takes the x axis to y, then turning about x takes y to z. The
        // other order would end at (0, 1, 0).
        var up = Vector3.Transform(Vector3.UnitX, SceneObject.FromTurn(new(90, 0, 90)));
        Near(new(0, 0, 1), up);
    }

    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True((expected - actual).Length() < 1e-3f, $"expected {expected}, got {actual}");

    [Fact]
    public void A_second_run_begins_like_the_first()
    {
        // The holder outlives both runs, but the 99 belongs to the first alone; the second gets
        // the 7 from the function again.
        var score = new PerRun<int>(() => 7);
        using (TestRun.Of()) score.Value = 99;
        using (TestRun.Of()) Assert.Equal(7, score.Value);
    }
}
