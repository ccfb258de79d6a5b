using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Graphics;

/// <summary>Makes a child object follow a node of the model on the object above it: a hat on the head, a spoon in the hand.</summary>
public sealed class OnBone(string bone) : Component
{
    Vector3 place;
    Quaternion turn;
    Vector3 size;

    protected internal override void Wake() => (place, turn, size) = (Object.Position, Object.Rotation, Object.Scale);

    protected internal override void SwitchedOn() => Follow();

    protected internal override void LateUpdate() => Follow();

    void Follow()
    {
        if (Object.Parent?.Find<Model>() is not { } model || model.File.Node(bone) is not (>= 0 and var node)) return;
        if (!Matrix4x4.Decompose(model.PlaceOf(node), out var scale, out var rotation, out var position)) return;
        Object.Position = position + Vector3.Transform(place * scale, rotation);
        Object.Rotation = rotation * turn;
        Object.Scale = scale * size;
    }
}
