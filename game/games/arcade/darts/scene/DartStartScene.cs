/*
 * Shows the booth as a first page whose loader leads to the play scene; it makes no
 * DWGGameController and no darts.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>The first page: the booth, before the wheel begins to turn.</summary>
public sealed class DartStartScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;
    public override string? Music => DartScenes.Game.Song;

    public override IEnumerable<SceneObject> Objects()
    {
        var loader = new LevelLoader(DartScenes.Game) { LevelName = DartScenes.Game.Play, UrlName = Publisher.Current.GamesPage };
        // The level is fixed at 1, so Costumes keeps the first costume. Nothing else here needs
        // the wheel, so it is made in place.
        return
        [
            .. Booth.Make(Booth.Wheel(), static () => 1),
            Guests.Host,
            Pages.Start(DartScenes.Game, loader),
            Pages.Home(),
            GlobalMusic.Make(),
            new("Controller") { Components = { new ZelvoraController(), loader } },
        ];
    }
}
