using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>The picture of a game, which starts it. The games page has one for each game whose scene exists.</summary>
static class GameTile
{
    public static IEnumerable<int> Games => GameTable.BestFirst.Where(static game => Run.Current.Scenes.Exists(GameTable.All[game].Scene));

    public static SceneObject Make(int game, Place place, float delay) =>
        new PictureButton("Game " + game, "games/" + GameTable.All[game].Picture, place, new Button(Play(game)) { Reach = 0 }) { Delay = 0.15f + delay };

    /// <summary>Opens the game's menu; nothing for a game that shows it anyway.</summary>
    public static SceneObject? Menu(int game, Place place) => GameTable.All[game].Menu is not { } menu ? null : new("Menu " + game)
    {
        Components = { place, new Button(Calls.On(menu) + Play(game)) { Reach = 0 } },
    };

    /// <summary>They glint now and then.</summary>
    public static SceneObject Sparkles(SceneObject[] tiles) =>
        new("Sparkles") { Components = { new Twinkles(), new TravelSparkles { placesToTravel = tiles } } };

    static Action Play(int game) => PageButton.Ask(pages => pages.PlayGame(game));
}
