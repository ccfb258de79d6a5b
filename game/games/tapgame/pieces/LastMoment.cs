using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>What is still seen of a piece that has left the game: it swells and bursts, ring after ring, or shrinks with a raspberry.</summary>
sealed class LastMoment(Leaving way, int ring, Color color) : Component
{
    const float RingDelay = 0.055f, SwellTime = 0.09f, Swell = 0.28f, ShrinkTime = 0.16f;

    Vector3 size;
    float left;

    protected override void Wake()
    {
        size = Object.Scale;
        left = way == Leaving.Burst ? ring * RingDelay + SwellTime : way == Leaving.Fizzle ? ShrinkTime : 0;
    }

    protected override void Update()
    {
        left -= Time.Delta;
        if (left <= 0)
        {
            Sparks.Here?.Burst(Object.WorldPosition, color, way);
            Object.Remove();
        }
        else Object.Scale = size * (way == Leaving.Burst ? 1 + Swell * Math.Clamp(1 - left / SwellTime, 0, 1) : left / ShrinkTime);
    }
}
