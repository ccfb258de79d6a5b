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

    /// <summary>One thing of a model that holds many, with all that hangs on it. It stands at the origin.</summary>
    public static SceneObject Read(string model, string thing)
    {
        var file = Run.Current.Content.Get<ModelFile>(model);
        var node = file.Node(thing);
        if (node < 0) throw new ArgumentException($"Model \"{model}\" has no \"{thing}\"; it has {string.Join(", ", file.Nodes.Select(static n => n.Name))}.");
        var made = Make(file, node);
        made.Position = default;
        return made;
    }

    static SceneObject Make(ModelFile file, int index)
    {
        var node = file.Nodes[index];
        var made = new SceneObject(node.Name) { Position = node.Position, Rotation = node.Rotation, Scale = node.Scale };
        foreach (var form in file.Forms)
            if (form.Node == index) made.Components.Add(new MeshVisual(form.Mesh, file.Materials));
        for (var i = index + 1; i < file.Nodes.Length; i++)
            if (file.Nodes[i].Parent == index) made.Children.Add(Make(file, i));
        return made;
    }
}
