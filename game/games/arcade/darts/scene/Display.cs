/*
 * Builds the canvases of the dart game once, in the constructor, and hands them out through
 * Canvases. The labels, the filling dart and its holder are kept in fields because the Show
 * methods and RefuseDart change them later, while buttons call back into the game controller or
 * the loader. The waiting dart places itself beside the wheel from the camera's current measures.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>What lies over the booth: points, lives, the next dart, the number of a new level, and the pages of pause and end.</summary>
public sealed class Display
{
    const float DartSize = 320, Tremble = 22; // canvas units

    static readonly TextStyle levels = new(150, Color.White) { Outline = 26, OutlineColor = Palette.Violet };

    readonly Label scoreText = new("0"), livesText = new("");
    readonly Image full = new("darts/dart") { Filling = Filling.FromBottom };
    readonly SceneObject waiting;

    public Display(LevelLoader loader, Func<SceneObject?> hint)
    {
        // The faded picture is listed before the full one and stays put, so the dart seems to fill
        // up over its own pale shape.
        waiting = new("Dart")
        {
            Components = { new Place(Anchor.Center, DartSize, DartSize), new BesideWheel(), new PopIn { Delay = 0.2f }, new Button() },
            Children =
            {
                new("Empty") { Components = { new Image("darts/dart") { Tint = new Color(0x9A8F8A).Fade(0.35f) } } },
                new("Full") { Components = { full } },
            },
        };
        var gameCanvas = new SceneObject("Game canvas")
        {
            Components = { new Canvas() },
            Children =
            {
                new PictureButton("Pause", "ui/pause", Anchor.TopRight, Calls.On<DWGGameController>(static game => game.Pause())),
                new Pill("Score", "ui/star", scoreText, new(Anchor.TopLeft, 300, 92, 226, 24)),
                new Pill("Lives", "ui/heart", livesText, new(Anchor.TopLeft, 196, 92, 46, 222)),
                waiting,
                new("Hint") { Components = { new PointingHand(hint) { FromBelow = true } } },
            },
        };
        var pause = Pages.Pause(DartScenes.Game, Calls.On<DWGGameController>(static game => game.Unpause()), loader.LoadLevel);
        Canvases = new(gameCanvas, Pages.LevelUp(levels), pause, Pages.Over(loader.RestartLevel, loader.LoadLevel));
    }

    public PlayCanvases Canvases { get; }

    public void ShowScore(int score) => scoreText.Set(score);

    public void ShowLives(int lives) => livesText.Set(lives);

    /// <param name="part">Of the time until the next dart is ready.</param>
    public void ShowDart(float part)
    {
        // Clamped because a fill is a share: 0.4 shows the lowest 40 percent, 1.3 the whole dart.
        // The test below takes the unclamped value, so overshooting still counts as ready.
        full.Filled = Math.Clamp(part, 0, 1);
        if (part >= 1) waiting.Get<PopIn>().Come();
    }

    /// <summary>Not yet!</summary>
    public void RefuseDart()
    {
        waiting.Shake(new Vector3(Tremble, 0, 0), 0.3f);
        Engine.Run.Current.Sound.PlayOnce("effects/menu_cancel");
    }

    /// <summary>Where the child looks: left of the wheel, or below it in a high window.</summary>
    sealed class BesideWheel : Component
    {
        const float Lift = 0.55f, Below = 1.5f, Aside = -0.6f; // units

        protected override void LateUpdate()
        {
            if (Camera.Main is not { } camera) return;
            var wide = camera.Size * camera.Aspect;
            // World units from the middle of the view. In a wide window x is halfway between the
            // left edge, at -wide, and the wheel's rim, at -WheelRadius: with 8 and 3 it is -5.5.
            var at = camera.Aspect < Booth.Narrow ? new Vector2(Aside, camera.Size - Below) : new Vector2(-(wide + Booth.WheelRadius) / 2, -Lift);
            // The view is 2 * Size units high, so this factor turns units into canvas units:
            // height 1000 and Size 5 give 100 for each unit.
            Get<Place>().Offset = at * Object.GetAbove<Canvas>().Size.Y / (2 * camera.Size);
        }
    }
}
