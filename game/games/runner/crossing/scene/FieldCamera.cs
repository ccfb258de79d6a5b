using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>
/// Sees the whole field in a wide window. In a high one it sees a part, goes along with the baby and looks towards what lies next on its way.
/// Either way the town fills the window, unless that is so wide that one would look past the tunnels.
/// </summary>
public sealed class FieldCamera(SceneObject baby) : Component
{
    /// <param name="Height">Half of the view, as a part of the distance; it grows when the width needs it.</param>
    /// <param name="Reach">How far it goes to either side.</param>
    readonly record struct Look(Orientation Shape, float Width, float Height, float Pitch, float Distance, float Aim, float Reach);

    const float Delay = 0.35f; // seconds behind the baby
    const float Widest = 2.4f;
    const float Ahead = 4.5f; // from the baby, which stays in the picture

    static readonly Look wide = new(Orientation.Landscape, Width: 0.394f, Height: 0.222f, Pitch: 37, Distance: 37, Aim: 1.1f, Reach: 0);
    static readonly Look high = new(Orientation.Portrait, Width: 0.151f, Height: 0.268f, Pitch: 48, Distance: 40, Aim: 0.2f, Reach: 9);

    Look look;
    float x, speed;

    public static SceneObject Make(SceneObject baby) => new("Main Camera")
    {
        Components = { new Camera { Layers = OverPage.FieldLayers }, new FieldCamera(baby) },
    };

    protected override void SwitchedOn() => Fit();

    protected override void SwitchedOff() => Run.Screen.FillsWindow = false;

    protected override void LateUpdate()
    {
        Fit();
        x = Smooth.Damp(x, Math.Clamp(Middle(), -look.Reach, look.Reach), ref speed, Delay);
        Object.Position = new Vector3(x, 0, look.Aim) - Object.Forward * look.Distance;
    }

    /// <summary>Between the baby and the next toy, or the place to bring them.</summary>
    float Middle()
    {
        var from = baby.WorldPosition;
        if (Scenes.Find<Crossing>()?.NearestGoal(from) is not { } goal) return from.X;
        return from.X + Math.Clamp((goal.WorldPosition.X - from.X) / 2, -Ahead, Ahead);
    }

    void Fit()
    {
        var screen = Run.Screen;
        look = screen.IsWindowWide ? wide : high;
        screen.Orientation = look.Shape;
        screen.FillsWindow = screen.WindowWidth <= Widest * screen.WindowHeight;
        Object.Turn = new(look.Pitch, 0, 0);
        var half = MathF.Max(look.Height, look.Width * screen.Height / screen.Width);
        Get<Camera>().FieldOfView = 2 * MathF.Atan(half) * 180 / MathF.PI;
    }
}
