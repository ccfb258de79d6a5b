using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The speedometer keeps its size in a small window. There the camera, which follows this point, stays farther behind the player.</summary>
sealed class LeavesRoom : Component
{
    const float Near = 2.2f, Far = 5; // units ahead of the player
    const float Small = 800, Large = 1200; // pixels

    protected override void Update()
    {
        var part = Math.Clamp((Run.Screen.Width - Small) / (Large - Small), 0, 1);
        Object.Position = Object.Position with { Z = float.Lerp(Near, Far, part) };
    }
}
