using Playhouse.Engine;

namespace Playhouse.Game.Kit;

/// <summary>The icons of other games, where a scene has them: they show from a level's end until one of its buttons is used.</summary>
static class AppSpots
{
    static readonly string[] names = ["App Spot Android", "App Spot IOS Free", "App Spot IOS Premium", "App Spot Windows Phone", "App Spot IOS Windows"];

    public static void Switch(KitGame game, bool on)
    {
        foreach (var name in names)
        {
            if (Run.Current.Scenes.FindAny(name) is not { } spot) continue;
            spot.Active = true;
            if (game.LeavesSpotsAlone) continue;
            foreach (var component in spot.Components) component.Enabled = on;
        }
    }
}
