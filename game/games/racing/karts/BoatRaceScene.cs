/*
 * Describes the boat race to the shared race scene: courses, sounds, drivers and vehicles in one
 * record, and a manager for the circuit. Each boat is a model with four parts in the place of
 * wheels, two empty floats in front and two paddle wheels behind.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The boat race of the games page, round a bay.</summary>
public sealed class BoatRaceScene : RaceScene
{
    const string Boats = "karts/boats";

    /// <summary>
    /// Order counts here. Lands divides the stage by 10 and stops at the last course: 0 to 9 lead
    /// to the bay, 10 to 19 to the polder, 20 and above to the ice. Vehicle parts go front pair
    /// first, left before right, as for cars.
    /// </summary>
    protected override RaceKind Kind { get; } = new()
    {
        Stages = "boats_stages", Courses = [("bay", "music/boats"), ("polder", "music/canals"), ("ice", "music/floes")],
        Engine = "effects/kart_boat_loop", Ambience = "effects/sea_loop", Brake = "karts/brake",
        Drivers = ["bear", "bunny", "panda", "cat", "mouse"], Swims = true,
        Vehicle = static number => (ModelTree.Read(Boats, $"boat{number}"), [Float(-0.8f), Float(0.8f), Paddles(-1.28f), Paddles(1.28f)]),
        Radii = (0.5f, 0.6f), Seat = new(0, 0.12f, 0), Spray = Splashes,
    };

    protected override CircuitManager Manager(Circuit circuit) => new BoatCircuitManager(circuit) { Goodies = Pieces.Goodies() };

    /// <summary>Before the bow, and where the paddles come out of the water.</summary>
    static SceneObject Splashes()
    {
        var bow = Splash("Spray", new(0, 0.45f, 1.9f), 44);
        // Placed from the bow, not the boat: 1.9 - 3.1 gives -1.2, just behind the paddles at
        // -0.95. Moving the bow spray moves both side sprays too.
        bow.Children.Add(Splash("Left spray", new(-1.28f, 0.2f, -3.1f), 26));
        bow.Children.Add(Splash("Right spray", new(1.28f, 0.2f, -3.1f), 26));
        return bow;
    }

    static SceneObject Splash(string name, Vector3 place, float rate) => new(name)
    {
        Position = place,
        Components =
        {
            new Particles
            {
                InWorld = true, Rate = rate, Most = 60, Source = Source.Cone, Opening = 48,
                SourceSize = new(0.9f, 0.1f, 0.3f), Speed = (1.5f, 3.6f), Life = (0.3f, 0.6f),
                Gravity = new(0, -9, 0), Size = (0.16f, 0.42f), Colors = [Color.White, 0xD6F6FF],
                ColorOverLife = [Color.White.Fade(0.95f), Color.White.Fade(0.7f), Color.White.Fade(0)],
            },
        },
    };

    /// <summary>Carries the bow, unseen.</summary>
    static SceneObject Float(float x) => new("Float") { Position = new(x, 0.5f, 1) };

    static SceneObject Paddles(float x)
    {
        var wheel = ModelTree.Read(Boats, "paddles");
        wheel.Position = new(x, 0.6f, -0.95f);
        return wheel;
    }
}
