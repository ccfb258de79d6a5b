using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Beside the tapping hand: while it is armed, the next box that is tapped bursts as if all boxes were of one kind.</summary>
public sealed class IdenticalMode : Component
{
    const string CommonName = "blue(Clone)";

    /// <summary>The boxes that carry the common name for now, and their own.</summary>
    readonly List<(SceneObject Box, string Name)> lent = [];

    /// <summary>Armed.</summary>
    public bool identicalActive;

    /// <summary>The burst is on its way through the boxes.</summary>
    public bool IsSpreading => lent.Count > 0;

    protected override void Start()
    {
        var hand = Get<clickdetecting_csharp>();
        hand.Touching += Touch;
        hand.Checked += HideAurasIfArmed;
    }

    /// <summary>As soon as the burst has ended, what it did not reach is again what it looks like.</summary>
    protected override void LateUpdate()
    {
        if (!IsSpreading || lent.Exists(static one => one.Box is { ActiveInTree: true } box && box.Get<chack_csharp>().Enabled)) return;
        // From the last to the first: a box that was renamed twice ends with its own name.
        for (var i = lent.Count - 1; i >= 0; i--)
            if (lent[i].Box != null) lent[i].Box.Name = lent[i].Name;
        lent.Clear();
    }

    void Touch(SceneObject item)
    {
        if (!identicalActive || Boxes.KindIn(item.Name) == null) return;
        identicalActive = false;
        foreach (var child in item.Parent!.Children)
        {
            if (!child.Active || Boxes.KindIn(child.Name) == null) continue;
            lent.Add((child, child.Name));
            child.Name = CommonName;
        }
        Named.Hide("MagicAura");
        Named.Hide("HandIdentical2");
    }

    void HideAurasIfArmed()
    {
        if (!identicalActive) return;
        Named.Hide("MagicAura");
        Named.Hide(thunderboltManager.FireballName);
    }
}
