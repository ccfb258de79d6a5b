/*
 * Checks what a component hears of contacts and triggers: who, in what order, how often and with
 * what numbers. A test puts an Ear on one or more objects, starts them with TestRun.Of, lets some
 * updates pass and then compares what the Ear wrote down, as plain text, with the whole expected
 * list. Because whole lists are compared, a report that comes twice, too late or not at all fails
 * the test just as a wrong one does. Where the text is not enough, the Contact kept in First or
 * handed to OnContact gives the normal, speed and point.
 */
using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Physics;

public class ContactTests
{
    /// <summary>Writes down whom it meets.</summary>
    sealed class Ear : Component
    {
        public readonly List<string> Heard = [];
        public Contact First;
        public Action<Contact>? OnContact;

        protected internal override void ContactBegan(Contact contact)
        {
            // This must come before the Add below, since an empty list is what marks the first
            // report. Trigger reports fill the same list, so First stays unset if one of them came
            // earlier.
            if (Heard.Count == 0) First = contact;
            Heard.Add("began " + contact.Object.Name);
            // Called after the note is written, so that the entry is there even when the callback
            // removes one of the objects.
            OnContact?.Invoke(contact);
        }

        protected internal override void ContactEnded(Contact contact) => Heard.Add("ended " + contact.Object.Name);
        protected internal override void TriggerEntered(Collider other) => Heard.Add("entered " + other.Object.Name);
        protected internal override void TriggerLeft(Collider other) => Heard.Add("left " + other.Object.Name);
    }

    /// <summary>
    /// The box is 1 high and centred at -0.5, so its top lies at y = 0 and heights in the tests can
    /// be read as heights above the floor. The extra components hear what the floor's collider
    /// meets.
    /// </summary>
    static SceneObject Floor(params Component[] more)
    {
        var floor = new SceneObject("Floor") { Position = new(0, -0.5f, 0), Components = { new BoxCollider { Size = new(20, 1, 20) } } };
        foreach (var component in more) floor.Components.Add(component);
        return floor;
    }

    /// <summary>
    /// The walker is pressed down by its Stander in each physics step while a ball rolls at it from
    /// the left. The normal the ball hears must point from the walker to the ball, so its X is near
    /// -1.
    /// </summary>
    [Fact]
    public void Who_meets_a_walker_that_steps_aside_still_hears_from_where()
    {
        var from = Vector3.Zero;
        // The ball also touches the floor, whose normal must not overwrite the walker's. If the
        // two never meet, from stays zero and the assertion fails as well.
        var ear = new Ear { OnContact = contact => from = contact.Object.Name == "Walker" ? contact.Normal : from };
        var ball = new SceneObject("Ball")
        {
            Position = new(-2, 0.7f, 0), Components = { new BallCollider { Radius = 0.7f, Friction = 0 }, new Body { Velocity = new(5, 0, 0) }, ear },
        };
        var walker = new SceneObject("Walker")
        {
            Components = { new CapsuleCollider { Height = 2, Offset = new(0, 1, 0) }, new Body { Motion = Motion.Kinematic }, new Walker(), new Stander() },
        };
        using var run = TestRun.Of(Floor(), ball, walker);
        run.Updates(60);
        Assert.True(from.X < -0.9f, $"{from}");
    }

    sealed class Stander : Component
    {
        protected internal override void PhysicsUpdate() => Get<Walker>().Move(-Vector3.UnitY);
    }

    /// <summary>
    /// The plank touches all eight posts at once, and the reports must follow the order in which
    /// the posts were made, not their places from left to right.
    /// </summary>
    [Fact]
    public void Who_meets_several_at_once_hears_of_the_oldest_first()
    {
        var ear = new Ear();
        // As 3 and 8 share no factor, i * 3 % 8 gives each post a slot of its own. Posts 0, 1, 2,
        // 3 stand at x = 0, 6, 12, 2, so an order by place would read 0, 3, 6 and fail.
        var posts = Enumerable.Range(0, 8)
            .Select(static i => new SceneObject($"{i}") { Position = new(i * 3 % 8 * 2, 0, 0), Components = { new BoxCollider() } });
        var plank = new SceneObject("Plank") { Position = new(7, 1.2f, 0), Components = { new BoxCollider { Size = new(16, 1, 1) }, new Body(), ear } };
        using var run = TestRun.Of([.. posts, plank]);
        run.Updates(60);
        Assert.Equal(Enumerable.Range(0, 8).Select(static i => $"began {i}"), ear.Heard);
    }

    /// <summary>
    /// The body and its Ear sit on the parent, the collider on the child. The floor therefore hears
    /// the name Skin, while the Ear beside the body hears of the floor although it is disabled.
    /// </summary>
    [Fact]
    public void Both_sides_hear_how_hard_they_met_even_switched_off()
    {
        var (below, above) = (new Ear(), new Ear { Enabled = false });
        var ball = new SceneObject("Ball")
        {
            Position = new(0, 5.5f, 0),
            Components = { new Body(), above },
            Children = { new("Skin") { Components = { new BallCollider() } } },
        };
        using var run = TestRun.Of(Floor(below), ball);
        run.Updates(120);
        Assert.Equal(["began Skin"], below.Heard);
        Assert.Equal(["began Floor"], above.Heard);
        // The ball's centre falls from 5.5 to 0.5, which is 5 metres, so it lands with the root of
        // 2 * 9.81 * 5, about 9.9. The fall takes about 61 updates, and the rest of the 120 show
        // that lying still brings no further reports.
        Assert.Equal(MathF.Sqrt(2 * 9.81f * 5), above.First.Speed, 0.5f);
        Assert.True(above.First.Velocity.Y < -9);
        Assert.True(Vector3.Distance(Vector3.UnitY, above.First.Normal) < 0.01f);
        Assert.True(above.First.Point.Length() < 0.3f);

        // Lifting the ball by hand must end the contact. In 8 updates it falls less than 0.1 from
        // its new height, so it can't land and begin another one.
        ball.Position = new(0, 4, 0);
        run.Updates(8);
        Assert.Equal(["began Skin", "ended Skin"], below.Heard);
    }

    /// <summary>
    /// The car drives 9 metres in 90 updates. With a radius of 0.5 it leaves the coin at x = 4 and
    /// reaches the door at x = 5, so the two meetings don't mix in its list. The coin and the car
    /// are both triggers, the door is solid.
    /// </summary>
    [Fact]
    public void Triggers_tell_both_sides_also_when_both_are_triggers()
    {
        var (coin, door, car) = (new Ear(), new Ear(), new Ear());
        using var run = TestRun.Of(
            new("Coin") { Position = new(3, 0, 0), Components = { new BoxCollider { IsTrigger = true }, coin } },
            new("Door") { Position = new(6, 0, 0), Components = { new BoxCollider(), door } },
            new SceneObject("Car") { Components = { new BallCollider { IsTrigger = true }, new Body { GravityFactor = 0, Velocity = new(6, 0, 0) }, car } });
        run.Updates(90);
        Assert.Equal(["entered Car", "left Car"], coin.Heard);
        Assert.Equal(["entered Car", "left Car"], door.Heard);
        Assert.Equal(["entered Coin", "left Coin", "entered Door", "left Door"], car.Heard);
    }

    [Fact]
    public void A_contact_call_may_remove_either_side()
    {
        var ear = new Ear();
        // Both objects go away while the contact is still being reported: first the ball, then the
        // listener itself. The list then holds no "ended Ball", and nothing may be logged as an
        // error.
        ear.OnContact = contact =>
        {
            contact.Object.RemoveNow();
            ear.Object.Active = false;
        };
        using var run = TestRun.Of(Floor(ear), new SceneObject("Ball") { Position = new(0, 1, 0), Components = { new BallCollider(), new Body() } });
        run.Updates(60);
        Assert.Equal(["began Ball"], ear.Heard);
        Assert.Equal(0, run.Log.ErrorCount);
    }
}
