using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>What lies over the booth: points, lives, the next dart, the number of a new level, and the pages of pause and end.</summary>
public sealed class Display
{
    const string LevelNamePrefix = "LEVEL";
    const float LevelTime = 1.8f; // seconds

    static readonly TextStyle numbers = new(58, Pages.Ink), levels = new(150, Color.White) { Outline = 26, OutlineColor = 0x7B4DDB };

    readonly Label scoreText = new("0", numbers), livesText = new("3", numbers), levelText = new("", levels);
    readonly Image full = new("darts/dart") { Filling = Filling.FromBottom };
    readonly PopIn levelEntry = new();
    readonly SceneObject gameCanvas, levelCanvas, pauseCanvas, gameOverCanvas;

    public Display(LevelLoader loader, Func<SceneObject?> hint)
    {
        gameCanvas = new("Game canvas")
        {
            Components = { new Canvas() },
            Children =
            {
                Pages.Round("Pause", "ui/pause", new(Anchor.TopRight, 150, 150, -32, 32), Calls.On<DWGGameController>(static game => game.Pause())),
                Counter("Score", "ui/star", 300, 62, scoreText),
                Counter("Lives", "ui/heart", 210, 176, livesText),
                new("Dart")
                {
                    Components = { new Place(Anchor.TopLeft, 150, 150, 32, 204), new Image("ui/round_cream"), new PopIn { Delay = 0.2f } },
                    Children =
                    {
                        new("Empty") { Components = { new Place(Anchor.Center, 118, 118, 0, -3), new Image("darts/dart") { Tint = new Color(0x9A8F8A).Fade(0.35f) } } },
                        new("Full") { Components = { new Place(Anchor.Center, 118, 118, 0, -3), full } },
                    },
                },
                Frame.PointingHand.WhenIdle(hint),
            },
        };
        levelCanvas = new("Level up")
        {
            Active = false,
            Components = { new Canvas { TakesTouches = false } },
            Children = { new("Text") { Components = { new Place(Anchor.Center, 1400, 260, 0, -40), levelText, levelEntry } } },
        };
        pauseCanvas = Pages.Pause(DartScenes.Game, Calls.On<DWGGameController>(static game => game.Unpause()), loader.LoadLevel);
        gameOverCanvas = Pages.Over(loader.RestartLevel, loader.LoadLevel);
    }

    public IEnumerable<SceneObject> Canvases => [gameCanvas, levelCanvas, pauseCanvas, gameOverCanvas];

    public void ShowScore(int score) => scoreText.Set(score);

    public void ShowLives(int lives) => livesText.Set(lives);

    /// <param name="part">Of the time until the next dart is ready.</param>
    public void ShowDart(float part) => full.Filled = Math.Clamp(part, 0, 1);

    public void ShowLevelUp(int level)
    {
        levelText.Text = $"{LevelNamePrefix} {level}";
        levelCanvas.Active = true;
        levelEntry.Come();
        levelEntry.Leave(LevelTime);
        Engine.Run.Current.Sound.PlayOnce("effects/win");
    }

    public void ShowPause(bool shows)
    {
        if (pauseCanvas.Removed) return;
        (pauseCanvas.Active, gameCanvas.Active) = (shows, !shows);
    }

    public void ShowGameOver(int score, int highScore)
    {
        pauseCanvas.Remove();
        gameCanvas.Remove();
        gameOverCanvas.Active = true;
        Pages.Write(gameOverCanvas, "TextScore", $"SCORE {score}");
        Pages.Write(gameOverCanvas, "TextHighScore", $"HIGH SCORE {highScore}");
        Engine.Run.Current.Sound.PlayOnce("effects/fail_soft");
    }

    static SceneObject Counter(string name, string picture, float width, float y, Label number) => new(name)
    {
        Components = { new Place(Anchor.TopLeft, width, 92, 210, y), new Box(0xFFF6E3) { Radius = 46, Rim = 6 }, new PopIn { Delay = 0.1f } },
        Children =
        {
            new("Picture") { Components = { new Place(Anchor.Left, 100, 100, -14, -4), new Image(picture) } },
            new("Number") { Components = { new Place(Anchor.Right, width - 104, 80, -14, -4), number } },
        },
    };
}
