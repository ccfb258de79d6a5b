using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>Trembles about the place where the object is, also while something else moves it, and calms down.</summary>
sealed class ShakeTween(SceneObject target, Vector3 reach, float length) : Tween(target, length)
{
    const float SwingsPerSecond = 11;

    Vector3 offset;

    internal override void Apply(float part)
    {
        if (Target!.Removed) return;
        var calm = (1 - part) * (1 - part);
        var swing = part * Length * SwingsPerSecond * MathF.Tau;
        var next = reach * calm * new Vector3(MathF.Sin(swing), MathF.Sin(swing * 1.31f), MathF.Sin(swing * 0.83f));
        Target!.Position += next - offset;
        offset = next;
    }
}
