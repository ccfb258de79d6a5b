namespace Playhouse.Game.Hub.Island;

/// <summary>Rests, rises, holds at the top and comes back.</summary>
/// <param name="rest">Where it begins.</param>
/// <param name="speed">A second.</param>
/// <param name="wait">Seconds below and above.</param>
/// <param name="end">At or below this it is back.</param>
sealed class LiftCycle(float rest, float top, float speed, float wait, float? end = null) : Motion
{
    enum Mode { Resting, Rising, Holding, Returning }

    readonly float end = end ?? rest;
    float value = rest, timer;
    Mode mode;

    public override void Step(float seconds)
    {
        if (mode is Mode.Resting or Mode.Holding) timer += seconds;
        else value += mode == Mode.Rising ? speed * seconds : -speed * seconds;
        if (IsOver) (mode, timer) = ((Mode)(((int)mode + 1) % 4), 0);
        Show(value);
    }

    bool IsOver => mode switch
    {
        Mode.Rising => value >= top,
        Mode.Returning => value <= end,
        _ => timer >= wait,
    };
}
