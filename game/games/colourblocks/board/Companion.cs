/*
 * Chooses the friend's face in each update from the state of the grid, the gate and the board, and
 * switches the guests on and off by the score. All joy passes through Cheer, which is called by
 * the board's Cheers event and by Welcome when a guest joins. They share gladUntil: the laughing
 * face lasts until then, and Cheer also reads it to tell whether the last hop is too recent.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// A friendly block beside the well: glad about every run and the target, worried when the blocks come near the gate, asleep in a pause.
/// At each quarter of the way to the target another one hops onto its head.
/// </summary>
public sealed class Companion(SceneObject[] guests) : Component
{
    /// <summary>Of one who joins.</summary>
    public const string Sound = "effects/cheer";

    const float Volume = 0.5f;
    const float GladTime = 1.4f, BlinkTime = 0.13f; // seconds

    public static readonly MotionClip Breathes = new("Breathes")
    {
        Curves = { { Property.Scale, (0, new Vector3(1, 1, 1)), (1, new Vector3(1.02f, 0.965f, 1)), (2, new Vector3(1, 1, 1)) } },
    };

    /// <summary>
    /// It crouches for 0.08 seconds, leaves the ground, is back at 0.44 and squashes again. It ends
    /// at scale 1, where Breathes begins, so the queued clip follows without a jerk.
    /// </summary>
    public static readonly MotionClip Hops = new("Hops")
    {
        Curves =
        {
            { Property.Y, (0, 0), (0.08f, 0), (0.26f, -46, Ease.OutQuad), (0.44f, 0, Ease.InQuad) },
            {
                Property.Scale, (0, new Vector3(1, 1, 1)), (0.08f, new Vector3(1.1f, 0.84f, 1)), (0.2f, new Vector3(0.94f, 1.08f, 1)),
                (0.46f, new Vector3(1.12f, 0.86f, 1)), (0.6f, new Vector3(1, 1, 1))
            },
        },
    };

    readonly Texture smile = Face("smile"), laugh = Face("laugh"), oh = Face("oh"), sleepy = Face("sleepy");
    float gladUntil, nextBlink;

    public static SceneObject Make(params SceneObject[] guests) => new("Companion")
    {
        Components = { new Image("colourblocks/friend_smile"), new ClipPlayer(Breathes) { Loops = true }, new Companion(guests), KitPage.Squeaks() },
    };

    public static SceneObject Guest(string colour) => new("Guest")
    {
        Active = false,
        Components = { new Image("colourblocks/cheer_" + colour), new ClipPlayer(Breathes) { Loops = true }, new PopIn(), KitPage.Squeaks() },
    };

    protected override void Start() => Board.main.Cheers += Cheer;

    protected override void Update()
    {
        var grid = Board.main.Grid;
        for (var i = 0; i < guests.Length; i++)
        {
            // With 3 guests and a target of 1000, the first joins at 250, since 250 * 4 reaches
            // 1000 * 1. The test for a score above 0 keeps them away while the target is still 0.
            var joins = grid.score > 0 && grid.score * (guests.Length + 1) >= grid.targetScore * (i + 1);
            if (guests[i].Active == joins) continue;
            guests[i].Active = joins;
            if (joins) Welcome();
        }
        if (Board.main.IsParty) gladUntil = Time.Now + GladTime;
        // The eyes are shut from nextBlink until BlinkTime later, when the next blink is set 2.5
        // to 6 seconds ahead. At 10 seconds: 6.18 % 3.5 = 2.68, so it comes at 15.18.
        if (Time.Now > nextBlink + BlinkTime) nextBlink = Time.Now + 2.5f + Time.Now * 0.618f % 3.5f; // never quite regular
        var hasEyesShut = grid is { state: STATE.Paused, isTutorialGoing: false } || Time.Now > nextBlink;
        var hasLost = grid is { state: STATE.GameOver, HasReachedTarget: false };
        if (hasLost) gladUntil = 0; // a last line comes too late
        var isWorried = hasLost || Board.main.Gate.Danger > 0;
        Get<Image>().Picture = Time.Now < gladUntil ? laugh : isWorried ? oh : hasEyesShut ? sleepy : smile;
    }

    void Welcome()
    {
        Run.Sound.PlayOnce(Sound, Volume);
        Board.CheerAt(Camera.GetMain().ScreenToWorld(Run.Interface.PlaceOf(Object), 10));
        // Otherwise Cheer could return early because of a cheer just before, and the new guest
        // would not hop.
        gladUntil = 0;
        Cheer();
    }

    void Cheer()
    {
        // Less than 0.7 seconds after the last cheer, the hop is not begun anew. During a party
        // gladUntil is pushed on in each update, so this holds back the event's cheers, too.
        if (Time.Now < gladUntil - GladTime / 2) return;
        gladUntil = Time.Now + GladTime;
        foreach (var friend in guests.Append(Object))
        {
            if (!friend.Active) continue;
            friend.Get<ClipPlayer>().Play(Hops, loops: false);
            friend.Get<ClipPlayer>().Queue(Breathes, loops: true);
        }
    }

    static Texture Face(string mood) => BlockLooks.Picture("friend_" + mood);
}
