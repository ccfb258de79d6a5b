using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>Sees the whole field in a wide window. In a high one it sees the middle and goes along with the baby.</summary>
public sealed class FieldCamera(SceneObject baby) : Component
{
    readonly record struct Look(Orientation Shape, float Lens, float Pitch, float Distance, float Aim, float Reach);

    const float Delay = 0.35f; // seconds behind the baby

    static readonly Look wide = new(Orientation.Landscape, Lens: 25, Pitch: 37, Distance: 37, Aim: 2.4f, Reach: 0);
    static readonly Look high = new(Orientation.Portrait, Lens: 30, Pitch: 48, Distance: 40, Aim: 0.2f, Reach: 6);

    Look look = wide;
    float x, speed;

    /// <summary>Otherwise the picture is always wide.</summary>
    public bool FollowsWindow { get; init; }

    public static SceneObject Make(SceneObject baby, bool followsWindow = false) => new("Main Camera")
    {
        Components = { new Camera { Layers = OverPage.FieldLayers }, new FieldCamera(baby) { FollowsWindow = followsWindow } },
    };

    protected override void Wake() => Use(Fitting);

    protected override void LateUpdate()
    {
        if (Fitting != look) Use(Fitting);
        if (look.Reach == 0) return;
        x = Smooth.Damp(x, Math.Clamp(baby.WorldPosition.X, -look.Reach, look.Reach), ref speed, Delay);
        Place();
    }

    /// <summary>A square window changes nothing.</summary>
    Look Fitting => !FollowsWindow || Run.Screen.WindowWidth == Run.Screen.WindowHeight ? look : Run.Screen.WindowWidth > Run.Screen.WindowHeight ? wide : high;

    void Use(Look next)
    {
        look = next;
        (x, speed) = (Math.Clamp(baby.WorldPosition.X, -look.Reach, look.Reach), 0);
        Run.Screen.Orientation = look.Shape;
        Get<Camera>().FieldOfView = look.Lens;
        Object.Turn = new(look.Pitch, 0, 0);
        Place();
    }

    void Place() => Object.Position = new Vector3(x, 0, look.Aim) - Object.Forward * look.Distance;
}
