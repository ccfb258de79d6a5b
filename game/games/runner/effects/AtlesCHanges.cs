using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Gives a road the paving of this stretch whenever its block is used.</summary>
public sealed class AtlesCHanges : Component
{
    const int MatCHangeIndex = 0; // of the material that gets the picture

    protected override void SwitchedOn() => Begin(Change());

    IEnumerator<Wait> Change()
    {
        yield return Wait.Frame;
        if (LevelManager.Instance is not { } level || level.intBackGrounds >= level.BlockMaterials.Count) yield break;
        var slots = Get<MeshVisual>().Materials;
        foreach (var picture in level.BlockMaterials[level.intBackGrounds].Materials)
            slots[MatCHangeIndex] = slots[MatCHangeIndex] with { Texture = picture };
    }
}
