using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The street's models; beside each lies one with rough forms of the same things, for the distance and for shadows.</summary>
static class Models
{
    const string Rough = "_far";

    /// <summary>A thing with all that hangs on it. Far away its rough form is shown.</summary>
    public static SceneObject Take(string model, string thing)
    {
        var (fine, rough) = (ModelTree.Read(model, thing), ModelTree.Read(model + Rough, thing));
        foreach (var (part, light) in fine.Tree().Zip(rough.Tree()))
            if (part.Get<MeshVisual>() is { } look) look.Far = light.Get<MeshVisual>()?.Mesh;
        return fine;
    }
}
