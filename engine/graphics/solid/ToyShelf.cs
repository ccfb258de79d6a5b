/*
 * Hands out one shared mesh for each form, but holds it only weakly: once a mesh has been
 * collected, the next Get makes and stores a new one.
 */
using System.Collections.Concurrent;
using System.Numerics;

namespace Playhouse.Engine.Graphics;

readonly record struct ToyForm(string Kind, Vector4 Sizes);

/// <summary>The toy meshes that are in use, each form once.</summary>
sealed class ToyShelf
{
    readonly ConcurrentDictionary<ToyForm, WeakReference<Mesh>> meshes = new();

    public Mesh Get(ToyForm form, Func<Mesh> make)
    {
        if (meshes.TryGetValue(form, out var known) && known.TryGetTarget(out var mesh)) return mesh;
        mesh = make();
        mesh.Again = make;
        meshes[form] = new(mesh);
        return mesh;
    }
}
