/*
 * Builds the scene tree that RateItAutomatic works on. Make creates the views first, then a prompt
 * whose fields refer to the same objects that hang under its panel. The buttons know the prompt
 * only by its type, so they can be built before it exists: "Yes" calls realRating, and the others
 * hand a word to deactivateRating through Leave.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>The automatic rating prompt as a tree: question, invitation, feedback, and the second asking.</summary>
public static class RatingPage
{
    const int Characters = 3;
    const float Height = 720;

    /// <param name="watches">The object whose rest opens the prompt; none: it opens only on quitting.</param>
    public static SceneObject Make(string? watches = null)
    {
        // One instance in two places: Feedback hangs it in the tree and the prompt holds it as
        // feedbackInput. With two separate fields, the prompt would not see what was typed.
        var typed = new InputField();
        // The prompt gets the Image below this portrait together with the textures again_0 to
        // again_2, so that it can exchange the picture. A larger Characters needs a texture for
        // each further number.
        var character = Page.Portrait("again_0");
        var done = Page.Pill("Already done", "alreadyDoneText", "blue", Page.Row(0, 160), Answer("alreadydone"), "ui/tick");
        var (question, invitation, feedback, askAgain) = (Question(), Invitation(), Feedback(typed), AskAgain(character, done));
        var prompt = new RateItAutomatic
        {
            rudozevAnimatorIdleCheck = watches,
            feedbackInput = typed,
            rateCharacterImage = [.. Enumerable.Range(0, Characters).Select(static i => Run.Current.Content.Get<Texture>($"consent/again_{i}"))],
            rateCharacterImageUI = character.Child("Portrait").Get<Image>(),
            startPicturePanel = question, endPicturePanel = invitation, endTextPanelQuit = feedback, askAgainPanel = askAgain, alreadyDone = done,
            myPanel = Page.Make("Panel", question, invitation, feedback, askAgain),
        };
        return new(RateItAutomatic.ObjectName) { Components = { prompt }, Children = { prompt.myPanel } };
    }

    static SceneObject Question() => Page.View("Start screen",
        Page.Portrait("hello"),
        Page.Bubble("textPictureTop", Page.Title),
        Page.Card(Height,
            Page.Pill("Yes", "yesButton", "green", Page.Row(130, 230, 760),
                new(Calls.On<RateItAutomatic>(static prompt => prompt.realRating())) { Sound = "voice/yay_1" }, "ui/heart"),
            Page.Pill("No", "noButton", "blue", Page.Row(410, 190, 760), Answer("no"), "consent/messages"),
            Close()));

    /// <summary>
    /// Rows go by top and height: the words fill 90 to 270, the stars 270 to 430, the pill 460 to
    /// 650 of the card's 720. The stars are pictures without a button, so a tap on them stores no
    /// rating.
    /// </summary>
    static SceneObject Invitation() => Page.View("Yes screen",
        Page.Portrait("begs"),
        Page.Bubble("rateItBubble", Page.Title with { Size = 56 }),
        Page.Card(Height,
            Page.Words("textFinalPictureTitle", Page.Title, Page.Row(90, 180)),
            Stars(270),
            Page.Pill("Rate", "rateIt", "green", Page.Row(460, 190), Answer("rate"), "ui/star"),
            Close()));

    /// <summary>
    /// The other views have a closing button; this one offers "ratecancel" and "ratequit" instead.
    /// </summary>
    static SceneObject Feedback(InputField typed) => Page.View("Feedback screen",
        Page.Portrait("listens"),
        Page.Bubble("textNoTitle", Page.Title),
        Page.Card(Page.TallCard,
            Page.Words("textNoFeedback", Page.Title with { Size = 48 }, Page.Row(70, 100)),
            new("Sheet")
            {
                Components = { Page.Row(180, 550, 750), new Box(0xBFE3F2) { Radius = 44 } },
                Children =
                {
                    new("Paper") { Components = { Place.Fill(8), new Box(Color.White) { Radius = 38 } } },
                    new("Typed")
                    {
                        Components =
                        {
                            Place.Fill(36), typed,
                            new Label("", Page.Prose with { ColorTags = true }) { Anchor = Anchor.TopLeft, Wraps = true },
                        },
                    },
                },
            },
            Page.Pill("Cancel", "cancelButton", "orange", new(Anchor.BottomLeft, 340, 160, 62, -62), Answer("ratecancel")),
            Page.Pill("Send", "textNoRateIt", "green", new(Anchor.BottomRight, 400, 160, -62, -62), Answer("ratequit"))));

    /// <summary>
    /// Make passes in the portrait and the "Already done" pill because the prompt refers to both.
    /// The stack's two cells of 190 take 380 of the row's 390.
    /// </summary>
    static SceneObject AskAgain(SceneObject character, SceneObject alreadyDone) =>
        Page.View("Ask-again screen",
            character,
            Page.Bubble("rateItAskAgainTitle", Page.Title),
            Page.Card(Height,
                Stars(100),
                new("Answers")
                {
                    Components = { Page.Row(270, 390), new Stack { Cell = new(720, 190), Gap = 0 } },
                    Children = { Page.Pill("Rate", "rateItAskAgain", "green", Page.Row(0, 190), Answer("rate_2"), "ui/star"), alreadyDone },
                },
                Close()));

    /// <summary>Five stars in a bow, one after the other.</summary>
    static SceneObject Stars(float top)
    {
        // The square makes the bow: x runs -276, -138, 0, 138, 276 while y runs 18, -3, -10, -3,
        // 18. The delay grows from 0.26 to 0.54, left to right.
        var row = new SceneObject("Stars") { Components = { Page.Row(top, 160) } };
        for (var i = -2; i <= 2; i++)
            row.Children.Add(new("Star")
            {
                Turn = new(0, 0, -9 * i),
                Components = { new Place(Anchor.Center, 140, 140, 138 * i, 7 * i * i - 10), new PopIn { Delay = 0.4f + 0.07f * i }, new Image("ui/star") },
            });
        return row;
    }

    static Button Answer(string logType) => new(Leave(logType));

    static SceneObject Close() => Page.Close(Leave("exit"));

    /// <summary>
    /// The word is passed on unchecked, so a new or changed one must also be known to
    /// deactivateRating.
    /// </summary>
    static Action Leave(string logType) => Calls.On<RateItAutomatic>(prompt => prompt.deactivateRating(logType));
}
