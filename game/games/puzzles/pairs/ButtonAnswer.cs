/*
 * Takes a memory card from a press to its result. A press on a closed card opens it and reports it
 * to ZelvoraMemory; a call of Found or Missed then starts the dance or the turn back. The status
 * and isAnimating together decide whether a press counts, and angle carries the turn from one
 * routine to the next. Show has to come before Found, which may play the picture's sound. Turn and
 * hop are written to the inner part, so the root stays where the board put it.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;

/// <summary>One card. It sits on the part that turns, below a root that the board places.</summary>
public sealed class ButtonAnswer : Component
{
    const float TurnStep = 11, Open = 180, NearlyClosed = 340; // degrees
    const float StepTime = 0.01f, DanceDelay = 0.25f, CloseDelay = 0.75f; // seconds
    const float Hop = 0.07f; // while it turns, in card sizes
    const float SwayTime = 2.4f; // seconds

    static readonly Vector3 usual = Vector3.One;

    /// <summary>
    /// The curves find their target by the name "Picture", which Template gives to the toy, so
    /// renaming that child would cut it off from both clips.
    /// </summary>
    static readonly MotionClip dance = new("Dance")
    {
        Curves =
        {
            { Property.Spin.On("Picture"), (0, 0), (0.15f, 12), (0.35f, -12), (0.55f, 10), (0.75f, -7), (0.95f, 0) },
            { Property.Y.On("Picture"), (0, 0), (0.17f, 0.14f, Ease.OutSine), (0.35f, 0, Ease.InSine), (0.55f, 0.1f, Ease.OutSine), (0.75f, 0, Ease.InSine) },
            { Property.Scale.On("Picture"), (0, usual), (0.17f, usual * 1.3f), (0.35f, new Vector3(1.3f, 1.05f, 1)), (0.55f, usual * 1.25f), (0.95f, usual) },
        },
    };

    /// <summary>Toys that have found each other stay alive, and a child sees at a glance which open cards are done.</summary>
    static readonly MotionClip sway = new("Sway")
    {
        Curves =
        {
            { Property.Spin.On("Picture"), (0, 0), (SwayTime / 4, 5, Ease.OutSine), (SwayTime * 3 / 4, -5, Ease.InOutSine), (SwayTime, 0, Ease.InSine) },
        },
    };

    public Status status;
    public bool isAnimating;
    public int pairIndex;

    CardPicture picture = null!;
    float angle;

    public enum Status { Closed, Opened, Finished }

    /// <summary>Opacity of its back.</summary>
    public float Alpha
    {
        get => Get<Sprite>().Tint.A;
        set => Get<Sprite>().Tint = Color.White.Fade(value);
    }

    /// <summary>
    /// Toy and paper are found by position, so Template must keep the picture as first child and
    /// the paper as second.
    /// </summary>
    SceneObject Toy => Object.Children[0];
    SceneObject Paper => Object.Children[1];

    /// <summary>
    /// Picture and paper are turned by 180 degrees in advance, so they read the right way round
    /// once the card itself stands at 180.
    /// </summary>
    public static SceneObject Template()
    {
        var card = new ButtonAnswer();
        var button = new Button
        {
            Pressed = card.ButtonAction, IsSilent = card.IsTurned,
            canAnimate = true, animationPercentsScale = 0.9f, allowActionOnOther = false,
        };
        return new("Card")
        {
            Children =
            {
                new("Turning")
                {
                    Components = { Side("pairs/back"), new InputController(), button, new ClipPlayer { Clip = dance }, card },
                    Children =
                    {
                        new("Picture") { Active = false, Turn = new(0, Open, 0), Components = { new Sprite { Size = new(0.84f), DrawOrder = 3 } } },
                        new("Paper") { Active = false, Turn = new(0, Open, 0), Components = { Side("pairs/side") } },
                    },
                },
            },
        };
    }

    public void Show(int pair, CardPicture its)
    {
        (pairIndex, picture) = (pair, its);
        Toy.Get<Sprite>().Picture = its.Picture;
        Paper.Get<Sprite>().Tint = its.Paper;
    }

    public void ButtonAction()
    {
        // A missed card is Closed again as soon as it starts to turn back, so during that turn
        // only isAnimating holds off a press.
        if (isAnimating || status != Status.Closed) return;
        status = Status.Opened;
        Begin(OpenItem());
        ZelvoraMemory.Instance.Turned(this);
    }

    /// <summary>It and the other card of the try are a pair.</summary>
    public void Found(bool speaks)
    {
        status = Status.Finished;
        Begin(PlayRotationAnimation(speaks));
    }

    /// <summary>It and the other card of the try differ.</summary>
    public void Missed() => Begin(CloseItemAnimation());

    static Sprite Side(string picture) => new(picture) { Size = new(1.02f), DrawOrder = 2 };

    bool IsTurned() => status != Status.Closed;

    IEnumerator<Wait> PlayRotationAnimation(bool speaks)
    {
        yield return Wait.Seconds(DanceDelay);
        Get<ClipPlayer>().Play();
        // The sway starts and ends with no spin, just as the dance ends, so neither the change of
        // clips nor the loop makes the toy jump.
        Get<ClipPlayer>().Queue(sway, loops: true);
        ZelvoraMemory.Instance.sparkles.FlyFrom(Object, 10);
        if (speaks) AudioController.Instance.PlaySound(picture.Sound);
    }

    IEnumerator<Wait> CloseItemAnimation()
    {
        yield return Wait.Seconds(CloseDelay);
        status = Status.Closed;
        AudioController.Instance.PlaySound("inapp_memory_flipback");
        Begin(CloseItem());
    }

    IEnumerator<Wait> OpenItem() => Turn(until: Open, rest: Open);

    IEnumerator<Wait> CloseItem() => Turn(until: NearlyClosed, rest: 0);

    /// <summary>
    /// Opening climbs from 0 in 17 steps of 11 to 187, then snaps to 180. Closing goes on in the
    /// same direction, in 15 steps from 180 to 345, then snaps to 0, which leaves the angle ready
    /// for the next opening.
    /// </summary>
    IEnumerator<Wait> Turn(float until, float rest)
    {
        isAnimating = true;
        while (angle < until)
        {
            yield return Wait.Seconds(StepTime);
            TurnTo(angle + TurnStep);
        }
        TurnTo(rest);
        isAnimating = false;
    }

    void TurnTo(float degrees)
    {
        angle = degrees;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        Object.Turn = new(0, degrees, 0);
        Object.Position = new(0, Hop * Math.Abs(sin), 0);
        // The back shows below 90 and above 270 degrees, toy and paper in between, so the faces
        // change while the card stands on its edge and looks thinnest.
        Get<Sprite>().Enabled = cos > 0;
        Toy.Active = Paper.Active = cos <= 0;
    }
}
