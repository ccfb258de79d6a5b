using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>What one camera sees while it draws: where things land in its picture, and what is still to be drawn.</summary>
public sealed class View
{
    const int OrderOffset = 1 << 15, IndexBits = 20;

    readonly Vector4[] planes = new Vector4[6];
    ulong[] keys = new ulong[256];
    (Visual Visual, int Part)[] flats = new (Visual, int)[256];
    int count;

    internal View(Gpu gpu)
    {
        Gpu = gpu;
        Solids = new(gpu, this);
    }

    public Gpu Gpu { get; }
    public DrawState State => Gpu.State;
    public Camera Camera { get; private set; } = null!;

    internal SolidQueue Solids { get; }

    /// <summary>What is collected now lies outside the view; only its shadow may be seen.</summary>
    internal bool OnlyShadows { get; set; }

    /// <summary>From the world to the card's picture; row vectors.</summary>
    public Matrix4x4 ToClip { get; private set; }

    public Vector3 Position { get; private set; }
    public Vector3 Right { get; private set; }
    public Vector3 Up { get; private set; }
    public Vector3 Forward { get; private set; }

    /// <summary>Size of the drawn area in real pixels.</summary>
    public int Width { get; private set; }

    public int Height { get; private set; }

    /// <summary>Announces a part of a visual that is drawn in order, after everything solid.</summary>
    public void AddFlat(Visual visual, int part = 0) => AddFlat(visual, part, visual.Bounds.Center);

    public void AddFlat(Visual visual, int part, Vector3 place) => AddFlat(visual, part, place, visual.DrawOrder);

    internal void AddFlat(Visual visual, int part, Vector3 place, int drawOrder)
    {
        if (count == flats.Length) Grow();
        var distance = Vector3.Dot(place - Position, Forward);
        flats[count] = (visual, part);
        keys[count] = Key(drawOrder, distance, count);
        count++;
    }

    public bool Sees(Sphere ball)
    {
        foreach (var plane in planes)
            if (plane.X * ball.Center.X + plane.Y * ball.Center.Y + plane.Z * ball.Center.Z + plane.W < -ball.Radius) return false;
        return true;
    }

    /// <summary>The eight corners of what the camera sees up to a distance.</summary>
    internal void FindCorners(float reach, Span<Vector3> corners)
    {
        reach = MathF.Min(reach, Camera.Far);
        for (var i = 0; i < 8; i++)
        {
            var distance = (i & 4) == 0 ? Camera.Near : reach;
            var half = Camera.HalfHeight(distance);
            corners[i] = Position + Forward * distance + Up * ((i & 1) == 0 ? half : -half) + Right * ((i & 2) == 0 ? half : -half) * Camera.Aspect;
        }
    }

    internal void Begin(Camera camera, int width, int height, bool topFirst)
    {
        (Camera, Width, Height) = (camera, width, height);
        var place = camera.Object;
        (Position, Right, Up, Forward) = (place.WorldPosition, place.Right, place.Up, place.Forward);
        ToClip = camera.ToClip;
        SetPlanes();
        if (topFirst) ToClip *= Matrix4x4.CreateScale(1, -1, 1);
        count = 0;
        Solids.Begin();
        Gpu.Sprites.Ready.Clear();
    }

    internal void DrawFlats()
    {
        Array.Sort(keys, 0, count);
        for (var i = 0; i < count; i++)
        {
            var (visual, part) = flats[(int)keys[i] & (1 << IndexBits) - 1];
            try
            {
                visual.Draw(this, part);
            }
            catch (Exception error)
            {
                Run.Current.Log.Error(visual, error);
            }
        }
        State.Begin(null);
        Array.Clear(flats, 0, count);
        count = 0;
    }

    /// <summary>Sorts by order, then far before near, then as announced.</summary>
    static ulong Key(int order, float distance, int index)
    {
        var bits = BitConverter.SingleToUInt32Bits(distance);
        var rising = (bits & 0x80000000) != 0 ? ~bits : bits | 0x80000000;
        return (ulong)(Math.Clamp(order, -OrderOffset, OrderOffset - 1) + OrderOffset) << 48 | (ulong)(~rising >> 4) << IndexBits | (uint)index;
    }

    /// <summary>The six sides of what the camera sees, from its matrix.</summary>
    void SetPlanes()
    {
        var m = ToClip;
        Vector4 x = new(m.M11, m.M21, m.M31, m.M41), y = new(m.M12, m.M22, m.M32, m.M42), z = new(m.M13, m.M23, m.M33, m.M43), w = new(m.M14, m.M24, m.M34, m.M44);
        (planes[0], planes[1], planes[2], planes[3], planes[4], planes[5]) = (w + x, w - x, w + y, w - y, w + z, w - z);
        for (var i = 0; i < planes.Length; i++) planes[i] /= new Vector3(planes[i].X, planes[i].Y, planes[i].Z).Length();
    }

    void Grow()
    {
        Array.Resize(ref keys, count * 2);
        Array.Resize(ref flats, count * 2);
    }
}
