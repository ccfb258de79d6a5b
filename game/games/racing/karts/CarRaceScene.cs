using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The same race for cars, on roads through meadows, fields and snow. No page leads here yet; the workbench does.</summary>
public sealed class CarRaceScene : RaceScene
{
    const int Laps = 2;

    protected override RaceKind Kind { get; } = new()
    {
        Stages = "cars_stages", Courses = [("meadow", "music/cars"), ("farm", "music/canals"), ("snow", "music/floes")],
        Engine = "effects/kart_car_loop", Ambience = "effects/wind_loop", Brake = "karts/stop",
        Drivers = ["pig", "frog", "bear", "bunny", "chick"],
        Vehicle = Car, Radii = (0.324f, 0.414f), Seat = new(0, 0.3f, -0.3f),
    };

    protected override CircuitManager Manager(Circuit circuit) => new CarCircuitManager(circuit, Laps);

    /// <summary>The model counts its wheels from the back.</summary>
    static (SceneObject, SceneObject[]) Car(int number)
    {
        var car = ModelTree.Read("runner/rides", $"kart{number}");
        var wheels = car.Children.ToArray();
        return (car, [wheels[2], wheels[3], wheels[0], wheels[1]]);
    }
}
