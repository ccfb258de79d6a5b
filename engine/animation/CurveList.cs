using System.Collections;

namespace Playhouse.Engine.Animation;

/// <summary>The curves of a clip, written as a table: <c>{ Property.Y, (0, 0), (0.25f, 1, Ease.OutQuad) }</c>.</summary>
public sealed class CurveList : IEnumerable
{
    internal readonly List<Curve> Items = [];

    /// <summary>Seconds of the longest.</summary>
    internal float Length { get; private set; }

    public void Add(Property property, params CurveKey[] keys)
    {
        Items.Add(new(property, keys));
        Length = MathF.Max(Length, Items[^1].Length);
    }

    IEnumerator IEnumerable.GetEnumerator() => Items.GetEnumerator();
}
