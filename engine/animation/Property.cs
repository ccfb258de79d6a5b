using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>
/// Something of an object that clips and tweens change, as up to four numbers.
/// A game adds its own: <c>static readonly Property Glow = Property.Of(o => o.Get&lt;Lamp>()!.Glow, (o, v) => ...)</c>.
/// </summary>
public sealed record Property(Func<SceneObject, Vector4> Read, Action<SceneObject, Vector4> Write)
{
    /// <summary>Place relative to the parent; <see cref="X"/>, <see cref="Y"/> and <see cref="Z"/> leave the others alone.</summary>
    public static readonly Property Position = Of(static o => o.Position, static (o, v) => o.Position = v);

    public static readonly Property X = Of(static o => o.Position.X, static (o, v) => o.Position = o.Position with { X = v });
    public static readonly Property Y = Of(static o => o.Position.Y, static (o, v) => o.Position = o.Position with { Y = v });
    public static readonly Property Z = Of(static o => o.Position.Z, static (o, v) => o.Position = o.Position with { Z = v });

    public static readonly Property WorldPosition = Of(static o => o.WorldPosition, static (o, v) => o.WorldPosition = v);

    /// <summary>Degrees; <see cref="Spin"/> is the turn of flat things.</summary>
    public static readonly Property Turn = Of(static o => o.Turn, static (o, v) => o.Turn = v);

    public static readonly Property Spin = Of(static o => o.Turn.Z, static (o, v) => o.Turn = o.Turn with { Z = v });
    public static readonly Property Scale = Of(static o => o.Scale, static (o, v) => o.Scale = v);

    /// <summary>The opacity of the first sprite, text or picture on the object or below it.</summary>
    public static readonly Property Alpha = Of(
        static o => Tinted(o)?.Tint.A ?? 1,
        static (o, v) => { if (Tinted(o) is { } item) item.Tint = item.Tint.Fade(v); });

    /// <summary>0 hides the object, 1 shows it.</summary>
    public static readonly Property Shown = Of(static o => o.Active ? 1 : 0, static (o, v) => o.Active = v >= 0.5f);

    /// <summary>Names from the animated object down to the one that is meant, as "Arm/Hand"; none: itself.</summary>
    public string Path { get; private init; } = "";

    /// <summary>The same of an object below.</summary>
    public Property On(string path) => this with { Path = path };

    public static Property Of(Func<SceneObject, float> read, Action<SceneObject, float> write) =>
        new(o => new(read(o), 0, 0, 0), (o, v) => write(o, v.X));

    public static Property Of(Func<SceneObject, Vector3> read, Action<SceneObject, Vector3> write) =>
        new(o => new(read(o), 0), (o, v) => write(o, new(v.X, v.Y, v.Z)));

    static ITinted? Tinted(SceneObject item) => item.FindBelow<ITinted>(alsoInactive: true);
}
