using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>On a baby: puts on the costume of the chosen character whenever it appears.</summary>
public sealed class IntroCharacterChange : Component
{
    public List<clsCharacterSelection> CharacterSelection = [];

    /// <summary>The effect of the character is shown as well.</summary>
    public bool ShowsEffect;

    /// <summary>What the materials were like that a costume has painted over.</summary>
    readonly Dictionary<string, Material> plain = [];

    /// <summary>A number that no character has means the first.</summary>
    public void Wear(int number)
    {
        var chosen = CharacterSelection.Find(entry => entry.ID == number) ?? CharacterSelection[0];
        foreach (var character in CharacterSelection)
        {
            // By name: on a copied baby the list still holds the props of its template.
            foreach (var prop in character.EnableObjects) Object.Child(prop.Name).Active = character == chosen;
            if (ShowsEffect && character.Effect != null) character.Effect.Active = character == chosen;
        }
        var (model, outfit) = (Get<Model>(), Get<Outfit>());
        foreach (var (name, material) in plain) model[name] = material;
        for (var slot = 0; slot < outfit.equipItems.Length; slot++) outfit.Wear(slot, Worn(chosen.Dress, outfit, slot));
        if (chosen.Dress is not { } costume) return;
        foreach (var (name, color) in costume.Colors)
        {
            plain.TryAdd(name, model[name]);
            model[name] = model[name] with { Color = color };
        }
        if (!costume.IsCovered) return;
        model.Show("Hair", false);
        model.Show("HairFlat", true);
    }

    protected override void SwitchedOn() => Wear(Characters.Owned.Chosen);

    /// <summary>Skin and eyes stay those of the child's own baby.</summary>
    static int Worn(Costume? costume, Outfit outfit, int slot) => costume == null ? outfit.Worn(slot) : slot switch
    {
        Equipment.Clothes => costume.Clothes,
        Equipment.Hat => costume.Hat,
        Equipment.Glasses => 0,
        _ => outfit.Worn(slot),
    };
}
