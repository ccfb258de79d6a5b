using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>
/// The picture takes the whole window, unless that was turned after the scene had been laid out. Whatever its shape, the camera sees all
/// of the board, or the whole surprise from the magic box, and the world beside it as far as there is room.
/// </summary>
public sealed class ViewFit : Component
{
    /// <summary>Half of what must be seen, for a distance of 1. Beside the board of a wide picture there are buttons.</summary>
    const float BoardWidth = 0.49f, WidthWithButtons = 0.68f, SurpriseWidth = 0.3f, LeastHeight = 0.43f;

    /// <summary>From the place where the surprise is seen.</summary>
    const float Near = 12;

    protected override void SwitchedOff() => Run.Screen.FillsWindow = false;

    protected override void Update()
    {
        var screen = Run.Screen;
        screen.FillsWindow = screen.IsWindowWide == (screen.Orientation == Orientation.Landscape);
        var camera = Get<Camera>();
        var away = Vector3.Distance(Object.WorldPosition, LevelEnd.Instance.MagicBoxView.WorldPosition);
        var width = float.Lerp(SurpriseWidth, camera.Aspect > 1 ? WidthWithButtons : BoardWidth, MathF.Min(away / Near, 1));
        camera.FieldOfView = 2 * float.RadiansToDegrees(MathF.Atan(MathF.Max(LeastHeight, width / camera.Aspect)));
    }
}
