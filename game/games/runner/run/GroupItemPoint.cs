using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A point of a road block that places one pick-up: the run's gift, potion or robot when their turn has come, else one of the table.</summary>
public sealed class GroupItemPoint : Component
{
    const int SecondGiftFrom = 10001;

    static readonly PerRun<List<clsSpawnedItems>> spawnedItems = new(static () => []);

    public static List<clsSpawnedItems> SpawnedItems => spawnedItems.Value;

    /// <summary>On a road of stages the point has made its one choice.</summary>
    public bool isLoaded;

    public void RemoveAllSubObject()
    {
        foreach (var child in Object.Children) child.Remove();
    }

    public void spawnObject(SceneObject template)
    {
        var placed = OBjectPooling.Take(OBjectPooling.Instance!.CarsPools, template) ?? OBjectPooling.CopyHidden(template);
        placed.SetParent(Object, staysInPlace: false);
        placed.Position = default;
        placed.Active = true;
    }

    protected override void SwitchedOn()
    {
        if (LevelManager.Instance is not { } level) return;
        if (level._InfinityMode)
        {
            RemoveAllSubObject();
            Begin(LoadItemsInfinity(level));
        }
        else LoadItemsLevelBase(level);
    }

    void LoadItemsLevelBase(LevelManager level)
    {
        if (isLoaded) return;
        isLoaded = true;
        if (!level.isGiftBoxSpawned && Random.Next(100) <= 9)
        {
            level.isGiftBoxSpawned = true;
            spawnObject(level.GiftBox);
        }
        else if (!level.isPotionSpawned && Random.Next(100) <= 4 && level.Potion != null)
        {
            level.isPotionSpawned = true;
            spawnObject(level.Potion);
        }
        else if (!level.isRobotSpawned && Random.Next(100) <= 9)
        {
            level.isRobotSpawned = true;
            spawnObject(level.Robot);
        }
        else
        {
            Choose(level.CurrentLevel!.ItemManager, static (row, metres) => row.StartAt < metres, static (row, known, distance) =>
                (row.Max == -1 || row.Max < known.SpawnTimes) && (row.MinDistance == -1 || row.MinDistance < distance));
        }
    }

    IEnumerator<Wait> LoadItemsInfinity(LevelManager level)
    {
        yield return Wait.Seconds(0.01f);
        var metres = (int)MyCharacter.MetersRun;
        if (!level.isGiftBoxSpawned && metres >= level.GiftBoxSpawnAt)
        {
            level.isGiftBoxSpawned = true;
            spawnObject(level.GiftBox);
        }
        else if (metres >= SecondGiftFrom && MyCharacter.Instance is { GiftCount: 0 } && metres >= level.GiftBoxSpawnAt2 && !level.isGiftBoxSpawned2)
        {
            level.isGiftBoxSpawned2 = true;
            spawnObject(level.GiftBox);
        }
        else if (!level.isPotionSpawned && metres > level.PotionSpawnAt && level.Potion != null)
        {
            level.isPotionSpawned = true;
            spawnObject(level.Potion);
        }
        else if (!level.isRobotSpawned && metres > level.RobotSpawnAt)
        {
            level.isRobotSpawned = true;
            spawnObject(level.Robot);
        }
        else
        {
            Choose(level.ItemsByPercentage, static (row, run) => row.StartAt <= run, static (row, known, distance) =>
                row.Max == -1 ? row.MinDistance == -1 || row.MinDistance < distance : row.Max < known.SpawnTimes && row.MinDistance == -1);
        }
    }

    /// <summary>Tries as many rows as there are, every second time the first one; what is accepted first decides.</summary>
    /// <param name="mayCome">Whether a row may be chosen at so many metres.</param>
    /// <param name="mayComeAgain">Whether what has appeared before may do so after so many metres.</param>
    void Choose(List<clsItemsManagement> rows, Func<clsItemsManagement, float, bool> mayCome,
        Func<clsItemsManagement, clsSpawnedItems, float, bool> mayComeAgain)
    {
        Span<int> open = stackalloc int[rows.Count];
        for (var i = 0; i < open.Length; i++) open[i] = i;
        for (var left = rows.Count; left > 0; left--)
        {
            var drawn = Random.Next(left);
            var row = rows[Random.Next(100) <= 49 ? 0 : open[drawn]];
            open[drawn] = open[left - 1];
            if (row.SpawnPercentage < Random.Next(100) || !mayCome(row, MyCharacter.MetersRun)) continue;
            PlaceRow(row, mayComeAgain);
            return;
        }
    }

    void PlaceRow(clsItemsManagement row, Func<clsItemsManagement, clsSpawnedItems, float, bool> mayComeAgain)
    {
        if (row.Item == null) return;
        var known = SpawnedItems.Find(record => record.ItemType == row.ItemType);
        if (known == null) SpawnedItems.Add(known = new() { ItemType = row.ItemType });
        else if (!mayComeAgain(row, known, MyCharacter.MetersRun - known.LastSpawnPoint)) return;
        known.SpawnTimes++;
        known.LastSpawnPoint = (int)MyCharacter.MetersRun;
        spawnObject(row.Item);
    }
}
