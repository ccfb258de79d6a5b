/*
 * Builds the pages around a game as trees of objects and hands them back; placing and showing them
 * is left to the caller. Start, Pause and Over each make their main button first, so that a
 * pointing hand can be led to it. Pause and Over share Panel for their board, and Over is wrapped
 * by Veiled. PlayCanvases shows such pages and finds their parts by name, so the names given here
 * must stay as it expects them.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>The first page, the pause and the end of a game: round buttons, and words for those who can read.</summary>
static class Pages
{
    /// <summary>
    /// The way home, at 120, stays above the pause and the end at 110, while the curtain at 300
    /// covers them all.
    /// </summary>
    const int OverGame = 110, OverPages = 120; // depths of canvases
    const float Anywhere = 4000; // canvas units around a button
    /// <summary>
    /// PlayCanvases plays its own sound as soon as the end is shown; the voice follows a second
    /// later.
    /// </summary>
    const float VoiceDelay = 1; // seconds

    static readonly TextStyle prompt = new(44, Color.White) { Outline = 12, OutlineColor = Palette.Ink };
    static readonly TextStyle result = new(76), record = new(50, 0xB0703A);

    /// <summary>The way home is seen over everything else.</summary>
    public static SceneObject Home() => new("Way out")
    {
        Components = { new Canvas { Depth = OverPages } },
        Children = { new HomeButton() },
    };

    /// <summary>What lies over the picture of a game's first page. A touch anywhere begins the game.</summary>
    public static SceneObject Start(FramedGame game, LevelLoader loader)
    {
        // Further touches while a scene is already on its way do no harm, since LoadLevel returns
        // early unless the way is free.
        var button = new Button(loader.LoadLevel) { Key = Engine.Input.Key.Space, Reach = Anywhere };
        var play = new PictureButton("Play", "ui/play", new Place(Anchor.BottomRight, 350, 350, -90, -150), button);
        var hand = PointingHand.OnMenu(() => play);
        hand.Get<PointingHand>().FromAbove = true;
        var page = new SceneObject("Start page")
        {
            Components = { new Canvas() },
            Children =
            {
                play,
                new Prompt("Prompt", new Place(Anchor.BottomRight, 430, 90, -50, -40), prompt, "TAP TO START", "CLICK TO START")
                {
                    Components = { new PopIn { Delay = 0.2f } },
                },
                Music(game, PictureButton.Corner(Anchor.TopRight)),
                hand,
            },
        };
        // Without a web page there is no link button, so LoadURL can't let the curtain fall for
        // nothing.
        if (loader.UrlName != "") page.Children.Add(new PictureButton("Link", "kit/link", Anchor.BottomLeft, loader.LoadURL));
        return page;
    }

    public static SceneObject Music(FramedGame game, Place place)
    {
        // The same switch is the button's action and a component of its picture. Both are needed:
        // ToggleSound makes the image pale or full again, and looks for that image on its own
        // object.
        var music = new MusicSwitch(game);
        return new PictureButton("Music", "ui/music", place, new Button(music.ToggleSound) { IgnoresTremor = true }) { Components = { music } };
    }

    /// <param name="more">Further buttons, each with its place.</param>
    public static SceneObject Pause(FramedGame game, Action resume, Action menu, params SceneObject[] more)
    {
        // Made before the panel because the hand below points at it too.
        var play = new PictureButton("Resume", "ui/play", new Place(Anchor.Top, 300, 300, 0, 60), new Button(resume) { Key = Engine.Input.Key.Space });
        var panel = Panel(1060, 640, 0, play);
        // Without further buttons, menu and music stand at -150 and 150. With some, they move to
        // -260 and 0, which leaves the right side free, around 260, for one more of this size.
        panel.Children.Add(new PictureButton("Menu", "ui/levels", new Place(Anchor.Bottom, 190, 190, more.Length > 0 ? -260 : -150, -50), menu));
        panel.Children.Add(Music(game, new(Anchor.Bottom, 190, 190, more.Length > 0 ? 0 : 150, -50)));
        foreach (var button in more) panel.Children.Add(button);
        // Unlike the end and the name of a level, this page is not switched off here.
        return new PausePage("Pause page") { Components = { new Canvas { Depth = OverGame } }, Children = { panel, PointingHand.OnMenu(() => play) } };
    }

    /// <summary>Its texts are named "TextScore" and "TextHighScore". Over its edge looks the baby, glad about a "Record" or else sorry.</summary>
    public static SceneObject Over(Action restart, Action menu)
    {
        var again = new PictureButton("Restart", "ui/replay", new Place(Anchor.Bottom, 270, 270, 170, -60), restart);
        // ShowGameOver looks for "Record", "Loss" and "Panel/TextScore", so these must stay direct
        // children of the page and of its panel. Record and Loss both start switched on; it turns
        // one of them off before it opens the page, so only one baby is seen and one voice heard.
        return Veiled("Game over",
            new("Record")
            {
                Components = { new PlaySound("voice/well_done", VoiceDelay) },
                Children =
                {
                    new Rays(new(Anchor.Center, 620, 620, 0, -340), Palette.Yellow.Fade(0.7f)),
                    new("Confetti") { Components = { new Confetti() } },
                    Baby("kit/glad"),
                },
            },
            new("Loss") { Components = { new PlaySound("voice/try_again", VoiceDelay) }, Children = { Baby("kit/oops") } },
            Panel(1000, 700, 90,
                new("Star") { Components = { new Place(Anchor.Top, 120, 120, -330, 82), new Image("ui/star") } },
                new("TextScore") { Components = { new Place(Anchor.Top, 560, 110, 40, 90), new Label("", result) } },
                new("Crown") { Components = { new Place(Anchor.Top, 96, 96, -330, 205), new Image("kit/record") } },
                new("TextHighScore") { Components = { new Place(Anchor.Top, 560, 80, 40, 215), new Label("", record) } },
                again,
                new PictureButton("Menu", "ui/levels", new Place(Anchor.Bottom, 270, 270, -170, -60), menu)),
            PointingHand.OnMenu(() => again));
    }

    /// <summary>
    /// Its picture reaches from 195 to 535 units above the middle. The panel of the end is 700 high
    /// and sits 90 lower, so its upper edge is at 260 and the lowest 65 units of the baby overlap
    /// it. Whoever changes the panel's height or place must move the baby as well.
    /// </summary>
    static SceneObject Baby(string picture) => new("Baby")
    {
        Components = { new Place(Anchor.Center, 340, 340, 0, -365), new Image(picture), new PopIn { Delay = 0.15f } },
    };

    /// <summary>The name of a new level; it stands above the middle.</summary>
    public static SceneObject LevelUp(TextStyle style) => new("Level up")
    {
        Active = false,
        Components = { new Canvas { TakesTouches = false } },
        Children = { new("Text") { Components = { new Place(Anchor.Center, 1400, 260, 0, -150), new Label("", style), new PopIn() } } },
    };

    /// <param name="y">Below the picture's middle.</param>
    static SceneObject Panel(float width, float height, float y, params SceneObject[] content)
    {
        // Its name is part of the path by which PlayCanvases finds the texts of the score.
        var panel = new SceneObject("Panel")
        {
            Components = { new Place(Anchor.Center, width, height, 0, y), new Image("ui/panel") { Edge = 60, EdgeScale = 1.4f }, new PopIn() },
        };
        foreach (var item in content) panel.Children.Add(item);
        return panel;
    }

    /// <summary>
    /// The page starts switched off, so that it can be built along with the game and wait unseen
    /// until the game is over. Content is added in the order given, which is why Over names the
    /// babies before the panel.
    /// </summary>
    static SceneObject Veiled(string name, params SceneObject[] content)
    {
        var veil = PageVeil.Make();
        var page = new SceneObject(name) { Active = false, Components = { new Canvas { Depth = OverGame }, veil } };
        foreach (var item in content) page.Children.Add(item);
        return page;
    }
}
