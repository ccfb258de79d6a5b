using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Obstacles and pickups, as a course names them.</summary>
/// <param name="explosion">Where all bombs burst.</param>
/// <param name="swim">They lie on water, and sound when the player bumps into them.</param>
public sealed class Pieces(Course course, SceneObject explosion, bool swim)
{
    public const string Model = "karts/pieces";
    const float WaySide = 3.6f; // where rivals get past
    const float SignBefore = 15, SignAside = 4; // a sign warns of each bomb
    const float Tall = 2.8f; // steep sides up to above the wheels, which would climb a round top
    const float PickupHeight = 1.5f;

    /// <summary>Of a pickup, from a little above the ground on.</summary>
    static readonly Vector3 reach = new(3, 1.8f, 1.6f), reachMiddle = new(0, 0.7f, 0);

    static readonly MotionClip hovering = Circling.Waving("hovering", 0.25f, 1.4f);

    /// <summary>Each is a group that a stage switches on or off.</summary>
    public SceneObject[] Obstacles() => [.. course.Obstacles.Select((thing, i) =>
    {
        var group = new SceneObject($"Obstacle {i} {thing.Kind}") { Active = false, Children = { Obstacle(thing) } };
        if (thing.Kind == "bomb") group.Children.Add(Sign(thing));
        return group;
    })];

    public SceneObject[] GoodiePlaces() =>
    [
        .. course.Goodies.Select(thing => new SceneObject("Goodie point") { Position = course.At(thing.Along, thing.Aside).Place with { Y = PickupHeight } }),
    ];

    /// <summary>Templates of everything that may appear at those places.</summary>
    public static SceneObject[] Goodies() => [.. ((string[])["jump", "oil", "boost", "slow"]).Select(Pickup)];

    /// <summary>The pickups that are always there.</summary>
    public IEnumerable<SceneObject> Pickups() => course.Things.Select(thing =>
    {
        var pickup = Pickup(thing.Kind);
        pickup.Position = course.At(thing.Along, thing.Aside).Place with { Y = PickupHeight };
        return pickup;
    });

    static SceneObject Pickup(string kind)
    {
        var look = ModelTree.Read(Model, kind);
        look.Turn = new(0, 180, 0);
        PickupItemBase item = kind switch
        {
            "jump" => new JumpItem(),
            "oil" => new OilSlickItem(),
            "boost" => new SpeedBoostItem(),
            "slow" => new SpeedPenatlyItem(),
            _ => throw new ArgumentException($"There is no pickup \"{kind}\"."),
        };
        return new(kind)
        {
            Tag = kind == "oil" ? "Oil" : "",
            Components = { new BoxCollider { IsTrigger = true, Size = reach, Offset = reachMiddle }, item },
            Children = { new("Hovers") { Components = { new ClipPlayer(hovering) { Loops = true } }, Children = { look } } },
        };
    }

    SceneObject Obstacle(Course.Thing thing)
    {
        var made = Put(thing.Kind, thing.Along, thing.Aside);
        made.Tag = thing.Kind == "jelly" ? "Oil" : "Obstacle";
        made.Children.Add(new SceneObject("Way left") { Position = new(-WaySide, 0, 0) });
        made.Children.Add(new SceneObject("Way right") { Position = new(WaySide, 0, 0) });
        if (thing.Kind == "bomb")
        {
            made.Components.Add(new CapsuleCollider { Radius = 0.95f, Height = Tall, Offset = new(0, Tall / 2, 0), Friction = 0.05f });
            made.Components.Add(new CircuitBomb { explosionParticles = explosion });
            Float(made, mass: 4, sound: null); // it doesn't go off under a kart that spins already, and must not block its way
        }
        else
        {
            made.Components.Add(new CapsuleCollider { Radius = 0.85f, Height = Tall, Offset = new(0, Tall / 2, 0), Friction = 0.05f, Bounce = 0.5f });
            Float(made, mass: 4, thing.Kind switch
            {
                "duck" or "swan" or "seal" => "effects/squeak_1",
                "jelly" => "effects/kart_jelly",
                _ => "effects/hit_soft",
            });
        }
        made.Get<Body>().Locked = LockedAxes.TurnX | LockedAxes.TurnZ;
        return made;
    }

    /// <summary>Points to the free side. It falls over when it is hit, and does no harm.</summary>
    SceneObject Sign(Course.Thing bomb)
    {
        var sign = Put(bomb.Aside > 0 ? "sign_left" : "sign_right", bomb.Along - SignBefore, bomb.Aside + (bomb.Aside > 0 ? SignAside : -SignAside));
        sign.Layer = Track.SignLayer;
        sign.Components.Add(new BoxCollider { Size = new(1.6f, 2.4f, 0.3f), Offset = new(0, 1.2f, 0), Friction = 0.2f });
        Float(sign, mass: 1, "effects/hit_soft");
        return sign;
    }

    SceneObject Put(string kind, float along, float aside)
    {
        var made = ModelTree.Read(Model, kind);
        var (place, turn) = course.At(along, aside);
        (made.Position, made.Turn) = (place, new(0, turn, 0));
        return made;
    }

    /// <summary>Gives way to a kart, and is back at its place whenever it is switched on.</summary>
    void Float(SceneObject thing, float mass, string? sound)
    {
        thing.Components.Add(new Body { Mass = mass, Drag = 1.2f, SpinDrag = 2 });
        thing.Components.Add(new SignsBehaviour());
        if (!swim || sound == null) return;
        thing.Components.Add(new AudioSource());
        thing.Components.Add(new BoatRacePlaySound { HitSound = Run.Current.Content.Get<Clip>(sound) });
    }
}
