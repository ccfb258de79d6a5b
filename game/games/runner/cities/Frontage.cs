using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// A stretch along one side of a street. Three rows of things, named from left to right as seen from the road, each spread over the whole length.
/// </summary>
/// <param name="Houses">Stand side by side behind the pavement, with their fronts to the road.</param>
/// <param name="Kerb">Stands on the pavement.</param>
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

    /// <summary>All of it as meshes, one for each <see cref="Part"/>: x along the street, from 0, the houses' fronts at z 0.</summary>
    public Mesh[] Build(string model)
    {
        var joined = Enumerable.Range(0, (int)(Length / Part)).Select(static _ => new MeshBuilder()).ToArray();
        var houses = Houses.Split(' ');
        var free = (Length - houses.Sum(Width)) / houses.Length;
        var x = free / 2;
        foreach (var house in houses)
        {
            Put(house, x - Size(house).Least.X, 0);
            x += Width(house) + free;
        }
        Spread(Kerb, KerbRow, 1);
        Spread(Far, FarRow, 1.35f);
        return [.. joined.Select(static part => part.Build())];

        void Spread(string row, float z, float size)
        {
            var names = row.Split(' ');
            for (var i = 0; i < names.Length; i++)
                if (names[i] != Gap) Put(names[i], (i + 0.5f) * Length / names.Length, z, size);
        }

        void Put(string thing, float at, float z, float size = 1)
        {
            if (ModelTree.Read(model, thing).Get<MeshVisual>()?.Mesh is { } mesh)
                joined[(int)Math.Clamp(at / Part, 0, joined.Length - 1)].Add(mesh, Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(at, 0, z));
        }

        // The rough forms stand where the fine ones do.
        Mesh Size(string thing) => ModelTree.Read(model.Replace(Models.Rough, ""), thing).Get<MeshVisual>()!.Mesh!;

        float Width(string thing) => Size(thing).Most.X - Size(thing).Least.X;
    }
}
