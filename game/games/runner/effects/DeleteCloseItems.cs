using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Clears the way when the player is revived nearby.</summary>
public sealed class DeleteCloseItems : Component
{
    const float Near = 200;

    /// <summary>A plain piece of road takes the place of the whole block.</summary>
    public bool isReplacePlateForm;

    /// <summary>The block that it belongs to.</summary>
    public SceneObject Parent = null!;

    protected override void SwitchedOn() => MyCharacter.onDeleteCloseObjects += HandleDelete;

    protected override void SwitchedOff() => MyCharacter.onDeleteCloseObjects -= HandleDelete;

    void HandleDelete()
    {
        if (MyCharacter.Instance is not { } player || Vector3.Distance(player.Object.WorldPosition, Object.WorldPosition) >= Near) return;
        if (!isReplacePlateForm)
        {
            Object.Remove();
            return;
        }
        var place = LevelManager.BlocksInScene.IndexOf(Parent);
        if (place < 0 || BlockList.Instance.EmptyBlock is not { } template) return;
        var plain = template.Copy();
        plain.WorldPosition += Parent.Child("BP").WorldPosition - plain.Child("BP").WorldPosition;
        LevelManager.BlocksInScene[place] = plain;
        Parent.Remove();
    }
}
