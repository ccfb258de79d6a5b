using System.Collections;

namespace Playhouse.Engine.Animation;

/// <summary>Methods that a clip calls by name on the components of its object, as <c>{ 0.5f, "Landed", 3 }</c>.</summary>
public sealed class EventList : IEnumerable
{
    internal readonly List<(float Time, string Method, object? Value)> Items = [];

    public void Add(float time, string method, object? value = null)
    {
        var place = Items.Count;
        while (place > 0 && Items[place - 1].Time > time) place--;
        Items.Insert(place, (time, method, value));
    }

    IEnumerator IEnumerable.GetEnumerator() => Items.GetEnumerator();
}
