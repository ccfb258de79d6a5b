using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;
using Run = Playhouse.Engine.Run;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>What the six scenes of the game have in common.</summary>
public abstract class DotsPage : Scene
{
    public const string mainScene = "CD_Main", htpScene = "CD_HowToPlay", settingsSecne = "CD_Settings";
    public const string worldsScene = "CD_Worlds", levelsScene = "CD_Levels", gameScene = "CD_Game";

    static readonly string[] all = [mainScene, htpScene, settingsSecne, worldsScene, levelsScene, gameScene];

    public static bool IsOpen => all.Contains(Run.Current.Scenes.Active.Name);

    public sealed override Orientation Orientation => Orientation.Landscape;

    protected UIEvents Events { get; } = new();

    /// <summary>The scenery, as one of the worlds.</summary>
    protected virtual int Scenery => 1;

    /// <summary>The scene to which the way back leads; none: to the hub.</summary>
    protected virtual string? WayBack => mainScene;

    public sealed override IEnumerable<SceneObject> Objects() =>
    [
        new("Background") { Components = { new Canvas { Depth = -1 } }, Children = { KitPage.Background("connectdots/place_" + Scenery) } },
        new("Main Camera") { Position = new(0, 0, -20), Components = { new Camera { Flat = true, Size = 5.4f, Clear = Clear.Depth, Far = 40 } } },
        new("Light") { Components = { new SceneLight { Floor = -20 } } },
        GeneralCanvas.Make(),
        new("Controller") { Components = { new ZelvoraController(), Events } },
        new("Way back")
        {
            Components = { new Canvas { Depth = 110 } },
            Children =
            {
                WayBack is { } scene
                    ? new PictureButton("Back", "ui/back", Anchor.TopLeft, () => Events.LoadScene(scene))
                    {
                        Components = { new EscapeEvent(Events) { sceneName = scene } },
                    }
                    : new HomeButton(),
            },
        },
        .. Content(),
    ];

    protected abstract IEnumerable<SceneObject> Content();

    /// <summary>The baby, who comes in with the page.</summary>
    protected static SceneObject Baby(Playmate baby, Vector3 place, float size)
    {
        var arrival = Lively.Around(baby.Object);
        (arrival.Position, baby.Object.Scale) = (place, new(size));
        return arrival;
    }
}
