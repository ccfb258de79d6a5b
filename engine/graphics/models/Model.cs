using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// Shows a model, with a pose of its own. Materials can be exchanged for this one figure by their names:
/// <c>new Model("baby") { ["Clothes"] = new(0xFF8C1A) }</c>.
/// </summary>
public sealed class Model : SolidVisual
{
    readonly Material[] materials;
    readonly bool[] hidden;
    readonly ModelFile[] moves = [];
    Pose? pose;
    Matrix4x4[]? places, bones;

    public Model(string name) : this(Run.Content.Get<ModelFile>(name)) { }

    public Model(ModelFile file)
    {
        File = file;
        materials = [.. file.Materials];
        hidden = new bool[file.Nodes.Length];
    }

    public ModelFile File { get; }

    /// <summary>Files with more movements for the same skeleton, as "baby/walks". They play by their names like the model's own.</summary>
    public string[] Moves
    {
        init
        {
            moves = [.. value.Select(Run.Content.Get<ModelFile>)];
            foreach (var more in moves)
                if (more.Nodes.Where((node, i) => i >= File.Nodes.Length || File.Nodes[i].Name != node.Name).FirstOrDefault() is { } strange)
                    Log.Error($"\"{more.Name}\" moves \"{strange.Name}\", which model \"{File.Name}\" does not have there");
        }
    }

    /// <summary>Its own movements and those of <see cref="Moves"/>.</summary>
    public IReadOnlyList<ModelClip> AllClips => [.. File.Clips, .. moves.SelectMany(static m => m.Clips)];

    internal ModelClip? Clip(string name) => File.Clip(name) ?? moves.Select(m => m.Clip(name)).FirstOrDefault(static c => c != null);

    /// <summary>What animation moves. It is drawn as it stands after all updates of the frame.</summary>
    public Pose Pose => pose ??= new(File);

    /// <summary>The material of a name, for this figure alone.</summary>
    public Material this[string material]
    {
        get => Slot(material) is >= 0 and var slot ? materials[slot] : Material.Vinyl;
        set
        {
            if (Slot(material) is not (>= 0 and var slot)) return;
            materials[slot] = value with { Name = material };
            if (IsOn) value.Texture?.Appear(isFlat: false);
        }
    }

    /// <summary>The forms to show, by the names of their nodes; the others are hidden. For models that come with a wardrobe.</summary>
    public string[] Wears
    {
        init
        {
            foreach (var form in File.Forms) hidden[form.Node] = !value.Contains(File.Nodes[form.Node].Name);
        }
    }

    /// <summary>Shows or hides a node and what hangs below it.</summary>
    public void Show(string node, bool visible)
    {
        if (File.Node(node) is >= 0 and var index) hidden[index] = !visible;
        else Log.Error($"model \"{File.Name}\" has no node \"{node}\" (on \"{Object?.Path}\")");
    }

    /// <summary>Where a node is now, in the world.</summary>
    public Matrix4x4 PlaceOf(string node) => File.Node(node) is >= 0 and var index ? PlaceOf(index) * Object.ToWorld : Object.ToWorld;

    protected internal override Sphere Bounds => File.Bounds.At(Object.ToWorld);

    protected internal override void Foresee()
    {
        foreach (var material in materials) material.Texture?.Appear(isFlat: false);
    }

    protected internal override void Collect(View view)
    {
        FindPlaces();
        var (toWorld, bounds) = (Object.ToWorld, Bounds);
        for (var i = 0; i < File.Forms.Length; i++)
        {
            var form = File.Forms[i];
            if (IsHidden(form.Node)) continue;
            var firstBone = form.Skeleton is { } skeleton ? view.Solids.AddSkeleton(FindBones(skeleton)) : -1;
            var place = firstBone >= 0 ? toWorld : places![form.Node] * toWorld;
            var mesh = form.Mesh.OnCard(view.Gpu);
            var shapes = form.Morphs.Length > 0 ? AddShapes(view, form, mesh) : -1;
            foreach (var part in form.Mesh.Parts) view.Solids.Add(this, mesh, part, materials[part.Slot], place, bounds, firstBone, shapes);
        }
    }

    /// <summary>A node's place within the model.</summary>
    internal Matrix4x4 PlaceOf(int node)
    {
        FindPlaces();
        return places![node];
    }

    void FindPlaces() => ModelPlaces.Find(File, Pose, places ??= new Matrix4x4[File.Nodes.Length]);

    ReadOnlySpan<Matrix4x4> FindBones(Skeleton skeleton)
    {
        var count = skeleton.Nodes.Length;
        if (bones == null || bones.Length < count) bones = new Matrix4x4[count];
        for (var i = 0; i < count; i++) bones[i] = skeleton.ToBone[i] * places![skeleton.Nodes[i]];
        return bones.AsSpan(0, count);
    }

    /// <summary>-1 when it looks as it was made.</summary>
    int AddShapes(View view, ModelForm form, GpuMesh mesh)
    {
        mesh.Shapes ??= new(view.Gpu, form);
        Span<float> shown = stackalloc float[form.Morphs.Length];
        for (var i = 0; i < shown.Length; i++) shown[i] = Pose.Shapes[form.Morphs[i].Name];
        return shown.ContainsAnyExcept(0) ? view.Solids.AddShapes(shown) : -1;
    }

    bool IsHidden(int node)
    {
        for (; node >= 0; node = File.Nodes[node].Parent)
            if (hidden[node]) return true;
        return false;
    }

    int Slot(string material)
    {
        var slot = Array.FindIndex(materials, m => m.Name == material);
        if (slot < 0) Log.Error($"model \"{File.Name}\" has no material \"{material}\"; it has {string.Join(", ", materials.Select(static m => m.Name))}");
        return slot;
    }
}
