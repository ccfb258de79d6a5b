namespace Playhouse.Engine;

public static class RandomExtensions
{
    /// <summary>A fraction from <paramref name="from"/> to <paramref name="to"/>, both ends possible.</summary>
    public static float Between(this Random random, float from, float to) =>
        from + (to - from) * (random.Next(1 << 24) / (float)((1 << 24) - 1));

    public static T Pick<T>(this Random random, IReadOnlyList<T> items) => items[random.Next(items.Count)];
}
