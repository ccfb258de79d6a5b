using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Frame;

/// <summary>One thing to wear.</summary>
/// <param name="Render">The part of the baby's model that shows it; none for "nothing on".</param>
/// <param name="Texture">Painted on the materials of its slot.</param>
public sealed record EquipmentItem(string? Render = null, Texture? Texture = null)
{
    public void ApplyItem(Model baby, Equipment slot)
    {
        if (Render == null) return;
        baby.Show(Render, true);
        foreach (var material in slot.Materials) baby[material] = baby[material] with { Texture = Texture };
    }
}
