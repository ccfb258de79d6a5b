using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Engine.Interface;

public sealed partial class Desk
{
    int drawn;

    /// <summary>The control under the mouse; none while only fingers are used.</summary>
    internal Control? Pointed { get; private set; }

    /// <summary>Draws the canvases that lie behind cameras of a depth, unless they are drawn already.</summary>
    internal void DrawBehind(int depth)
    {
        if (drawn == 0) SortCanvases();
        while (run.Scenes.IsHidden && drawn < canvases.Count && canvases[drawn].Depth < Math.Min(depth, run.Scenes.CoveredUpTo!.Value)) drawn++;
        var first = drawn;
        while (drawn < canvases.Count && canvases[drawn].Depth < depth) Prepare(canvases[drawn++]);
        if (drawn == first) return;
        run.Graphics.BeginInterface();
        for (var i = first; i < drawn; i++) Draw(canvases[i]);
        run.Graphics.Gpu!.State.Begin(null);
    }

    /// <summary>Draws the canvases that lie in front of all cameras.</summary>
    internal void DrawRest()
    {
        DrawBehind(int.MaxValue);
        drawn = 0;
        Pointed = run.Input.Hovers && Hit(Flip(run.Input.MousePosition)) is Control { Usable: true } control ? control : null;
    }

    void Prepare(Canvas canvas)
    {
        canvas.Arrange();
        var atlas = run.Graphics.Gpu!.Sprites.Atlas;
        foreach (var element in canvas.Elements)
            if (element is Image { Picture: { } picture }) atlas.Invite(picture);
    }

    /// <summary>Draws a canvas that fills the window once more, as it was last laid out, for the parts beside the picture.</summary>
    internal void DrawBeside(Canvas canvas, in Matrix4x4 toWindow)
    {
        var batch = run.Graphics.Gpu!.Sprites;
        batch.Open(toWindow, hidden: false);
        foreach (var element in canvas.Elements)
            if (element.IsOn && element.Pane.Clip == null) element.Draw(batch);
        run.Graphics.Gpu.State.Begin(null);
    }

    void Draw(Canvas canvas)
    {
        if (canvas.FillsWindow) run.Graphics.Surround.Offer(canvas);
        var batch = run.Graphics.Gpu!.Sprites;
        batch.Open(run.Graphics.PixelsToClip, hidden: false);
        Area? clip = null;
        foreach (var element in canvas.Elements)
        {
            if (element.Pane.Opacity <= 0) continue; // scrolled out of its list
            if (element.Pane.Clip != clip)
            {
                clip = element.Pane.Clip;
                batch.Clip(clip, run.Screen);
            }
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
