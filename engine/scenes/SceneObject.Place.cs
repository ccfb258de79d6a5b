using System.Numerics;

namespace Playhouse.Engine.Scenes;

/// <summary>The transform, where the object stands: x right, y up, z away from the viewer.</summary>
public partial class SceneObject
{
    const float Degrees = MathF.PI / 180;

    Vector3 position, scale = Vector3.One, turn;
    Quaternion rotation = Quaternion.Identity;
    bool turnKnown = true;
    Matrix4x4 toWorld = Matrix4x4.Identity;
    bool moved = true;

    /// <summary>The place in the world changed since <see cref="ToWorld"/> was last read.</summary>
    internal event Action? WhenMoved;

    /// <summary>Place relative to the parent.</summary>
    public Vector3 Position
    {
        get => position;
        set { position = value; MarkMoved(); }
    }

    /// <summary>Euler angles: degrees about x, y and z relative to the parent; applied z first, then x, then y.</summary>
    public Vector3 Turn
    {
        get
        {
            if (!turnKnown) { turn = ToTurn(rotation); turnKnown = true; }
            return turn;
        }
        set { turn = value; turnKnown = true; rotation = FromTurn(value); MarkMoved(); }
    }

    public Quaternion Rotation
    {
        get => rotation;
        set { rotation = value; turnKnown = false; MarkMoved(); }
    }

    public Vector3 Scale
    {
        get => scale;
        set { scale = value; MarkMoved(); }
    }

    /// <summary>Row-vector matrix from this object's space to the world's.</summary>
    public Matrix4x4 ToWorld
    {
        get
        {
            if (!moved) return toWorld;
            toWorld = Matrix4x4.CreateFromQuaternion(rotation);
            toWorld.M11 *= scale.X; toWorld.M12 *= scale.X; toWorld.M13 *= scale.X;
            toWorld.M21 *= scale.Y; toWorld.M22 *= scale.Y; toWorld.M23 *= scale.Y;
            toWorld.M31 *= scale.Z; toWorld.M32 *= scale.Z; toWorld.M33 *= scale.Z;
            toWorld.Translation = position;
            if (Parent is { } parent) toWorld *= parent.ToWorld;
            moved = false;
            return toWorld;
        }
    }

    public Vector3 WorldPosition
    {
        get => Parent is null ? position : ToWorld.Translation;
        set => Position = Parent is { } parent ? parent.FromWorld(value) : value;
    }

    public Quaternion WorldRotation
    {
        get => Parent is { } parent ? parent.WorldRotation * rotation : rotation;
        set => Rotation = Parent is { } parent ? Quaternion.Inverse(parent.WorldRotation) * value : value;
    }

    /// <summary>Scale in the world, as far as turned parents allow one.</summary>
    public Vector3 WorldScale => Parent is { } parent ? parent.WorldScale * scale : scale;

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, WorldRotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, WorldRotation);
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, WorldRotation);

    public Vector3 PointToWorld(Vector3 point) => Vector3.Transform(point, ToWorld);

    public Vector3 FromWorld(Vector3 point) =>
        Matrix4x4.Invert(ToWorld, out var inverse) ? Vector3.Transform(point, inverse) : point;

    /// <summary>Turns the object so that its forward direction meets a point of the world.</summary>
    public void LookAt(Vector3 point, Vector3? up = null)
    {
        var forward = point - WorldPosition;
        if (forward.LengthSquared() > 1e-12f) WorldRotation = Looking(forward, up ?? Vector3.UnitY);
    }

    /// <summary>Hangs the object below another (none: at the root), by default without moving it in the world.</summary>
    public void SetParent(SceneObject? parent, bool staysInPlace = true)
    {
        var (place, rotated, scaled) = (WorldPosition, WorldRotation, WorldScale);
        Run.Current.Scenes.Hang(this, parent);
        if (!staysInPlace) return;
        WorldPosition = place;
        WorldRotation = rotated;
        Scale = Parent is { } above ? scaled / NonZero(above.WorldScale) : scaled;
    }

    public static Quaternion FromTurn(Vector3 degrees) =>
        degrees.X == 0 && degrees.Y == 0 && degrees.Z == 0 ? Quaternion.Identity
        : Quaternion.CreateFromYawPitchRoll(degrees.Y * Degrees, degrees.X * Degrees, degrees.Z * Degrees);

    public static Quaternion Looking(Vector3 forward, Vector3 up)
    {
        var z = Vector3.Normalize(forward);
        var x = Vector3.Cross(up, z);
        if (x.LengthSquared() < 1e-8f) x = Vector3.Cross(MathF.Abs(z.Y) > 0.9f ? Vector3.UnitZ * -MathF.Sign(z.Y) : Vector3.UnitY, z);
        x = Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    internal void MarkMoved()
    {
        if (moved) return;
        moved = true;
        WhenMoved?.Invoke();
        for (var i = 0; i < Children.Count; i++) Children[i].MarkMoved();
    }

    static Vector3 NonZero(Vector3 v) => new(v.X == 0 ? 1 : v.X, v.Y == 0 ? 1 : v.Y, v.Z == 0 ? 1 : v.Z);

    static Vector3 ToTurn(Quaternion q)
    {
        var sinX = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        if (MathF.Abs(sinX) > 0.99999f)
            return new(MathF.Asin(sinX) / Degrees, Positive(2 * MathF.Atan2(q.Y, q.W) / Degrees), 0);
        return new(
            Positive(MathF.Asin(sinX) / Degrees),
            Positive(MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) / Degrees),
            Positive(MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) / Degrees));
    }

    static float Positive(float degrees) => degrees < -1e-4f ? degrees + 360 : degrees;
}
