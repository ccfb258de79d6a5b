using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Seats a baby so that it suits the side from which the level is seen, and dresses it by chance.</summary>
public sealed class RandomView : Component
{
    const int Opposite = 2, Sides = 4;

    /// <summary>Degrees between a baby's look and the player: whichever way its seat looks, its face is seen.</summary>
    const float MostAside = 35;

    /// <summary>By <see cref="VIEW_TYPE"/>.</summary>
    public required Vector3[] localPositions { get; init; }

    /// <summary>By <see cref="VIEW_TYPE"/>, in degrees.</summary>
    public required Vector3[] localRotations { get; init; }

    /// <summary>For a model that can be told from the other side as well: it is turned on the other two sides.</summary>
    public bool isReadableAfterNextCameraRotation { get; init; }

    /// <summary>What the model may wear: parts of it that are shown together.</summary>
    public required string[][] skins { get; init; }

    /// <summary>Parts of the model that only others wear.</summary>
    public string[] notWorn { get; init; } = [];

    public void Init(VIEW_TYPE type, int cells)
    {
        var side = Constructor.Instance.cameraOrientationIndex;
        var (position, rotation) = Entries((int)type, cells, side, isReadableAfterNextCameraRotation);
        Object.Position = localPositions[Math.Min(position, localPositions.Length - 1)];
        Object.Turn = localRotations[Math.Min(rotation, localRotations.Length - 1)];
        LookAtPlayer(side);
        Dress();
    }

    /// <summary>Which entries of the two lists hold for a seat in a vehicle of so many cells, when the level is seen from a side.</summary>
    public static (int Position, int Rotation) Entries(int type, int cells, int side, bool isReadable)
    {
        var isLying = type % 2 == 1;
        var turned = (type + Opposite) % Sides;
        var turns = (side, cells) switch
        {
            (1, 2) => isLying == isReadable,
            (2, 2) => true,
            (3, 2) => isLying != isReadable,
            (0, 3) => isLying,
            (1, _) => true,
            (2, 3) => !isLying,
            _ => false,
        };
        if (!turns) return (type, type);
        return (cells == 2 ? turned : type, turned);
    }

    void LookAtPlayer(int side)
    {
        var (seat, player) = (Object.Turn.Y, FacesPlayer.Degrees(side));
        var aside = MathF.IEEERemainder(seat - player, 360);
        foreach (var figure in Object.Children) figure.Turn = new(0, player + Math.Clamp(aside, -MostAside, MostAside) - seat, 0);
    }

    void Dress()
    {
        if (skins.Length == 0 || Object.FindBelow<Model>(alsoInactive: true) is not { } model) return;
        var chosen = Random.Pick(skins);
        foreach (var part in skins.SelectMany(static skin => skin).Concat(notWorn).Distinct()) model.Show(part, chosen.Contains(part));
    }
}
