using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Holds the throttle down from the start of a race to its end: a mouse has one finger, and that one steers.</summary>
public sealed class DrivesByItself : Component
{
    ExamplePlayerController driver = null!;
    bool drives;

    protected override void Start() => driver = Get<ExamplePlayerController>();

    protected override void Update()
    {
        if (drives == driver.startRace) return;
        drives = driver.startRace;
        if (drives) driver.Throttle();
        else driver.decelerate();
    }
}
