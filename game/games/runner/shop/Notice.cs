/*
 * Builds and runs a small card that tells the player what is lacking. Make returns the object
 * switched off, with the notice as its component and the card as its child. Say fills in words and
 * picture and switches the object on, which plays the voice and starts the countdown in Leave.
 * Both the countdown and a touch end in Hide.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.Runner;

/// <summary>Says for a moment that something is missing. A touch ends it.</summary>
public sealed class Notice : Component
{
    const float Stays = 2.6f; // seconds

    static readonly TextStyle words = new(52);

    readonly Label text = new("", words) { Wraps = true };
    readonly Image picture = new((Texture?)null);
    /// <summary>
    /// The card holds this same object, so setting Aside moves the card itself.
    /// </summary>
    readonly Place place = new(Anchor.Center, 680, 470);

    /// <summary>Canvas units to the right of the middle, where a figure stands on the left.</summary>
    public float Aside { set => place.Offset = new(value, 0); }

    /// <summary>Hidden until something is said.</summary>
    public static SceneObject Make()
    {
        var notice = new Notice();
        return new("Not Enough")
        {
            Active = false,
            Components = { notice, new Button(notice.Hide) { Sound = "" } },
            Children =
            {
                new("Card")
                {
                    Components = { notice.place, new Image("ui/panel_blue") { Edge = 60, Fit = Fit.Stretch }, new PopIn() },
                    Children =
                    {
                        new("Baby") { Components = { new Place(Anchor.Top, 240, 240, -120, 34), new Image("kit/oops") } },
                        new("Missing") { Components = { new Place(Anchor.Top, 190, 190, 130, 58), notice.picture, new PopIn { Delay = 0.1f } } },
                        new("Words") { Components = { new Place(Anchor.Bottom, 600, 150, 0, -34), notice.text } },
                    },
                },
            },
        };
    }

    /// <param name="missing">What there is too little of.</param>
    public void Say(string message, enumItemType missing)
    {
        text.Text = message;
        picture.Picture = Run.Content.Get<Texture>(Currency.Picture(missing));
        // Off and on again, so that SwitchedOn also runs when the notice is still up from an
        // earlier call. The text and picture are already in place by then.
        Object.Active = false;
        Object.Active = true;
    }

    protected override void SwitchedOn()
    {
        Run.Sound.PlayOnce("voice/uhoh", 0.7f);
        Begin(Leave());
    }

    IEnumerator<Wait> Leave()
    {
        yield return Wait.RealSeconds(Stays);
        Hide();
    }

    void Hide() => Object.Active = false;
}
