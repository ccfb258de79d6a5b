/*
 * Builds the objects of a game's first page, upright or wide. Make joins two sets of buttons, from
 * Buttons and Options, under one canvas whose ButtonsTouchCheck later decides which set is active.
 * That component finds its buttons by the names "Start", "Resume", "Levels" and "Level/Number", so
 * a name changed here must change there too.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>The first page of a game: its toys, one big button that plays, and the options.</summary>
sealed class EntryLayout(KitGame game, bool isPortrait)
{
    /// <summary>
    /// First and last keys are equal, so the loop of 2.4 seconds has no jump; halfway the title is
    /// a little wider and lower.
    /// </summary>
    static readonly MotionClip sways = new("Sways")
    {
        Curves = { { Property.Scale, (0, new Vector3(1, 1, 1)), (1.2f, new Vector3(1.02f, 0.975f, 1)), (2.4f, new Vector3(1, 1, 1)) } },
    };

    public SceneObject Make(string name)
    {
        // Made before the tree because the tree and the hand's callback both use it. It sits on
        // the root so that ButtonOptions and ButtonBack find it with GetAbove, and the sets it
        // holds must be the very objects added as children below.
        var buttons = new ButtonsTouchCheck(game) { buttonsEntryPage = Buttons(), buttonsOptions = Options() };
        var title = isPortrait ? Place.At(0.5f, 0.345f, 960, 768) : Place.At(0.5f, 0.34f, 820, 656);
        return new(name)
        {
            Components = { new Canvas(), buttons },
            Children =
            {
                KitPage.Background(game.Theme.Page(isPortrait)),
                new("Title") { Components = { title, new Image(game.Title), KitPage.Squeaks(), new PopIn(), new ClipPlayer(sways) { Loops = true } } },
                buttons.buttonsEntryPage,
                new PictureButton("Home", "ui/home", PictureButton.Corner(Anchor.TopLeft), new Button(ZelvoraController.Leave) { Key = Key.Return }),
                buttons.buttonsOptions,
                PointingHand.OnMenu(() => buttons.BigButton, KitPage.HintPause(game)),
            },
        };
    }

    SceneObject Buttons()
    {
        // Kept in a variable to take the level tile. The number starts empty, and ShowEntryPage
        // fills it in.
        var resume = Big(new ButtonResume(game), "Resume");
        resume.Children.Add(new("Level")
        {
            Components = { new Place(Anchor.BottomRight, 150, 150, 6, 6), new Image(game.Theme.NextTile) },
            Children = { new("Number") { Components = { Place.At(0.5f, 0.47f, 104, 104), new Label("", KitPage.Number) } } },
        });
        return new("Buttons")
        {
            Children =
            {
                Big(new ButtonStart(game), "Start"), resume,
                Captioned(new ButtonStart(game).With("Levels", "ui/levels", BesideBig, 0.3f), "Start"),
                // Small and far from the big button: who taps wildly shall play, not switch the music off.
                Captioned(new ButtonOptions().With("Settings", "ui/settings", new Place(Anchor.TopRight, 126, 126, -40, 40), 0.4f), "Options"),
            },
        };
    }

    SceneObject Big(KitButton action, string name)
    {
        // "Start" and "Resume" get the same place; they do not collide because ShowEntryPage
        // activates just one of them.
        var button = action.With(name, "ui/play", isPortrait ? Place.At(0.5f, 0.69f, 430, 430) : Place.At(0.5f, 0.805f, 330, 330), 0.2f);
        button.Components.Add(new ClipPlayer(KitPage.Breathes) { Loops = true });
        return Captioned(button, name);
    }

    Place BesideBig => isPortrait ? Place.At(0.5f, 0.9f, 220, 220) : Place.At(0.325f, 0.835f, 210, 210);

    /// <summary>
    /// Inactive until ShowOptions. The Group on this object is needed: ShowOptions fades it in and
    /// ButtonBack fades it out.
    /// </summary>
    SceneObject Options() => new("Options")
    {
        Active = false,
        Components = { PageVeil.Make(0.5f), new Engine.Interface.Group() },
        Children =
        {
            new("Panel")
            {
                Components = { Place.At(0.5f, 0.48f, 860, 620), new Image("ui/panel") { Edge = 60, EdgeScale = 1.6f }, new PopIn() },
                Children =
                {
                    CheckBox(ButtonCheckBox.MusicButton, ButtonCheckBox.MusicKey, "ui/music", 0.29f),
                    CheckBox(ButtonCheckBox.SoundButton, ButtonCheckBox.SoundKey, "ui/sound", 0.71f),
                    new ButtonUrl(Publisher.Current.GamesPage).With("Link", "kit/link", Place.At(0.96f, 0.04f, 150, 150), 0.2f),
                    new ButtonBack(game).With("Done", "ui/tick", Place.At(0.5f, 1, 210, 210), 0.15f),
                },
            },
        },
    };

    /// <summary>
    /// The name decides which switch ButtonCheckBox reads, while the key is both the preference and
    /// the caption, as in "Play music:". The picture for off is found by its ending: "ui/music"
    /// needs "ui/music_off".
    /// </summary>
    SceneObject CheckBox(string name, string key, string picture, float x) =>
        Captioned(new ButtonCheckBox(game.KitPreferences, key).Make(name, picture, picture + "_off", Place.At(x, 0.42f, 300, 300)), key + ":");

    /// <summary>
    /// Returns the button it was given, with or without a caption, so calls can be nested in a list
    /// of children.
    /// </summary>
    SceneObject Captioned(SceneObject button, string text)
    {
        if (game.HasCaptions) button.Children.Add(KitPage.Caption(text, Place.At(0.5f, 1, 300, 70)));
        return button;
    }
}
