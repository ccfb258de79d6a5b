using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Things of models that come with rough forms in a file beside them: those throw the shadows.</summary>
public static class Solid
{
    /// <summary>A thing with all that hangs on it.</summary>
    public static SceneObject Take(string model, string thing) => Shaded(ModelTree.Read(model, thing), ModelTree.Read(model + "_far", thing));

    /// <summary>All things of a model.</summary>
    public static SceneObject TakeAll(string model) => Shaded(ModelTree.Read(model), ModelTree.Read(model + "_far"));

    static SceneObject Shaded(SceneObject fine, SceneObject rough)
    {
        var forms = rough.Tree().ToLookup(static part => part.Name);
        foreach (var part in fine.Tree())
        {
            if (part.Find<MeshVisual>() is not { } look) continue;
            var form = forms[part.Name].FirstOrDefault()?.Find<MeshVisual>();
            (look.CastsShadow, look.Far, look.FarFrom) = (form != null, form?.Mesh, float.MaxValue);
        }
        return fine;
    }
}
