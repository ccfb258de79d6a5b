using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub.Island;

namespace Playhouse.Stage.Helpers;

/// <summary>
/// The island with buttons for what its own scene has no use for: the ways out by the pages beside, a baby that stays where it is, and
/// cameras that turn over.
/// </summary>
sealed class IslandToolsScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects() =>
    [
        .. new IslandScene().Objects(),
        new("Tools")
        {
            Components = { new Canvas() },
            Children =
            {
                Tool(0, "Previous", Calls.On<GameManager>(static manager => manager.Previous())),
                Tool(1, "Next", Calls.On<GameManager>(static manager => manager.Next())),
                Tool(2, "Stay or walk", static () => Each<BabyNavigation>(static baby => baby.repeatMode = !baby.repeatMode)),
                Tool(3, "Turn over or not", static () => Each<CameraInteraction>(static look => look.isSpacailCam = !look.isSpacailCam)),
            },
        },
    ];

    /// <summary>Also those whose activity has not begun.</summary>
    static void Each<T>(Action<T> change) where T : class => Engine.Run.Current.Scenes.AllAny<T>().ForEach(change);

    static SceneObject Tool(int number, string text, Action press) => new(text)
    {
        Components =
        {
            new Place(Anchor.Bottom, 320, 80, (number - 1.5f) * 340, -30), new Box(Palette.Cream) { Radius = 30 },
            new Label(text), new Button(press),
        },
    };
}
