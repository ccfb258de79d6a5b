using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>The icons of other games, where a scene has them: they show while a level's end does.</summary>
static class AppSpots
{
    static readonly string[] names = ["App Spot Android", "App Spot IOS Free", "App Spot IOS Premium", "App Spot Windows Phone"];

    public static void Show(World scenes, bool shown)
    {
        foreach (var name in names)
            if (scenes.FindAny(name) is { } spot) spot.Active = shown;
    }
}
