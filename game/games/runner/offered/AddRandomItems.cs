/*
 * Clears every obstacle point below this object and puts one randomly picked template on each that
 * has any left.
 */
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Fills all obstacle points of a block, to look at it without a run.</summary>
public sealed class AddRandomItems : Component
{
    public void AddItmesAndObsticals()
    {
        foreach (var point in Object.AllBelow<GroupPoint>().ToArray())
        {
            while (point.Object.Children.Count > 0) point.Object.Children[0].RemoveNow();
            // Null entries leave the point's own list for good, since one of them could otherwise
            // be picked and copied.
            point.Obsticals.RemoveAll(static template => template == null);
            if (point.Obsticals.Count == 0) continue;
            var template = Random.Pick(point.Obsticals);
            var placed = template.Copy(parent: point.Object);
            placed.Position = default;
            placed.WorldRotation = template.Rotation;
        }
    }
}
