namespace Playhouse.Game.Hub.Island;

/// <summary>To and fro: the parts follow the sine of its phase.</summary>
/// <param name="rate">Radians a second.</param>
sealed class Swaying(float rate) : Motion
{
    float phase;

    public override void Step(float seconds)
    {
        Show(phase);
        phase = (phase + rate * seconds) % MathF.Tau;
    }
}
