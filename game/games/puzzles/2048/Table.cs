using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>The tiles as they are seen, on the object "Table". It follows the <see cref="Board"/>, which knows the rules.</summary>
/// <param name="slider">The tile that is copied.</param>
public sealed class Table(SceneObject slider) : Component
{
    public const float tileSize = 1.28f;

    const float horizontalSpacing = -2.2f, verticalSpacing = 2.2f, spacing = 0.2f;
    const float NodReach = 0.14f, NodTime = 0.07f;
    const float FullPull = 0.08f; // part of the window's shorter side

    readonly Tile?[,] tiles = new Tile?[Board.SIZE, Board.SIZE];
    bool isPulled;

    public Tile? this[(int X, int Y) place] => tiles[place.X, place.Y];

    /// <summary>No tile slides any more.</summary>
    public bool checkForAnimation()
    {
        foreach (var tile in tiles)
            if (tile != null && !tile.Get<TileAnimator>().isFinished()) return false;
        return true;
    }

    public static Vector3 PlaceOf(int x, int y, float z = -0.2f) =>
        new(horizontalSpacing + x * (tileSize + spacing), verticalSpacing - y * (tileSize + spacing), z);

    public static Vector3 WayOf(Movement direction) => direction switch
    {
        Movement.left => new(-1, 0, 0),
        Movement.right => new(1, 0, 0),
        Movement.up => new(0, 1, 0),
        Movement.down => new(0, -1, 0),
        _ => default,
    };

    /// <summary>A new tile grows in.</summary>
    public Tile Add((int X, int Y) place, int value)
    {
        var item = slider.Copy(parent: Object);
        item.Name = NameOf(place);
        item.Position = PlaceOf(place.X, place.Y);
        item.Active = true;
        var tile = tiles[place.X, place.Y] = item.Get<Tile>();
        tile.setValue(value);
        tile.Get<TileAnimator>().entryAnimation();
        return tile;
    }

    /// <summary>A tile slides; the one that it grows together with leaves when it arrives.</summary>
    public void Follow(Slide slide)
    {
        var tile = this[slide.From]!;
        if (slide.Merges) this[slide.To]!.Object.Remove(TileAnimator.SlideTime);
        tiles[slide.From.X, slide.From.Y] = null;
        tiles[slide.To.X, slide.To.Y] = tile;
        tile.Object.Name = NameOf(slide.To);
        tile.Get<TileAnimator>().animatePositionChange(PlaceOf(slide.To.X, slide.To.Y));
    }

    /// <summary>Two tiles have become one.</summary>
    public Tile Grow((int X, int Y) place, int value)
    {
        var tile = this[place]!;
        tile.setValue(value);
        tile.Get<TileAnimator>().Pop();
        return tile;
    }

    public void Clear()
    {
        foreach (var tile in tiles)
            if (tile != null) tile.Get<TileAnimator>().Leave();
        Array.Clear(tiles);
    }

    /// <summary>The tile at a point of the world.</summary>
    public Tile? At(Vector3 point)
    {
        foreach (var tile in tiles)
            if (tile != null && Vector3.Abs(tile.Object.WorldPosition - point) is { X: < tileSize / 2, Y: < tileSize / 2 }) return tile;
        return null;
    }

    /// <summary>The board gives way a little to a finger that pulls at it, and springs back when it is let go.</summary>
    /// <param name="way">In parts of the window's shorter side.</param>
    public void Give(Vector2 way)
    {
        if (way != default) Object.MoveTo(new(way * (NodReach / MathF.Max(FullPull, way.Length())), 0), NodTime);
        else if (isPulled) Object.MoveTo(Vector3.Zero, NodTime * 3, Ease.OutBack);
        isPulled = way != default;
    }

    /// <summary>A move that changed nothing.</summary>
    public void Nod(Vector3 way) =>
        Object.MoveTo(way * NodReach, NodTime, Ease.OutSine).Then(Object.MoveTo(Vector3.Zero, NodTime * 3, Ease.OutBack));

    /// <summary>There is no room left.</summary>
    public void Shiver(float seconds)
    {
        foreach (var tile in tiles) tile?.Object.Shake(0.07f, seconds);
    }

    static string NameOf((int X, int Y) place) => $"{place.X}_{place.Y}";
}
