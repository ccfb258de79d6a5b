/*
 * Makes one pool of road blocks for each root node of a single model. Make lays paving on the
 * parts whose names end in " ground", sets the shape upright and adds an empty "floor" child whose
 * X scale holds the block's width, as in Rooms.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>The seasons through which the road leads.</summary>
static class Roads
{
    const string Model = "endless/road";
    const float Wide = 20, ModelMiddle = 1.7f;

    static IEnumerable<string> Names => Run.Current.Content.Get<ModelFile>(Model).Nodes.Where(static node => node.Parent < 0).Select(static node => node.Name);

    public static IEnumerable<Pool> All() => Names.Select(static name => new Pool(Make(name)) { Stock = 2 });

    /// <summary>The one in which the race begins, before the others.</summary>
    public static SceneObject First()
    {
        var block = Make(Names.First());
        // Half a width back, so that the block, 20 wide, ends at 0.
        block.Position = new(-Wide / 2, 0, 0);
        return block;
    }

    static SceneObject Make(string name)
    {
        var shape = Solid.Take(Model, name);
        foreach (var part in shape.Tree())
            if (part.Name.EndsWith(" ground")) Paving.Lay(part);
        var land = Cars.Upright(shape);
        // Brings the middle from 1.7 to 0.5, a shift of -1.2.
        land.Position = new(0, TrafficScene.MiddleOfRoad - ModelMiddle, 0);
        return new(name) { Children = { land, new("floor") { Scale = new Vector3(Wide, 1, 1) } } };
    }
}
