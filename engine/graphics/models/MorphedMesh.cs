/*
 * Keeps a copy of the mesh's vertices for one figure and works the shapes into it on the CPU.
 * Shape compares the wanted strengths with those last used, and only after a change rebuilds the
 * copy and sends it.
 */
namespace Playhouse.Engine.Graphics;

/// <summary>One figure's own corners of a mesh that changes its shape (morph targets, blend shapes). They are sent only when the shape changed.</summary>
sealed class MorphedMesh
{
    readonly ModelForm form;
    readonly GpuMesh onCard;
    readonly MeshVertex[] vertices;
    /// <summary>
    /// Strengths now worked into the vertices, in the order of form.Morphs.
    /// </summary>
    readonly float[] shown;

    public MorphedMesh(Gpu gpu, ModelForm form)
    {
        this.form = form;
        vertices = [.. form.Mesh.Vertices];
        shown = new float[form.Morphs.Length];
        onCard = new(gpu, form.Mesh.OnCard(gpu), MeshVertex.Layout);
        onCard.SetVertices<MeshVertex>(vertices, streams: true);
    }

    public GpuMesh Shape(ReadOnlySpan<float> shapes)
    {
        var changed = false;
        for (var i = 0; i < shown.Length; i++)
        {
            var wanted = shapes[form.Morphs[i].Name];
            // Compared with the last strength used, not the last one asked for, so a slow change
            // adds up until it counts.
            if (MathF.Abs(wanted - shown[i]) < 0.001f) continue;
            shown[i] = wanted;
            changed = true;
        }
        if (!changed) return onCard;
        // Starting from rest keeps earlier moves from piling up.
        form.Mesh.Vertices.CopyTo(vertices, 0);
        for (var i = 0; i < shown.Length; i++)
            if (shown[i] != 0) Add(form.Morphs[i], shown[i]);
        onCard.SetVertices<MeshVertex>(vertices, streams: true);
        return onCard;
    }

    void Add(Morph morph, float weight)
    {
        for (var i = 0; i < morph.Corners.Length; i++)
        {
            ref var vertex = ref vertices[morph.Corners[i]];
            vertex.Position += morph.Moves[i] * weight;
            vertex.Normal += morph.Normals[i] * weight;
        }
    }
}
