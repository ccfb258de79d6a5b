using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Follows the first scene, or the island: brings the page manager, which opens the main page.</summary>
public sealed class HubStart : Scene
{
    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Start") { Components = { new InitializeMainPage(), new RemoveLoading() } },
        new("GameManager") { Components = { new GameManager() }, Children = { LoadingIndicator.Make() } },
        PaintedRoom.Backdrop("backgrounds/nursery", out _),
    ];
}
