using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Bends the street out of sight, in the pictures of all cameras.</summary>
public sealed class RandomCarve : Component
{
    /// <summary>How far aside things are drawn at <see cref="Distance"/> beyond the part that stays straight.</summary>
    public Vector3 offset = new(60, 0, 0);

    public float Distance = 80;

    /// <summary>The part of <see cref="Distance"/> that stays straight.</summary>
    public float Insensitive = 0.4f;

    public void ChangeDirectionOneTime()
    {
        var bend = new Bend(new(offset.X, offset.Y), Distance, Distance * Insensitive);
        foreach (var camera in Scenes.All<Camera>()) camera.Bend = bend;
    }

    protected override void Start() => ChangeDirectionOneTime();
}
