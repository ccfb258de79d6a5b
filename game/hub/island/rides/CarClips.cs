/*
 * Plays each car's own first clip once and then the shared round over and over, sampling every
 * clip into one pose and copying the result to the car.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Cars that run along their track: each comes from its own place first, then all go the same round.</summary>
sealed class CarClips(ModelFile model) : Motion
{
    const int Cars = 7;
    const string Car = "wilde_maus_wagen", First = "fahren_init", Round = "fahren_loop";

    readonly Pose pose = new(model);
    /// <summary>
    /// Every clip is read at the first car's node, whichever car it is played for, so one index
    /// serves all seven.
    /// </summary>
    readonly int moved = model.Node(Car + 1);
    readonly (SceneObject Car, ModelClip Clip, float Time)[] cars = new (SceneObject, ModelClip, float)[Cars];

    public override void Begin(SceneObject ride, Random random)
    {
        for (var car = 0; car < Cars; car++) cars[car] = (ride.Child(Car + (car + 1)), Clip(First + (car + 1)), 0);
    }

    public override void Step(float seconds)
    {
        foreach (ref var car in cars.AsSpan())
        {
            car.Time += seconds;
            // The time left over is carried into the next clip, so no car falls behind: 4.1
            // seconds in a clip of 4 go on at 0.1.
            if (car.Time >= car.Clip.Length) (car.Time, car.Clip) = (car.Time - car.Clip.Length, Clip(Round));
            car.Clip.Sample(car.Time, pose);
            (car.Car.Position, car.Car.Rotation) = (pose.Positions[moved], pose.Rotations[moved]);
        }
    }

    ModelClip Clip(string name) => model.Clip(name) ?? throw new InvalidOperationException($"model \"{model.Name}\" has no clip \"{name}\"");
}
