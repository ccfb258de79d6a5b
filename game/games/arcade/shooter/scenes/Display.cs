using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>What lies over a level: the way home, pause, the score with its multiplier, and a heart for each life.</summary>
public sealed class Display
{
    const int Lives = 3;

    static readonly TextStyle numbers = new(62), small = new(38, 0x7B5A58), times = new(66, Palette.Cream) { Outline = 9, OutlineColor = Palette.Ink };

    readonly Digits score = new("Score now", new(Anchor.Top, 314, 66, 0, 6), numbers), best = new("Best", new(Anchor.Bottom, 192, 42, 22, -10), small);
    readonly Label multiplier = new("x1", times);
    readonly SceneObject[] lives;
    readonly SceneObject party = new("Party") { Active = false, Components = { new Confetti() } };
    int shownMultiplier = 1;

    public Display()
    {
        lives = [.. Enumerable.Range(0, Lives).Select(static i => new SceneObject("Life")
        {
            Components = { new Place(Anchor.Left, 76, 76, i * 80, 0), new Image("ui/heart"), new PopIn() },
        })];
    }

    public SceneObject Make(params SceneObject[] more)
    {
        var hearts = new SceneObject("Lives") { Components = { new Place(Anchor.Top, 236, 76, -128, 148) } };
        foreach (var life in lives) hearts.Children.Add(life);
        var made = new SceneObject("Display")
        {
            Components = { new Canvas() },
            Children =
            {
                party,
                new("Score")
                {
                    Components = { new Place(Anchor.Top, 430, 118, 0, 24), new Box(Palette.Cream) { Radius = 50, Rim = 8 }, new PopIn() },
                    Children =
                    {
                        score, best,
                        new("Cup") { Components = { new Place(Anchor.Bottom, 38, 38, -104, -13), new Image("ui/star") } },
                    },
                },
                hearts,
                new("Multiplier")
                {
                    Components = { new Place(Anchor.Top, 190, 84, 130, 146) },
                    Children =
                    {
                        new("Star") { Components = { new Place(Anchor.Left, 84, 84), new Image("ui/star") } },
                        new("Times") { Components = { new Place(Anchor.Left, 110, 80, 84, 0), multiplier } },
                    },
                },
            },
        };
        multiplier.Anchor = Anchor.Left;
        foreach (var part in more) made.Children.Add(part);
        made.Children.Add(new HomeButton());
        return made;
    }

    public void Show(Score now)
    {
        score.Show(now.Shown);
        if (now.Multiplier == shownMultiplier) return;
        shownMultiplier = now.Multiplier;
        multiplier.Text = "x" + now.Multiplier;
        Engine.Animation.Tweens.Shake(multiplier.Object, 8, 0.3f);
    }

    public void ShowBest(int highScore) => best.Show(highScore);

    public void ShowLives(int left)
    {
        for (var i = 0; i < Lives; i++) lives[i].Active = i < left;
    }

    public void ShowEnd(bool levelComplete) => party.Active = levelComplete;
}
