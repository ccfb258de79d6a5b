using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>What lies over a game when its level has ended. It waits, switched off, in the game's scene.</summary>
static class LevelEndPage
{
    const string Name = "Level end";

    static readonly TextStyle scoreStyle = new(150, 0xFF8C1A)
    {
        Outline = 14, OutlineColor = Color.White, ShadowColor = new Color(0x4A2C2A).Fade(0.25f), ShadowOffset = new(0, 8), ShadowBlur = 6,
    };

    static readonly MotionClip bounces = new("Bounces")
    {
        Curves = { { Property.Y, (0, 0), (0.3f, -34), (0.6f, 0) }, { Property.Spin, (0, -2), (0.6f, 2), (1.2f, -2) } },
    };

    public static SceneObject Make(KitGame game)
    {
        var nextSeason = game.LevelManager.GetSeasonGroup(game.LevelManager.GetCurrentGroup() + 1);
        var end = new LevelCompleted(game);
        var next = Button("Next", "ui/next", 0.76f, 0.87f, 330, breathes: true);
        var again = Button("Again", "ui/replay", 0.55f, 0.68f, 420, nameof(NavigationButtons.Reload), breathes: true);
        return new(Name)
        {
            Active = false,
            Components = { new Canvas { Depth = 200 }, end, new NavigationButtons(game, end) },
            Children =
            {
                new("Shade")
                {
                    Components = { new Box(KitPage.Shade) { Radius = 0, StopsTouches = true }, new Engine.Interface.Group() },
                    Children = { Cheers.Make(game.Toys) },
                },
                new("Confetti") { Components = { new Confetti() } },
                Baby("Glad", "kit/glad"), Baby("Oops", "kit/oops"),
                new("Panel")
                {
                    Components = { Place.At(0.5f, 0.575f, 960, 880), new Image("ui/panel") { Edge = 60, EdgeScale = 1.8f }, new PopIn() },
                    Children =
                    {
                        Star(0, 0.2f, 0.235f, 250), Star(1, 0.5f, 0.19f, 310), Star(2, 0.8f, 0.235f, 250),
                        new("Score") { Components = { Place.At(0.5f, 0.53f, 620, 170) }, Children = { new("Number") { Components = { new Label("0", scoreStyle) } } } },
                        new("New group") { Active = false, Components = { Place.At(0.14f, 0.5f, 230, 230), new Image(GroupTile.Picture(nextSeason)) } },
                        new("Record") { Active = false, Components = { Place.At(0.86f, 0.5f, 170, 170), new Image("kit/record") } },
                        Button("Menu", "kit/levels", 0.17f, 0.88f, 200), Button("Reload", "ui/replay", 0.43f, 0.88f, 200),
                        next, again,
                    },
                },
                PointingHand.WhenIdle(() => next.Active ? next : again),
            },
        };
    }

    static SceneObject Baby(string name, string picture) => new(name)
    {
        Components = { Place.At(0.5f, 0.235f, 640, 594), new Image(picture), new PopIn { Delay = 0.12f }, new ClipPlayer(bounces) { Loops = true, RealTime = true } },
    };

    /// <summary>An empty place and the star that lands there.</summary>
    static IEnumerable<SceneObject> Star(int number, float x, float y, float size) =>
    [
        new("Place " + number) { Components = { Place.At(x, y, size, size), new Image("ui/star_empty") } },
        new("Star " + number) { Active = false, Components = { Place.At(x, y, size, size), new Image("ui/star") } },
    ];

    static SceneObject Button(string name, string picture, float x, float y, float size, string? method = null, bool breathes = false)
    {
        var button = KitPage.Button(name, picture, Place.At(x, y, size, size), Name, method ?? name, 0.3f);
        if (breathes) button.Components.Add(new ClipPlayer(KitPage.Breathes) { Loops = true, RealTime = true });
        return button;
    }
}
