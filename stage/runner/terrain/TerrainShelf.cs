/*
 * Supplies the templates that the factories copy, and a scene that puts them to use. Load builds a
 * piece of street in code for the folder "terrain", and looks into a model for other folders. A
 * piece's markers bear the names by which the second factory is asked for houses, trees and the
 * like. In TerrainScene the WorldFactory lays the pieces, and the Mover finds it by its object
 * name and asks for more.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Runner;

/// <summary>Templates by their paths: pieces of street below "terrain", and every thing of a model below the model's name.</summary>
public static class TerrainShelf
{
    const float Size = 40;

    public static SceneObject? Load(string path)
    {
        var cut = path.LastIndexOf('/');
        // "runner/normal/tree" becomes folder "runner/normal" and name "tree". The path needs a
        // slash: without one cut is -1 and the slice throws.
        var (folder, name) = (path[..cut], path[(cut + 1)..]);
        if (folder == "terrain") return Piece(name);
        return ModelTree.Read(folder).FindChild(name) is { } thing ? ModelTree.Read(folder, thing.Name) : null;
    }

    /// <summary>A lawn with a road, and markers for what stands there.</summary>
    static SceneObject? Piece(string name)
    {
        string[] markers = name switch
        {
            "homes" => ["house_blue", "tree", "house_rose", "house_mint", "apple_tree", "house_yellow"],
            "shops" => ["toy_shop", "balloons", "bakery", "ice_parlour", "tree", "fire_house"],
            "park" => ["blocks_tower", "slide", "apple_tree", "tree", "swing", "clock_tower"],
            _ => [],
        };
        // An unknown name has no markers and gives null, which the factory logs as not found.
        if (markers.Length == 0) return null;
        // WorldFactoryForward looks for its markers below an object of this name, so the two must
        // agree.
        var places = new SceneObject("UniqueObjectPool");
        for (var i = 0; i < markers.Length; i++)
        {
            // Even markers go to the left and odd ones to the right, in three rows at z -13, 0 and
            // 13. For i = 3, side is 1 and the row is 0, so the marker stands at x 10, z 0, turned
            // by 90.
            var side = i % 2 * 2 - 1;
            places.Children.Add(new SceneObject(markers[i]) { Position = new(side * 10, 0, (i / 2 - 1) * 13), Turn = new(0, side * 90, 0) });
        }
        // The origin is the middle of the piece, so EndOfTerrain lies half of 40, that is 20,
        // ahead of it; the next piece is joined on there.
        return new(name)
        {
            Components = { new SingleTerrainTag { sizeOfPlane = Size } },
            Children =
            {
                new("EndOfTerrain") { Position = new(0, 0, Size / 2) },
                new("Lawn") { Position = new(0, -0.02f, 0), Components = { new MeshVisual(Toy.Floor(120, Size, strips: 10), new Material(0x9ADB7C)) } },
                new("Road") { Components = { new MeshVisual(Toy.Floor(10, Size, strips: 10), new Material(0x9FB4D6)) } },
                places,
            },
        };
    }
}

/// <summary>A street without an end, of three pieces that take turns.</summary>
public sealed class TerrainScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Light") { Components = { new SceneLight { FogStart = 60, FogEnd = 115 } } },
        new("WorldFactory")
        {
            Components =
            {
                new WorldFactoryForward
                {
                    // Each name has to be a case in Piece, and the pieces are laid in this order,
                    // over and over.
                    RoadTerrains = "homes,shops,park",
                    terrainFactory = new("Terrain Factory") { Components = { new TerrainElementFactory { pathInResources = "terrain" } } },
                    UniqueFactory = new("Unique Factory") { Components = { new AbstractElementFactory { pathInResources = "runner/normal" } } },
                },
            },
        },
        new("Mover")
        {
            Position = new(0, 7, 2),
            Turn = new(14, 0, 0),
            Components =
            {
                new MoveForward(),
                new Camera { FieldOfView = 55, Far = 120, Background = 0xCDEFF8, Sky = 0x6FC0EA, Bend = new(new(-40, 0), 80, 20) },
            },
        },
    ];
}
