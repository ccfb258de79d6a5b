using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>The tiles as they are seen, on the object "Table". It follows the <see cref="Board"/>, which knows the rules.</summary>
/// <param name="slider">The tile that is copied.</param>
public sealed class Table(SceneObject slider) : Component
{
    public const float TileSize = 1.28f;

    const float HorizontalSpacing = -2.2f, VerticalSpacing = 2.2f, Spacing = 0.2f;
    const float NodReach = 0.14f, NodTime = 0.07f;

    readonly Tile?[,] tiles = new Tile?[Board.Size, Board.Size];

    public Tile? this[(int X, int Y) place] => tiles[place.X, place.Y];

    /// <summary>No tile slides any more.</summary>
    public bool IsAtRest
    {
        get
        {
            foreach (var tile in tiles)
                if (tile != null && !tile.Get<TileAnimator>().IsFinished) return false;
            return true;
        }
    }

    public static Vector3 PlaceOf(int x, int y, float z = -0.2f) =>
        new(HorizontalSpacing + x * (TileSize + Spacing), VerticalSpacing - y * (TileSize + Spacing), z);

    public static Vector3 WayOf(Movement direction) => direction switch
    {
        Movement.Left => new(-1, 0, 0),
        Movement.Right => new(1, 0, 0),
        Movement.Up => new(0, 1, 0),
        Movement.Down => new(0, -1, 0),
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
        tile.SetValue(value);
        tile.Get<TileAnimator>().Enter();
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
        tile.Get<TileAnimator>().Slide(PlaceOf(slide.To.X, slide.To.Y));
    }

    /// <summary>Two tiles have become one.</summary>
    public Tile Grow((int X, int Y) place, int value)
    {
        var tile = this[place]!;
        tile.SetValue(value);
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
            if (tile != null && Vector3.Abs(tile.Object.WorldPosition - point) is { X: < TileSize / 2, Y: < TileSize / 2 }) return tile;
        return null;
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
