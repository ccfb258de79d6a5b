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
    const float Column = 0.37f, Row = 0.45f;

    /// <summary>The part of a wide picture's width that card and baby leave to the board.</summary>
    const float WideRoom = 0.64f;

    const float Pace = 6, LeastPace = 0.05f;

    public static readonly Vector3 InSky = new(0, 7, -10);

    static readonly Vector3 atBoard = new(0, 0, -10);

    bool isAtBoard;

    public static FieldCamera main => Scenes.Get<FieldCamera>();

    public Routine ShowField() => Replace(ShowFieldRoutine());
    public Routine HideField() => Replace(HideFieldRoutine());

    protected override void Wake() => (Object.Position, Get<Camera>().Size) = (InSky, defaultFOV);

    /// <summary>The board stays whole when the window changes.</summary>
    protected override void LateUpdate()
    {
        if (isAtBoard && FieldAssistant.main.field is { } field) Get<Camera>().Size = ViewOf(field);
    }

    static float ViewOf(Field field)
    {
        var shape = Run.Screen.IsWide ? WideRoom * Run.Screen.Shape : Run.Screen.Shape;
        return Math.Max(field.width * Column / shape, field.height * Row);
    }

    /// <summary>A new glide takes over from one under way.</summary>
    Routine Replace(IEnumerator<Wait> glide)
    {
        isAtBoard = false;
        StopRoutines();
        return Begin(glide);
    }

    IEnumerator<Wait> ShowFieldRoutine()
    {
        yield return Begin(Glide(atBoard, ViewOf(FieldAssistant.main.field!)));
        isAtBoard = true;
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
