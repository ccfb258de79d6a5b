namespace Playhouse.Game.Ads;

/// <summary>The apps that a spot may show, the server's favourites first.</summary>
/// <param name="Number">Above 10: the seconds between two icons.</param>
public sealed record IconList(int Number, string[] listArray)
{
    const int FirstWeight = 10, Longest = 30;

    /// <summary>From a reply as "300,name,name"; null for anything else.</summary>
    public static IconList? Read(string reply) =>
        reply.Split(',') is [var first, _, ..] all && int.TryParse(first, out var number) ? new(number, [.. all.Skip(1).Take(Longest)]) : null;

    /// <summary>The first name ten times, the second nine times, and so on: to pick from by chance.</summary>
    public string[] Weighted() => [.. listArray.Take(FirstWeight).SelectMany(static (name, place) => Enumerable.Repeat(name, FirstWeight - place))];
}
