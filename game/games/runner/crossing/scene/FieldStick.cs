using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The whole field as a second stick: a finger on it pushes from the baby towards itself.</summary>
sealed class FieldStick(SceneObject baby, SceneObject joystick) : Control
{
    /// <summary>A short tap pushes so long (seconds): across one lane and into the next.</summary>
    const float Least = 1;

    /// <summary>The baby has arrived under the finger.</summary>
    const float Near = 0.35f;

    Vector3 wanted;
    float until;

    protected override bool IsSoft => false;

    protected override void Press(Vector2 point)
    {
        until = Time.Now + Least;
        Drag(point);
    }

    protected override void Drag(Vector2 point)
    {
        if (Camera.Main is not { } camera) return;
        var ray = camera.RayAt(point with { Y = Run.Screen.Height - point.Y });
        wanted = ray.Meets(default, Vector3.UnitY) ?? baby.WorldPosition;
    }

    protected override void Cancel() => Stop();

    protected override void SwitchedOff() => Stop();

    protected override void Update()
    {
        if (until == 0) return;
        var way = (wanted - baby.WorldPosition) with { Y = 0 };
        if (joystick.Get<Stick>().Held) until = 0;
        else if (!Held && Time.Now >= until) Stop();
        else Say(way.Length() < Near ? default : Vector3.Normalize(way));
    }

    void Stop()
    {
        until = 0;
        Say(default);
    }

    void Say(Vector3 way)
    {
        Run.Input.SetAxis("Horizontal", way.X);
        Run.Input.SetAxis("Vertical", way.Z);
    }
}
