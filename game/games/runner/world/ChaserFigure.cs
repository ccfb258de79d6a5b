/*
 * Builds the chaser and his dog as a tree of scene objects, with their clips made in code. Make
 * joins the models, which are read by name, and hands the parts to SmoothFollow, which does the
 * chasing, flinging and catching during the run. One helper prepares the policeman upright,
 * another flattened for the glass, and Legs makes the state machines of man and dog alike. The
 * camera must already have its Throw Point when Make is called.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The policeman who runs after the baby, with his dog.</summary>
static class ChaserFigure
{
    public const string Model = "runner/chaser";
    const float Size = 0.85f, Step = 0.5f;

    /// <summary>
    /// Serves both as his starting place and as the follower's Offset, so he begins where he is
    /// meant to keep: one unit lower and 15 behind.
    /// </summary>
    static readonly Vector3 far = new(0, -1, -15);

    /// <summary>
    /// The path starts at the object that holds the Animator, here the root, so it must change
    /// along with the name On Foot.
    /// </summary>
    static readonly StateMachine running =
        Legs("Running", "On Foot/chaser", ("chaser_leg_L", 55), ("chaser_leg_R", -55), ("chaser_arm_L", -50), ("chaser_arm_R", 35));

    static readonly StateMachine galloping =
        Legs("Galloping", "dog", ("dog_front_L", 50), ("dog_front_R", 40), ("dog_back_L", -50), ("dog_back_R", -40), ("dog_tail", 25));

    /// <summary>How he lies on the glass (degrees).</summary>
    const float ArmsSpread = 120, LegsSpread = 40, Askew = 12;

    /// <summary>He flies against the glass, sticks to it and slides off, beside the road ahead.</summary>
    static readonly MotionClip sliding = new("Sliding")
    {
        Curves =
        {
            {
                Property.Scale,
                (0, new Vector3(0.1f)), (0.1f, new Vector3(0.8f, 0.44f, 0.1f)), (0.2f, new Vector3(0.66f, 0.52f, 0.1f)),
                (1.1f, new Vector3(0.6f, 0.56f, 0.1f))
            },
            { Property.Y, (0, -1.7f), (0.1f, -1.4f), (0.45f, -1.5f), (1.1f, -4, Ease.InQuad) },
        },
    };

    public static SceneObject Make(SceneObject player, SceneObject camera)
    {
        var dog = new SceneObject("Dog")
        {
            Position = new(1.35f, 0, 0.8f), Scale = new(1.15f),
            Components = { new Animator(galloping) },
            Children = { ModelTree.Read(Model, "dog") },
        };
        var cloud = Effects.Dust("Catch", 60, 2.2f);
        cloud.Active = false;
        cloud.Components.Add(new PlayAudio { audioClip = new("effects/runner_caught") });
        // SmoothFollow makes the copy a child of the chaser, so this is measured from him: 15 /
        // 2.6, about 5.8 units ahead, towards the player.
        cloud.Position = new(0, 1.9f, -far.Z / 2.6f);
        // SmoothFollow shows it for 1.1 seconds, as long as the sliding clip lasts. Being a child
        // of the camera, it keeps its place in the picture.
        var splat = new SceneObject("Splat")
        {
            Active = false, Position = new(-1.6f, 0, 4.4f), Turn = new(0, 180, 0),
            Components = { new ClipPlayer(sliding) },
            Children = { Flattened() },
        };
        camera.Children.Add(splat);
        // Height is split over three levels: SmoothFollow moves the root, OnFoot lowers the child,
        // and the clips lift the models inside. On one object they would overwrite each other.
        return new("Police")
        {
            Layer = Layers.Chaser,
            Position = player.Position + far,
            Components =
            {
                new BoxCollider { Size = new(1, 1.6f, 1), Offset = new(0, 1, 0), IsTrigger = true },
                new Body { Motion = Motion.Kinematic },
                new Animator(running),
                new SmoothFollow
                {
                    Target = player, Offset = far, Speed = 4, ThrowPoint = camera.Child("Throw Point"), Splat = splat,
                    Dog = dog, DogHitSound = new("effects/dog"), EffectPartical = cloud,
                },
            },
            Children = { new("On Foot") { Components = { new OnFoot() }, Children = { Figure(), dog } } },
        };
    }

    /// <summary>The policeman alone, for comic scenes.</summary>
    static SceneObject Figure()
    {
        var figure = ModelTree.Read(Model, "chaser");
        figure.Scale = new(Size);
        return figure;
    }

    /// <summary>As he sticks to the glass, with his eyes shut.</summary>
    static SceneObject Flattened()
    {
        // Not taken from Figure, so without its smaller scale: here the sliding clip sets the
        // size, on the parent.
        var figure = ModelTree.Read(Model, "chaser");
        figure.Turn = new(0, 0, Askew);
        foreach (var (side, way) in new[] { ("L", -1), ("R", 1) })
        {
            figure.Child("chaser_arm_" + side).Turn = new(0, 0, way * ArmsSpread);
            figure.Child("chaser_leg_" + side).Turn = new(0, 0, way * LegsSpread);
        }
        var head = figure.Child("chaser_head");
        (head.Scale, head.Turn) = (new(1.2f, 0.95f, 1), new(0, 0, Askew));
        // Hung under the head so that the lids share its squash and tilt.
        head.Children.Add(ModelTree.Read(Model, "lids"));
        return figure;
    }

    /// <summary>Everything swings to and fro in the same time; the figure bobs with it.</summary>
    static StateMachine Legs(string name, string figure, params (string Part, float Degrees)[] parts)
    {
        // Two bobs to each swing, one for each step: highest at 0.125 and 0.375 seconds, down
        // again at 0.25 and 0.5.
        var clip = new MotionClip(name)
        {
            Curves = { { Property.Y.On(figure), (0, 0), (Step / 4, 0.16f), (Step / 2, 0), (Step * 3 / 4, 0.16f), (Step, 0) } },
        };
        foreach (var (part, degrees) in parts)
        {
            // A part that starts at 55 degrees is at -55 after 0.25 seconds and back at 0.5, so
            // the loop closes without a jerk. Opposite signs make left and right alternate.
            clip.Curves.Add(Property.Turn.On($"{figure}/{part}"), Turns.AboutX((0, degrees), (Step / 2, -degrees), (Step, degrees)));
        }
        var hop = new MotionClip("Hop") { Curves = { { Property.Y.On(figure), (0, 0), (0.3f, 1.3f, Ease.OutQuad), (0.6f, 0, Ease.InQuad) } } };
        return new()
        {
            States = { new(name, clip), new("Hop", hop) { Loops = false } },
            Transitions =
            {
                new(name, "Hop", If.Triggered("JumpStart")) { Fade = 0.05f },
                new("Hop", name),
                // Landing is told when the chase goes on after a flight.
                new(name, name, If.Triggered("isGrounded")),
            },
        };
    }
}
