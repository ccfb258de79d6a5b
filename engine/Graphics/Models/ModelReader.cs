/*
 * Turns the bytes of a GLB file into a ModelFile. Read first lists the nodes of the default scene,
 * because forms, skeletons and clips refer to a node by its place in that list. Reading the forms
 * then numbers the shapes by name, and the clips look those numbers up. The bounds come last,
 * measured on the finished model. The lists fill up during Read and are not emptied, so one reader
 * serves for one call.
 */
using System.Numerics;
using SharpGLTF.Schema2;
using SharpGLTF.Validation;

namespace Playhouse.Engine.Graphics;

/// <summary>Reads a GLB file. Its world is right-handed with z towards the viewer: every z changes its sign here, once.</summary>
sealed class ModelReader(string name, byte[] data)
{
    /// <summary>
    /// Parsing happens on construction, so a file that can't be parsed fails before Read is called.
    /// </summary>
    readonly ModelRoot root = ModelRoot.ParseGLB(data, new ReadSettings { Validation = ValidationMode.Skip });
    readonly List<Node> nodes = [];
    readonly List<string> shapes = [];
    readonly Dictionary<int, Texture> textures = [];

    public ModelFile Read()
    {
        foreach (var top in root.DefaultScene.VisualChildren) AddNode(top);
        var materials = root.LogicalMaterials.Select(ReadMaterial).ToArray();
        var forms = new List<ModelForm>();
        for (var i = 0; i < nodes.Count; i++)
            if (nodes[i].Mesh is { } mesh) forms.Add(ReadForm(i, mesh, nodes[i].Skin));
        // Shapes are copied before the clips are read. That is enough, since clips animate listed
        // nodes, whose meshes have already entered their names through ReadForm.
        var made = new ModelFile
        {
            Name = name,
            Nodes = [.. nodes.Select(ReadNode)],
            Materials = materials.Length > 0 ? materials : [Material.Vinyl],
            Shapes = [.. shapes],
            Forms = [.. forms],
            Clips = [.. root.LogicalAnimations.Select(ReadClip)],
        };
        made.Bounds = Measure(made);
        return made;
    }

    /// <summary>
    /// Depth first, so a parent stands before its children in the list.
    /// </summary>
    void AddNode(Node node)
    {
        nodes.Add(node);
        foreach (var child in node.VisualChildren) AddNode(child);
    }

    ModelNode ReadNode(Node node)
    {
        var place = node.LocalTransform.GetDecomposed();
        return new(node.Name ?? "", node.VisualParent == null ? -1 : nodes.IndexOf(node.VisualParent), Flip(place.Translation), Flip(place.Rotation), place.Scale);
    }

    Material ReadMaterial(SharpGLTF.Schema2.Material source)
    {
        var (color, texture) = (Vector4.One, (Texture?)null);
        if (source.FindChannel("BaseColor") is { } paint)
        {
            color = paint.Color;
            if (paint.Texture?.PrimaryImage is { } image) texture = ReadTexture(image);
        }
        var rough = source.FindChannel("MetallicRoughness")?.GetFactor("RoughnessFactor") ?? 0.55f;
        var glow = source.FindChannel("Emissive")?.Color ?? default;
        var shines = glow.X + glow.Y + glow.Z > 0.01f;
        // A glowing material takes its glow as its colour and keeps only the opacity of the base
        // colour.
        if (shines) color = glow with { W = color.W };
        return new()
        {
            Name = source.Name ?? "",
            Color = new(ToScreen(color.X), ToScreen(color.Y), ToScreen(color.Z), source.Alpha == AlphaMode.OPAQUE ? 1 : color.W),
            Texture = texture,
            Gloss = Math.Clamp(1.15f - rough * 1.45f, 0, 1),
            Glow = shines ? 1 : 0,
        };
    }

    Texture ReadTexture(Image image)
    {
        // Materials that use the same image share one texture. A run that can't draw gets plain
        // white and skips the decoding.
        if (textures.TryGetValue(image.LogicalIndex, out var known)) return known;
        var file = image.Content.Content.ToArray();
        return textures[image.LogicalIndex] = Run.Exists && Run.Current.Settings.CanDraw ? Texture.Decode(file, repeats: true) : Texture.Plain(Color.White);
    }

    /// <summary>
    /// Joins all primitives of a mesh into one list of corners and one of triangles; each primitive
    /// stays a part with its own material.
    /// </summary>
    ModelForm ReadForm(int node, SharpGLTF.Schema2.Mesh mesh, Skin? skin)
    {
        var vertices = new List<MeshVertex>();
        var triangles = new List<uint>();
        var parts = new List<MeshPart>();
        var names = ShapeNames(mesh);
        var morphs = names.Select(static n => new MorphBuilder(n)).ToArray();
        foreach (var primitive in mesh.Primitives)
        {
            var first = vertices.Count;
            AddVertices(vertices, primitive);
            var firstCorner = triangles.Count;
            // Changing the sign of z turns triangles inside out, so the last two corners swap.
            // Triangle 0, 1, 2 of a primitive that starts at corner 100 becomes 100, 102, 101.
            foreach (var (a, b, c) in primitive.GetTriangleIndices()) triangles.AddRange([(uint)(a + first), (uint)(c + first), (uint)(b + first)]);
            // Without a material the part takes number 0, which exists in any case because Read
            // puts in Vinyl when the file has none.
            parts.Add(new(firstCorner, triangles.Count - firstCorner, primitive.Material?.LogicalIndex ?? 0));
            for (var i = 0; i < Math.Min(primitive.MorphTargetsCount, morphs.Length); i++) morphs[i].Add(primitive.GetMorphTargetAccessors(i), first);
        }
        return new(node, new([.. vertices], [.. triangles], [.. parts]), skin == null ? null : ReadSkeleton(skin), [.. morphs.Select(static m => m.Build())]);
    }

    /// <summary>
    /// Returns numbers in the list of shapes, not names. Equal names in different meshes get the
    /// same number: with Smile and Blink known, a mesh with Blink and Frown returns 1 and 2, and
    /// Frown is added.
    /// </summary>
    int[] ShapeNames(SharpGLTF.Schema2.Mesh mesh)
    {
        var count = mesh.Primitives.Max(static p => p.MorphTargetsCount);
        var given = mesh.Extras?["targetNames"]?.AsArray();
        var numbers = new int[count];
        for (var i = 0; i < count; i++)
        {
            var shape = given != null && i < given.Count ? (string?)given[i] ?? "" : $"Shape{i}";
            if (!shapes.Contains(shape)) shapes.Add(shape);
            numbers[i] = shapes.IndexOf(shape);
        }
        return numbers;
    }

    /// <summary>
    /// Only positions are required. Missing normals point up, missing colours are white, and
    /// missing bones and weights are zero.
    /// </summary>
    static void AddVertices(List<MeshVertex> vertices, MeshPrimitive primitive)
    {
        var positions = primitive.GetVertexAccessor("POSITION").AsVector3Array();
        var normals = primitive.GetVertexAccessor("NORMAL")?.AsVector3Array();
        var uvs = primitive.GetVertexAccessor("TEXCOORD_0")?.AsVector2Array();
        var colors = primitive.GetVertexAccessor("COLOR_0")?.AsColorArray();
        var bones = primitive.GetVertexAccessor("JOINTS_0")?.AsVector4Array();
        var weights = primitive.GetVertexAccessor("WEIGHTS_0")?.AsVector4Array();
        for (var i = 0; i < positions.Count; i++)
            vertices.Add(new(Flip(positions[i]), normals == null ? Vector3.UnitY : Flip(normals[i]), uvs?[i] ?? default)
            {
                Color = colors == null ? uint.MaxValue : new Color(ToScreen(colors[i].X), ToScreen(colors[i].Y), ToScreen(colors[i].Z)).Packed,
                Bones = bones == null ? 0 : Bytes(bones[i]),
                Weights = weights == null ? 0 : Bytes(Shares(weights[i])),
            });
    }

    /// <summary>
    /// Joints keep the order of the skin, because the bone numbers in the corners count along it.
    /// </summary>
    Skeleton ReadSkeleton(Skin skin) =>
        new([.. skin.Joints.Select(n => nodes.IndexOf(n))], [.. skin.InverseBindMatrices.Select(static m => Flip(m))]);

    ModelClip ReadClip(Animation source)
    {
        // The last sample lies at the end of the clip, to the nearest step, and even a clip of
        // length zero gets two.
        var count = Math.Max(1, (int)MathF.Round(source.Duration * ModelClip.Rate)) + 1;
        List<ModelClip.Track<Vector3>> positions = [], scales = [];
        List<ModelClip.Track<Quaternion>> rotations = [];
        List<ModelClip.Track<float>> weights = [];
        for (var node = 0; node < nodes.Count; node++)
        {
            if (source.FindTranslationChannel(nodes[node])?.GetTranslationSampler().CreateCurveSampler() is { } moves)
                positions.Add(Track(node, count, t => Flip(moves.GetPoint(t))));
            if (source.FindRotationChannel(nodes[node])?.GetRotationSampler().CreateCurveSampler() is { } turns)
                rotations.Add(Track(node, count, t => Flip(turns.GetPoint(t))));
            // Sizes need no flip: mirroring an axis leaves the scale along it as it is.
            if (source.FindScaleChannel(nodes[node])?.GetScaleSampler().CreateCurveSampler() is { } sizes)
                scales.Add(Track(node, count, sizes.GetPoint));
            if (source.FindMorphChannel(nodes[node])?.GetMorphSampler().CreateCurveSampler() is not { } forms) continue;
            var names = ShapeNames(nodes[node].Mesh);
            for (var i = 0; i < names.Length; i++)
            {
                var shape = i;
                // The target of this track is a shape's number, while the other tracks aim at a
                // node.
                weights.Add(Track(names[i], count, t => forms.GetPoint(t)[shape]));
            }
        }
        return new()
        {
            Name = source.Name ?? "", Length = source.Duration,
            Positions = [.. positions], Rotations = [.. rotations], Scales = [.. scales], Shapes = [.. weights],
        };
    }

    static ModelClip.Track<T> Track<T>(int target, int count, Func<float, T> at) where T : IEquatable<T>
    {
        var samples = new T[count];
        for (var i = 0; i < count; i++) samples[i] = at(i / ModelClip.Rate);
        // A track whose samples are all equal shrinks to a single one, so readers of a track must
        // expect a length of one.
        return new(target, Array.TrueForAll(samples, s => s.Equals(samples[0])) ? [samples[0]] : samples);
    }

    static Sphere Measure(ModelFile file)
    {
        var places = new Matrix4x4[file.Nodes.Length];
        ModelPlaces.Find(file, new(file), places);
        Vector3 least = new(float.MaxValue), most = new(float.MinValue);
        foreach (var form in file.Forms)
        {
            // Corners with a skeleton are measured as they are stored, without the place of their
            // node.
            var place = form.Skeleton == null ? places[form.Node] : Matrix4x4.Identity;
            foreach (ref readonly var vertex in form.Mesh.Vertices.AsSpan())
            {
                var point = Vector3.Transform(vertex.Position, place);
                (least, most) = (Vector3.Min(least, point), Vector3.Max(most, point));
            }
        }
        // Without forms the limits still hold their extreme starting values, so no sphere is made
        // from them.
        return file.Forms.Length == 0 ? default : Sphere.Around(least, most);
    }

    internal static Vector3 Flip(Vector3 v) => v with { Z = -v.Z };

    /// <summary>
    /// Mirroring z reverses turns about x and y, while a turn about z stays the same.
    /// </summary>
    static Quaternion Flip(Quaternion q) => new(-q.X, -q.Y, q.Z, q.W);

    /// <summary>
    /// Mirrors before and after the matrix: entries with z in either the row or the column change
    /// sign, and M33, with both, keeps its own.
    /// </summary>
    static Matrix4x4 Flip(Matrix4x4 m) => new(
        m.M11, m.M12, -m.M13, m.M14, m.M21, m.M22, -m.M23, m.M24, -m.M31, -m.M32, m.M33, -m.M34, m.M41, m.M42, -m.M43, m.M44);

    /// <summary>
    /// The first number lands in the lowest byte: 1, 2, 3, 4 gives 0x04030201. Each must lie within
    /// 0 to 255, or it spills into its neighbour.
    /// </summary>
    static uint Bytes(Vector4 v) => (uint)v.X | (uint)v.Y << 8 | (uint)v.Z << 16 | (uint)v.W << 24;

    /// <summary>Weights as bytes that add up to exactly 255, or a figure would shrink.</summary>
    static Vector4 Shares(Vector4 weights)
    {
        var sum = Vector4.Dot(weights, Vector4.One);
        if (sum <= 0) return new(255, 0, 0, 0);
        weights *= 255 / sum;
        var rounded = new Vector4(0, MathF.Round(weights.Y), MathF.Round(weights.Z), MathF.Round(weights.W));
        // The first weight takes what rounding leaves over: 0.5, 0.25, 0.25, 0 becomes 127, 64,
        // 64, 0.
        rounded.X = 255 - rounded.Y - rounded.Z - rounded.W;
        return rounded;
    }

    /// <summary>
    /// From linear light to sRGB, as the file's colour factors are linear: 0.5 becomes about 0.735.
    /// </summary>
    static float ToScreen(float c) => c <= 0.0031308f ? c * 12.92f : 1.055f * MathF.Pow(c, 1 / 2.4f) - 0.055f;
}
