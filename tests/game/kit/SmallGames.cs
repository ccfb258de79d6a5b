using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;
using Playhouse.Stage.Play;
using Playhouse.Tests.Game.Frame;

namespace Playhouse.Tests.Game.Kit;

/// <summary>Two games on the kit whose levels end when the test says so, and a hub page to come from.</summary>
sealed class SmallGames : IDisposable
{
    public static readonly KitGame Candy = new("PokeSweet")
    {
        Groups = [new(2), new(3, Season.Winter), new(3, Season.Autumn, IsComingSoon: true)],
        Play = static () => new Plain(static () => []), Title = "kit/title_boxes", Background = "backgrounds/candy",
    };

    public static readonly KitGame Boxes = new("PokeCrate")
    {
        Groups = Group.Seasons(count: 5, levels: 25),
        Play = static () => new Plain(static () => []), Title = "kit/title_boxes", Background = "backgrounds/nursery",
        StartsPlaying = true, GoesOnAfter = 6.5f, LevelsWithoutBreak = 4, BreakBeforeReload = true, SkipsLessons = true,
    };

    public readonly AdPlayer Ads = new() { AnswersAtOnce = true };

    public SmallGames(string scene, string? data = null)
    {
        var scenes = new SceneList { Candy.Scenes(10), Boxes.Scenes(20) };
        scenes.Add("Page_Games", 1, "Hub/Page_Games", static () => new Plain(static () => [new("Controller") { Components = { new ZelvoraController() } }]));
        Player = new(scene, new() { Scenes = scenes, DataFolder = data });
        Player.Run.Scenes.Place(AdPlayer.Make(Ads));
        Player.Seconds(1);
    }

    public Player Player { get; }

    public (int Group, int Level) Current(KitGame game) => (game.LevelManager.GetCurrentGroup(), game.LevelManager.GetCurrentLevelInCurrentGroup());

    /// <summary>Presses a button and waits until a scene is open and its buttons are there.</summary>
    public void Tap(string button, string? thenScene = null)
    {
        Player.Tap(Player.Object(button));
        if (thenScene != null) Player.UntilScene(thenScene);
        Player.Seconds(1);
    }

    public void End(KitGame game, bool success, int stars = 0, int score = 0)
    {
        LevelCompleted.Show(game, success, stars, score);
        Player.Seconds(1);
    }

    public void Dispose() => Player.Dispose();
}
