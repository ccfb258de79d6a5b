/*
 * In each physics step, measures the distance to every active sibling that carries a
 * thunderboltManager, and claims or releases it.
 */
using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Feels which boxes come near the eater and which leave it.</summary>
public sealed class EaterReach : Component
{
    const float Reach = 1.25f;

    protected override void PhysicsUpdate()
    {
        if (Object.Parent is not { } container) return;
        var here = Object.WorldPosition;
        foreach (var child in container.Children)
        {
            if (child.Get<thunderboltManager>() is not { } bolt || !child.ActiveInTree) continue;
            var near = Vector3.DistanceSquared(child.WorldPosition, here) < Reach * Reach;
            // The first eater keeps a box: another can claim it only while it has none, and only
            // its holder lets it go.
            if (near && bolt.Eater == null) bolt.ReachFrom(Object);
            else if (!near && bolt.Eater == Object) bolt.Leave();
        }
    }
}
