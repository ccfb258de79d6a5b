/*
 * Finds out where a tap would hit each attraction, judged by what the camera really shows. The
 * constructor collects the meshes and signs of the scene, and Middles sends a ray through each
 * grid point with Nearest. Points under buttons are dropped, the rest are grouped by attraction,
 * and one point is returned for each group that is large enough.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Game.Hub.Island;

namespace Playhouse.Tests.Hub.Island;

/// <summary>What a child sees of each attraction: the triangles in front, looked at through a grid of points in the picture.</summary>
sealed class Sight
{
    const int Columns = 80, Rows = 45;

    readonly Run run;
    readonly MeshVisual[] things;
    readonly Sign[] signs;

    public Sight(Run run)
    {
        this.run = run;
        things = [.. run.Scenes.All<MeshVisual>().Where(static look => look.Object.Name != "Sea")];
        signs = [.. run.Scenes.All<Sign>()];
    }

    /// <summary>For each attraction of which enough is seen, a point near the middle of that, in picture pixels.</summary>
    public IEnumerable<(int Number, Vector2 Middle)> Middles(Camera camera, int enough)
    {
        var seen = new int?[Columns * Rows];
        for (var i = 0; i < seen.Length; i++) seen[i] = IsUnderButton(At(i)) ? null : Nearest(camera.RayAt(At(i)));
        // Leaves out the first and last row so that the neighbours above and below exist, and
        // keeps points whose four neighbours show the same attraction. The null check matters, as
        // empty points would equal each other.
        var inner = Enumerable.Range(Columns, seen.Length - 2 * Columns)
            .Where(i => seen[i] != null && seen[i] == seen[i - 1] && seen[i] == seen[i + 1] && seen[i] == seen[i - Columns] && seen[i] == seen[i + Columns]);
        foreach (var group in inner.GroupBy(i => seen[i]!.Value).Where(g => g.Count() >= enough))
        {
            var middle = group.Aggregate(Vector2.Zero, (sum, i) => sum + At(i)) / group.Count();
            // The average may lie in a gap of a ring or between two pieces, so the nearest point
            // that does show the attraction is taken.
            yield return (group.Key, At(group.MinBy(i => Vector2.Distance(At(i), middle))));
        }
    }

    /// <summary>
    /// The centre of the cell: cell 81 is column 1, row 1, at (18, 18) in a picture of 960 by 540.
    /// </summary>
    Vector2 At(int cell) => new((cell % Columns + 0.5f) / Columns * run.Screen.Width, (cell / Columns + 0.5f) / Rows * run.Screen.Height);

    bool IsUnderButton(Vector2 at) =>
        (at.X < 0.35f * run.Screen.Height && at.Y < 0.38f * run.Screen.Height) || // the stick
        run.Scenes.All<Button>().Any(b => Vector2.Distance(run.Interface.PlaceOf(b.Object), at) < 0.13f * run.Screen.Height);

    int? Nearest(Ray ray)
    {
        (float Distance, string? Name) nearest = (float.MaxValue, null);
        // Each hit becomes the limit for the next mesh. A mesh outside any attraction sets the
        // name to null and so hides what lies behind it.
        foreach (var look in things)
            if (AttractionBehaviours.Distance(look, ray, nearest.Distance) is { } distance)
                nearest = (distance, look.Object.FindAbove<AttractionBehaviours>()?.Name);
        foreach (var sign in signs)
            if (sign.Distance(ray) is { } distance && distance < nearest.Distance) nearest = (distance, sign.Object.Parent!.Name);
        return nearest.Name == null ? null : int.Parse(nearest.Name);
    }
}
