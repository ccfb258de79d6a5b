/*
 * Builds the vehicles of the road from one common base. Car makes a body that counts as an
 * obstacle and a separate roof to stand on; Standing renames it, Moving adds the drive and a
 * sensor in front, and Crossing turns a moving van sideways and changes its drive. Ramp puts two
 * such buses behind a sloping deck, so that a runner gets from the street onto their roofs.
 */
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner;

/// <summary>Parked cars, traffic, and the ramp to the roofs of two buses.</summary>
public sealed partial class RoadThings
{
    /// <summary>The sides of what one may run on end so far below its top.</summary>
    const float Rim = 0.25f;

    /// <summary>
    /// The ramp's slope, the places of its buses and the distance at which it is pooled all follow
    /// from these, so they must agree with the ramp and bus models.
    /// </summary>
    const float RampLength = 6, RoofHeight = 3, BusLength = 5.7f;

    static readonly string[] engines = ["effects/motor_loop", "effects/horn"];

    static SceneObject Standing(string model)
    {
        var car = Car(model);
        car.Name = model + " parked";
        return car;
    }

    /// <summary>Comes out of a side street and has crossed the road when even the fastest runner arrives. Sometimes it waits there.</summary>
    public SceneObject Crossing()
    {
        // Moving has already given the drive values for oncoming traffic; those that differ for a
        // crossing van are overwritten here.
        var car = Moving(town + "_van");
        car.Turn = new(0, 90, 0);
        var drive = car.Get<MovingForward>();
        (drive.DontPool, drive.isMoveXDirection, drive.isRandomizeMove, drive.StartAt, drive.Speed) = (true, true, true, 90, 7);
        car.Components.Add(new DeleteCloseItems());
        return car;
    }

    /// <summary>Drives towards the player, and waits behind whatever is in its way.</summary>
    static SceneObject Moving(string model)
    {
        var car = Car(model);
        // The sensor needs the length to sit just ahead of the front, at negative z: for a car of
        // length 4 centred on 0 it reaches from -4.2 to -2.2.
        var length = car.Get<BoxCollider>().Size.Z;
        car.Components.Add(new Body { Motion = Motion.Kinematic });
        car.Components.Add(new AudioSource());
        // The parity of the model's name length chooses the sound, so one model keeps the same
        // one: "italy_van" has nine characters and gets the second.
        car.Components.Add(new MovingForward { StartAt = 75, Speed = 7, StartAudioAt = 45, Audio = new(engines[model.Length % 2]) { Volume = 0.35f } });
        car.Children.Add(new("Sensor")
        {
            Position = new(0, 0.8f, -length / 2 - 1.2f),
            Components = { new BoxCollider { Size = new(1.4f, 1, 2), IsTrigger = true }, new StopCar() },
        });
        return car;
    }

    /// <summary>One can land on its roof.</summary>
    static SceneObject Car(string model)
    {
        var (look, mesh) = Look(Cars, model);
        // Whatever rises above RoofHeight on the model does not lift the roof.
        var (length, top) = (mesh.Most.Z - mesh.Least.Z, MathF.Min(mesh.Most.Y, RoofHeight));
        var middle = (mesh.Most.Z + mesh.Least.Z) / 2;
        return new(model)
        {
            Tag = Tags.Obstacles,
            Layer = Layers.Obstacles,
            Components = { new BoxCollider { Size = new(2, top - Rim, length), Offset = new(0, (top - Rim) / 2, middle) } },
            Children = { look, Roof(top, middle, length) },
        };
    }

    /// <summary>
    /// Carries no obstacle tag. On a car 3 high the body ends at 2.75 and this box reaches from 2.5
    /// to 3, so feet meet the roof first. It is slightly narrower and shorter than the body, so
    /// that a runner from the front or side meets the obstacle.
    /// </summary>
    static SceneObject Roof(float top, float middle, float length) =>
        new("Roof") { Components = { new BoxCollider { Size = new(1.9f, 0.5f, length - 0.1f), Offset = new(0, top - 0.25f, middle) } } };

    static SceneObject Ramp(string town, PickUps pickUps)
    {
        // With a height of 3 over a length of 6 the slope is about 26.6 degrees and the deck about
        // 6.7 long. The deck's box hangs 0.2 below its middle, which puts its upper face exactly
        // on the line from the street to the roofs.
        var rise = MathF.Atan2(RoofHeight, RampLength) * 180 / MathF.PI;
        var deck = MathF.Sqrt(RoofHeight * RoofHeight + RampLength * RampLength);
        var coins = pickUps.Coins(5);
        coins.Position = new(0, RoofHeight, RampLength + 0.5f);
        var ramp = new SceneObject(town + "_ramp")
        {
            Components = { new AddToPool { Distance = RampLength + 2 * BusLength + Passed } },
            Children =
            {
                Look(Props, town + "_ramp").Look,
                new("Deck")
                {
                    Position = new(0, RoofHeight / 2, RampLength / 2),
                    Turn = new(-rise, 0, 0),
                    Components =
                    {
                        new BoxCollider { Size = new(2.2f, 0.4f, deck), Offset = new(0, -0.2f, 0) },
                        new ExtraTages { Tages = { ExtraTages.Ramp } },
                    },
                },
                Flank(3.2f, 4.6f, 0.8f),
                Flank(4.6f, RampLength, 1.5f),
                coins,
            },
        };
        // The buses come after the ramp exists, because each keeps it as Parent. Their middles lie
        // at 8.95 and 14.65, so they stand end to end from 6.1 to 17.5.
        for (var i = 0; i < 2; i++)
        {
            var bus = Car(town + "_bus");
            bus.Position = new(0, 0, RampLength + BusLength * (i + 0.5f) + 0.1f);
            bus.Components.Add(new DestroyeParent { Parent = ramp });
            ramp.Children.Add(bus);
        }
        return ramp;

        // Blocks whoever comes from the side. Each stays under the deck: at 3.2 the deck is 1.6
        // high and the flank 0.8, at 4.6 it is 2.3 against 1.5.
        SceneObject Flank(float from, float to, float top) => new("Flank")
        {
            Tag = Tags.Obstacles,
            Layer = Layers.Obstacles,
            Components = { new BoxCollider { Size = new(2, top, to - from), Offset = new(0, top / 2, (from + to) / 2) } },
        };
    }
}
