using Playhouse.Game.Kit;
using When = Playhouse.Game.Kit.Season;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Babies in little vehicles stand in each other's way. The animal among the vehicles wants to get out.</summary>
public static class VehicleGame
{
    public static readonly KitGame Kit = new(keyPrefix: "ClearPath_", scenePrefix: "InApp_")
    {
        Groups = [new(Season: When.Summer), new(Season: When.Autumn), new(Season: When.Winter), new(Season: When.Spring)],
        Play = static () => new VehicleScene(), GameScene = "InApp_Clear_Path", SceneAfterFinish = "RudozevGame",
        Title = "vehicles/title", Banner = "Way Out", Theme = new("vehicles"), Toys = ["vehicles/toy_a", "vehicles/toy_b"],
        MenuMusic = "music/menu_3", PlayMusic = "",
        StartsPlaying = true, HasHowToPlay = false, QuitRules = null, LeavesPlayAfter = 0.17f, LevelsWithoutBreak = 3,
    };
}
