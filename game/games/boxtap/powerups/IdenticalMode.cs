using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Beside the tapping hand: while it is armed, the next box that is tapped bursts as if all boxes were of one kind.</summary>
public sealed class IdenticalMode : Component
{
    const string CommonName = "blue(Clone)";

    /// <summary>Seconds in which the burst has long spread.</summary>
    const float BurstTime = 1;

    [NotCopied] readonly List<(SceneObject Box, string Name)> own = [];

    /// <summary>Armed.</summary>
    public bool identicalActive;

    protected override void Start() => Get<clickdetecting_csharp>()!.Touching += Touch;

    void Touch(SceneObject item)
    {
        if (!identicalActive || Boxes.KindIn(item.Name) == null) return;
        identicalActive = false;
        foreach (var child in item.Parent!.Children)
        {
            if (Boxes.KindIn(child.Name) == null) continue;
            own.Add((child, child.Name));
            child.Name = CommonName;
            child.Child("MagicAura")!.Active = false;
        }
        if (Scenes.Find("HandIdentical2") is { } hand) hand.Active = false;
        Begin(GiveNamesBack());
    }

    /// <summary>What the burst did not reach is again what it looks like.</summary>
    IEnumerator<Wait> GiveNamesBack()
    {
        yield return Wait.Seconds(BurstTime);
        foreach (var (box, name) in own)
            if (box != null) box.Name = name;
        own.Clear();
    }
}
