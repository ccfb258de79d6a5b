using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Brings its flat camera near whenever it is switched on, and keeps the whole table in view in any window.</summary>
public sealed class CameraZoom : Component
{
    const float Part = 0.1f, Arrived = 0.2f;
    const float Width = 640 / 960f; // of the table, for its height
    const float ToZoom = 19;
    const float DeltaTime = 0.05f; // seconds from step to step

    public float fromZoom = 81;

    float size, before, steppedAt;

    public IEnumerator<Wait> StartZoom()
    {
        (size, before) = (fromZoom, fromZoom);
        while (MathF.Abs(ToZoom - size) > Arrived)
        {
            (before, steppedAt) = (size, Time.Now);
            size += (ToZoom - size) * Part;
            yield return Wait.Seconds(DeltaTime);
        }
        before = size = ToZoom;
    }

    protected override void SwitchedOn()
    {
        Begin(StartZoom());
        LateUpdate();
    }

    /// <summary>Glides from step to step.</summary>
    protected override void LateUpdate()
    {
        var camera = Get<Camera>();
        var shown = float.Lerp(before, size, Math.Clamp((Time.Now - steppedAt) / DeltaTime, 0, 1));
        camera.Size = shown * Math.Max(1, Width / camera.Aspect);
    }
}
