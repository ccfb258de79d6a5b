using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>One property of one object that clips move, and the value that it had before.</summary>
sealed class MovedProperty(SceneObject item, Property property)
{
    public readonly SceneObject Object = item;
    public readonly Property Property = property;
    Vector4 rest, mixed, value;
    float weight;
    bool moves, moved;

    public void Begin() => moves = false;

    public void Add(Vector4 next, float part)
    {
        weight += part;
        mixed = weight <= 0 ? next : mixed + (next - mixed) * (part / weight);
    }

    /// <summary>A layer is complete: it lies over what the layers below wanted.</summary>
    public void EndLayer(bool returns)
    {
        if (weight > 0)
        {
            if (!moved && !moves) rest = Property.Read(Object);
            if (!moves) value = rest;
            value = returns ? value + (mixed - value) * MathF.Min(weight, 1) : mixed;
            moves = true;
        }
        (weight, mixed) = (0, default);
    }

    /// <summary>A property that no clip moves any more goes back once, and is then left alone.</summary>
    public void End(bool returns)
    {
        if (moves) Property.Write(Object, value);
        else if (moved && returns) Property.Write(Object, rest);
        moved = moves;
    }
}
