using System.Numerics;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>How far beside its vehicle a view stands: an entry for each row, or for each height of the board.</summary>
/// <param name="key">The height for which it is made.</param>
public sealed record OffsetView(float key, Vector3 offsetVec3)
{
    /// <summary>The entry for a vehicle: the first for the main one, that of its row for a lying one, else that of the nearest height.</summary>
    public static Vector3 For(Block block, IReadOnlyList<OffsetView> offsets)
    {
        if (block.isMain) return offsets[0].offsetVec3;
        if (block.IsHorizontal) return offsets[block.ij[0] / Grid.Instance.rows].offsetVec3;
        var nearest = offsets[0];
        var height = block.Object.Position.Y;
        for (var i = 1; i < offsets.Count; i++)
            if (MathF.Abs(offsets[i].key - height) < MathF.Abs(nearest.key - height)) nearest = offsets[i];
        return nearest.offsetVec3;
    }
}
