using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Input;

/// <summary>
/// Escape, or the back key of a device. One press has one effect: listeners are asked in order until one takes it.
/// Listen in <c>SwitchedOn</c>: who is switched off has left.
/// </summary>
public sealed class BackKey(Log log)
{
    readonly record struct Listener(Component Owner, int Order, Func<bool> Take);

    readonly List<Listener> listeners = [];

    /// <summary>Lower orders are asked first; among equals who came last. <paramref name="take"/> answers whether it used the press.</summary>
    public void Listen(Component owner, int order, Func<bool> take)
    {
        Leave(owner);
        var place = listeners.FindIndex(l => l.Order >= order);
        listeners.Insert(place < 0 ? listeners.Count : place, new(owner, order, take));
    }

    public void Leave(Component owner)
    {
        for (var i = listeners.Count - 1; i >= 0; i--)
            if (ReferenceEquals(listeners[i].Owner, owner)) listeners.RemoveAt(i);
    }

    internal bool Ask()
    {
        foreach (var listener in listeners.ToArray())
        {
            try
            {
                if (listener.Owner.IsOn && listener.Take()) return true;
            }
            catch (Exception error)
            {
                log.Error(listener.Owner, error);
            }
        }
        return false;
    }
}
