/*
 * Builds the pools of asteroids for a level as a chain from small to large: a giant breaks into
 * whole sweets, and a whole one into crumbs. Make() goes through the four kinds and stocks the
 * crumbs first, because each larger size needs the pool of the next smaller one for its Fragments.
 * Whole(), Giant() and Piece() set the rules of their size, and Thing() gives them a common body
 * and look. Toy() and Looks are static, so that pages can show sweets without a plan.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The four kinds of asteroids, the giants among them, and what they break into.</summary>
sealed class Sweets(Burst debris, LevelPlan plan)
{
    /// <summary>
    /// Two giants that break at once need six of the eight whole sweets of their kind.
    /// </summary>
    const int Alive = 8, Pieces = 20, Giants = 2; // ready in each pool
    const float GiantSize = 1.6f, GiantStrength = 6;

    /// <summary>Where the whole sweets begin that a giant breaks into.</summary>
    static readonly Vector3[] wholes = [new(0, 0, 0.8f), new(0.75f, 0, -0.5f), new(-0.75f, 0, -0.5f)];

    /// <summary>Strawberry, mint, blueberry, vanilla, caramel, grape.</summary>
    public static readonly Color[] Looks = [0xFFA6BE, 0x9FE8C6, 0xA3C6FF, 0xFFE59A, 0xF2BC7A, 0xCDB4FF];

    readonly Clip crunch = Engine.Run.Current.Content.Get<Clip>("effects/shooter_crunch"), snap = Engine.Run.Current.Content.Get<Clip>("effects/shooter_snap");

    /// <summary>The pools hang in the scene; asteroids come out of the first ones.</summary>
    public (Pool[] Kinds, SceneObject[] Pools) Make()
    {
        var kinds = new List<Pool>();
        var pools = new List<SceneObject>();
        // The name also picks the models: "cookie" needs "cookie_face" and "cookie_crumb" beside
        // it. The vectors are the places of the crumbs around the middle, so the doughnut has two
        // and the cheese four. The cast gives the list a type, which foreach needs.
        foreach (var (name, radius, pieces) in ((string, float, Vector3[])[])
        [
            ("cookie", 0.86f, [new(0, 0, 0.42f), new(0.4f, 0, -0.26f), new(-0.4f, 0, -0.26f)]),
            ("cheese", 0.86f, [new(0.4f, 0, 0.3f), new(-0.42f, 0, 0.26f), new(0.3f, 0, -0.4f), new(-0.34f, 0, -0.38f)]),
            ("doughnut", 0.86f, [new(0, 0, 0.34f), new(0, 0, -0.34f)]),
            ("planet", 0.76f, [new(0.36f, 0, 0.2f), new(-0.36f, 0, 0.24f), new(0, 0, -0.38f)]),
        ])
        {
            var crumb = Stock(name + "_crumb", Piece(name), Pieces);
            var whole = Stock(name, Whole(name, radius, new(crumb.Get<Pool>(), pieces)), Alive);
            // Crumbs are left out of the kinds and reach the scene through the pools alone, so
            // none is picked as a new asteroid.
            kinds.Add(whole.Get<Pool>());
            pools.AddRange([crumb, whole]);
            // Only kinds named in the plan get a giant, so positions in Kinds depend on it: with
            // "cheese" alone they are cookie, cheese, giant cheese, doughnut, planet.
            if (!plan.Giants.Contains(name)) continue;
            var giant = Stock("giant " + name, Giant(name, radius, new(whole.Get<Pool>(), wholes)), Giants);
            kinds.Add(giant.Get<Pool>());
            pools.Add(giant);
        }
        return ([.. kinds], [.. pools]);
    }

    /// <summary>One that only looks on.</summary>
    public static SceneObject Toy(string name, Color look)
    {
        var dough = Space.Lying(name);
        // Tints the dough alone; the face is a model of its own and keeps its colours.
        dough.Get<MeshVisual>().Tint = look;
        return new(name) { Children = { new("Look") { Components = { new Wobble() }, Children = { dough, Space.Lying(name + "_face") } } } };
    }

    static SceneObject Stock(string name, SceneObject template, int count) => new(name + "s") { Components = { new Pool(template) { Stock = count } } };

    SceneObject Whole(string name, float radius, Fragments pieces) => Thing(name, name, name + "_face", radius, mass: 4, new Asteroid
    {
        Debris = debris, Strength = plan.AsteroidStrength, BreakInto = pieces, DropChance = 0.25f, Sound = crunch,
    });

    /// <summary>
    /// GiantSize goes into the radius and the look, so that they match: a cookie's 0.86 becomes
    /// about 1.38. The mass of 12 equals the three whole sweets of 4 that come out. Strength is
    /// fixed here and does not follow the plan.
    /// </summary>
    SceneObject Giant(string name, float radius, Fragments pieces) => Thing(name, name, name + "_face", radius * GiantSize, mass: 12, new Asteroid
    {
        Debris = debris, Strength = GiantStrength, Points = 300, BreakInto = pieces, DropChance = 1, Sound = crunch,
    }, GiantSize);

    /// <summary>
    /// Has no BreakInto, so the chain ends here.
    /// </summary>
    SceneObject Piece(string name) => Thing(name + " crumb", name + "_crumb", "crumb_face", 0.42f, mass: 1, new Asteroid
    {
        Debris = debris, IsFragment = true, Strength = 1, Points = 50, DebrisMultiplier = 0.5f, DropChance = 0.12f, Sound = snap,
    });

    static SceneObject Thing(string name, string dough, string face, float radius, float mass, Asteroid rules, float size = 1)
    {
        var front = Space.Lying(face, size);
        // Crumbs share one face model, so its height is set by kind, higher on the planet's. The
        // test goes by model name; a renamed model would fall back to 0.23.
        if (rules.IsFragment) front.Position = new(0, dough == "planet_crumb" ? 0.41f : 0.23f, 0);
        // Without gravity and drag on its spin, held at its height and kept from turning, the root
        // only slides over the field; the Wobble moves just the look below it.
        return new(name)
        {
            Tag = Asteroid.Name,
            Components =
            {
                new BallCollider { Radius = radius, Bounce = 0.8f, Friction = 0 },
                new Body { Mass = mass, GravityFactor = 0, SpinDrag = 0, Locked = LockedAxes.Y | LockedAxes.Turns },
                rules,
            },
            Children = { new("Look") { Components = { new Wobble() }, Children = { Space.Lying(dough, size), front } } },
        };
    }
}
