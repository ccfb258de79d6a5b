using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Turns about its own axes.</summary>
public sealed class AutoRotate : Component
{
    const float Degrees = MathF.PI / 180;

    public Vector3 speed = new(0, 40, 0); // degrees a second

    protected override void Update()
    {
        var turn = speed * (Degrees * Time.Delta);
        Object.Rotation *= Quaternion.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z);
    }
}

/// <summary>Goes to and fro, softly, and more slowly while the ship is slowed.</summary>
public sealed class SlideMotion : Component
{
    public Vector3 offset = new(0, 1, 0);
    public float cycleTime = 4; // seconds

    Vector3 startPos;
    float phase;

    protected override void Wake() => (startPos, phase) = (Object.Position, Random.NextSingle());

    protected override void Update()
    {
        phase = (phase + MathF.Min(1, GameSpaceRacerManager.Player.SpeedMultiplier) * Time.Delta / cycleTime) % 1;
        Object.Position = startPos + offset * Ease.Smooth.At(1 - MathF.Abs(1 - 2 * phase));
    }
}

/// <summary>Takes one of its colours when it first appears.</summary>
public sealed class RandomColor : Component
{
    public required Color[] Colors;

    protected override void Start()
    {
        if (Object.Find<MeshVisual>() is not { } look) return;
        var color = Random.Pick(Colors);
        look.Materials = [.. look.Materials.Select(material => material with { Color = color })];
    }
}

/// <summary>Of several objects it shows one.</summary>
public sealed class RandomObject(SceneObject[] objects) : Component
{
    protected override void Start()
    {
        var chosen = Random.Next(objects.Length);
        for (var i = 0; i < objects.Length; i++) objects[i].Active = i == chosen;
    }
}

/// <summary>Takes a size of its own, between two.</summary>
public sealed class RandomScaler : Component
{
    public Vector3 minScale = Vector3.One, maxScale = Vector3.One;

    protected override void Start() => Object.Scale = new(
        Random.Between(minScale.X, maxScale.X), Random.Between(minScale.Y, maxScale.Y), Random.Between(minScale.Z, maxScale.Z));
}
