using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Changes the baby's <see cref="Outfit"/> and remembers it.</summary>
public sealed class Customizer : Component
{
    const int Reactions = 8, LooksDown = 17, TurnsRound = 18, AdmiresSleeves = 20; // actions, from the first on

    Outfit outfit = null!;

    /// <summary>What the baby does by itself; it shows how it likes the change.</summary>
    public RudozevBehaviours? TB;

    protected override void Wake() => outfit = Get<Outfit>();

    protected override void Start()
    {
        for (var slot = 0; slot < outfit.equipItems.Length; slot++) UpdateItem(slot, outfit.Worn(slot));
    }

    public void NextItem(int slot) => Change(slot, 1);

    public void PreviousItem(int slot) => Change(slot, -1);

    /// <summary>Shows an item and keeps it; one that is not in the wardrobe becomes the first.</summary>
    public void UpdateItem(int slot, int index)
    {
        index = outfit.equipItems[slot].Known(index);
        outfit.Wear(slot, index);
        Run.Prefs.SetInt("ChangeEye", slot == Equipment.Eyes ? 1 : 0);
        Run.Prefs.SetInt("ChangeSkin", slot == Equipment.Skin ? 1 : 0);
        Run.Prefs.SetInt(Outfit.Key(slot), index);
    }

    void Change(int slot, int step)
    {
        var count = outfit.equipItems[slot].GetLastItemIndex() + 1;
        UpdateItem(slot, (outfit.Worn(slot) + step + count) % count);
        var reaction = LooksDown + Random.Next(Reactions);
        // Looking down at itself and turning round are about the first clothes only.
        if (reaction <= TurnsRound && outfit.Worn(Equipment.Clothes) != 0) reaction = AdmiresSleeves;
        TB?.DoAction(reaction);
        AdBreak.Ask(this, static _ => { });
    }
}
