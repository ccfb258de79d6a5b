using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>What one camera sees while it draws: where things land in its picture, and what is still to be drawn.</summary>
public sealed class View
{
    const int OrderOffset = 1 << 15, IndexBits = 20;

    /// <summary>How far a shadow may fall, in sizes of the thing that throws it.</summary>
    const float ShadowLength = 4;

    ulong[] keys = new ulong[256];
    (Visual Visual, int Part)[] flats = new (Visual, int)[256];
    int count;
    Frustum frustum;

    internal View(Gpu gpu)
    {
        Gpu = gpu;
        Solids = new(gpu, this);
    }

    public Gpu Gpu { get; }
    public DrawState State => Gpu.State;
    public Camera Camera { get; private set; } = null!;

    internal SolidQueue Solids { get; }
    internal ref readonly Frustum Frustum => ref frustum;

    /// <summary>What is collected now lies outside the view; only its shadow may be seen.</summary>
    internal bool OnlyShadows { get; set; }

    /// <summary>What is collected now is near enough to throw a shadow.</summary>
    internal bool WithShadows { get; set; }

    /// <summary>Something was drawn whose outline is the edge of its triangles.</summary>
    internal bool HasHardEdges { get; set; }

    internal SceneLight Light { get; private set; } = null!;

    /// <summary>From the world to the card's picture; row vectors.</summary>
    public Matrix4x4 ToClip { get; private set; }

    public Vector3 Position { get; private set; }
    public Vector3 Right { get; private set; }
    public Vector3 Up { get; private set; }
    public Vector3 Forward { get; private set; }

    /// <summary>Height of the drawn area in real pixels.</summary>
    public int Height { get; private set; }

    /// <summary>Announces a visual that is drawn in order, after everything solid.</summary>
    public void AddFlat(Visual visual) => AddFlat(visual, 0, visual.Bounds.Center);

    /// <summary>Announces one part of such a visual.</summary>
    public void AddFlat(Visual visual, int part, Vector3 place) => AddFlat(visual, part, place, visual.DrawOrder);

    internal void AddFlat(Visual visual, int part, Vector3 place, int drawOrder)
    {
        if (count == flats.Length) Grow();
        var distance = Vector3.Dot(place - Position, Forward);
        flats[count] = (visual, part);
        keys[count] = Key(drawOrder, distance, count);
        count++;
    }

    public bool Sees(Sphere ball) => frustum.Sees(ball);

    /// <summary>Whether its shadow may fall into the view; nothing beyond the light's reach throws one.</summary>
    internal bool SeesShadowOf(Sphere ball) =>
        frustum.Depth(ball.Center) - ball.Radius < Light.ShadowReach && Sees(ball with { Radius = ball.Radius * ShadowLength });

    /// <summary>Twelve corners around what the camera sees up to a distance: the near four, the far four, and those again as the bend shifts them.</summary>
    internal void FindCorners(float reach, Span<Vector3> corners)
    {
        reach = MathF.Min(reach, Camera.Far);
        for (var i = 0; i < corners.Length; i++)
        {
            var distance = i < 4 ? Camera.Near : reach;
            var half = Camera.HalfHeight(distance);
            corners[i] = Position + Forward * distance + Up * ((i & 1) == 0 ? half : -half) + Right * ((i & 2) == 0 ? half : -half) * Camera.Aspect;
            if (i >= 8) corners[i] -= frustum.Shift(distance);
        }
    }

    internal void Begin(Camera camera, SceneLight light, int height, bool topFirst)
    {
        (Camera, Light, Height) = (camera, light, height);
        var place = camera.Object;
        (Position, Right, Up, Forward) = (place.WorldPosition, place.Right, place.Up, place.Forward);
        ToClip = camera.ToClip;
        frustum = new(camera);
        if (topFirst) ToClip *= Matrix4x4.CreateScale(1, -1, 1);
        HasHardEdges = false;
        Clear();
    }

    internal void Forget()
    {
        Clear();
        (Camera, Light) = (null!, null!);
    }

    void Clear()
    {
        Array.Clear(flats, 0, count);
        count = 0;
        Solids.Clear();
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

    void Grow()
    {
        Array.Resize(ref keys, count * 2);
        Array.Resize(ref flats, count * 2);
    }
}
