/*
 * Turns the JSON and binary data of a GLB file into a ModelFile. Read numbers the nodes first,
 * since forms, skeletons and clips refer to those numbers, then reads materials and forms, and
 * last sets up clips and bounds. ReadForm joins the primitives of a mesh into one set of vertices
 * and triangles and enters its shape names in the shared list. Clips only keep a function that
 * calls ReadTracks later, so the reader's lists and dictionaries must stay unchanged after Read.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace Playhouse.Engine.Graphics;

/// <summary>Reads a GLB file. Its world is right-handed with z towards the viewer: every z changes its sign here, once.</summary>
sealed class ModelReader(string name, byte[] data)
{
    readonly GlbFile file = new(data);
    readonly List<ModelNode> nodes = [];
    /// <summary>
    /// The JSON of each entry in nodes, under the same number.
    /// </summary>
    readonly List<JsonElement> sources = [];
    /// <summary>
    /// From a node's index in the file to its number in nodes. Joints, animation channels and
    /// children use file indices, so they can't be used on nodes directly.
    /// </summary>
    readonly Dictionary<int, int> numbers = [];
    readonly List<string> shapes = [];
    readonly Dictionary<int, Texture> textures = [];
    /// <summary>
    /// Forms without skin and shapes, by the index of their mesh in the file.
    /// </summary>
    readonly Dictionary<int, ModelForm> stiff = [];
    /// <summary>
    /// Working space shared by Values and the reading of triangle corners. What lies in it must be
    /// used up before the next read into it.
    /// </summary>
    float[] room = [];

    public ModelFile Read()
    {
        var all = file.List("nodes");
        // Nodes that are a child of another. The others are roots, and starting from those gives
        // each parent a lower number than its children, which ModelPlaces relies on.
        var below = all.SelectMany(static n => n.List("children")).Select(static c => c.GetInt32()).ToHashSet();
        for (var i = 0; i < all.Length; i++)
            if (!below.Contains(i)) AddNode(all, i, -1);
        var (meshes, skins) = (file.List("meshes"), file.List("skins"));
        var materials = file.List("materials").Select(ReadMaterial).ToArray();
        var forms = new List<ModelForm>();
        for (var i = 0; i < nodes.Count; i++)
            if (sources[i].Int("mesh", -1) is >= 0 and var mesh)
                forms.Add(sources[i].Int("skin", -1) is >= 0 and var skin ? ReadForm(i, meshes[mesh], skins[skin]) : ReadStiff(i, mesh, meshes[mesh]));
        // The forms must be read by now: ReadForm fills the list of shape names that is copied
        // here.
        var made = new ModelFile
        {
            Name = name,
            Nodes = [.. nodes],
            Materials = materials.Length > 0 ? materials : [Material.Vinyl],
            Shapes = [.. shapes],
            Forms = [.. forms],
            Clips = [.. file.List("animations").Select(a => ReadClip(a, meshes))],
        };
        // Measure poses the finished model, so it needs the nodes and forms in place.
        made.Bounds = Measure(made);
        // Preparing the clips is left to a background task, so that Read returns without waiting.
        // ReadTracks therefore reads through arrays of its own and leaves room alone.
        if (DrawsLater) Task.Run(() => Array.ForEach(made.Clips, static c => c.Prepare()));
        return made;
    }

    static bool DrawsLater => Run.Exists && Run.Current.Settings.CanDraw;

    /// <summary>
    /// Adds a node and then all below it, depth first. Nodes and sources grow together, which keeps
    /// their numbers equal.
    /// </summary>
    void AddNode(JsonElement[] all, int index, int parent)
    {
        var source = all[index];
        // The number is the place that the next Add fills, so it has to be taken before the list
        // grows.
        var number = numbers[index] = nodes.Count;
        Vector3 place = new(source.Numbers("translation", 0, 0, 0)), size = new(source.Numbers("scale", 1, 1, 1));
        var turn = source.Numbers("rotation", 0, 0, 0, 1);
        // Size goes in unflipped: mirroring an axis doesn't change how far things stretch along
        // it.
        nodes.Add(new(source.Text("name"), parent, Flip(place), Flip(new Quaternion(turn[0], turn[1], turn[2], turn[3])), size));
        sources.Add(source);
        foreach (var child in source.List("children")) AddNode(all, child.GetInt32(), number);
    }

    Material ReadMaterial(JsonElement source)
    {
        source.TryGetProperty("pbrMetallicRoughness", out var surface);
        // Without the property, surface is left undefined, and the material becomes white with a
        // roughness of 0.55, which gives a gloss of about 0.35.
        var has = surface.ValueKind == JsonValueKind.Object;
        var color = has ? surface.Numbers("baseColorFactor", 1, 1, 1, 1) : [1, 1, 1, 1];
        var rough = has ? surface.Number("roughnessFactor", 1) : 0.55f;
        var glow = source.Numbers("emissiveFactor", 0, 0, 0);
        var shines = glow.Sum() > 0.01f;
        // A glowing material shows its glow in place of its base color and keeps only the alpha.
        if (shines) color = [.. glow, color[3]];
        // Color factors are linear and go through ToScreen; alpha doesn't, and counts only in
        // BLEND mode. Gloss falls as roughness rises: it is 1 up to about 0.1 and 0 from about
        // 0.8.
        return new()
        {
            Name = source.Text("name"),
            Color = new(ToScreen(color[0]), ToScreen(color[1]), ToScreen(color[2]), source.Text("alphaMode") == "BLEND" ? color[3] : 1),
            Texture = has && surface.TryGetProperty("baseColorTexture", out var texture) ? ReadTexture(texture.Int("index")) : null,
            Gloss = Math.Clamp(1.15f - rough * 1.45f, 0, 1),
            Glow = shines ? 1 : 0,
        };
    }

    /// <summary>
    /// Materials that name the same texture get the same object. Where nothing will be drawn, a
    /// white one takes its place and the image bytes aren't fetched.
    /// </summary>
    Texture ReadTexture(int index)
    {
        if (textures.TryGetValue(index, out var known)) return known;
        var image = file.List("images")[file.List("textures")[index].Int("source")];
        return textures[index] = DrawsLater ? Texture.Packed(file.Bytes(image.Int("bufferView"))) : Texture.Plain(Color.White);
    }

    /// <summary>Nodes with the same mesh share it, so that a forest is drawn in one call.</summary>
    ModelForm ReadStiff(int node, int number, JsonElement mesh)
    {
        // The copy differs in its node alone and refers to the same Mesh object.
        if (stiff.TryGetValue(number, out var known)) return known with { Node = node };
        var form = ReadForm(node, mesh, null);
        // Only a form without shapes is kept for sharing; one with shapes is read anew for each
        // node.
        return form.Morphs.Length == 0 ? stiff[number] = form : form;
    }

    /// <summary>
    /// Counts the vertices and corners of all primitives first, so that each can be written
    /// straight into its own stretch of the common arrays. Each primitive stays a MeshPart with its
    /// own material.
    /// </summary>
    ModelForm ReadForm(int node, JsonElement mesh, JsonElement? skin)
    {
        var primitives = mesh.List("primitives").ToArray();
        var vertices = new MeshVertex[primitives.Sum(p => file.Count(p.GetProperty("attributes").Int("POSITION")))];
        var bones = skin == null ? [] : new BoneShares[vertices.Length];
        var triangles = new uint[primitives.Sum(p => file.Count(p.Int("indices")))];
        var parts = new List<MeshPart>();
        // One builder for each shape gathers its moves from all the primitives.
        var morphs = ShapeNames(mesh).Select(static n => new MorphBuilder(n)).ToArray();
        var (first, firstCorner) = (0, 0);
        foreach (var part in primitives)
        {
            var attributes = part.GetProperty("attributes");
            var count = file.Count(attributes.Int("POSITION"));
            // ReadVertices and ReadBones come before the corners are read, because all three use
            // room.
            ReadVertices(vertices.AsSpan(first, count), attributes);
            if (skin != null) ReadBones(bones.AsSpan(first, count), attributes);
            var corners = file.Numbers(part.Int("indices"), ref room);
            // Mirroring z reverses the winding of a triangle, so its second and third corners
            // change places. Indices also move up by the vertices before this primitive: 0, 1, 2
            // with first at 100 become 100, 102, 101.
            for (var i = 0; i < corners.Length; i += 3)
                (triangles[firstCorner + i], triangles[firstCorner + i + 1], triangles[firstCorner + i + 2]) =
                    ((uint)(corners[i] + first), (uint)(corners[i + 2] + first), (uint)(corners[i + 1] + first));
            parts.Add(new(firstCorner, corners.Length, part.Int("material")));
            // Targets have no names of their own here; their order in the primitive decides which
            // builder they go to.
            var shape = 0;
            foreach (var target in part.List("targets"))
                morphs[shape++].Add(file.Values<Vector3>(target.Int("POSITION")),
                    target.TryGetProperty("NORMAL", out var n) ? file.Values<Vector3>(n.GetInt32()) : null, first);
            (first, firstCorner) = (first + count, firstCorner + corners.Length);
        }
        if (morphs.Length > ShapeTable.Most) throw new InvalidDataException($"a mesh has {morphs.Length} shapes; it can take {ShapeTable.Most}");
        return new(node, new(vertices, triangles, [.. parts], bones),
            skin is { } skeleton ? ReadSkeleton(skeleton) : null, [.. morphs.Select(static m => m.Build())]);
    }

    void ReadVertices(Span<MeshVertex> vertices, JsonElement source)
    {
        // A primitive without normals keeps these, which point up.
        vertices.Fill(new(default, Vector3.UnitY, default));
        var positions = Values<Vector3>(source, "POSITION");
        for (var i = 0; i < positions.Length; i++) vertices[i].Position = Flip(positions[i]);
        var normals = Values<Vector3>(source, "NORMAL");
        for (var i = 0; i < normals.Length; i++) vertices[i].Normal = Flip(normals[i]);
        var uvs = Values<Vector2>(source, "TEXCOORD_0");
        for (var i = 0; i < uvs.Length; i++) vertices[i].Uv = uvs[i];
        var colors = Values<float>(source, "COLOR_0");
        // Numbers for each vertex, so that colors with and without alpha both work: 400 numbers
        // for 100 vertices give 4. Without colors it is 0 and the loop doesn't run. Alpha isn't
        // read.
        var parts = colors.Length / vertices.Length;
        for (var i = 0; parts > 0 && i < vertices.Length; i++)
            vertices[i].Color = new Color(ToScreen(colors[i * parts]), ToScreen(colors[i * parts + 1]), ToScreen(colors[i * parts + 2])).Packed;
    }

    /// <summary>
    /// Packs four joints and four weights of each vertex into one uint each. The joints are places
    /// in the skin's own list, not node numbers; ReadSkeleton keeps that list in order for them.
    /// </summary>
    void ReadBones(Span<BoneShares> made, JsonElement source)
    {
        var bones = Values<Vector4>(source, "JOINTS_0");
        for (var i = 0; i < bones.Length; i++) made[i].Bones = Bytes(bones[i]);
        var weights = Values<Vector4>(source, "WEIGHTS_0");
        for (var i = 0; i < weights.Length; i++) made[i].Weights = Bytes(Shares(weights[i]));
    }

    /// <summary>Valid until the next call.</summary>
    Span<T> Values<T>(JsonElement source, string kind) where T : unmanaged =>
        source.TryGetProperty(kind, out var accessor) ? MemoryMarshal.Cast<float, T>(file.Numbers(accessor.GetInt32(), ref room)) : [];

    /// <summary>Numbers of a mesh's shapes among those of the whole model.</summary>
    int[] ShapeNames(JsonElement mesh)
    {
        var given = mesh.TryGetProperty("extras", out var extras) ? extras.List("targetNames").Select(static n => n.GetString()!).ToArray() : [];
        // Primitives may differ in how many targets they have, so the largest count decides.
        // Shapes beyond the given names are called Shape0, Shape1 and so on by their place.
        var count = mesh.List("primitives").Max(static p => p.List("targets").Count());
        return [.. Enumerable.Range(0, count).Select(i => Number(i < given.Length ? given[i] : $"Shape{i}"))];

        int Number(string shape)
        {
            // Meshes that use the same name get the same number, so one value in a pose moves them
            // all.
            if (!shapes.Contains(shape)) shapes.Add(shape);
            return shapes.IndexOf(shape);
        }
    }

    /// <summary>
    /// Both arrays follow the order of the skin's joints: entry i of each belongs to the same bone.
    /// </summary>
    Skeleton ReadSkeleton(JsonElement skin) => new(
        [.. skin.List("joints").Select(j => numbers[j.GetInt32()])],
        [.. file.Values<Matrix4x4>(skin.Int("inverseBindMatrices")).Select(static m => Flip(m))]);

    ModelClip ReadClip(JsonElement source, JsonElement[] meshes)
    {
        var samplers = source.List("samplers").ToArray();
        // The clip lasts until the latest key of any sampler.
        var length = samplers.Max(s => file.Largest(s.Int("input")));
        return new(() => ReadTracks(source, samplers, meshes, length)) { Name = source.Text("name"), Length = length };
    }

    ModelClip.Tracks ReadTracks(JsonElement source, JsonElement[] samplers, JsonElement[] meshes, float length)
    {
        // One sample more than there are steps, for the end of the clip. At a rate of 30, two
        // seconds would give 61; a length of 0 still gives 2.
        var count = Math.Max(1, (int)MathF.Round(length * ModelClip.Rate)) + 1;
        List<ModelClip.Track<Vector3>> positions = [], scales = [];
        List<ModelClip.Track<Quaternion>> rotations = [];
        List<ModelClip.Track<float>> weights = [];
        foreach (var channel in source.List("channels"))
        {
            var keys = new ModelKeys(file, samplers[channel.Int("sampler")]);
            var target = channel.GetProperty("target");
            var node = numbers[target.Int("node")];
            // The function given first to Track works on the blended value, so keys are mixed as
            // the file has them and only the result is flipped. Other paths are passed over.
            switch (target.Text("path"))
            {
                case "translation": positions.Add(keys.Track<Vector3>(node, count, Flip, Vector3.Lerp)); break;
                case "rotation": rotations.Add(keys.Track<Quaternion>(node, count, Flip, Quaternion.Slerp)); break;
                case "scale": scales.Add(keys.Track<Vector3>(node, count, static s => s, Vector3.Lerp)); break;
                // The keys hold the values of all shapes side by side, and Tracks splits them.
                // ReadForm has entered these names already, so ShapeNames only looks their numbers
                // up.
                case "weights": weights.AddRange(keys.Tracks(ShapeNames(meshes[sources[node].Int("mesh")]), count)); break;
            }
        }
        return new([.. positions], [.. rotations], [.. scales], [.. weights]);
    }

    /// <summary>
    /// Bounds of the model at rest, over the vertices of all forms. Movement and shapes aren't
    /// counted.
    /// </summary>
    static Sphere Measure(ModelFile file)
    {
        var places = new Matrix4x4[file.Nodes.Length];
        ModelPlaces.Find(file, new(file), places);
        // Starting the wrong way round lets the first point set both corners.
        Vector3 least = new(float.MaxValue), most = new(float.MinValue);
        foreach (var form in file.Forms)
        {
            // The vertices of a skinned mesh are taken as they are, without the place of its node.
            var place = form.Skeleton == null ? places[form.Node] : Matrix4x4.Identity;
            foreach (ref readonly var vertex in form.Mesh.Vertices.AsSpan())
            {
                var point = Vector3.Transform(vertex.Position, place);
                (least, most) = (Vector3.Min(least, point), Vector3.Max(most, point));
            }
        }
        return file.Forms.Length == 0 ? default : Sphere.Around(least, most);
    }

    /// <summary>
    /// Serves positions, normals and the moves of shapes alike, since all are mirrored the same
    /// way.
    /// </summary>
    internal static Vector3 Flip(Vector3 v) => v with { Z = -v.Z };

    /// <summary>
    /// Mirroring z keeps turns about z and reverses those about x and y.
    /// </summary>
    static Quaternion Flip(Quaternion q) => new(-q.X, -q.Y, q.Z, q.W);

    /// <summary>
    /// The same as mirroring before and after the matrix: entries in either the third row or the
    /// third column change sign, and M33, which is in both, changes twice and stays.
    /// </summary>
    static Matrix4x4 Flip(Matrix4x4 m) => new(
        m.M11, m.M12, -m.M13, m.M14, m.M21, m.M22, -m.M23, m.M24, -m.M31, -m.M32, m.M33, -m.M34, m.M41, m.M42, -m.M43, m.M44);

    /// <summary>
    /// X goes into the lowest byte. Fractions are cut off, and each number must lie within 0 to 255
    /// or it would spill into the next.
    /// </summary>
    static uint Bytes(Vector4 v) => (uint)v.X | (uint)v.Y << 8 | (uint)v.Z << 16 | (uint)v.W << 24;

    /// <summary>Weights as bytes that add up to exactly 255, or a figure would shrink.</summary>
    static Vector4 Shares(Vector4 weights)
    {
        var sum = Vector4.Dot(weights, Vector4.One);
        // A vertex without weights hangs wholly on its first bone.
        if (sum <= 0) return new(255, 0, 0, 0);
        weights *= 255 / sum;
        var rounded = new Vector4(0, MathF.Round(weights.Y), MathF.Round(weights.Z), MathF.Round(weights.W));
        // The first weight takes up what rounding left over: 0.5, 0.25, 0.25, 0 become 127, 64,
        // 64, 0.
        rounded.X = 255 - rounded.Y - rounded.Z - rounded.W;
        return rounded;
    }

    /// <summary>
    /// Linear light to sRGB: 0.5 becomes about 0.735. The straight piece near black is part of that
    /// curve.
    /// </summary>
    static float ToScreen(float c) => c <= 0.0031308f ? c * 12.92f : 1.055f * MathF.Pow(c, 1 / 2.4f) - 0.055f;
}
