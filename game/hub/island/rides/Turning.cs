namespace Playhouse.Game.Hub.Island;

/// <summary>Steadily round and round.</summary>
/// <param name="speed">Degrees a second.</param>
sealed class Turning(float speed) : Motion
{
    float angle;

    public override void Step(float seconds)
    {
        angle = (angle + speed * seconds) % 360;
        Show(angle);
    }
}
