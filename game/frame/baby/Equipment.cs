using Playhouse.Engine;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Frame;

/// <summary>All that can be worn in one slot.</summary>
/// <param name="Materials">Those that an item's picture covers.</param>
public sealed record Equipment(EquipmentItem[] Items, params string[] Materials)
{
    public const int Clothes = 0, Glasses = 1, Skin = 2, Hat = 3, Eyes = 4;

    /// <summary>What the model brings, slot by slot: a new hat in its file is in the wardrobe by itself.</summary>
    public static Equipment[] In(ModelFile baby) =>
    [
        new(Parts(baby, "Clothes", 0)),
        new([new(), .. Parts(baby, "Glasses", 1)]),
        new(Pictures("skin"), "Skin", "SkinParts"),
        new([new(), .. Parts(baby, "Hat", 1)]),
        new(Pictures("eyes"), "EyeGloss"),
    ];

    public int GetLastItemIndex() => Items.Length - 1;

    /// <summary>An index outside the list means the first item.</summary>
    public int Known(int index) => index >= 0 && index < Items.Length ? index : 0;

    /// <summary>Shows one item in place of all others.</summary>
    public void ApplyEquipment(int index, Model baby)
    {
        foreach (var item in Items)
            if (item.Render is { } part) baby.Show(part, false);
        Items[Known(index)].ApplyItem(baby, this);
    }

    static EquipmentItem[] Parts(ModelFile baby, string kind, int first) =>
        [.. Enumerable.Range(first, baby.Nodes.Length).Select(i => kind + i).TakeWhile(name => baby.Node(name) >= 0)
            .Select(static name => new EquipmentItem(name))];

    static EquipmentItem[] Pictures(string kind) =>
        [.. Enumerable.Range(0, 100).Select(i => $"models/baby/{kind}{i}").TakeWhile(Run.Current.Content.Has<Texture>)
            .Select(static name => new EquipmentItem("Baby", Run.Current.Content.Get<Texture>(name)))];
}
