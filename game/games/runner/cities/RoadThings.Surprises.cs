/*
 * Makes the things that react when the player meets them or comes near. Those on the road have
 * triggers instead of solid boxes, so the player runs on through them, and an AddToPool that takes
 * its distance from Passed. Bins, manholes and chickens share Prop, which ties a tag, a round
 * trigger and a state machine together; cans, ball, cow and lady are put together on their own.
 * Jack and the doves go through Surprise, which adds no trigger and reacts to distance alone.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What is funny to run into or past.</summary>
public sealed partial class RoadThings
{
    static SceneObject Bin() => Prop("Trash Can", Tags.TrashCan, "bin", 0.55f, Antics.Bin);

    static SceneObject Manhole()
    {
        // The common prop comes first, and the manhole then gets a second way to react: at a
        // distance of 30, besides the trigger that Prop made.
        var hole = Prop("Manhole", Tags.Manhole, "manhole", 0.6f, Antics.Manhole);
        hole.Components.Add(new ActivateManhole { Distance = 30, Sound = new("effects/pop_3") });
        return hole;
    }

    /// <summary>On a line over the lane: who slides passes under them, and who runs rattles along.</summary>
    static SceneObject HangingCans()
    {
        // The trigger fills the height between these two: 1.55 tall, with its middle at 2.275.
        // Whoever stays below 1.5 passes, so lowering it makes sliding harder.
        const float line = 3.05f, lowest = 1.5f;
        var cans = Models.Take(Props, "cans");
        (cans.Name, cans.Position) = ("Look", new(0, line, 0));
        return new("Cans")
        {
            Tag = Tags.TrashCan,
            Layer = Layers.Obstacles,
            Components =
            {
                new BoxCollider { Size = new(Widest, line - lowest, 0.4f), Offset = new(0, (line + lowest) / 2, 0), IsTrigger = true },
                new Animator(Antics.Rocking), new AddToPool { Distance = Passed },
            },
            Children = { cans, Models.Take(Props, "cans_line") },
        };
    }

    static SceneObject Chicken() => Prop("Chicken", Tags.Chicken, "chicken", 0.7f, Antics.Chicken);

    /// <summary>The player runs on through it.</summary>
    static SceneObject Prop(string name, string tag, string model, float radius, StateMachine moves) => new(name)
    {
        Tag = tag,
        Layer = Layers.Obstacles,
        Components =
        {
            new BallCollider { Radius = radius, Offset = new(0, radius, 0), IsTrigger = true },
            new Animator(moves), new ResetAnimation(), new AddToPool { Distance = Passed },
        },
        Children = { Models.Take(Props, model) },
    };

    /// <summary>
    /// The tag, the trigger and MoveBall sit together on the inner object, so the trigger goes
    /// wherever the ball does, while AddToPool stays on the outer one. The trigger's middle is as
    /// high as its radius, 0.8, so it just touches the road.
    /// </summary>
    static SceneObject Ball()
    {
        var look = Models.Take(Props, "ball");
        var stars = Effects.Sparkle(0xFF7FB0);
        look.Position = stars.Position = new(0, 0.67f, 0);
        return new("Ball")
        {
            Components = { new AddToPool { Distance = Passed } },
            Children =
            {
                new("Rolling")
                {
                    Tag = Tags.Ball,
                    Layer = Layers.Obstacles,
                    Components =
                    {
                        new BallCollider { Radius = 0.8f, Offset = new(0, 0.8f, 0), IsTrigger = true },
                        new MoveBall { MoveDirection = new(0, 0, 0.9f), speed = 3, closerSound = new("effects/bounce") { Volume = 0.6f }, Partical = stars },
                    },
                    Children = { look, stars },
                },
            },
        };
    }

    /// <summary>
    /// Chewing runs on the model and the leap on an object around it, so neither clip overwrites
    /// the other.
    /// </summary>
    static SceneObject Cow()
    {
        var look = Models.Take(Props, "cow");
        look.Components.Add(new ClipPlayer(Antics.Chewing) { Loops = true });
        // Does not play by itself; ActivateAnimation below holds this same player in order to
        // start it.
        var leap = new ClipPlayer(Antics.Leap) { PlaysAtOnce = false };
        var (stars, lunch) = (Effects.Sparkle(Palette.Yellow), Models.Take("runner/normal", "flowers"));
        // The trigger begins at -1.1, so the flowers lie 1.1 in front of it, on the side the
        // player comes from. Both ActivateAnimation and AddToPool are given this one object and
        // must go on sharing it.
        lunch.Position = new(0, 0, -2.2f);
        return new("Cow")
        {
            Layer = Layers.Obstacles,
            Components =
            {
                new BoxCollider { Size = new(1.3f, 2, 2.2f), Offset = new(0, 1, 0), IsTrigger = true },
                new Cow { StartAudioAt = 40, CowIdelSound = new("effects/cow") { Volume = 0.7f }, CowCollistionSound = new("effects/cow") { pitch = 1.3f } },
                new ActivateAnimation { anm = leap, partical = stars, OtherTrash = lunch },
                new AddToPool { Distance = 3 * Passed, EnableObjects = { lunch } },
            },
            Children = { new("Leap") { Components = { leap }, Children = { look } }, stars, lunch },
        };
    }

    /// <summary>
    /// The trigger stands on the road, 2 high with its middle at 1. Unlike the props she has no
    /// tag, so code that looks for tags does not find her.
    /// </summary>
    static SceneObject Lady() => new("Lady")
    {
        Layer = Layers.Obstacles,
        Components =
        {
            new BoxCollider { Size = new(1.2f, 2, 1.2f), Offset = new(0, 1, 0), IsTrigger = true },
            new Animator(Antics.Lady), new SetAnimatoreVAlue(),
            new Lady { YellSound = { new("effects/chatter_voice_0"), new("effects/chatter_voice_2"), new("effects/chatter_voice_4") } },
            new AddToPool { Distance = Passed },
        },
        Children = { Models.Take(Props, "woman") },
    };

    /// <summary>Stands on the walk and jumps out of its box as the player comes.</summary>
    public static SceneObject Jack() => Surprise("Jack", Models.Take(Props, "jack"), Antics.Jack, "effects/spring", isShy: true);

    /// <summary>Sit on the walk until the player comes.</summary>
    public static SceneObject Doves()
    {
        // The state machine is made for this very flock, so the same object has to go to FlyOff
        // and to Surprise.
        var flock = Models.Take(Props, "doves");
        return Surprise("Doves", flock, Antics.FlyOff(flock), "effects/bird", isShy: false);
    }

    /// <summary>
    /// With no trigger here, the distance of 22 alone sets it off. The stars are handed to
    /// ActivateManhole as well as hung on the object, 1.8 up, and isShy only decides whether
    /// isRandomize is set. There is no AddToPool either, so whoever places one of these has to see
    /// to its removal.
    /// </summary>
    static SceneObject Surprise(string name, SceneObject look, StateMachine moves, string sound, bool isShy)
    {
        var stars = Effects.Sparkle(Palette.Yellow);
        stars.Position = new(0, 1.8f, 0);
        return new(name)
        {
            Components =
            {
                new Animator(moves),
                new ActivateManhole { Distance = 22, isRandomize = isShy, Sound = new(sound) { Volume = 0.5f }, EnableObjects = { stars } },
            },
            Children = { look, stars },
        };
    }
}
