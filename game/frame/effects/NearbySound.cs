using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Frame;

/// <summary>Makes the source on its object louder the nearer the camera comes, and heard from the side where it stands.</summary>
public sealed class NearbySound : Component
{
    const float Reach = 24, SideReach = 10; // units

    AudioSource source = null!;

    /// <summary>Volume close by.</summary>
    public float Volume { get; init; } = 1;

    protected override void Wake() => source = Get<AudioSource>();

    protected override void SwitchedOff() => source.Pause();

    protected override void Update()
    {
        if (Camera.Main is not { } ear) return;
        var way = Object.WorldPosition - ear.Object.WorldPosition;
        var near = 1 - new Vector2(way.X, way.Z).Length() / Reach;
        source.Volume = near > 0 ? Volume * near * near : 0;
        source.Pan = Vector3.Dot(way, ear.Object.Right) / SideReach;
        if (near <= 0) source.Pause();
        else if (!source.IsPlaying) source.Play();
    }
}
