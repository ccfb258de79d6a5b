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
    static readonly TextStyle levels = new(150, Color.White) { Outline = 26, OutlineColor = Palette.Violet };

    readonly Label scoreText = new("0"), livesText = new("3");
    readonly Image full = new("darts/dart") { Filling = Filling.FromBottom };

    public Display(LevelLoader loader, Func<SceneObject?> hint)
    {
        var gameCanvas = new SceneObject("Game canvas")
        {
            Components = { new Canvas() },
            Children =
            {
                new PictureButton("Pause", "ui/pause", Anchor.TopRight, Calls.On<DWGGameController>(static game => game.Pause())),
                Pages.Counter("Score", "ui/star", scoreText, 300, 62),
                Pages.Counter("Lives", "ui/heart", livesText, 210, 176),
                new("Dart")
                {
                    Components = { new Place(Anchor.TopLeft, 150, 150, 32, 204), new Image("ui/round_cream"), new PopIn { Delay = 0.2f } },
                    Children =
                    {
                        new("Empty")
                        {
                            Components = { new Place(Anchor.Center, 118, 118, 0, -3), new Image("darts/dart") { Tint = new Color(0x9A8F8A).Fade(0.35f) } },
                        },
                        new("Full") { Components = { new Place(Anchor.Center, 118, 118, 0, -3), full } },
                    },
                },
                Frame.PointingHand.WhenIdle(hint),
            },
        };
        var pause = Pages.Pause(DartScenes.Game, Calls.On<DWGGameController>(static game => game.Unpause()), loader.LoadLevel);
        Canvases = new(gameCanvas, Pages.LevelUp(levels), pause, Pages.Over(loader.RestartLevel, loader.LoadLevel));
    }

    public PlayCanvases Canvases { get; }

    public void ShowScore(int score) => scoreText.Set(score);

    public void ShowLives(int lives) => livesText.Set(lives);

    /// <param name="part">Of the time until the next dart is ready.</param>
    public void ShowDart(float part) => full.Filled = Math.Clamp(part, 0, 1);
}
