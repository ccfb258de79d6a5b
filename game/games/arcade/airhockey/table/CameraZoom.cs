using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>
/// Brings its flat camera near whenever it is switched on, and keeps the whole table in view in any window. In a wide one the table
/// lies on its side, with the first player's goal on the left: so it is seen much larger.
/// </summary>
public sealed class CameraZoom : Component
{
    const float Part = 0.1f, Arrived = 0.2f;
    const float Width = 640 / 960f; // of the table, for its height
    const float ToZoom = 19;
    const float DeltaTime = 0.05f; // seconds from step to step

    const float Wide = 1.5f; // width by height
    const float LeastLying = 13.2f; // half the height that is seen of a lying table
    const float Corner = 0.32f; // left and right of it, as parts of the picture's height: there are buttons
    const float HalfWidth = 12.7f, HalfLength = 19; // of the table with its rail

    public float fromZoom = 81;

    float size, before, steppedAt;

    /// <summary>The table may lie on its side.</summary>
    public bool CanTurn { get; init; }

    /// <summary>It does now.</summary>
    public bool IsTurned => CanTurn && Get<Camera>().Aspect >= Wide;

    /// <summary>How far the table reaches to either side, as a part of half the picture's height.</summary>
    public float Reach => (IsTurned ? HalfLength : HalfWidth) / (ToZoom * Fitting);

    /// <summary>How much more is seen than the table upright in a wide picture.</summary>
    float Fitting
    {
        get
        {
            var aspect = Get<Camera>().Aspect;
            return IsTurned ? MathF.Max(LeastLying, HalfLength / (aspect - Corner)) / ToZoom : MathF.Max(1, Width / aspect);
        }
    }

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
        var shown = float.Lerp(before, size, Math.Clamp((Time.Now - steppedAt) / DeltaTime, 0, 1));
        Get<Camera>().Size = shown * Fitting;
        Object.Turn = new(0, 0, IsTurned ? 90 : 0);
    }
}
