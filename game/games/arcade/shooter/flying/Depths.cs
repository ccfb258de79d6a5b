using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>Everything comes up from far below the field.</summary>
static class Depths
{
    const float Arrived = -0.01f;

    /// <summary>Brings a thing a part of its way up to the field.</summary>
    public static void Rise(SceneObject item, float part)
    {
        var place = item.WorldPosition;
        if (place.Y != 0) item.WorldPosition = place with { Y = place.Y < Arrived ? place.Y * (1 - MathF.Min(1, part)) : 0 };
    }
}
