using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>Bits that fly apart where they are asked for. Everybody shares it, so that it costs nothing to make.</summary>
public sealed class Burst : Component
{
    /// <summary>How many bits, unless told.</summary>
    public int Count { get; init; } = 10;

    public void At(Vector3 place, int? count = null, Color? color = null)
    {
        var particles = Get<Particles>();
        Object.WorldPosition = place;
        if (color is { } one) particles.Colors[0] = one;
        particles.Emit(count ?? Count);
    }
}
