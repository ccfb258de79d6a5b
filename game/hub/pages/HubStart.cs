using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Follows the first scene behind its doors: brings the page manager, which opens the main page.</summary>
public sealed class HubStart : Scene
{
    public override IEnumerable<SceneObject> Objects() =>
    [
        new("GameManager") { Components = { new InitializeMainPage(), new GameManager() } },
    ];
}
