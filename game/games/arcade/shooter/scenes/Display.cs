/*
 * Builds the parts in the upper corners of a level and keeps them up to date. The constructor
 * makes one heart for each life, Make hangs all parts into one tree, and the Show methods then
 * only change those parts. Playfield uses Left, Right and Scale to work out which places lie below
 * the buttons.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>What lies over a level, in its upper corners: the way home, the score with its multiplier and a heart for each life; and pause.</summary>
public sealed class Display
{
    /// <summary>
    /// Both the size of a heart and the step to the next one, so hearts stand side by side without
    /// a gap.
    /// </summary>
    const int Heart = 58;

    /// <summary>Canvas units that its parts take up in the upper corners.</summary>
    public static readonly Vector2 Left = new(722, 202), Right = new(202, 202);

    /// <summary>A heart that is lost; its place stays to be seen.</summary>
    public static readonly Color Gone = new Color(0x20184A).Fade(0.45f);

    static readonly TextStyle numbers = new(54), small = new(32, 0x7B5A58), times = new(54, Palette.Cream) { Outline = 8, OutlineColor = Palette.Ink };

    readonly Digits score = new("Score now", new(Anchor.Top, 274, 56, 0, 5), numbers), best = new("Best", new(Anchor.Bottom, 162, 36, 18, -8), small);
    readonly Label multiplier = new("x1", times);
    readonly Canvas canvas = new();
    readonly SceneObject[] lives;
    readonly SceneObject party = new("Party") { Active = false, Components = { new Confetti() } };
    /// <summary>
    /// Has to agree with the label's first text, x1, because Show leaves the label alone while the
    /// number is the same.
    /// </summary>
    int shownMultiplier = 1;

    public Display(int lives)
    {
        this.lives = [.. Enumerable.Range(0, lives).Select(static i => new SceneObject("Life")
        {
            Components = { new Place(Anchor.Left, Heart, Heart, i * Heart, 0), new Image("ui/heart"), new PopIn() },
        })];
    }

    /// <summary>Picture pixels of a canvas unit.</summary>
    public float Scale => canvas.Scale;

    /// <summary>
    /// Call it once, as it puts the display's own objects into the new tree. Left must cover what
    /// is laid out here: the multiplier ends at 572 + 150 = 722, the hearts at 142 + 58 = 200 down.
    /// Eight hearts still fit across, 222 + 8 * 58 = 686; a ninth would not.
    /// </summary>
    public SceneObject Make(params SceneObject[] more)
    {
        var hearts = new SceneObject("Lives") { Components = { new Place(Anchor.TopLeft, lives.Length * Heart, Heart, 222, 142), new GivesWay() } };
        // The pale hearts have the same offsets as the living ones, so a life that is switched off
        // leaves its pale heart to be seen.
        for (var i = 0; i < lives.Length; i++)
            hearts.Children.Add(new("Lost") { Components = { new Place(Anchor.Left, Heart, Heart, i * Heart, 0), new Image("ui/heart") { Tint = Gone } } });
        foreach (var life in lives) hearts.Children.Add(life);
        var made = new SceneObject("Display")
        {
            Components = { canvas },
            Children =
            {
                party,
                new("Score")
                {
                    Components = { new Place(Anchor.TopLeft, 336, 100, 222, 32), new Box(Palette.Cream) { Radius = 44, Rim = 7 }, new PopIn(), new GivesWay() },
                    Children =
                    {
                        score, best,
                        new("Cup") { Components = { new Place(Anchor.Bottom, 34, 34, -88, -10), new Image("ui/star") } },
                    },
                },
                hearts,
                new("Multiplier")
                {
                    Components = { new Place(Anchor.TopLeft, 150, 66, 572, 50), new GivesWay() },
                    Children =
                    {
                        new("Star") { Components = { new Place(Anchor.Left, 66, 66), new Image("ui/star") } },
                        new("Times") { Components = { new Place(Anchor.Left, 84, 66, 68, 0), multiplier } },
                    },
                },
            },
        };
        multiplier.Anchor = Anchor.Left;
        foreach (var part in more) made.Children.Add(part);
        made.Children.Add(new HomeButton { Components = { new GivesWay() } });
        return made;
    }

    public void Show(Score now)
    {
        score.Show(now.Shown);
        // The label is written and shaken only when the multiplier has changed; without this each
        // call would start a new shake.
        if (now.Multiplier == shownMultiplier) return;
        shownMultiplier = now.Multiplier;
        multiplier.Text = "x" + now.Multiplier;
        Engine.Animation.Tweens.Shake(multiplier.Object, 8, 0.3f);
    }

    public void ShowBest(int highScore) => best.Show(highScore);

    /// <summary>
    /// Hearts go out from the right: with 2 left of 5, those at 0 and 1 stay. At 0 or below none is
    /// shown, and more than there are hearts shows them all.
    /// </summary>
    public void ShowLives(int left)
    {
        for (var i = 0; i < lives.Length; i++) lives[i].Active = i < left;
    }

    public void ShowEnd(bool levelComplete) => party.Active = levelComplete;
}
