using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>The middle of a circle on which cameras hang: it turns behind the baby.</summary>
public sealed class FollowCamera : Component
{
    const float TurnTime = 1.1f; // seconds
    const float Straight = 25, Towards = 130; // degrees off the view: the baby walks on, or comes to the viewer

    float turnSpeed, pitchSpeed;

    /// <summary>Turns as the baby walks.</summary>
    public required SceneObject Figure { get; init; }

    protected override void Update()
    {
        var turn = Object.Turn;
        var pitch = Smooth.DampAngle(turn.X, 0, ref pitchSpeed, TurnTime);
        var off = Smooth.AngleBetween(turn.Y, Figure.Turn.Y + 180);
        var walks = Run.Input.Axis("Horizontal") != 0 || Run.Input.Axis("Vertical") != 0;
        var goal = walks && MathF.Abs(off) is > Straight and < Towards ? turn.Y + off : turn.Y;
        Object.Turn = new(pitch, Smooth.DampAngle(turn.Y, goal, ref turnSpeed, TurnTime), 0);
    }
}
