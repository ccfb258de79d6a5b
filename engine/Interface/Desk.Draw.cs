/*
 * Draws the canvases in order of depth, in portions, so that cameras can come between them.
 * DrawBehind takes the next canvases below a depth, DrawRest the remaining ones, and the index in
 * drawn carries the position from call to call until DrawRest resets it.
 */
using Playhouse.Engine.Graphics;

namespace Playhouse.Engine.Interface;

public sealed partial class Desk
{
    int drawn;

    /// <summary>Draws the canvases that lie behind cameras of a depth, unless they are drawn already.</summary>
    internal void DrawBehind(int depth)
    {
        // Sorted only while nothing is drawn, since a new order would make the index point at
        // other canvases.
        if (drawn == 0) SortCanvases();
        // A canvas of depth 5 waits at depth 5 and is drawn at 6.
        if (drawn == canvases.Count || canvases[drawn].Depth >= depth) return;
        run.Graphics.BeginInterface();
        while (drawn < canvases.Count && canvases[drawn].Depth < depth) Draw(canvases[drawn++]);
        run.Graphics.Gpu!.State.Begin(null);
    }

    /// <summary>Draws the canvases that lie in front of all cameras.</summary>
    internal void DrawRest()
    {
        DrawBehind(int.MaxValue);
        drawn = 0;
    }

    void Draw(Canvas canvas)
    {
        var batch = run.Graphics.Gpu!.Sprites;
        canvas.Arrange();
        batch.Open(run.Graphics.PixelsToClip, hidden: false);
        Area? clip = null;
        foreach (var element in canvas.Elements)
        {
            if (element.Pane.Clip != clip)
            {
                clip = element.Pane.Clip;
                batch.Clip(clip, run.Screen);
            }
            // An element that throws is logged, and the others are still drawn.
            try
            {
                element.Draw(batch);
            }
            catch (Exception error)
            {
                run.Log.Error(element, error);
            }
        }
        if (clip != null) batch.Clip(null, run.Screen);
    }
}
