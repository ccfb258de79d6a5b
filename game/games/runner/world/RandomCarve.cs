using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Bends the street out of sight, in the pictures of all cameras.</summary>
public sealed class RandomCarve : Component
{
    const float Offset = 60; // units to the right at that distance beyond the part that stays straight
    const float Distance = 80, Straight = 32;

    public void ChangeDirectionOneTime()
    {
        foreach (var camera in Scenes.All<Camera>()) camera.Bend = new(new(Offset, 0), Distance, Straight);
    }

    protected override void Start() => ChangeDirectionOneTime();
}
