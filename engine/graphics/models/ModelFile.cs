using Playhouse.Engine.Content;

namespace Playhouse.Engine.Graphics;

/// <summary>A model as it comes from its file, turned into the left-handed world: what faces the viewer there faces the camera here.</summary>
public sealed class ModelFile : IContent<ModelFile>
{
    public static string Folder => "models";
    public static string[] Endings => [".glb"];

    public required string Name { get; init; }
    public required ModelNode[] Nodes { get; init; }
    public required Material[] Materials { get; init; }

    /// <summary>Names of the shapes that its meshes can take, as "Smile".</summary>
    public required string[] Shapes { get; init; }

    public required ModelClip[] Clips { get; init; }

    internal ModelForm[] Forms { get; init; } = [];

    /// <summary>The ball around the model at rest.</summary>
    public Sphere Bounds { get; internal set; }

    public static ModelFile Read(string path, byte[] data)
    {
        var file = new ModelReader(Path.GetFileNameWithoutExtension(path), PackedNumbers.Unpack(data)).Read();
        var self = new WeakReference<ModelFile>(file); // a mesh in use must not keep the others
        for (var i = 0; i < file.Forms.Length; i++)
        {
            var form = i;
            file.Forms[i].Mesh.Again = () => ReadAgain(path, self).Forms[form].Mesh;
        }
        return file;
    }

    /// <summary>Gives all its meshes their corners back: who reads one of them reads others too.</summary>
    static ModelFile ReadAgain(string path, WeakReference<ModelFile> of)
    {
        var same = Read(path, File.ReadAllBytes(path));
        if (of.TryGetTarget(out var file))
            for (var i = 0; i < file.Forms.Length; i++) file.Forms[i].Mesh.TakeBack(same.Forms[i].Mesh);
        return same;
    }

    /// <summary>A pink toy box.</summary>
    public static ModelFile StandIn(string path)
    {
        var mesh = Toy.Box();
        return new()
        {
            Name = path,
            Nodes = [new("Box", -1, default, System.Numerics.Quaternion.Identity, System.Numerics.Vector3.One)],
            Materials = [new(0xF2548B)],
            Shapes = [],
            Clips = [],
            Forms = [new(0, mesh, null, [])],
            Bounds = mesh.Bounds,
        };
    }

    /// <summary>The number of a node, or -1.</summary>
    public int Node(string name)
    {
        // Asked every frame by what hangs on a node, so without a closure.
        for (var i = 0; i < Nodes.Length; i++)
            if (Nodes[i].Name == name) return i;
        return -1;
    }

    public ModelClip? Clip(string name) => Array.Find(Clips, c => c.Name == name);

    public int Shape(string name) => Array.IndexOf(Shapes, name);
}
