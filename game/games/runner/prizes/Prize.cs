namespace Playhouse.Game.Games.Runner;

/// <summary>Something to win, at the wheel, in a gift box or in an egg.</summary>
/// <param name="Counter">What it is added to.</param>
/// <param name="Amount">Coins or pieces.</param>
public sealed record Prize(PrizeCounter Counter, int Amount)
{
    /// <summary>What children see of it is <see cref="PrizeCounter.Look"/>; this is for those who can read.</summary>
    public string Text => Counter == PrizeCounter.Coins ? $"{Amount} Coins" : $"+ {Amount}";

    /// <summary>The player owns it from now on.</summary>
    public void Give() => Counter.Add(Amount);
}
