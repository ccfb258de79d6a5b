using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Dresses the baby and remembers it. Slots: <see cref="Equipment.Clothes"/> and so on.</summary>
public sealed class Customizer : Component
{
    const int Reactions = 8, FirstReaction = LooksDown;
    const int LooksDown = 17, TurnsRound = 18, AdmiresSleeves = 20, Poses = 23; // actions

    readonly Equipment[] equipItems = Equipment.In(Run.Content.Get<ModelFile>("baby"));
    readonly int[] itemIndexes;
    [NotCopied] Model model = null!;

    public Customizer() => itemIndexes = new int[equipItems.Length];

    /// <summary>What the baby does by itself; it shows how it likes the change.</summary>
    public RudozevBehaviours? TB;

    protected override void Wake()
    {
        model = Get<Model>();
        foreach (var slot in equipItems)
            foreach (var item in slot.Items) Hide(item);
        for (var slot = 0; slot < equipItems.Length; slot++) UpdateItem(slot, Stored(slot));
    }

    protected override void Start() => TB ??= Object.Get<RudozevBehaviours>();

    public void NextItem(int slot) => Change(slot, itemIndexes[slot] >= equipItems[slot].GetLastItemIndex() ? 0 : itemIndexes[slot] + 1);

    public void PreviousItem(int slot) => Change(slot, itemIndexes[slot] <= 0 ? equipItems[slot].GetLastItemIndex() : itemIndexes[slot] - 1);

    /// <summary>Shows an item and keeps it; one that is gone from the wardrobe becomes the first.</summary>
    public void UpdateItem(int slot, int index)
    {
        var equipment = equipItems[slot];
        Hide(equipment.Item(itemIndexes[slot]));
        if (index < 0 || index > equipment.GetLastItemIndex()) index = 0;
        itemIndexes[slot] = index;
        equipment.Item(index).ApplyItem(model, equipment);
        if (slot == Equipment.Hat)
        {
            // Locks would stick out of a hat.
            model.Show("Hair", index == 0);
            model.Show("HairFlat", index != 0);
        }
        Run.Prefs.SetInt("ChangeEye", slot == Equipment.Eyes ? 1 : 0);
        Run.Prefs.SetInt("ChangeSkin", slot == Equipment.Skin ? 1 : 0);
        Run.Prefs.SetInt(Key(slot), index);
    }

    void Change(int slot, int index)
    {
        UpdateItem(slot, index);
        var reaction = FirstReaction + Random.Next(Reactions);
        // Looking down at itself and turning round are about the first clothes only.
        if (reaction < FirstReaction + 2 && Stored(Equipment.Clothes) != 0) reaction = AdmiresSleeves;
        // A new hat or face wants to be seen.
        if (slot != Equipment.Clothes && reaction is LooksDown or TurnsRound or AdmiresSleeves) reaction = Poses;
        TB?.DoAction(reaction);
        AdBreak.Ask(this, static _ => { });
    }

    /// <summary>The body itself stays when its paint changes.</summary>
    void Hide(EquipmentItem item)
    {
        if (item.Render is { } part and not "Baby") model.Show(part, false);
    }

    static int Stored(int slot) => Run.Prefs.GetInt(Key(slot), 0);

    static string Key(int slot) => $"Equipment_{slot}_Set";
}
