using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Rests in the sky behind the pop-ups, and glides down to frame a board of any shape.</summary>
public sealed class FieldCamera : Component
{
    /// <summary>Half the height that it sees in the sky.</summary>
    public const float defaultFOV = 2;

    /// <summary>Of half the view, for each column and each row.</summary>
    const float ColumnRoom = 0.37f, RowRoom = 0.45f;

    const float Pace = 6, LeastPace = 0.05f;

    public static readonly Vector3 InSky = new(0, 7, -10);

    static readonly Vector3 atBoard = new(0, 0, -10);

    public static FieldCamera main => Scenes.Find<FieldCamera>()!;

    public Routine ShowField() => Replace(ShowFieldRoutine());
    public Routine HideField() => Replace(HideFieldRoutine());

    protected override void Wake() => (Object.Position, Get<Camera>().Size) = (InSky, defaultFOV);

    /// <summary>A new glide takes over from one under way.</summary>
    Routine Replace(IEnumerator<Wait> glide)
    {
        StopRoutines();
        return Begin(glide);
    }

    IEnumerator<Wait> ShowFieldRoutine()
    {
        var field = FieldAssistant.main.field!;
        return Glide(atBoard, Math.Max(field.width * ColumnRoom * Run.Screen.Height / Run.Screen.Width, field.height * RowRoom));
    }

    IEnumerator<Wait> HideFieldRoutine() => Glide(InSky, defaultFOV);

    /// <summary>Slow, fast, slow, in real time.</summary>
    IEnumerator<Wait> Glide(Vector3 position, float size)
    {
        var camera = Get<Camera>();
        var (startPosition, startSize) = (Object.Position, camera.Size);
        for (var t = 0f; t < 1;)
        {
            t = Math.Min(1, t + Time.RealDelta * (0.5f - Math.Abs(0.5f - t) + LeastPace) * Pace);
            (Object.Position, camera.Size) = (Vector3.Lerp(startPosition, position, t), float.Lerp(startSize, size, t));
            yield return Wait.Frame;
        }
    }
}
