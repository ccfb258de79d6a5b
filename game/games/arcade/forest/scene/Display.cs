/*
 * Builds the screens of the game and offers the few calls that change them during play. The
 * constructor puts the game canvas together from the buttons, the score and the progress bar, then
 * joins it with the pages for a new level, pause and end in Canvases. Labels, bar and button
 * groups stay in fields, because ShowScore, ShowLevel, ShowProgress and UsesButtons write to them
 * later. Presses go out to FDGGameController, FDGPlayer or the loader; nothing here decides about
 * the game itself.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>What lies over the forest: points and progress, buttons for steps and food, the name of a new level, and the pages of pause and end.</summary>
public sealed class Display
{
    const float Size = 200, WideSize = 240, Gap = 12; // of the buttons below, in upright and in wide windows

    static readonly TextStyle names = new(110, Color.White) { Outline = 20, OutlineColor = 0xE0642A };

    /// <summary>
    /// These texts stand until the first ShowScore and ShowLevel.
    /// </summary>
    readonly Label scoreText = new("0"), levelText = new("1", new TextStyle(60));
    readonly Box progress = new(Palette.Yellow) { Radius = 19 };
    /// <summary>
    /// Two groups, so that each can be switched as a whole.
    /// </summary>
    readonly SceneObject mobileMoveButtons, mobileShootButtons;

    public Display(LevelLoader loader)
    {
        mobileMoveButtons = new("Steps")
        {
            Children = { Step("Left", "ui/previous", -1), Step("Right", "ui/next", 1) },
        };
        // One button for each entry of Food.Kinds; a fourth food would need a button here, and
        // room in the row, where the steps take the places beside these three.
        mobileShootButtons = new("Food") { Children = { Throw(0), Throw(1), Throw(2) } };
        var gameCanvas = new SceneObject("Game canvas")
        {
            Components = { new Canvas() },
            Children =
            {
                mobileMoveButtons,
                mobileShootButtons,
                new PictureButton("Pause", "ui/pause", Anchor.TopRight, Calls.On<FDGGameController>(static game => game.Pause(showMenu: true))),
                new Pill("Score", "ui/star", scoreText, new(Anchor.TopLeft, 340, 92, 226, 62)),
                new("Progress")
                {
                    Components = { new Place(Anchor.TopLeft, 330, 62, 236, 186), new Box(Palette.Cream) { Radius = 31, Rim = 5 }, new PopIn { Delay = 0.15f } },
                    Children =
                    {
                        new("Fill") { Components = { new Place(Anchor.Left, 262, 38, 50, -3), progress } },
                        new("Level")
                        {
                            Components = { new Place(Anchor.Left, 104, 104, -44, -4), new Image("ui/round_green") },
                            Children = { new("Text") { Components = { new Place(Anchor.Center, 90, 80, 0, -4), levelText } } },
                        },
                    },
                },
            },
        };
        // Pause and end share the way to load a level; only the end page can also restart one.
        var pause = Pages.Pause(ForestScenes.Game, Calls.On<FDGGameController>(static game => game.Unpause()), loader.LoadLevel, TipsSwitch());
        Canvases = new(gameCanvas, Pages.LevelUp(names), pause, Pages.Over(loader.RestartLevel, loader.LoadLevel));
    }

    public PlayCanvases Canvases { get; }

    /// <summary>The buttons for steps and food are on the screen.</summary>
    public bool UsesButtons
    {
        // The setter switches both groups together, so asking one of them is enough.
        get => mobileShootButtons.Active;
        set => mobileShootButtons.Active = mobileMoveButtons.Active = value;
    }

    public void ShowScore(int score) => scoreText.Set(score);

    public void ShowLevel(int number) => levelText.Set(number);

    /// <param name="part">0 to 1.</param>
    public void ShowProgress(float part) => progress.Filled = Math.Clamp(part, 0, 1);

    /// <summary>A button in the row before the baby: food in the middle, steps at its ends.</summary>
    /// <param name="number">Counted from the middle.</param>
    static Place InRow(int number, float size = Size) => new(Anchor.Bottom, size, size, (size + Gap) * number, -size / 8);

    /// <summary>
    /// Steps of -1 and 1 go to places -2 and 2, which leaves -1 to 1 for the food. The right one is
    /// (200 + 12) * 2 = 424 from the middle, or (240 + 12) * 2 = 504 with the wide size.
    /// </summary>
    static SceneObject Step(string name, string picture, int step) =>
        new PictureButton(name, picture, InRow(2 * step), Calls.On<FDGGameController>(game => game.ChangeLane(step)))
        {
            // A second place for wide windows, with the same number in the row but larger buttons
            // and so larger distances.
            Components = { new WidePlace(InRow(2 * step, WideSize)) },
        };

    /// <summary>A number key does the same.</summary>
    static SceneObject Throw(int kind)
    {
        // Kind 0 answers to the key 1, kind 1 to 2 and kind 2 to 3. This counts on the digit keys
        // following each other in the enumeration.
        var button = new Button(Calls.On<FDGPlayer>(player => player.Shoot(kind))) { Sound = "", Key = Engine.Input.Key.Digit1 + kind };
        // Kinds 0 to 2 become places -1 to 1, and the delay lets them appear one after another,
        // 0.1 apart. The kind also names the picture, so there must be one for each entry of
        // Food.Kinds.
        return new PictureButton(Food.Kinds[kind], "ui/round_cream", InRow(kind - 1), button)
        {
            Delay = 0.1f * kind,
            Components = { new WidePlace(InRow(kind - 1, WideSize)) },
            Children = { new("Picture") { Components = { Place.Between(0.13f, 0.11f, 0.87f, 0.85f), new Image($"forest/{Food.Kinds[kind]}") } } },
        };
    }

    static SceneObject TipsSwitch()
    {
        // The same instance answers the button and sits on the picture button as a component: it
        // fades the Image that it finds on its own object, so it cannot live elsewhere.
        var toggle = new FDGToggleState();
        var button = new Button(toggle.ToggleState) { IgnoresTremor = true };
        return new PictureButton("Tips", "ui/round_orange", new Place(Anchor.Bottom, 190, 190, 260, -50), button)
        {
            Components = { toggle },
            Children = { new("Mark") { Components = { new Place(Anchor.Center, 130, 130, 0, -2), new Image("ui/hand") } } },
        };
    }
}
