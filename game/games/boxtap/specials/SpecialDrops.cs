using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Beside the spawner: lets bombs, eaters and other surprises fall between the boxes, a few of each in a level.</summary>
public sealed class SpecialDrops : Component
{
    const float StoneHeight = 2.3f, StoneSize = 1.2f, BigSize = 2;
    const float ObstacleHeight = 10, ObstacleChance = 0.3f;
    const int MostStones = 3, StonesFrom = 10, BigFrom = 7, BigOneIn = 10;

    /// <param name="From">The first lesson in which it falls; after the first group it always does.</param>
    /// <param name="OneIn">Its chance at each drop, counted in the level's seconds.</param>
    /// <param name="ChanceFirst">The chance is drawn even when it may not fall.</param>
    sealed record Surprise(SceneObject Thing, int Most, int From, int OneIn, bool ChanceFirst = false);

    readonly Surprise moreObjects = new(Special.Generator(), Most: 1, From: 6, OneIn: 15);
    readonly Surprise bombObj = new(Special.Bomb(), Most: 2, From: 4, OneIn: 15);
    readonly Surprise dynamiteObj = new(Special.Dynamite(), Most: 2, From: 8, OneIn: 15);
    readonly Surprise eaterObject = new(Special.Eater(), Most: 1, From: 7, OneIn: 12, ChanceFirst: true);

    /// <summary>The last one never falls.</summary>
    readonly SceneObject[] superStone = [.. Piece.Kinds.Select(Special.Stone)];

    readonly SceneObject notTouchable = Special.Sleeper("Neutral", "sleeper", 0.8f, 0.74f);
    readonly SceneObject obstacle1 = Special.Sleeper("Obstacles1", "log", 1.3f, 0.52f), obstacle2 = Special.Sleeper("Obstacles2", "rock", 0.9f, 0.74f);

    instantiate_csharp spawner = null!;

    /// <summary>How many of each have fallen.</summary>
    int moreObjectsSizecount, bombcount, dynamitecount, eatercount, doubleSizecount, countSuperStone;

    /// <summary>The player asked for a super stone.</summary>
    public bool readyToInstantiateSuperstone;

    protected override void Wake()
    {
        spawner = Get<instantiate_csharp>();
        spawner.Ticking += DropSurprises;
        spawner.Dropped += AfterBox;
    }

    void DropSurprises()
    {
        Try(moreObjects, ref moreObjectsSizecount);
        if (countSuperStone < MostStones && Reached(StonesFrom) && readyToInstantiateSuperstone) DropStone();
        Try(bombObj, ref bombcount);
        Try(dynamiteObj, ref dynamitecount);
        Try(eaterObject, ref eatercount);
    }

    void Try(Surprise surprise, ref int fallen)
    {
        if (surprise.ChanceFirst && !Chance(surprise.OneIn)) return;
        if (fallen >= surprise.Most || !Reached(surprise.From)) return;
        if (!surprise.ChanceFirst && !Chance(surprise.OneIn)) return;
        fallen++;
        spawner.Drop(surprise.Thing);
    }

    void DropStone()
    {
        countSuperStone++;
        readyToInstantiateSuperstone = false;
        var stone = spawner.Drop(superStone[Random.Next(superStone.Length - 1)], StoneHeight, StoneSize);
        Blast.Twinkle(stone.WorldPosition, Palette.Yellow, 14);
        Run.Sound.PlayOnce("effects/gem");
    }

    void AfterBox(SceneObject box)
    {
        if (Chance(BigOneIn) && doubleSizecount == 0 && Reached(BigFrom))
        {
            doubleSizecount++;
            box.Scale *= BigSize;
        }
        if (Random.Between(0, 1) >= ObstacleChance || spawner.countTouchablesTemp >= spawner.countTouchables) return;
        spawner.countTouchablesTemp++;
        spawner.Drop(Obstacle(), ObstacleHeight);
    }

    SceneObject Obstacle()
    {
        if (Random.Between(0, 1) < ObstacleChance) return notTouchable;
        return Random.Between(0, 1) < ObstacleChance ? obstacle1 : obstacle2;
    }

    bool Reached(int lesson) => spawner.Level.Group > 1 || spawner.Level.InGroup >= lesson;

    /// <summary>One of the level's seconds is drawn; every so many of them is lucky, the first always.</summary>
    bool Chance(int oneIn) => Random.Next(Math.Max(1, Scenes.Find<winlost_csharp>()?.levelTimer ?? 0)) % oneIn == 0;
}
