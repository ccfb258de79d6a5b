using System.Numerics;
using System.Runtime.CompilerServices;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.TapGame;

/// <summary>What one kind of piece looks like, out of a model that holds all kinds: nodes "pink", "pink other", "pink smile", "pink blink"...</summary>
public sealed class PieceModel
{
    static readonly string[] moods = [.. Enum.GetNames<Mood>().Select(static mood => mood.ToLowerInvariant())];

    const float RimWidth = 0.08f, RimBehind = 0.08f;

    /// <summary>Of every body in use: pieces also change their kind during play, when the bodies' corners have left memory.</summary>
    static readonly ConditionalWeakTable<Mesh, Mesh> rims = [];

    readonly MeshVisual?[] faces = new MeshVisual?[moods.Length];

    PieceModel(SceneObject nodes, string kind)
    {
        Body = Find(nodes, kind) ?? StandIn(nodes, kind);
        OtherBody = Find(nodes, kind + " other") ?? Body;
        for (var mood = 0; mood < faces.Length; mood++) faces[mood] = Find(nodes, $"{kind} {moods[mood]}");
    }

    public MeshVisual Body { get; }

    /// <summary>Its outline, grown on all sides and flat.</summary>
    public Mesh Rim => rims.GetValue(Body.Mesh!, Grown);

    /// <summary>The same form in another dress.</summary>
    public MeshVisual OtherBody { get; }

    /// <summary>Of its sparks and points.</summary>
    public Color Color => Body is { Mesh.Parts: [var part, ..] } ? Body.Materials[part.Slot].Color : Color.White;

    public static PieceModel[] Read(string model, IEnumerable<string> kinds)
    {
        var nodes = ModelTree.Read(model);
        return [.. kinds.Select(kind => new PieceModel(nodes, kind))];
    }

    public Mesh? Face(Mood mood) => (faces[(int)mood] ?? faces[0])?.Mesh;

    static Mesh Grown(Mesh body)
    {
        var (vertices, triangles) = (body.Vertices, body.Triangles);
        var corners = new MeshVertex[vertices.Length];
        var outward = new Dictionary<Vector3, Vector3>(); // at a hard edge several corners share a place and must go the same way
        foreach (var corner in vertices) outward[corner.Position] = outward.GetValueOrDefault(corner.Position) + corner.Normal;
        for (var i = 0; i < corners.Length; i++)
        {
            (Vector3 place, Vector3 normal) = (vertices[i].Position, outward[vertices[i].Position]);
            var outwards = new Vector3(normal.X, normal.Y, 0);
            if (outwards.LengthSquared() > 1e-4f) outwards = RimWidth * Vector3.Normalize(outwards);
            corners[i] = new(new Vector3(place.X, place.Y, RimBehind) + outwards, -Vector3.UnitZ, default);
        }
        return new(corners, triangles);
    }

    /// <summary>With a broken model there is still something to tap.</summary>
    static MeshVisual StandIn(SceneObject nodes, string kind)
    {
        Run.Current.Log.Error($"model \"{nodes.Name}\" has no piece \"{kind}\"");
        return new(Toy.Box(0.8f), new Material(Palette.Pink));
    }

    static MeshVisual? Find(SceneObject nodes, string name) => nodes.FindChild(name)?.Find<MeshVisual>();
}
