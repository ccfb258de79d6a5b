using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>Takes a property to a value, or by a value further, from where it is when the tween begins.</summary>
sealed class PropertyTween(SceneObject target, Property property, Vector4 goal, float length, bool adds = false, bool turns = false) : Tween(target, length)
{
    Vector4 from, way;
    bool gaveWay;

    internal override void Begin()
    {
        from = property.Read(Target!);
        way = adds ? goal : goal - from;
        if (turns) way = new(Shortest(way.X), Shortest(way.Y), Shortest(way.Z), 0);
        Run.Current.Tweens.GiveWay(this, Target!, property);
    }

    internal override void Apply(float part)
    {
        if (!gaveWay && !Target!.Removed) property.Write(Target!, from + way * part);
    }

    internal override void GiveWay(SceneObject item, Property other) => gaveWay |= ReferenceEquals(item, Target) && other == property;

    static float Shortest(float degrees) => MathF.IEEERemainder(degrees, 360);
}
