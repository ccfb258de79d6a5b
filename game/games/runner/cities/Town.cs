using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>What makes a city: its toys, its floor, what lines its streets, and the pieces of which they consist.</summary>
public sealed class Town
{
    /// <summary>Its model, and the beginning of its blocks' names.</summary>
    public required string Name { get; init; }

    public required Ground Ground { get; init; }

    public required Dictionary<string, Frontage> Sides { get; init; }

    /// <summary>The first one is easy, for it comes every second time.</summary>
    public required BlockPlan[] Blocks { get; init; }

    /// <summary>One side of a street, <see cref="Frontage.Length"/> long to the right; it looks at the viewer.</summary>
    public SceneObject Row(string side)
    {
        var (row, model) = (new SceneObject(side), "runner/" + Name);
        var coats = ModelTree.Read(model).Children[0].Get<MeshVisual>().Materials;
        foreach (var (fine, rough) in Sides[side].Build(model)) row.Components.Add(new MeshVisual(fine, coats) { Far = rough });
        return row;
    }

    public static Town[] All() => [ToyTown.Make(), China.Make(), Italy.Make()];
}
