using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Kit;

/// <summary>Lines around its object, to lay a scene out by. Lengths are world units.</summary>
public sealed class CameraGrid : Component
{
    const float Thin = 0.25f; // of a thick line

    public bool enableGrid = true;
    public float positionZ = 100;
    public int rowsNumber = 20, colsNumber = 25;
    public float cellWidth = 15, cellHeight = 15;

    /// <summary>Every upright, and every level line whose number is a multiple of this is thick; 0: none.</summary>
    public int sizeQuadsWidth = 5, sizeQuadsHeight = 5;

    /// <summary>Sets both.</summary>
    public int sizeQuads { init => sizeQuadsWidth = sizeQuadsHeight = value; }

    /// <summary>Width of a thick line, and the step between the strokes of which it is made.</summary>
    public float distance = 1, delta = 0.01f;

    /// <summary>Of the strokes; the line in their middle is white, as all others are.</summary>
    public Color color = Color.White;

    protected override void Start()
    {
        var half = new Vector2(cellWidth * colsNumber, cellHeight * rowsNumber) / 2;
        for (var row = 0; row <= rowsNumber; row++) Add(row, sizeQuadsHeight, new(-half.X, row * cellHeight - half.Y), new(2 * half.X, 0));
        for (var column = 0; column <= colsNumber; column++) Add(column, sizeQuadsWidth, new(column * cellWidth - half.X, -half.Y), new(0, 2 * half.Y));
    }

    protected override void Update()
    {
        foreach (var line in Object.Children) line.Active = enableGrid;
    }

    void Add(int number, int every, Vector2 from, Vector2 way)
    {
        var isThick = every > 0 && number % every == 0 && delta > 0;
        var across = way.X == 0 ? Vector2.UnitX : Vector2.UnitY;
        for (var shift = -distance / 2; isThick && shift < distance / 2; shift += delta) Stroke(from + shift * across, way, delta, color);
        Stroke(from, way, Thin * distance, Color.White);
    }

    void Stroke(Vector2 from, Vector2 way, float width, Color paint)
    {
        var z = positionZ - Object.WorldPosition.Z;
        Scenes.Place(new("Line") { Components = { new Line { Points = [new(from, z), new(from + way, z)], Width = width, Color = paint } } }, Object);
    }
}
