using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Dresses the baby as the child left it in the dressing room. Slots: <see cref="Equipment.Clothes"/> and so on.</summary>
public sealed class Outfit : Component
{
    public Equipment[] equipItems { get; } = Equipment.In(Run.Content.Get<ModelFile>("baby"));

    /// <summary>Preference: the item that is worn in a slot.</summary>
    public static string Key(int slot) => $"Equipment_{slot}_Set";

    /// <summary>The stored item of a slot; one that is gone from the wardrobe becomes the first.</summary>
    public int Worn(int slot) => equipItems[slot].Known(Run.Prefs.GetInt(Key(slot)));

    /// <summary>It needs more room above the head.</summary>
    public bool HasHat => Worn(Equipment.Hat) != 0;

    protected override void Foresee()
    {
        for (var slot = 0; slot < equipItems.Length; slot++) equipItems[slot].Items[Worn(slot)].Texture?.Foresee(isFlat: false);
    }

    protected override void Wake()
    {
        for (var slot = 0; slot < equipItems.Length; slot++) Wear(slot, Worn(slot));
    }

    public void Wear(int slot, int index)
    {
        var model = Get<Model>();
        equipItems[slot].ApplyEquipment(index, model);
        if (slot != Equipment.Hat) return;
        // Locks would stick out of a hat.
        model.Show("Hair", index == 0);
        model.Show("HairFlat", index != 0);
    }
}
