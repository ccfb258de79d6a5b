using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Follows the first scene, or the island: brings the page manager, which opens the main page, or the one from which the island was entered.</summary>
public sealed class HubStart : Scene
{
    public override IEnumerable<SceneObject> Objects()
    {
        var leadsToGames = Island.WayBack.Page == HubPages.Games;
        var room = PaintedRoom.Backdrop(leadsToGames ? "backgrounds/games" : "backgrounds/nursery", out var painting);
        return
        [
            new("Start") { Components = { new InitializeMainPage(), new Island.WayBack(), new RemoveLoading(), new PageShape() } },
            new("GameManager") { Components = { new GameManager() }, Children = { LoadingIndicator.Make() } },
            leadsToGames ? PaintedRoom.Camera() : PaintedRoom.Camera(new CameraWork(painting, MainPage.Nursery)),
            room,
        ];
    }
}
