/*
 * Extends the pool for pieces of street: it remembers the current piece and spreads the removal of
 * the oldest over several frames. DeleteOneFirstTerrain starts a routine that frees the piece and
 * then sends its things back one a frame, each through its own tag. ReStart raises
 * versionForCoRoutine, which the routine compares with its own copy after its waits.
 */
using System.Numerics;
using Playhouse.Engine.Routines;

namespace Playhouse.Stage.Runner;

/// <summary>Makes the pieces of the street, and clears them step by step.</summary>
public sealed class TerrainElementFactory : AbstractElementFactory
{
    /// <summary>The piece that the mover is on.</summary>
    public SingleTerrainTag? currentTerrain;

    /// <summary>Counts restarts; a clearing that began before one gives up.</summary>
    public int versionForCoRoutine;

    public override void ReStart()
    {
        versionForCoRoutine++;
        base.ReStart();
        currentTerrain = null;
        // The base call has just moved all pieces to the free list, so this loop reaches those
        // that were in use too.
        foreach (var piece in terrainsListToDel.OfType<SingleTerrainTag>()) piece.AllElements.Clear();
    }

    public override void DeleteOneFirstTerrain() => Begin(ClearTerrainFactory());

    public override void PutToFirstState(AbstractTag o)
    {
        Park(o);
        o.Object.WorldRotation = Quaternion.Identity;
    }

    public SingleTerrainTag? GetCurrentTerrainForZ()
    {
        if (currentTerrain == null) currentTerrain = GetLastObject() as SingleTerrainTag;
        return currentTerrain;
    }

    public void SetNextCurrentTerrain(SingleTerrainTag? t) => currentTerrain = t;

    /// <summary>
    /// Index 1 is the second oldest. With fewer than two pieces this sets null, and
    /// GetCurrentTerrainForZ falls back on the oldest.
    /// </summary>
    public void SetNextCurrentTerrainNext() => SetNextCurrentTerrain(terrainsList.ElementAtOrDefault(1) as SingleTerrainTag);

    /// <summary>Its height.</summary>
    public float GetCurTerrainCenter() => GetCurrentTerrainForZ()!.Object.WorldPosition.Y;

    IEnumerator<Wait> ClearTerrainFactory()
    {
        var version = versionForCoRoutine;
        if (GetLastObject() is not { } piece)
        {
            yield return Wait.Frame;
            yield break;
        }
        var street = piece as SingleTerrainTag;
        var elements = street?.GetAllElements() ?? [];
        // The piece may be laid again and filled while this routine still works through the old
        // list, so it gets a new one before it is freed.
        street?.RemakeAllElementsList();
        yield return Wait.Frame;

        if (version != versionForCoRoutine) yield break;
        Free(piece);
        yield return Wait.Frame;

        foreach (var element in elements)
        {
            if (version != versionForCoRoutine) yield break;
            if (element != null) element.DeleteFromUsed();
            yield return Wait.Frame;
        }
        if (version == versionForCoRoutine) elements.Clear();
    }
}
