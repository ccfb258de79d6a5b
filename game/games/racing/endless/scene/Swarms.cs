/*
 * Builds pools of obstacles whose tags, trigger colliders and scripts tell the rest of the game
 * what was hit. Beams and flocks both run on LaserScript, a beam with a waking and a sleeping
 * look, a flock with a list of its fliers. A storm cloud has no such script, only its own tag. The
 * looping clips find their targets by the names of child objects, so these names must match the
 * curves.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>What stands in the hero's way: beams, clouds and swarms.</summary>
static class Swarms
{
    const float Thickness = 0.2f;

    /// <summary>
    /// The far wing mirrors the near one. The last key equals the first, so the loop of 0.18 has no
    /// jump.
    /// </summary>
    static readonly MotionClip flapping = new("Flap")
    {
        Curves = { { Property.Turn.On("Wing"), (0, new Vector3(-34, 0, 0)), (0.09f, new Vector3(38, 0, 0)), (0.18f, new Vector3(-34, 0, 0)) },
                   { Property.Turn.On("Far wing"), (0, new Vector3(34, 0, 0)), (0.09f, new Vector3(-38, 0, 0)), (0.18f, new Vector3(34, 0, 0)) } },
    };

    /// <summary>
    /// Scales only the "Look" child, so the collider on the cloud itself keeps its size.
    /// </summary>
    static readonly MotionClip puffing = new("Puff")
    {
        Curves = { { Property.Scale.On("Look"), (0, Vector3.One), (0.5f, new Vector3(1.05f, 0.94f, 1)), (1, Vector3.One) } },
    };

    static Clip Sound(string name) => Run.Current.Content.Get<Clip>(name);

    /// <param name="kind">"" or "long ", as its parts are called in the model.</param>
    /// <param name="half">Half its length.</param>
    public static Pool Beam(string kind, float half, float rotationSpeed)
    {
        // Both looks are children of the beam and are also handed to LaserScript, which needs the
        // same objects to work on what is seen.
        var (on, off) = (Part(kind + "bolt"), Part(kind + "sleeping"));
        on.Get<MeshVisual>().CastsShadow = false;
        return new(new("Laser")
        {
            Tag = Tags.Obstacle,
            Components =
            {
                new BoxCollider { Size = new(Thickness, 2 * half, 1), IsTrigger = true },
                new AudioSource("effects/zap_soft") { Volume = 0.5f },
                new LaserScript { laserOnSprite = on, laserOffSprite = off, rotationSpeed = rotationSpeed, LaserExplosionSound = Sound("effects/pop_3") },
            },
            Children = { Part(kind + "emitters"), on, off },
        })
        { Stock = 2 };
    }

    public static Pool StormCloud() => new(new("Bolt cloud")
    {
        Tag = Tags.BoltCloud,
        Components =
        {
            new CapsuleCollider { Axis = 0, Radius = 0.34f, Height = 1.4f, IsTrigger = true }, new AudioSource("effects/zap_soft") { Volume = 0.5f },
            new ClipPlayer(puffing) { Loops = true },
        },
        Children = { new("Look") { Children = { Part("cloud") } } },
    })
    { Stock = 2 };

    /// <param name="places">Where its parts fly, around the middle.</param>
    public static Pool Flock(string kind, string voice, Pool feathers, float rotationSpeed, params Vector2[] places)
    {
        // Made into a list at once, because LaserScript and the swarm's children must hold the
        // same fliers. A lazy query would build new ones at each pass.
        List<SceneObject> parts = [.. places.Select(at => Flier(kind, at))];
        var swarm = new SceneObject("Birds")
        {
            Tag = Tags.Birds,
            Components =
            {
                new AudioSource(voice) { Volume = 0.4f },
                new LaserScript
                {
                    SquirrelRun = true, Bees = parts, BeeDie = feathers, rotationSpeed = rotationSpeed, LaserExplosionSound = Sound("effects/pop_3"),
                },
            },
        };
        foreach (var part in parts) swarm.Children.Add(part);
        return new(swarm) { Stock = 2 };
    }

    static SceneObject Flier(string kind, Vector2 at)
    {
        var look = Part(kind);
        // Gives the model's wings the two names that the flapping clip turns. This relies on every
        // child of the look being a wing.
        foreach (var wing in look.Children) wing.Name = wing.Name.Contains("far", StringComparison.Ordinal) ? "Far wing" : "Wing";
        look.Components.Add(new ClipPlayer(flapping) { Loops = true });
        return new(kind)
        {
            Tag = Tags.Obstacle,
            Position = new(at, 0),
            Components = { new BallCollider { Radius = 0.2f, IsTrigger = true } },
            Children = { look },
        };
    }

    static SceneObject Part(string name) => ModelTree.Read("endless/flight", name);
}
