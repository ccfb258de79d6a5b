/*
 * Shows one prize at a time on a stand that holds a toy for each counter it may need, plus a thief
 * for a loss. Make builds the tree switched off; Show and ShowThief then go through Present, which
 * picks the toy, sets the text and switches the stand off and on so that its clips and particles
 * start anew. Raise changes only the text of a prize that is already up. Nothing is added to the
 * player's counters here; callers do that with Prize.Give or PrizeCounter.Add.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Holds up what was won: the toy itself, turning before rays of light, with its text below. The baby is glad, or not.</summary>
public sealed class PrizeStand : Component
{
    const float Blink = 0.1f; // seconds for which a text is gone before a new one pops up

    static readonly MotionClip turning = new("Turning") { Curves = { { Property.Turn, Turns.AboutY((0, -28), (1.1f, 28), (2.2f, -28)) } } };
    static readonly MotionClip shining = new("Shining") { Curves = { { Property.Spin, (0, 0), (24, 360, Ease.Linear) } } };

    /// <summary>
    /// Grows from a twentieth to a quarter over full size at 0.35 s and settles at 1 by 0.62 s,
    /// while it climbs from 1.6 below its place.
    /// </summary>
    static readonly MotionClip rising = new("Rising")
    {
        Curves =
        {
            { Property.Scale, (0, new Vector3(0.05f)), (0.35f, new Vector3(1.25f), Ease.OutQuad), (0.5f, new Vector3(0.93f)), (0.62f, new Vector3(1)) },
            { Property.Y, (0, -1.6f), (0.4f, 0.25f, Ease.OutQuad), (0.62f, 0) },
        },
    };

    static readonly MotionClip popping = new("Popping")
    {
        Curves = { { Property.Scale, (0, new Vector3(0.2f)), (0.14f, new Vector3(1.3f)), (0.24f, new Vector3(0.94f)), (0.32f, new Vector3(1)) } },
    };

    static readonly string[] cheers = ["voice/yay_0", "voice/yay_1", "voice/wow", "voice/tada", "voice/ooh"];
    static readonly TextStyle words = new(0.62f, Color.White) { Outline = 0.1f, OutlineColor = Palette.Ink };

    readonly Dictionary<PrizeCounter, SceneObject> toys = [];
    readonly TextVisual text = new("", words) { DrawOrder = 3 };
    readonly Animator baby;
    readonly SceneObject thief;

    PrizeStand(Animator baby, IEnumerable<PrizeCounter> counters)
    {
        this.baby = baby;
        thief = Turned(ModelTree.Read("runner/pickups", "thief"));
        // Counters may repeat: GiftManager names Coins six times among its eleven prizes, and
        // TryAdd keeps the first toy of each, so six toys remain.
        foreach (var counter in counters) toys.TryAdd(counter, Turned(counter.Look()));
    }

    /// <param name="baby">Made by <see cref="PrizeTent.Baby"/>.</param>
    /// <param name="counters">What it may have to show.</param>
    public static SceneObject Make(Animator baby, IEnumerable<PrizeCounter> counters)
    {
        var stand = new PrizeStand(baby, counters);
        var all = new SceneObject("Toys") { Components = { new ClipPlayer(rising) }, Children = { stand.thief } };
        foreach (var toy in stand.toys.Values) all.Children.Add(toy);
        var rays = Rays();
        rays.Position = new(0, 0.65f, 1.3f);
        return new("Prize")
        {
            Active = false,
            Components = { stand },
            Children =
            {
                rays,
                all,
                new("Text") { Position = new(0, -0.5f, -1), Components = { stand.text, new ClipPlayer(popping) } },
                new("Puff") { Position = new(0, 0.6f, 0), Components = { Effects.Cloud(22, 1.1f) } },
                Stars(),
            },
        };
    }

    /// <summary>They turn behind something precious.</summary>
    public static SceneObject Rays() => new("Rays")
    {
        Components = { new Sprite("kit/rays") { Size = new(5.6f), Tint = new Color(0xFFE27A).Fade(0.85f) }, new ClipPlayer(shining) { Loops = true } },
    };

    /// <summary>They fly apart whenever it is switched on.</summary>
    public static SceneObject Stars() => new("Stars")
    {
        Position = new(0, 0.7f, -0.4f),
        Components =
        {
            new Particles("runner/spark")
            {
                Loops = false, Bursts = [new(0.1f, 26)], Most = 26, Source = Source.Ball, SourceSize = new(0.6f),
                Speed = (3, 6), Drag = 2, Gravity = new(0, -4, 0), Life = (0.7f, 1.2f),
                Size = (0.25f, 0.55f), Spin = (-240, 240), SizeOverLife = [0.4f, 1, 1, 0], ColorOverLife = [Color.White],
                Colors = [Palette.Yellow, Palette.Pink, Palette.Green, Palette.Blue, Color.White],
            },
        },
    };

    /// <summary>The baby dances until there is something to show.</summary>
    public void Await(bool waits) => baby.Set("Waiting", waits);

    public void Show(Prize prize)
    {
        // The counter must be one of those given to Make, or the lookup throws.
        Present(toys[prize.Counter], prize.Text);
        baby.Trigger("Won");
        Run.Sound.PlayOnce(Random.Pick(cheers), 0.7f);
    }

    /// <summary>Somebody took everything away.</summary>
    public void ShowThief()
    {
        Present(thief, "");
        baby.Trigger("Lost");
        Run.Sound.PlayOnce("voice/oh_no");
    }

    /// <summary>The prize has grown.</summary>
    public void Raise(string amount)
    {
        // The toy stays, since a raise changes the amount but not the counter.
        text.Text = amount;
        baby.Trigger("Won");
        Begin(Renew());
    }

    void Present(SceneObject toy, string amount)
    {
        // Off before the toys are swapped and on again at the end, so that a new prize rises and
        // pops up from the start even if the stand was already showing.
        Object.Active = false;
        thief.Active = false;
        foreach (var other in toys.Values) other.Active = false;
        toy.Active = true;
        text.Text = amount;
        Object.Active = true;
    }

    IEnumerator<Wait> Renew()
    {
        // Only the text's own object goes off, which makes its Popping clip play again; the stand
        // stays active and this routine goes on.
        text.Object.Active = false;
        yield return Wait.Seconds(Blink);
        text.Object.Active = true;
    }

    /// <summary>
    /// The turning clip acts on this wrapper and leaves the look's own values alone, such as the
    /// scale of 0.5 on the kart. It starts inactive, and Present switches on just the one that is
    /// needed.
    /// </summary>
    static SceneObject Turned(SceneObject look) => new(look.Name)
    {
        Active = false,
        Components = { new ClipPlayer(turning) { Loops = true } },
        Children = { look },
    };
}
