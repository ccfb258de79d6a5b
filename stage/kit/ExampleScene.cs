/*
 * Builds a playable level around a star, a ring and the line between them, and adds a slider, a
 * check box, a grid and test tools. Draggable moves the star with the finger; on release over the
 * ring it gives the star a body, so that physics takes over and it can fall into the ring's
 * trigger, where the level's script sits. That script is handed the cup and the next button, which
 * both start hidden. The button leads to the level that is then current.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.Kit;

/// <summary>
/// A level of the example game, and the home of all that the kit offers and no game's page has a use for.
/// Drag the star over the ring and let go: it falls in, and the level is won.
/// </summary>
public sealed class ExampleScene(KitGame game) : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        // Kept in a local because the gradient background needs the same camera that the object
        // carries.
        var camera = new Camera { Flat = true, Size = 5 };
        var star = Picture("Star", "ui/star", new(-2, 2), 1.4f, new BallCollider(), new Draggable());
        var link = Picture("Store", "kit/link", new(7.6f, 0), 1.2f, new TouchButtonUrl());
        var next = new SceneObject("Next level")
        {
            Active = false,
            Components = { Place.At(0.7f, 0.72f, 220, 220), new Image("ui/next"), new Button(PlayCurrentLevel), new PopIn() },
        };
        var cup = new SceneObject("Congratulations") { Active = false, Components = { Place.At(0.5f, 0.45f, 600, 570), new Image("kit/champion") } };
        var level = new ExampleScript(game.LevelManager) { nextlevel = next, congratulations = cup };
        var box = new ButtonCheckBox(game.KitPreferences, "Example").Make("Check box", "ui/tick", "ui/round_grey", Place.At(0.1f, 0.5f, 130, 130));
        var slider = new Slider(game.KitPreferences, "Loudness") { leftLimitX = 2, rightLimitX = -2 };
        return
        [
            new("Main Camera")
            {
                Position = new(0, 0, -10),
                Components = { camera, new GradientBackground { myCamera = camera, topColor = Palette.Blue, bottomColor = Palette.Lilac } },
            },
            new("Grid") { Components = { new CameraGrid { positionZ = 5, cellWidth = 0.7f, cellHeight = 0.5f, distance = 0.04f } } },
            Way(), star, link, Picture("Ring", "ui/round_green", new(1.5f, -2.4f), 1.8f, new BoxCollider { IsTrigger = true, Size = new(0.5f) }, level),
            new("Touches") { Components = { new TouchController { buttons = [star, link] } } },
            new("Slider")
            {
                Position = new(-5.5f, -2.4f, 0),
                Components = { new Line { Points = [new(-2, 0, 1), new(2, 0, 1)], Width = 0.2f, Color = Palette.Cream } },
                Children = { Picture("Knob", "ui/slider_knob", default, 0.8f, slider) },
            },
            new("Page") { Components = { new Canvas() }, Children = { box, cup, next } },
            new("Test tools") { Components = { new TestValues(game) { windowRect = new(200, 10, 170, 100) }, new TestManager(game) } },
            new("Test banner") { Components = { new ZelvoraTestBanner("kit/test_banner") { Places = BannerPlaces.MiddleBottom } } },
        ];
    }

    /// <summary>
    /// Group and level are asked for at the press, not when the scene is built, so the button
    /// follows whatever the level manager has made current by then.
    /// </summary>
    void PlayCurrentLevel() => NextStep.GoTo(game.SceneOf(game.LevelManager.GetCurrentGroup(), game.LevelManager.GetCurrentLevelInCurrentGroup()));

    /// <summary>From the star to the ring.</summary>
    static SceneObject Way()
    {
        // Four corners give two spans and so about twenty samples, beginning exactly at the star's
        // first place. The two in the middle only pull the line towards them. At z 1 it lies
        // farther from the camera than the pictures at z 0.
        Vector3[] corners = [new(-2, 2, 1), new(-0.5f, 4, 1), new(1.5f, 2.5f, 1), new(1.5f, -2.4f, 1)];
        return new("Way") { Components = { new Line { Points = BSpline.GetBSpline(corners)!, Color = Palette.Yellow } } };
    }

    /// <summary>
    /// The sprite is one unit large and the object's scale gives it its size. Further components
    /// are added after the sprite, in the order given.
    /// </summary>
    static SceneObject Picture(string name, string picture, Vector2 at, float size, params Component[] more)
    {
        var item = new SceneObject(name) { Position = new(at, 0), Scale = new(size), Components = { new Sprite(picture) { Size = Vector2.One } } };
        foreach (var component in more) item.Components.Add(component);
        return item;
    }

    /// <summary>Follows the finger, and falls when it is let go above the ring.</summary>
    sealed class Draggable : Component
    {
        /// <summary>
        /// Depth is set to 0 each time, so that dragging keeps the star in the plane of the ring.
        /// </summary>
        public void TouchOnDrag(Vector3 screenPos) => Object.Position = new(Pointer.InWorld(new(screenPos.X, screenPos.Y)), 0);

        public void TouchOnUp()
        {
            // Finds the ring by its name, which must stay "Ring" in the scene above.
            var (star, ring) = (Object.Position, Scenes.Get("Ring").Position);
            // Both strips are 1 wide, so they meet only when the centres are less than 1 apart
            // sideways: with the ring at x 1.5, the star must be between 0.5 and 2.5. The strip of
            // 10 from the ring lets it be dropped from high up.
            var isAbove = Rectangle.RectCollideRect(star.X - 0.5f, star.Y, 1, 1, ring.X - 0.5f, ring.Y, 1, 10);
            // A star that already has a body does not get a second one when it is let go again.
            if (isAbove && Object.Find<Body>() == null) Object.Add<Body>();
        }
    }
}
