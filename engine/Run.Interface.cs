/*
 * Creates the fonts and both interfaces, the retained one of canvases and the immediate Gui, and
 * gives them their turns in a frame.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Text;

namespace Playhouse.Engine;

public sealed partial class Run
{
    public FontBook Fonts { get; private set; } = null!;

    /// <summary>Canvases with buttons and pictures.</summary>
    public Desk Interface { get; private set; } = null!;

    /// <summary>The interface that a component draws anew in every frame, in <c>DrawGui</c>.</summary>
    public Gui Gui { get; private set; } = null!;

    partial void CreateInterface()
    {
        Fonts = new(Content);
        // A run that can't draw skips the preparation of fonts.
        if (Settings.CanDraw) Fonts.WarmUp();
        Interface = new(this);
        Gui = new(this);
    }

    partial void TouchInterface() => Interface.Touch();

    partial void DrawInterface(bool draw)
    {
        if (draw) Interface.DrawRest();
    }

    partial void DrawGui(bool draw)
    {
        // Runs without a picture too, while canvases are drawn only for one.
        Gui.Pass(draw);
        if (!draw) return;
        Graphics.Gpu!.State.Begin(null);
        // Closes the sprites' frame, so it must follow the last drawing.
        Graphics.Gpu.Sprites.EndFrame();
    }
}
