using System.Runtime.InteropServices;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// Draws, with the first pictures of a scene, a little of all that it may show later, templates and hidden things too: meshes are uploaded
/// and shaders compiled now, and not in the middle of play.
/// </summary>
sealed class Tryout(Run run)
{
    /// <summary>Solid things that are tried out before one picture, unless something covers the scene.</summary>
    const int SeenTries = 16;

    readonly List<SolidVisual> untried = [];
    long dissolvesAt;

    /// <summary>A scene has opened.</summary>
    public void Begin(List<SolidVisual> solids, bool adds)
    {
        if (!adds) untried.Clear();
        if (run.Settings.CanDraw) untried.AddRange(solids);
        dissolvesAt = run.Graphics.Pictures + 1;
    }

    /// <summary>Draws a triangle of each solid thing, before the picture is wiped.</summary>
    public void DrawSolids(View view)
    {
        if (untried.Count == 0) return;
        var graphics = run.Graphics;
        var count = run.Scenes.IsCovered || run.Time.IsByHand ? untried.Count : Math.Min(SeenTries, untried.Count);
        if (graphics.MainCamera is { } camera)
        {
            view.Begin(camera, graphics.Light, graphics.Screen.Height, topFirst: false);
            view.Solids.TryOut(CollectionsMarshal.AsSpan(untried)[..count], graphics.Screen, graphics.Quality);
        }
        untried.RemoveRange(0, count);
    }

    /// <summary>A driver compiles its shaders anew for each kind of surface: a dissolve that nobody sees lets it do so behind the doors.</summary>
    public void Dissolve(SideBars bars)
    {
        var graphics = run.Graphics;
        if (graphics.Pictures != dissolvesAt || !run.Scenes.IsCovered) return;
        dissolvesAt = 0;
        using var window = graphics.DrawWindow();
        bars.TryOut(graphics.Finished());
        graphics.Gpu!.State.UseTarget(0);
        bars.DrawOver(window, opacity: 0);
    }
}
