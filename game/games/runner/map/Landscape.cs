/*
 * Builds the ground, path, houses and trees of the map, for one town or for all of them in equal
 * stretches. Random is seeded with the city's number, so a city gets the same layout each time.
 * For each town, Floor is yielded at once, while Plant only collects: fixed things are joined into
 * the meshes of parts, and turning things go into the list moving. Both are yielded after the last
 * town, when they are complete.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The land through which the path of the map leads, with the houses and trees of its city.</summary>
sealed class Landscape
{
    /// <summary>
    /// Part is the length along z whose things are joined into one mesh, and Half is how far the
    /// lawn reaches to each side.
    /// </summary>
    const float Part = 18, Half = 66, Square = 6; // units
    const float Backdrop = 24; // from the middle: nobody comes closer to what stands there
    const float PathWidth = 3.4f, Kerb = 0.35f;

    /// <summary>Joined things of a stretch, fine and rough.</summary>
    readonly Dictionary<(int, int, Town), (MeshBuilder Fine, MeshBuilder Rough, Material[] Coats)> parts = [];

    readonly Random random;

    /// <param name="city">Its number; in place of one, all of them follow one another.</param>
    public static IEnumerable<SceneObject> Make(int city)
    {
        var towns = Town.All();
        var chosen = city >= 0 && city < towns.Length ? [towns[city]] : towns;
        return new Landscape(new(city + 7)).Build(chosen);
    }

    Landscape(Random random) => this.random = random;

    IEnumerable<SceneObject> Build(Town[] towns)
    {
        // The first is a z in units, the second a stage number, which StagePath.At turns into the
        // z where the land ends.
        const float from = -24, to = StagePath.Stages + 10;
        var end = StagePath.At(to).Z;
        var lengthOfOne = (end - from) / towns.Length;
        List<SceneObject> moving = [];
        for (var i = 0; i < towns.Length; i++)
        {
            var (town, start) = (towns[i], from + i * lengthOfOne);
            yield return Floor(town, start, start + lengthOfOne);
            Plant(town, start, start + lengthOfOne, moving);
        }
        foreach (var (fine, rough, coats) in parts.Values)
            yield return new("Houses")
            {
                Components = { new MeshVisual(fine.Build(isOnlySeen: true), coats) { Far = rough.Build(isOnlySeen: true), FarFrom = 22 } },
            };
        foreach (var thing in moving) yield return thing;
    }

    /// <summary>A lawn in squares of two shades, and the paved path.</summary>
    static SceneObject Floor(Town town, float from, float to)
    {
        var made = new MeshBuilder();
        var (land, dark) = (town.Ground.Land, town.Ground.Land * new Color(0.93f, 0.95f, 0.92f));
        for (var z = from; z < to; z += Square)
            for (var x = -Half; x < Half; x += Square)
            {
                // Column plus row: neighbours differ by one, so the shades alternate. Rounding is
                // needed because a sum such as 2.9999 would be cut to 2 by the cast.
                var isLight = (int)MathF.Round((x + Half) / Square + (z - from) / Square) % 2 == 0;
                Flat(new(x, 0, z), new(x, 0, z + Square), new(x + Square, 0, z + Square), new(x + Square, 0, z), isLight ? land : dark);
            }
        const float step = 0.125f;
        for (var stage = -4f; stage < StagePath.Stages + 8; stage += step)
        {
            var middle = StagePath.At(stage).Z;
            // The loop walks the whole path for each town, and this keeps the steps that start in
            // its own stretch. A step exactly on a border belongs to the later town alone.
            if (middle < from || middle >= to) continue;
            // From stage 0 on, the shade changes every two steps, a quarter of a stage. The two
            // halves of the path use it the other way round, which gives a chequered paving.
            var shade = (int)MathF.Round(stage / step) % 4 < 2;
            // The kerb runs under the paving and sticks out on both sides; the different heights
            // keep the surfaces from flickering through each other.
            Strip(stage, step, -PathWidth / 2 - Kerb, PathWidth / 2 + Kerb, 0.03f, town.Ground.Kerb);
            Strip(stage, step, -PathWidth / 2, 0, 0.06f, shade ? town.Ground.Walk : town.Ground.Walk2);
            Strip(stage, step, 0, PathWidth / 2, 0.06f, shade ? town.Ground.Walk2 : town.Ground.Walk);
        }
        return new("Land") { Components = { new MeshVisual(made.Build(), new Material()) { CastsShadow = false } } };

        void Strip(float stage, float length, float left, float right, float y, Color color) =>
            Flat(Beside(stage, left, y), Beside(stage + length, left, y), Beside(stage + length, right, y), Beside(stage, right, y), color);

        void Flat(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color)
        {
            // The corners go round the square. The triangles count on the next three corners
            // getting the numbers that follow first.
            var first = made.Corner(a, Vector3.UnitY, default, color);
            made.Corner(b, Vector3.UnitY, default, color);
            made.Corner(c, Vector3.UnitY, default, color);
            made.Corner(d, Vector3.UnitY, default, color);
            made.Triangle(first, first + 1, first + 2);
            made.Triangle(first, first + 2, first + 3);
        }
    }

    static Vector3 Beside(float stage, float aside, float y)
    {
        // Turns the direction of the path by a quarter on the ground: where it leads along +z, a
        // positive aside goes to +x.
        var way = Vector3.Normalize(StagePath.Along(stage));
        return StagePath.At(stage) + new Vector3(way.Z * aside, y, -way.X * aside);
    }

    void Plant(Town town, float from, float to, List<SceneObject> moving)
    {
        var model = "runner/" + town.Name;
        // The materials of the first model serve all joined meshes of the town, so its other
        // models must fit the same set.
        var coats = ModelTree.Read(model).Children[0].Get<MeshVisual>().Materials;
        var houses = Names(static side => side.Houses, "side_street");
        var small = Names(static side => side.Kerb, "-", "fence");
        var far = Names(static side => side.Far, "-");
        const float row = 9;
        for (var z = from; z < to; z += row)
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                Put(houses[random.Next(houses.Length)], side * (14.5f + 3 * random.NextSingle()), z + 2 * random.NextSingle(), 0.8f);
                Put(houses[random.Next(houses.Length)], side * (27 + 4 * random.NextSingle()), z + 4 + 3 * random.NextSingle(), 0.9f);
                Put(far[random.Next(far.Length)], side * (42 + 8 * random.NextSingle()), z + 6 * random.NextSingle(), 1.3f);
                for (var i = 0; i < 2; i++)
                    Put(small[random.Next(small.Length)], side * (8.4f + 2.2f * random.NextSingle()), z + (i + 0.6f * random.NextSingle()) * row / 2, 0.9f);
            }
        foreach (var (name, height) in ((string, float)[])[("big_wheel", 1.1f), ("pinwheel", 1.4f), ("windmill", 1.1f)])
        {
            // A town whose model lacks this thing is skipped.
            if (Engine.Run.Current.Content.Get<ModelFile>(model).Node(name) < 0) continue;
            for (var z = from + 30; z < to; z += 74)
            {
                // The count runs on through all towns, so the sides alternate: the first thing
                // stands at x = 20, the second at -20.
                var thing = Models.Moving(model, name);
                (thing.Position, thing.Scale) = (new(20 * (moving.Count % 2 == 0 ? 1 : -1), 0, z), new(height));
                moving.Add(thing);
            }
        }

        // Except also removes duplicates, so a name that occurs often in the rows is no more
        // likely to be drawn.
        string[] Names(Func<Frontage, string> row, params string[] except) =>
            [.. town.Sides.Values.SelectMany(side => row(side).Split(' ')).Except(except)];

        void Put(string name, float x, float z, float size)
        {
            var thing = Models.Take(model, name).Get<MeshVisual>();
            // Floor keeps the sides apart: x = -15 gives -1 and x = 15 gives 0, where a cast would
            // give 0 for both. The town belongs to the key because a border can fall inside a
            // part, and each town has its own materials.
            var key = ((int)MathF.Floor(z / Part), (int)MathF.Floor(x / Backdrop), town);
            if (!parts.TryGetValue(key, out var part)) parts[key] = part = (new(), new(), coats);
            // The left factor applies first; shifting before turning would swing the thing around
            // the origin.
            var place = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(MathF.Sign(x) * 0.35f) * Matrix4x4.CreateTranslation(x, 0, z);
            // From 24 units off the middle, the rough mesh serves for the near view too.
            part.Fine.Add(MathF.Abs(x) < Backdrop ? thing.Mesh! : thing.Far!, place);
            part.Rough.Add(thing.Far!, place);
        }
    }
}
