using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Of all that the baby's model can wear, shows the first clothes and nothing else.</summary>
public sealed class PlainDress : Component
{
    protected override void Wake()
    {
        var baby = Get<Model>();
        foreach (var node in baby.File.Nodes)
            if (node.Name is "HairFlat" || node.Name != "Clothes0" && (Begins(node, "Clothes") || Begins(node, "Hat") && node.Name != "HatTip" || Begins(node, "Glasses")))
                baby.Show(node.Name, false);
    }

    static bool Begins(ModelNode node, string word) => node.Name.StartsWith(word, StringComparison.Ordinal);
}
