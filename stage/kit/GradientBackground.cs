using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Kit;

/// <summary>Two colours that blend from top to bottom behind all that a camera sees, drawn by a camera of their own.</summary>
public sealed class GradientBackground : Component
{
    /// <summary>One unit from a camera of 60 degrees, this fills any screen.</summary>
    const float HalfWidth = 100, HalfHeight = 0.577f;

    public Color topColor = 0x0000FF, bottomColor = Color.White;
    public int gradientLayer = 7;
    public Camera? myCamera;

    protected override void Start()
    {
        gradientLayer = Math.Clamp(gradientLayer, 0, 31);
        if (myCamera == null)
        {
            Log.Error("Must attach GradientBackground script to the camera");
            return;
        }
        var layer = 1u << gradientLayer;
        (myCamera.Clear, myCamera.Layers) = (Clear.Depth, Get<Camera>().Layers & ~layer);
        Scenes.Place(new("Gradient Cam") { Components = { new Camera { Depth = myCamera.Depth - 1, Layers = layer, FieldOfView = 60, Near = 0.3f } } });
        var unlit = new Material { Name = "Vertex Color Only", Glow = 1, Gloss = 0 };
        Scenes.Place(new("Gradient Plane") { Layer = gradientLayer, Components = { new MeshVisual(Plane(), unlit) } });
    }

    Mesh Plane()
    {
        var plane = new MeshBuilder();
        foreach (var (y, color) in new[] { (HalfHeight, topColor), (-HalfHeight, bottomColor) })
        {
            plane.Corner(new(-HalfWidth, y, 1), -Vector3.UnitZ, color: color);
            plane.Corner(new(HalfWidth, y, 1), -Vector3.UnitZ, color: color);
        }
        plane.Triangle(0, 1, 2);
        plane.Triangle(1, 3, 2);
        return plane.Build();
    }
}
