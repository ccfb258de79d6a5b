using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

#pragma warning disable CS8981 // a name in small letters

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Lets a car change lanes once, with a tilt, or drive on straight.</summary>
/// <param name="look">Turned round when the car comes towards the player.</param>
public sealed class enemycarcontrol(SceneObject look) : Component
{
    const float TiltPerUnit = 10; // degrees for each unit aside

    /// <summary>How fast it changes lanes, in units a second.</summary>
    public required float jetpackForce { get; init; }
    public required float maximumUpRotation { get; init; }
    public required float maximumDownRotation { get; init; }

    /// <summary>How far aside it may go: each car ends somewhere between 0 and these.</summary>
    public required float minimumYPosition { get; init; }
    public required float maximumYPosition { get; init; }

    /// <summary>The same for cars that come towards the player.</summary>
    public required float MinimumYPositionOpposite { get; init; }
    public required float MaximumYPositionOpposite { get; init; }

    public bool oposite { get; private set; }
    public bool up { get; private set; }
    public bool down { get; private set; }

    /// <summary>Between these this car stays.</summary>
    public float Lowest { get; private set; }
    public float Highest { get; private set; }

    /// <summary>Each time a car is sent out it makes up its mind anew.</summary>
    public void Choose(bool comesTowardsPlayer)
    {
        oposite = comesTowardsPlayer;
        look.Turn = new(0, oposite ? 180 : 0, 0);
        Lowest = oposite ? MinimumYPositionOpposite : Random.Between(minimumYPosition, 0);
        Highest = oposite ? MaximumYPositionOpposite : Random.Between(0, maximumYPosition);
        var drift = Random.Next(3);
        (up, down) = (drift == 1, drift == 2);
    }

    protected override void PhysicsUpdate()
    {
        var way = jetpackForce * Time.Delta;
        var height = Object.Position.Y;
        var mirror = oposite ? -1 : 1;
        var turn = Object.Turn.Z;
        var tilt = (turn > 180 ? turn - 360 : turn) * mirror;
        var aside = up && height < Highest ? 1 : down && height > Lowest ? -1 : 0;
        if (aside > 0 && tilt < maximumUpRotation) tilt += TiltPerUnit * way;
        if (aside < 0 && tilt > maximumDownRotation) tilt -= TiltPerUnit * way;
        if (aside == 0) tilt = TwoDEndlessPlayerControl.Level(tilt, TiltPerUnit * way);
        if (tilt * mirror != turn) Object.Turn = new(0, 0, tilt * mirror);

        // The body moves evenly between two physics steps; along the road it has a speed already.
        var body = Get<Body>();
        body.Velocity = new Vector3(body.Velocity.X, 0, 0) + Object.Parent!.Up * (aside * jetpackForce);
    }
}
