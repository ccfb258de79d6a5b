/*
 * Makes a thing of the playground from its name, with a near mesh, a far one and whatever
 * components the caller adds.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>The things of the playground by name.</summary>
static class Playthings
{
    public const string Model = "island/playground";

    public static SceneObject Take(string name, float x = 0, float y = 0, float z = 0, params Component[] parts)
    {
        // The name is looked up in both models, so a new thing needs an entry in the "_far" model
        // too.
        var (look, rough) = (Look(Model, name), Look(Model + "_far", name));
        var thing = new SceneObject(name)
        {
            Position = new(x, y, z), Components = { new MeshVisual(look.Mesh!, look.Materials) { Far = rough.Mesh, FarFrom = Landscape.FarFrom } },
        };
        foreach (var part in parts) thing.Components.Add(part);
        return thing;
    }

    static MeshVisual Look(string model, string name) => ModelTree.Read(model).Child(name).Get<MeshVisual>();
}
