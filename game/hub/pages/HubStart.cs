using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Follows the first scene, or the island: brings the page manager, which opens the main page.</summary>
public sealed class HubStart : Scene
{
    public override IEnumerable<SceneObject> Objects()
    {
        var room = PaintedRoom.Backdrop("backgrounds/nursery", out var painting);
        return
        [
            new("Start") { Components = { new InitializeMainPage(), new RemoveLoading(), new PageShape() } },
            new("GameManager") { Components = { new GameManager() }, Children = { LoadingIndicator.Make() } },
            PaintedRoom.Camera(new CameraWork(painting, MainPage.Nursery)),
            room,
        ];
    }
}
