using System.Numerics;

namespace Playhouse.Engine.Interface;

/// <summary>Buttons that stand in the world. A finger meets them where no canvas stops it.</summary>
public sealed partial class Desk
{
    readonly List<WorldButton> inWorld = [];

    internal void Add(WorldButton button) => inWorld.Add(button);
    internal void Remove(WorldButton button) => inWorld.Remove(button);

    WorldButton? HitInWorld(Vector2 point)
    {
        for (var i = inWorld.Count - 1; i >= 0; i--)
            if (inWorld[i].Pane.TakesTouches && inWorld[i].Pane.Contains(point)) return inWorld[i];
        return null;
    }

    /// <summary>After a press on such a button all that lies there is a page that has just opened, and whose own buttons may still grow.</summary>
    bool IsTremorInWorld(Vector2 point)
    {
        var hit = HitInWorld(point);
        if ((hit != null || pressed.Control is WorldButton) && IsTremor(hit, point)) return true;
        if (hit != null) pressed = (hit, point, Now);
        return false;
    }
}
