using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// A stretch along one side of a street. Three rows of things, named from left to right as seen from the road, each spread over the whole length.
/// </summary>
/// <param name="Houses">Stand side by side behind the pavement, with their fronts to the road.</param>
/// <param name="Kerb">Stands on the pavement: eight things, so that poles and other extras find room between them, at every fifth unit.</param>
/// <param name="Far">Rises behind the houses.</param>
public sealed record Frontage(string Houses, string Kerb, string Far)
{
    public const float Length = 40;

    /// <summary>What lies behind the camera is not drawn, part by part.</summary>
    public const float Part = 20;

    /// <summary>From the houses' fronts, towards the road.</summary>
    const float KerbRow = -3.1f;

    const float FarRow = 15;

    /// <summary>"-" leaves a place empty.</summary>
    const string Gap = "-";

    /// <summary>
    /// All of it as meshes, one for each <see cref="Part"/>, beside their rough forms: x along the street, from 0, the houses' fronts at z 0.
    /// </summary>
    public (Mesh Fine, Mesh Rough)[] Build(string model)
    {
        var (fine, rough) = (new MeshBuilder[(int)(Length / Part)], new MeshBuilder[(int)(Length / Part)]);
        for (var i = 0; i < fine.Length; i++) (fine[i], rough[i]) = (new(), new());
        var houses = Houses.Split(' ').Select(name => Models.Take(model, name).Get<MeshVisual>()).ToArray();
        var free = (Length - houses.Sum(Width)) / houses.Length;
        var x = free / 2;
        foreach (var house in houses)
        {
            Put(house, x - house.Mesh!.Least.X, 0);
            x += Width(house) + free;
        }
        Spread(Kerb, KerbRow, 1);
        Spread(Far, FarRow, 1.35f);
        return [.. fine.Zip(rough, static (near, far) => (near.Build(isOnlySeen: true), far.Build(isOnlySeen: true)))];

        void Spread(string row, float z, float size)
        {
            var names = row.Split(' ');
            for (var i = 0; i < names.Length; i++)
                if (names[i] != Gap) Put(Models.Take(model, names[i]).Get<MeshVisual>(), (i + 0.5f) * Length / names.Length, z, size);
        }

        void Put(MeshVisual thing, float at, float z, float size = 1)
        {
            var (part, place) = ((int)Math.Clamp(at / Part, 0, fine.Length - 1), Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(at, 0, z));
            fine[part].Add(thing.Mesh!, place);
            if (thing.Far != null) rough[part].Add(thing.Far, place);
        }
    }

    static float Width(MeshVisual house) => house.Mesh!.Most.X - house.Mesh.Least.X;
}
