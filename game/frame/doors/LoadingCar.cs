using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The loading bar: a toy car drives along a track to its star.</summary>
public sealed class LoadingCar : Component
{
    const float Hurry = 11; // how soon the car catches up with the progress, per second
    const float Rumble = 5, RumbleSpeed = 34;

    public SceneObject Car = null!;

    /// <summary>The part of the track that the car leaves behind.</summary>
    public Image Trail = null!;

    /// <summary>Canvas units that the car drives.</summary>
    public float Way;

    float time;

    /// <summary>How much is loaded, 0 to 1. The car follows and never turns back, but 0 starts anew.</summary>
    public float Progress
    {
        get;
        set
        {
            field = value <= 0 ? 0 : Math.Clamp(value, field, 1);
            if (field == 0) Place = 0;
        }
    }

    /// <summary>Where the car is, 0 to 1.</summary>
    public float Place { get; private set; }

    protected override void Animate()
    {
        time += Time.RealDelta;
        Place += (Progress - Place) * Math.Min(1, Hurry * Time.RealDelta);
        Trail.Filled = Place;
        Car.Position = new Vector3(Place * Way, -Rumble * MathF.Abs(MathF.Sin(time * RumbleSpeed / 2)), 0);
    }
}
