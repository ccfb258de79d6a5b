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

    /// <summary>Width of a thick line.</summary>
    public float distance = 1;

    /// <summary>Of the thick lines; all others are white.</summary>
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
        var z = positionZ - Object.WorldPosition.Z;
        var isThick = every > 0 && number % every == 0;
        var line = new Line { Points = [new(from, z), new(from + way, z)], Width = Thin * distance };
        if (isThick) (line.Width, line.Color) = (distance, color);
        Scenes.Place(new("Line") { Components = { line } }, Object);
    }
}
