using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Every sector that comes along pushes the pointer aside; it swings back.</summary>
public sealed class WheelPointer : Component
{
    const float Pushed = 24, Back = 14; // degrees, and the part of them that is gone in a second

    /// <summary>What swings; the tip that chooses stays where it is.</summary>
    public required SceneObject Look;

    float angle;

    public void Push() => angle = Pushed;

    protected override void Update()
    {
        if (angle < 0.01f) return;
        angle -= angle * Back * Time.Delta;
        Look.Turn = new(0, 0, angle);
    }
}
