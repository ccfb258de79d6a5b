using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// Shows the scene from its object's place, looking along the object's forward direction.
/// Points on the screen are picture pixels from the bottom left.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Cameras with lower numbers draw first.</summary>
    public int Depth { get; set; }

    /// <summary>Height of the view in degrees.</summary>
    public float FieldOfView { get; set; } = 40;

    /// <summary>Orthographic view: things keep their size with distance.</summary>
    public bool Flat { get; set; }

    /// <summary>Half the height that a flat camera sees.</summary>
    public float Size { get; set; } = 5;

    public float Near { get; set; } = 1;
    public float Far { get; set; } = 1000;

    /// <summary>The part of the picture to draw to, in fractions from the bottom left.</summary>
    public Area Viewport { get; set; } = Area.Whole;

    /// <summary>The culling mask: a bit for each layer that this camera sees.</summary>
    public uint Layers { get; set; } = uint.MaxValue;

    public Clear Clear { get; set; } = Clear.Color;
    public Color Background { get; set; } = 0x9FD4E8;

    /// <summary>The background's colour at the top; it blends down into the other one.</summary>
    public Color? Sky { get; set; }

    /// <summary>How the world curves away in this camera's picture; straight unless given.</summary>
    public Bend Bend { get; set; }

    /// <summary>Draws to this surface instead of the screen.</summary>
    public RenderTarget? Target { get; set; }

    /// <summary>The first camera that draws to the screen.</summary>
    public static Camera? Main => Run.Graphics.MainCamera;

    /// <summary>The same, which must be there.</summary>
    public static Camera GetMain() => Main ?? throw new InvalidOperationException($"scene \"{Run.Scenes.Active.Name}\" has no camera for the screen.");

    /// <summary>Nothing that was drawn to the screen before is seen any more.</summary>
    internal bool WipesScreen => Target == null && Clear == Clear.Color && Viewport == Area.Whole;

    /// <summary>Width by height of what the camera draws to.</summary>
    public float Aspect
    {
        get
        {
            var size = PictureSize * Viewport.Size;
            return Math.Max(size.X, 1) / Math.Max(size.Y, 1);
        }
    }

    /// <summary>From the world to the camera's space: z is the distance in front of it.</summary>
    public Matrix4x4 ToView
    {
        get
        {
            var back = Quaternion.Conjugate(Object.WorldRotation);
            var matrix = Matrix4x4.CreateFromQuaternion(back);
            matrix.Translation = -Vector3.Transform(Object.WorldPosition, back);
            return matrix;
        }
    }

    /// <summary>From the world to the card's picture, where each direction goes from -1 to 1.</summary>
    public Matrix4x4 ToClip => ToView * Lens;

    /// <summary>Where a point of the world appears; z is its distance in front of the camera, negative behind it.</summary>
    public Vector3 WorldToScreen(Vector3 point)
    {
        var inView = Vector3.Transform(point, ToView);
        var clip = Vector4.Transform(inView + new Vector3(Bend.At(inView.Z), 0), Lens);
        var w = MathF.Abs(clip.W) < 1e-6f ? 1e-6f : clip.W;
        var at = new Vector2(clip.X / w + 1, clip.Y / w + 1) / 2;
        var place = (Viewport.Corner + at * Viewport.Size) * PictureSize;
        return new(place, inView.Z);
    }

    /// <summary>The point of the world that appears at a point of the screen, some distance in front of the camera.</summary>
    public Vector3 ScreenToWorld(Vector2 point, float distance)
    {
        var at = Within(point);
        var half = HalfHeight(distance);
        var aside = new Vector2(at.X * half * Aspect, at.Y * half) - Bend.At(distance);
        return Object.WorldPosition + Vector3.Transform(new(aside, distance), Object.WorldRotation);
    }

    /// <summary>Whether some part of a ball lies in the view, hidden behind other things or not.</summary>
    public bool Sees(Sphere ball) => new Frustum(this).Sees(ball);

    internal bool Shows(int layer) => (Layers >> layer & 1) != 0;

    /// <summary>What lies under a point of the screen: the line to ask physics with. It stays straight in a bent world.</summary>
    public Ray RayAt(Vector2 point)
    {
        var near = ScreenToWorld(point, Near);
        return new(near, Flat ? Object.Forward : Vector3.Normalize(near - Object.WorldPosition));
    }

    /// <summary>Half the height of what is seen at a distance.</summary>
    internal float HalfHeight(float distance) => Flat ? Size : distance * MathF.Tan(FieldOfView * MathF.PI / 360);

    protected internal override void SwitchedOn() => Run.Graphics.Add(this);

    protected internal override void SwitchedOff() => Run.Graphics.Remove(this);

    Matrix4x4 Lens => Flat ? FlatLens() : DeepLens();

    Vector2 PictureSize => Target is { } target ? new(target.Width, target.Height) : new(Run.Screen.Width, Run.Screen.Height);

    /// <summary>A screen point within the viewport, from -1 to 1.</summary>
    Vector2 Within(Vector2 point) => (point / PictureSize - Viewport.Corner) / Viewport.Size * 2 - Vector2.One;

    Matrix4x4 DeepLens()
    {
        var y = 1 / MathF.Tan(FieldOfView * MathF.PI / 360);
        var depth = Far - Near;
        return new(y / Aspect, 0, 0, 0, 0, y, 0, 0, 0, 0, (Far + Near) / depth, 1, 0, 0, -2 * Far * Near / depth, 0);
    }

    Matrix4x4 FlatLens()
    {
        var depth = Far - Near;
        return new(1 / (Size * Aspect), 0, 0, 0, 0, 1 / Size, 0, 0, 0, 0, 2 / depth, 0, 0, 0, -(Far + Near) / depth, 1);
    }
}
