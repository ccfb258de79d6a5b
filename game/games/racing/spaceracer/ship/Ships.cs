/*
 * Puts together the flying ship for the race, the waiting one behind the main menu, and the ship
 * templates for both. Player and Parked contain the baby but no ship model:
 * PlayerControl.SetShipModel and ParkedShip copy a template into them later, so the skin can
 * change without a rebuild. During a race Pilot passes the steering to the flying state machine,
 * and PlayerControl triggers the cheer and plays a roll from joy.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>The toy ships, and the baby in them.</summary>
static class Ships
{
    const float FlightHeight = 3, BabySize = 1.3f, Seat = -0.4f;
    const float LooksAside = 46; // degrees, from the parked ship to the player

    /// <summary>
    /// Left and Right are joined only through idle: when the steering jumps from -1 to 1, the baby
    /// first leaves Left because 1 is above -0.3, then enters Right. A cheer can interrupt any
    /// state, and it leads back to idle, from where the steering takes over again.
    /// </summary>
    static readonly StateMachine flying = new()
    {
        States = { new(GuestBaby.Idle, "fly"), new("Left", "fly_left"), new("Right", "fly_right"), new("Cheer", "fly_cheer") { Loops = false } },
        Transitions =
        {
            new(StateMachine.Any, "Cheer", If.Triggered(Pilot.Cheers)) { Fade = 0.08f },
            new(GuestBaby.Idle, "Left", If.Below(Pilot.Steers, -0.3f)) { Fade = 0.14f },
            new(GuestBaby.Idle, "Right", If.Above(Pilot.Steers, 0.3f)) { Fade = 0.14f },
            new("Left", GuestBaby.Idle, If.Above(Pilot.Steers, -0.3f)) { Fade = 0.14f },
            new("Right", GuestBaby.Idle, If.Below(Pilot.Steers, 0.3f)) { Fade = 0.14f },
            new("Cheer", GuestBaby.Idle) { Fade = 0.14f },
        },
    };

    static readonly StateMachine waving = new() { States = { new(GuestBaby.Idle, "fly_wave") } };

    /// <summary>For a gift the ship rolls over once, to either side.</summary>
    static readonly MotionClip[] joy = [Roll("Roll left", 360), Roll("Roll right", -360)];

    /// <summary>
    /// Begins and ends at the same size, so the loop of 0.2 seconds has no jump. The second number
    /// of Size stretches z, the flame's length, up to 1.5.
    /// </summary>
    static readonly MotionClip burning = new("Burning")
    {
        Curves = { { Property.Scale, (0, Size(1, 1)), (0.07f, Size(1.1f, 1.5f)), (0.13f, Size(0.9f, 0.9f)), (0.2f, Size(1, 1)) } },
    };

    /// <summary>Hot where it comes out, and soft at its rim.</summary>
    static readonly Paint fire = new("""
        void paint(inout Surface s)
        {
            float facing = abs(dot(s.normal, normalize(eye.xyz - s.world))) * step(s.color.b, 0.1); // without its yellow core
            float heat = 1.15 - 0.9 * abs(s.local.z) - 0.5 * (1 - facing);
            s.color = mix(toLight(vec3(1.0, 0.45, 0.12)), toLight(vec3(1.0, 0.94, 0.58)), smoothstep(0.0, 0.8, heat));
            s.opacity *= smoothstep(0.05, 0.5, facing);
            s.glow = 1;
        }
        """);

    /// <summary>One of the model's ships, with its flame.</summary>
    public static SceneObject Template(string name, Vector3 flameAt)
    {
        var ship = ModelTree.Read("space/ships", name);
        var flame = ModelTree.Read("space/things", "flame");
        (flame.Get<MeshVisual>().CastsShadow, flame.Get<MeshVisual>().Materials) = (false, [new(Color.White.Fade(0.99f)) { Paint = fire }]);
        // The flame is a child of the template, so each copy of the ship brings its own. The clip
        // scales the parent object, and the flame model keeps its own transform.
        ship.Children.Add(new("Flame") { Position = flameAt, Components = { new ClipPlayer(burning) { Loops = true } }, Children = { flame } });
        return ship;
    }

    public static SceneObject Player(SceneObject first, Pool flashes, Pool explosions)
    {
        var baby = Baby(flying);
        // Pilot takes the Animator from its own object, so it has to sit on the baby itself.
        baby.Components.Add(new Pilot());
        // This player is both a component of "Figure" and PlayerControl's anim. The ship model is
        // copied under it as well, so a roll turns ship and baby together but leaves bubble,
        // exhaust and shadow alone.
        var (figure, bubble) = (new ClipPlayer(), Effects.Bubble());
        bubble.Scale = new(1.4f);
        return new("Ship")
        {
            Position = new(0, FlightHeight, 0),
            Components =
            {
                new PlayerControl
                {
                    // Replaces the defaults of 8 and 0.5. Full steering aims at 28 units a second
                    // at normal speed, and at 28 * (2 + 1) / 2 = 42 with a multiplier of 2.
                    steerSpeed = 28, collisionRadius = 0.7f,
                    defaultShip = first, anim = figure, animiation = joy, PickupFX = flashes, collisionParticles = explosions,
                },
            },
            Children =
            {
                new("Figure") { Components = { figure }, Children = { baby } },
                new("Safety") { Components = { new Safety(bubble) }, Children = { bubble } },
                Exhaust(),
                RoundShadow.Make(),
            },
        };
    }

    /// <summary>Behind the main menu: the baby waits in its ship and waves.</summary>
    public static SceneObject Parked(SceneObject first)
    {
        var baby = Baby(waving);
        // Turns the baby against its ship: 134 degrees here and 238 for the ship add up to 372,
        // which is 12. Changing LooksAside therefore turns only the ship, and the baby keeps
        // facing the same way.
        baby.Turn = new(0, 180 - LooksAside, 0);
        // ParkedShip takes its first child as the place for the model, so "Parked ship" must stay
        // first.
        return new("Parking")
        {
            Components = { new ParkedShip(first) },
            Children =
            {
                new("Parked ship")
                {
                    Position = new(0, FlightHeight + 3.4f, -1),
                    Turn = new(0, 192 + LooksAside, 0),
                    Components = { new SlideMotion { offset = new(0, 0.7f, 0), cycleTime = 2.6f } },
                    Children = { baby, RoundShadow.Make() },
                },
            },
        };
    }

    /// <summary>
    /// Each call makes a new baby, seated for a ship; callers that need another pose set it
    /// afterwards, as Parked and Effects.Floating do.
    /// </summary>
    public static SceneObject Baby(StateMachine moves)
    {
        var baby = GuestBaby.Make(moves, "baby/space");
        baby.Get<Model>().CastsShadow = false; // the ship's is enough
        (baby.Scale, baby.Position, baby.Turn) = (new(BabySize), new(0, Seat, 0), new(0, 180, 0));
        return baby;
    }

    /// <summary>Little stars that stay behind.</summary>
    static SceneObject Exhaust() => new("Exhaust")
    {
        Position = new(0, -0.8f, -4),
        Turn = new(-90, 0, 0),
        Components =
        {
            new Particles("runner/spark")
            {
                // No rate is set here because the Exhaust component writes it at each update: 16
                // stars a second at normal speed, 46 at a multiplier of 1.2. Most limits how many
                // live at once.
                Source = Source.Cone, Opening = 16, SourceSize = new(0.4f), Most = 50, Speed = (9, 15),
                Life = (0.35f, 0.6f), Size = (0.25f, 0.6f), Spin = (-200, 200),
                Colors = [0xFFF1B8, Palette.Yellow, 0xFFFFFF], ColorOverLife = [Color.White, Color.White.Fade(0)],
            },
            new AudioSource("effects/runner_missile_loop") { Loop = true, PlayOnStart = true, Volume = 0.35f },
            new Exhaust(),
        },
    };

    /// <summary>
    /// A full turn ends in the attitude it began with, so nothing snaps back when the clip is over.
    /// </summary>
    static MotionClip Roll(string name, float degrees) => new(name)
    {
        Curves = { { Property.Turn, (0, Vector3.Zero), (0.7f, new Vector3(0, 0, degrees), Ease.InOutCubic) } },
    };

    static Vector3 Size(float wide, float high) => new(wide, wide, high);
}
