using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A point of a road block that places one pick-up: the run's gift, potion or robot when their turn has come, else one of the table.</summary>
public sealed class GroupItemPoint : Component
{
    /// <summary>On a road of stages the point has made its one choice.</summary>
    bool isLoaded;

    public void RemoveAllSubObject()
    {
        foreach (var child in Object.Children) child.Remove();
    }

    public void spawnObject(SceneObject template)
    {
        var placed = OBjectPooling.Take(OBjectPooling.Instance.CarsPools, template) ?? OBjectPooling.CopyHidden(template);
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
        Choose(level, level.CurrentLevel!.ItemManager,
            mayCome: static (row, metres) => row.StartAt < metres,
            mayComeAgain: static (row, known, metres) => (row.Max == -1 || row.Max < known.SpawnTimes) && row.IsFarEnough(metres));
    }

    IEnumerator<Wait> LoadItemsInfinity(LevelManager level)
    {
        yield return Wait.Seconds(0.01f);
        Choose(level, level.ItemsByPercentage,
            mayCome: static (row, metres) => row.StartAt <= metres,
            mayComeAgain: static (row, known, metres) =>
                row.Max == -1 ? row.IsFarEnough(metres) : row.Max < known.SpawnTimes && row.MinDistance == -1);
    }

    /// <summary>
    /// Places a surprise whose turn has come. Else as many rows are tried as there are, every second time the first one; what is accepted
    /// first decides.
    /// </summary>
    /// <param name="mayCome">Whether a row may be chosen at so many metres.</param>
    /// <param name="mayComeAgain">Whether what has appeared before may do so after so many metres.</param>
    void Choose(
        LevelManager level, List<clsItemsManagement> rows, Func<clsItemsManagement, float, bool> mayCome,
        Func<clsItemsManagement, clsSpawnedItems, float, bool> mayComeAgain)
    {
        if (level.TakeSurprise() is { } surprise)
        {
            spawnObject(surprise);
            return;
        }
        Span<int> open = stackalloc int[rows.Count];
        for (var i = 0; i < open.Length; i++) open[i] = i;
        for (var left = rows.Count; left > 0; left--)
        {
            var drawn = Random.Next(left);
            var row = rows[Random.Next(100) <= 49 ? 0 : open[drawn]];
            open[drawn] = open[left - 1];
            if (row.SpawnPercentage < Random.Next(100) || !mayCome(row, MyCharacter.MetersRun)) continue;
            PlaceRow(level, row, mayComeAgain);
            return;
        }
    }

    void PlaceRow(LevelManager level, clsItemsManagement row, Func<clsItemsManagement, clsSpawnedItems, float, bool> mayComeAgain)
    {
        if (row.Item == null) return;
        var known = level.SpawnedItems.Find(record => record.ItemType == row.ItemType);
        if (known == null) level.SpawnedItems.Add(known = new() { ItemType = row.ItemType });
        else if (!mayComeAgain(row, known, MyCharacter.MetersRun - known.LastSpawnPoint)) return;
        known.SpawnTimes++;
        known.LastSpawnPoint = (int)MyCharacter.MetersRun;
        spawnObject(row.Item);
    }
}
