/*
 * Builds the page for one of two boards: pads that play clips, or pads that set off movements of
 * the baby. Objects makes the baby, the backdrop and the SoundBoard that acts on a press, then
 * Buttons hangs one pad for each entry of the table and adds the ways to the neighbouring pages.
 * Each pad gets an upright and a wide place when it is made. One PageShape serves the canvas, the
 * wide boards and the switch of backdrop and seat, so all of them follow the same window shape.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>
/// A peg board full of pads, and the baby before it that does what each of them shows. In a wide window half of the pads hang on either
/// side of the baby.
/// </summary>
/// <param name="pads">Pictures of the folder soundboard, and what each plays: a sound, or an action of the baby.</param>
public sealed class SoundBoardPage((string Picture, string Plays)[] pads) : Scene
{
    const int Columns = 4, Rows = 4;
    const float Row = 0.93f; // of the buttons below the baby
    /// <summary>
    /// The places are fractions of the page, and the columns lie evenly about its middle: the last
    /// is at 0.158 + 3 * 0.228 = 0.842, as far from the right as the first is from the left. The
    /// last row is at 0.4985, which leaves the lower half to the baby and the page buttons.
    /// </summary>
    const float PadSize = 204, FirstX = 0.158f, FirstY = 0.158f, StepX = 0.228f, StepY = 0.1135f;
    const int WideColumns = 2; // on each side
    /// <summary>
    /// A step is a pad and the gap to the next, here 14. Pads and boards are both laid out from
    /// these numbers, so a change moves them together.
    /// </summary>
    const float WidePad = 174, WideStep = 188, WideMiddle = 468, WideTop = 25, Frame = 46; // canvas units

    static readonly View view = new(new(0.5f, 0.5f, 1), new(0.5f, 0.5f, 1.35f));

    /// <summary>
    /// The order is the order on the board, row by row with four to a row. The second part is the
    /// name of a clip, which is loaded when the page is built.
    /// </summary>
    public static readonly (string, string)[] Sounds =
    [
        ("dog", "effects/dog"), ("duck", "effects/squeak_2"), ("beep", "effects/horn"), ("bell", "effects/doorbell"),
        ("splash", "effects/splash"), ("monster", "effects/monster"), ("rocket_start", "effects/rocket"), ("munch", "voice/nom_nom"),
        ("whistle", "effects/whistle"), ("party", "effects/party"), ("spring", "effects/spring"), ("magic", "effects/magic"),
        ("clap", "effects/clap"), ("coin", "effects/coin"), ("photo", "effects/camera"), ("bounce", "effects/bounce"),
    ];

    /// <summary>
    /// Here the second part is a trigger of the baby's animator and is passed on as it stands, so
    /// it has to match a name there.
    /// </summary>
    public static readonly (string, string)[] Acts =
    [
        ("laugh", "action_21"), ("sneeze", "action_1"), ("spin", "action_9"), ("kiss", "action_7"),
        ("hop", "action_6"), ("aeroplane", "action_26"), ("hide", "action_11"), ("muscles", "action_25"),
        ("yawn", "action_4"), ("coin_toss", "action_3"), ("surprise", "action_16"), ("jig", "action_15"),
        ("bump", "action_27"), ("dizzy", "action_12"), ("tada", "action_24"), ("nap", "action_29"),
    ];

    readonly PageShape shape = new();

    /// <summary>
    /// Compares the arrays themselves, not what is in them. A copy of Sounds would count as the
    /// board of actions, and its clip names would be used as triggers.
    /// </summary>
    bool IsFirst => pads == Sounds;

    public override IEnumerable<SceneObject> Objects()
    {
        var baby = Baby.Make(BabyMoves.AtHome);
        var seat = new SceneObject("Before the board") { Children = { baby } };
        var room = PaintedRoom.Backdrop("backgrounds/soundboard", out var painting);
        // The upright picture is remembered before the switch below can replace it on the
        // painting, or there would be no way back to it.
        var (upright, wide) = (painting.Get<Image>().Picture, Run.Current.Content.Get<Texture>("backgrounds/music_room"));
        // In an upright window the baby is moved and shrunk to about half its size; in a wide one
        // it stands full size between the boards.
        shape.When(isWide =>
        {
            (seat.Position, seat.Scale) = isWide ? (Vector3.Zero, Vector3.One) : (new(0, 0, -0.9f), new(0.49f));
            painting.Get<Image>().Picture = isWide ? wide : upright;
        });
        // The camera and the board get the same source, so the board need not search the page for
        // one.
        var voice = new AudioSource();
        var board = new SoundBoard { soundSource = voice, anim = baby.Get<Animator>() };
        return
        [
            room,
            PaintedRoom.Camera(voice, new CameraWork(painting, view)),
            PaintedRoom.Ground(),
            seat,
            TouchSparks.Make(new()),
            new("Board") { Components = { board } },
            new("Pages") { Components = { new TransitionButtons() } },
            new("Controller") { Components = { new ZelvoraController(), shape } },
            Buttons(board, baby),
        ];
    }

    SceneObject Buttons(SoundBoard board, SceneObject baby)
    {
        var page = new SceneObject("Buttons") { Components = { shape.Canvas() } };
        page.Children.Add(shape.Only(inWide: true, new("Boards") { Children = { Board(-WideMiddle), Board(WideMiddle) } }));
        var stars = new Twinkles();
        // Kept as an array because the pads are needed twice: as children of the canvas, and as
        // the places that the sparkles travel to.
        SceneObject[] all = [.. Enumerable.Range(0, pads.Length).Select(i => Pad(board, baby, stars, i))];
        foreach (var pad in all) page.Children.Add(pad);
        // The pages form a chain: piano, sounds, actions, games. The two boards lead to each
        // other, and only their outer neighbours differ.
        page.Children.Add(PageButton.Previous(IsFirst ? "piano" : "soundboard", 0.15f, Row).InWide(-360, 0.905f, 160));
        page.Children.Add(PageButton.Next(IsFirst ? "actions" : "games", 0.85f, Row).InWide(WideMiddle, 0.905f, 160));
        page.Children.Add(PageButton.Home(0.5f, Row).InWide(-576, 0.905f, 160));
        page.Children.Add(new("Stars") { Components = { stars } });
        page.Children.Add(new("Sparkles") { Components = { new Twinkles(), new TravelSparkles { placesToTravel = all } } });
        return page;
    }

    SceneObject Pad(SoundBoard board, SceneObject baby, Twinkles stars, int i)
    {
        var (picture, plays) = pads[i];
        var (row, column) = Math.DivRem(i, Columns);
        // Loaded here rather than at the press. Null on the board of actions, and that is how the
        // press below tells which of the two to do.
        var sound = IsFirst ? Run.Current.Content.Get<Clip>(plays) : null;
        // A pad with a clip has no click of its own, which would sound over it. The others take
        // five pops in turn: pad 4 has pop_5, and pad 5 has pop_1 again.
        var button = new Button { Sound = IsFirst ? "" : "effects/pop_" + (1 + i % 5) };
        button.Pressed = () =>
        {
            stars.FlyFrom(button.Object);
            baby.Get<BabyLife>().Wobble(0.4f);
            if (sound != null) board.PlaySound(sound);
            else board.PlayAnim(plays);
        };
        var place = Place.At(FirstX + column * StepX, FirstY + row * StepY, PadSize, PadSize);
        // The delay grows with column and row together, so the pads come in diagonals from the top
        // left: the first after 0.1 seconds, the last after 0.1 + 0.05 * 6 = 0.4.
        return new PictureButton(picture, "soundboard/" + picture, place, button) { Delay = 0.1f + 0.05f * (column + row) }.InWide(OnBoard(row, column));
    }

    /// <summary>In a wide page: on the left or the right board.</summary>
    static WidePlace OnBoard(int row, int column)
    {
        // Columns 0 and 1 go to the left board and 2 and 3 to the right, half a step to either
        // side of its middle: at -562, -374, 374 and 562.
        var x = column % WideColumns * WideStep - WideStep / 2 + (column < WideColumns ? -WideMiddle : WideMiddle);
        // Half the gap is added below the frame, so the first row starts at 25 + 46 + 7 = 78 and
        // the pads sit in the middle of their steps.
        return new(new(Anchor.Top, WidePad, WidePad, x, WideTop + Frame + (WideStep - WidePad) / 2 + row * WideStep));
    }

    static SceneObject Board(float x)
    {
        // Two by four steps and a frame on each side make 468 by 844, which has to agree with the
        // sums in OnBoard or the pads would hang off the board.
        var place = new Place(Anchor.Top, WideColumns * WideStep + 2 * Frame, Rows * WideStep + 2 * Frame, x, WideTop);
        return new("Board") { Components = { place, new Image("ui/panel_orange") { Edge = 60, EdgeScale = 1.6f } } };
    }
}
