using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Frame;

/// <summary>A picture that turns in the middle of the screen while somebody waits. Drawn within <c>DrawGui</c>.</summary>
public static class Spinner
{
    const float Step = 30, StepTime = 0.1f; // degrees and seconds on the wall
    const float PartOfScreen = 1 / 5f;

    public static Vector2 Size(Texture picture) => new Vector2(picture.Width, picture.Height) * ScreenGrid.Proportion(picture) * PartOfScreen;

    /// <param name="backdrop">Lies behind it and does not turn.</param>
    public static void Draw(Texture picture, Texture? backdrop = null)
    {
        var gui = Run.Current.Gui;
        var size = Size(picture);
        var place = new Area((gui.Width - size.X) / 2, (gui.Height - size.Y) / 2, size.X, size.Y);
        if (backdrop != null) gui.Picture(place, backdrop);
        var upright = gui.Matrix;
        gui.Rotate(MathF.Floor(Run.Current.Time.RealNow / StepTime) * Step % 360, place.Center);
        gui.Picture(place, picture);
        gui.Matrix = upright;
    }
}
