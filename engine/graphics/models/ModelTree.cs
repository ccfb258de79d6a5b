using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Graphics;

/// <summary>A landscape or another model as a tree of scene objects: each of its nodes becomes an object of that name.</summary>
public static class ModelTree
{
    /// <summary>The objects below one that has the model's name. A scene hangs its components on them before it returns the tree.</summary>
    public static SceneObject Read(string model)
    {
        var file = Run.Current.Content.Get<ModelFile>(model);
        var root = new SceneObject(file.Name);
        var objects = new SceneObject[file.Nodes.Length];
        for (var i = 0; i < objects.Length; i++)
        {
            var node = file.Nodes[i];
            objects[i] = new(node.Name) { Position = node.Position, Rotation = node.Rotation, Scale = node.Scale };
            (node.Parent < 0 ? root : objects[node.Parent]).Children.Add(objects[i]);
        }
        foreach (var form in file.Forms) objects[form.Node].Components.Add(new MeshVisual(form.Mesh, file.Materials));
        return root;
    }
}
