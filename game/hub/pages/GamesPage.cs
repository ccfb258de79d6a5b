/*
 * Builds the games page once for both window shapes and lets a single PageShape switch between
 * them. While Objects and Page put the scene together, they register what depends on the shape:
 * the baby's seat, the canvas and the two boxes. PageShape applies these layouts when it wakes and
 * again whenever the window turns from high to wide or back.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>
/// All games in a toy box over whose edge the baby peeps: at one glance in a wide window, else twelve at a time. A game is in it as soon
/// as its scene exists.
/// </summary>
public sealed class GamesPage : Scene
{
    /// <summary>
    /// Position and scale of the baby's seat; in a wide window a hat makes the baby smaller and
    /// sets it higher.
    /// </summary>
    static readonly Spot babyUpright = new(0, 2.26f, 0.5f), babyWide = new(0, 2.01f, 0.66f), withHat = new(0, 2.15f, 0.54f);

    /// <summary>
    /// Layouts have to be registered before this component wakes, as a later one would wait for the
    /// next change of shape.
    /// </summary>
    readonly PageShape shape = new();

    public override string? Music => "music/menu_1";

    public override IEnumerable<SceneObject> Objects()
    {
        var baby = Baby.Make(BabyMoves.AtPiano);
        baby.Components.Add(new BabyWaves());
        var seat = new SceneObject("Behind the box") { Children = { baby } };
        // Moves the seat and not the baby, whose own position stays untouched. The hat is looked
        // up only when the layout is applied.
        shape.When(isWide =>
        {
            var spot = !isWide ? babyUpright : baby.Get<Outfit>().HasHat ? withHat : babyWide;
            (seat.Position, seat.Scale) = (new(spot.X, spot.Y, 0), new(spot.Scale));
        });
        return
        [
            PaintedRoom.Backdrop("backgrounds/games", out _),
            PaintedRoom.Camera(new AudioSource()),
            seat,
            TouchSparks.Make(new()),
            new("Pages") { Components = { new TransitionButtons(), new LoadLevelDirectly() } },
            new("Controller") { Components = { new ZelvoraController(), shape } },
            Page(),
        ];
    }

    SceneObject Page()
    {
        var home = PageButton.Make("Home", "home", 0.12f, 0.066f, PageButton.Ask(static pages => pages.NextGameSelection()));
        // Has to be the first child of "Quit", because QuitButton shows or hides Children[0].
        var door = PageButton.Make("Door", "leave", 0.88f, 0.066f, QuitButton.Open, 150);
        // Both boxes are built and stay in the tree; Only switches one off.
        var page = new SceneObject("Page")
        {
            Components = { shape.Canvas() },
            Children =
            {
                shape.Only(inWide: false, ToyBox.Make()),
                shape.Only(inWide: true, WideBox.Make()),
                home.InWide(new WidePlace(new(Anchor.TopLeft, 160, 160, 40, 28))),
                new("Quit") { Components = { new QuitButton() }, Children = { door.InWide(new WidePlace(new(Anchor.TopRight, 160, 160, -40, 28))) } },
            },
        };
        if (!Publisher.Current.HasSearch) return page;
        // Pops in late, as the delay grows with x: 0.2 + 0.3 * 0.9 = 0.47.
        var more = PageButton.Make("More", "star", 0.9f, 0.956f, PageButton.Ask(static pages => pages.GoToURL()), 136);
        page.Children.Add(more.InWide(new WidePlace(Place.At(0.33f, 0.1f, 136, 136))));
        return page;
    }
}
