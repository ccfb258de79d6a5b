/*
 * Explode cuts the triangle list into consecutive runs, and Throw makes each a mesh and scene
 * object of its own that flies and removes itself. The source mesh is only read, and its object
 * stays as it is.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Breaks a mesh into pieces of equally many triangles, which fly apart from its object, fall and shrink away.</summary>
public sealed class MeshExplosion(Mesh mesh, Material material, int pieces) : Component
{
    const float Seconds = 1.8f, Gravity = 3.5f;
    const float LeastSpeed = 1.2f, MostSpeed = 3, Lift = 2.2f; // metres a second

    public void Explode()
    {
        // Whole triangles only: 100 of them in 7 pieces give 14 each, 42 indices, and the last 2
        // are not thrown.
        var length = mesh.Triangles.Length / 3 / pieces * 3;
        for (var i = 0; i < pieces; i++) Throw(mesh.Triangles.AsSpan(i * length, length).ToArray());
    }

    void Throw(uint[] triangles)
    {
        var used = triangles.Distinct().ToList();
        // Corners are renumbered to the shard's own vertices: 7, 9, 12, 12, 9, 15 becomes 0, 1, 2,
        // 2, 1, 3.
        var shard = new Mesh([.. used.Select(corner => mesh.Vertices[corner])], [.. triangles.Select(corner => (uint)used.IndexOf(corner))]);
        var start = Object.WorldPosition;
        var speed = Vector3.Normalize(shard.Bounds.Center) * Random.Between(LeastSpeed, MostSpeed) + Vector3.UnitY * Lift;
        var piece = new SceneObject("Piece") { Position = start, Components = { new MeshVisual(shard, material) { CastsShadow = false } } };
        Scenes.Place(piece);
        piece.Over(Seconds, part =>
        {
            var time = part * Seconds;
            // Worked out from the start each time, so the path does not depend on the frame rate.
            piece.Position = start + speed * time - Vector3.UnitY * (Gravity * time * time / 2);
            piece.Scale = new(1 - part * part * part);
        });
        piece.Remove(Seconds);
    }
}
