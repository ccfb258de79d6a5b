/*
 * Builds the frame that the game's pages share and appends what a page returns from Content.
 * Objects is sealed, so a page alters the frame through Scenery and WayBack. View and Events
 * belong to one page: the frame puts them into the scene, and Content uses the same instances to
 * place things and to wire buttons.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Run = Playhouse.Engine.Run;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>What the six scenes of the game have in common.</summary>
public abstract class DotsPage : Scene
{
    public const string mainScene = "CD_Main", htpScene = "CD_HowToPlay", settingsSecne = "CD_Settings";
    public const string worldsScene = "CD_Worlds", levelsScene = "CD_Levels", gameScene = "CD_Game";

    static readonly string[] all = [mainScene, htpScene, settingsSecne, worldsScene, levelsScene, gameScene];

    /// <summary>
    /// GeneralCanvas asks this in each Update and removes itself on false, so the name of a new
    /// page must also go into the list above.
    /// </summary>
    public static bool IsOpen => all.Contains(Run.Current.Scenes.Active.Name);

    public sealed override Orientation Orientation => Orientation.Any;

    protected ViewOrientation View { get; } = new();

    protected UIEvents Events { get; } = new();

    /// <summary>The scenery, as one of the worlds.</summary>
    protected virtual int Scenery => 1;

    /// <summary>The scene to which the way back leads; none: to the hub.</summary>
    protected virtual string? WayBack => mainScene;

    /// <summary>
    /// GeneralCanvas.Make runs for each page although an earlier canvas is kept; its Wake stops
    /// early if the new object has been removed. With a WayBack such as "CD_Worlds", the button
    /// loads that scene with the page sound and the back key without it; null gives a HomeButton.
    /// </summary>
    public sealed override IEnumerable<SceneObject> Objects() =>
    [
        View.Background(new("connectdots/place_" + Scenery), new($"connectdots/place_{Scenery}_tall")),
        new("Main Camera") { Position = new(0, 0, -20), Components = { new Camera { Flat = true, Clear = Clear.Depth, Far = 40 }, View } },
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
    protected SceneObject Baby(Playmate baby, Spot sideways, Spot upright) => View.Put(Lively.Around(baby.Object), sideways, upright);
}
