/*
 * Collects the vertex positions of a model file, placed by its nodes, as one flat array without
 * triangles.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Engine.Physics;

/// <summary>The corners of a model at rest, for colliders.</summary>
static class ModelPoints
{
    /// <param name="node">Takes only what hangs on this node, seen from there. None: the whole model.</param>
    public static Vector3[] Of(string model, string? node)
    {
        var file = Run.Current.Content.Get<ModelFile>(model);
        var places = new Matrix4x4[file.Nodes.Length];
        ModelPlaces.Find(file, new(file), places);
        var top = node == null ? -1 : file.Node(node);
        if (node != null && top < 0) Run.Current.Log.Error($"model \"{model}\" has no node \"{node}\" for a collider");
        // Undoes the top node's own placement, so points come out relative to it. An unknown node
        // is logged and the whole model is used.
        var origin = top >= 0 && Matrix4x4.Invert(places[top], out var inverse) ? inverse : Matrix4x4.Identity;

        var points = new List<Vector3>();
        foreach (var form in file.Forms)
        {
            if (top >= 0 && !IsBelow(file, form.Node, top)) continue;
            // Vertices of a form with a skeleton are not moved by its node, only by origin.
            var place = form.Skeleton == null ? places[form.Node] * origin : origin;
            foreach (ref readonly var vertex in form.Mesh.Vertices.AsSpan()) points.Add(Vector3.Transform(vertex.Position, place));
        }
        return [.. points];
    }

    /// <summary>
    /// Climbs the parents until it meets top or runs past the root at a negative index; top itself
    /// counts as below.
    /// </summary>
    static bool IsBelow(ModelFile file, int node, int top)
    {
        while (node >= 0 && node != top) node = file.Nodes[node].Parent;
        return node >= 0;
    }
}
