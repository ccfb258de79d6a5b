namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>A timer that repeats in game time. Several of its ticks may fall into one update.</summary>
public struct Ticker()
{
    const float Slack = 1e-5f;

    float left = float.PositiveInfinity, period;

    /// <summary>Starts it anew.</summary>
    /// <param name="first">Seconds until the first tick; the others follow every <paramref name="period"/> seconds.</param>
    public void Begin(float first, float period) => (left, this.period) = (first, period);

    public void Stop() => left = float.PositiveInfinity;

    public void Pass(float seconds) => left -= seconds;

    /// <summary>Takes one tick that is due.</summary>
    public bool Ticks()
    {
        if (left > Slack) return false;
        left += period;
        return true;
    }
}
