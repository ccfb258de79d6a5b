using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Keeps a place free: every obstacle that touches it disappears.</summary>
public sealed class DeleteOnCollistion : Touchable
{
    protected override void Touched(SceneObject other)
    {
        if (other.Tag == Tags.Obstacles) (other.Find<DestroyeParent>()?.Parent ?? other).Remove();
    }
}
