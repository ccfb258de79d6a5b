/*
 * Builds the object tree of the ring puzzle in code: background, camera rig, turning flower, game
 * object and pages. Objects makes the shared parts first, because the same instances are then
 * placed in the tree and handed to the components that work on them. Scenery goes through both
 * Background and Circle, so one object holds the images behind the ring and the sprites on it.
 * Circle returns the game manager beside its tree, since the manager sits on an object of its own
 * and the pointing hand reads its state.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>A smiling flower that turns above a garden, and a column of lollipops that want to sit on its ring.</summary>
public sealed class RotatorScene : Scene
{
    const float BadgeWidth = 5.8f;

    static readonly TextStyle levelStyle = new(2.2f);

    public override Orientation Orientation => Orientation.Portrait;

    /// <summary>Every pass of the ring begins with a rest in which the sticks swell three times. Without it quick fingers meet a ring that turns.</summary>
    public bool AnimLineAtEachTurn { get; init; }

    public override IEnumerable<SceneObject> Objects()
    {
        // The saved level is held between 1 and Level.maxLevel before it picks a garden: with
        // nothing saved the default 1 is used, and a stored 0 also becomes 1.
        var garden = Garden.Of(Garden.NumberOf(Math.Clamp(Run.Current.Prefs.GetInt(RotatorConstant.LAST_LEVEL_PLAYED, 1), 1, Level.maxLevel)));
        var playmate = Playmate.Make();
        // Only depth is cleared here. The background colour still matters, because the Sky image
        // copies it in each LateUpdate.
        var camera = new Camera { Flat = true, Size = RotatorConstant.ViewHeight / 2, Clear = Clear.Depth, Far = 100, Background = garden.Sky };
        var cloud = Cloud(playmate);
        var bowl = Bowl.Make();
        // Company becomes a child of the camera, so the cloud and the bowl keep their place in the
        // picture when the camera moves. RingView gets the same objects.
        var company = new SceneObject("Company") { Children = { cloud, bowl } };
        var view = new RingView { Camera = camera, Company = company, Cloud = cloud, Bowl = bowl };
        var scenery = new Scenery(garden);
        var (circle, game) = Circle(view, scenery);
        var (buttons, canvas) = RotatorPages.Buttons(camera, playmate.Get<Playmate>());
        // The hand's condition is asked anew through the lambda. The list pattern needs at least
        // one dot, so an empty Dots gives null instead of a failed index, and an open intro hides
        // the hand as well.
        return
        [
            Background(scenery),
            new("View")
            {
                Components = { view },
                Children =
                {
                    new("Main Camera")
                    {
                        Position = new(0, RingView.Height, -10),
                        Components = { camera, new SceneMusic(garden.Tune) },
                        Children = { company },
                    },
                },
            },
            new("Light") { Components = { new SceneLight { Floor = -40 } } },
            new("Controller")
            {
                Components =
                {
                    new ZelvoraController(), new TurnsWithWindow(), new FillsWindow(), new SoundSwitches(RotatorConstant.Sound, RotatorConstant.Sound),
                },
            },
            circle,
            new("Game") { Components = { new RotatorLevelManager(), game } },
            buttons,
            RotatorPages.Intro(scenery),
            new("Canvas Manager") { Components = { canvas } },
            PointingHand.WhenIdle(() => game is { canShoot: true, Dots: [var first, ..] } && !IntroMenu.Instance.IsOn ? first.Object : null),
        ];
    }

    /// <summary>The sky takes the camera's colour, also beside the picture.</summary>
    static SceneObject Background(Scenery scenery) => new("Background")
    {
        Components = { new Canvas { Depth = -1 }, scenery },
        Children =
        {
            new("Sky") { Components = { new Image("rotator/sky") { Fit = Fit.Cover }, new UpdateColorEqualCamColor() } },
            new("Place before") { Components = { scenery.PlaceBefore } },
            new("Place") { Components = { scenery.Place } },
        },
    };

    /// <summary>The baby watches from above and stays in the picture while the rings change.</summary>
    static SceneObject Cloud(SceneObject playmate)
    {
        (playmate.Position, playmate.Scale) = (new(0, 0.5f, -1), new(2.3f));
        // The playmate is placed relative to the cloud, so moving the cloud carries it along.
        return new("Cloud")
        {
            Components = { new Sprite("backgrounds/cloud_0") { Size = new(10, 4), DrawOrder = -8 } },
            Children = { playmate },
        };
    }

    (SceneObject, RotatorGameManager) Circle(RingView view, Scenery scenery)
    {
        var number = new TextVisual("1", levelStyle) { DrawOrder = 9 };
        var face = new Sprite("rotator/smile") { Size = new(Scenery.MiddleSize), DrawOrder = 7 };
        // Draw orders stack the flower: middle 6, face 7, badge 8, number 9. The badge reaches
        // down to -2.75 - 2.65 / 2 = -4.075, just inside the middle's half size of 4.2.
        var look = new SceneObject("Look")
        {
            Components = { scenery.Middle, new Flower(face) },
            Children =
            {
                new("Face") { Components = { face } },
                new("Badge")
                {
                    Position = new(0, -2.75f, 0),
                    Components = { new Sprite("ui/pill_cream") { Size = new(BadgeWidth, 2.65f), DrawOrder = 8 } },
                    Children = { new("Number") { Position = new(0, 0.1f, 0), Components = { number } } },
                },
            },
        };
        // Look, Flower and SpriteCircleCenter are nested so that each can be moved or turned
        // without overwriting the others. The manager receives the two outer ones and the Flower
        // component of the innermost.
        var middle = new SceneObject("Flower") { Children = { look } };
        var centre = new SceneObject("SpriteCircleCenter") { Children = { middle } };
        var petals = new SceneObject("Petals") { Components = { scenery.Petals } };
        var border = new SceneObject("Border") { Children = { petals } };
        var pool = new Pool(DotManager.Make()) { Stock = 20, Most = 30 };
        // The pool, the number and the petals given here must be the very instances placed in the
        // tree, or the manager would work on objects that are not in the scene.
        var game = new RotatorGameManager
        {
            CircleTransform = centre, CircleBorder = border, petals = petals, middle = middle, textNumLevel = number, flower = look.Get<Flower>(),
            dots = pool, view = view, AnimLineAtEachTurn = AnimLineAtEachTurn,
        };
        return (new("Circle") { Components = { pool }, Children = { border, centre } }, game);
    }
}
