using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>A slat of the track. It comes flying from far away and settles in its place around the running axis.</summary>
public sealed class AnimationCube : Component
{
    const float Far = 50; // times its distance from the axis

    MeshVisual visual = null!;
    Vector3 position;
    float time;

    /// <summary>What is seen and stepped on.</summary>
    public required SceneObject Cube { get; init; }

    /// <summary>Seconds.</summary>
    const float AnimTime = 2;

    protected override void Wake()
    {
        position = Cube.Position;
        visual = Cube.Get<MeshVisual>();
    }

    protected override void SwitchedOn() => Cube.Active = false;

    public void FlyIn()
    {
        time = 0;
        Move();
        Cube.Active = true;
    }

    protected override void Update()
    {
        visual.Tint = GameManager.Instance.PlatformColor;
        if (time >= AnimTime) return;
        time += Time.Delta;
        Move();
    }

    void Move() => Cube.Position = Vector3.Lerp(new(position.X * Far, position.Y * Far, 0), position, MathF.Min(1, time / AnimTime));
}
