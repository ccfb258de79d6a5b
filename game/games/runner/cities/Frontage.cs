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

    /// <summary>From the houses' fronts, towards the road.</summary>
    const float KerbRow = -3.1f;

    const float FarRow = 15;

    /// <summary>"-" leaves a place empty.</summary>
    const string Gap = "-";

    /// <summary>All of it as one mesh: x along the street, from 0, the houses' fronts at z 0.</summary>
    public Mesh Build(string model)
    {
        var joined = new MeshBuilder();
        var houses = Houses.Split(' ').Select(Find).ToArray();
        var free = (Length - houses.Sum(Width)) / houses.Length;
        var x = free / 2;
        foreach (var house in houses)
        {
            Put(house, x - house.Least.X, 0);
            x += Width(house) + free;
        }
        Spread(Kerb, KerbRow, 1);
        Spread(Far, FarRow, 1.35f);
        return joined.Build();

        Mesh Find(string thing) => ModelTree.Read(model, thing).Get<MeshVisual>()!.Mesh!;

        void Spread(string row, float z, float size)
        {
            var names = row.Split(' ');
            for (var i = 0; i < names.Length; i++)
                if (names[i] != Gap) Put(Find(names[i]), (i + 0.5f) * Length / names.Length, z, size);
        }

        void Put(Mesh thing, float at, float z, float size = 1) =>
            joined.Add(thing, Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(at, 0, z));
    }

    static float Width(Mesh thing) => thing.Most.X - thing.Least.X;
}
