namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The car race: always the same laps, and the next race begins by itself.</summary>
public sealed class CarCircuitManager(Circuit circuit, int laps) : CircuitManager(circuit)
{
    public override int totalLapsToWin => laps;

    protected override void Start()
    {
        base.Start();
        lapText.Text = $"Laps:\n1/{laps}";
    }

    protected override bool LeaveMenu() => false;

    protected override void Finish(bool won)
    {
        if (won) NextLevel();
        else RestartLevel();
    }
}
