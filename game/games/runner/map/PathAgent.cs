using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Walks along the path of the map to the stage that it is sent to; from far away it runs.</summary>
public sealed class PathAgent : Component
{
    const float Slowest = 5.5f, LongestWalk = 2.6f; // units a second, seconds
    const float TurnSpeed = 12;

    float speed;

    /// <summary>Where it is on the path, in stages.</summary>
    public float Place { get; private set; }

    public int Destination { get; private set; }

    /// <summary>Units a second.</summary>
    public Vector3 Velocity { get; private set; }

    public void Put(int stage)
    {
        Place = Destination = stage;
        Object.Position = StagePath.At(stage);
    }

    public void SetDestination(int stage)
    {
        Destination = stage;
        speed = MathF.Max(Slowest, Vector3.Distance(StagePath.At(stage), Object.Position) / LongestWalk);
    }

    protected override void Update()
    {
        var left = Destination - Place;
        if (left == 0)
        {
            Velocity = default;
            Face(new(0, 0, -1)); // the child
            return;
        }
        var step = speed * Time.Delta / StagePath.Along(Place).Length();
        Place = MathF.Abs(left) <= step ? Destination : Place + MathF.CopySign(step, left);
        var next = StagePath.At(Place);
        Velocity = (next - Object.Position) / Time.Delta;
        Object.Position = next;
        Face(Velocity);
    }

    /// <summary>The baby's model looks towards the viewer.</summary>
    void Face(Vector3 way)
    {
        var goal = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(-way.X, -way.Z));
        Object.Rotation = Quaternion.Slerp(Object.Rotation, goal, MathF.Min(1, TurnSpeed * Time.Delta));
    }
}
