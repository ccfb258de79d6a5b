using Playhouse.Engine;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>Orders for a deal.</summary>
public sealed class RandomListGenerator
{
    readonly List<int> uniqueNumbers = [], finishedList = [];

    /// <summary>The numbers below <paramref name="maxcount"/> in any order. The next call uses the list again.</summary>
    public List<int> GenerateRandomList(int maxcount)
    {
        uniqueNumbers.Clear();
        finishedList.Clear();
        for (var i = 0; i < maxcount; i++) uniqueNumbers.Add(i);
        while (uniqueNumbers.Count > 0)
        {
            var place = Run.Current.Random.Next(uniqueNumbers.Count);
            finishedList.Add(uniqueNumbers[place]);
            uniqueNumbers.RemoveAt(place);
        }
        return finishedList;
    }
}
