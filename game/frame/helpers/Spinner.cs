using Playhouse.Engine;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Frame;

/// <summary>A picture that turns in the middle of the screen while somebody waits. Drawn within <c>DrawGui</c>.</summary>
public static class Spinner
{
    const float Step = 30, StepTime = 0.1f; // degrees and seconds on the wall
    const float PartOfScreen = 1 / 5f;

    /// <param name="backdrop">Lies behind it and does not turn.</param>
    public static void Draw(Texture picture, Texture? backdrop = null)
    {
        var gui = Run.Current.Gui;
        var scale = ScreenGrid.Proportion(picture) * PartOfScreen;
        var (width, height) = (picture.Width * scale, picture.Height * scale);
        var place = new Area((gui.Width - width) / 2, (gui.Height - height) / 2, width, height);
        if (backdrop != null) gui.Picture(place, backdrop);
        var upright = gui.Matrix;
        gui.Rotate(MathF.Floor(Run.Current.Time.RealNow / StepTime) * Step % 360, place.Center);
        gui.Picture(place, picture);
        gui.Matrix = upright;
    }
}
