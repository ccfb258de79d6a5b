using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>A peg board full of pads, and the baby before it that does what each of them shows.</summary>
/// <param name="pads">Pictures of the folder soundboard, and what each plays: a sound, or an action of the baby.</param>
public sealed class SoundBoardPage((string Picture, string Plays)[] pads) : Scene
{
    const int Columns = 4;
    const float Row = 0.93f; // of the buttons below the baby
    const float PadSize = 204, FirstX = 0.158f, FirstY = 0.158f, StepX = 0.228f, StepY = 0.1135f;

    public static readonly (string, string)[] Sounds =
    [
        ("dog", "effects/dog"), ("duck", "effects/squeak_2"), ("beep", "effects/horn"), ("bell", "effects/doorbell"),
        ("splash", "effects/splash"), ("monster", "effects/monster"), ("rocket_start", "effects/rocket"), ("munch", "voice/nom_nom"),
        ("whistle", "effects/whistle"), ("party", "effects/party"), ("spring", "effects/spring"), ("magic", "effects/magic"),
        ("clap", "effects/clap"), ("coin", "effects/coin"), ("photo", "effects/camera"), ("bounce", "effects/bounce"),
    ];

    public static readonly (string, string)[] Acts =
    [
        ("laugh", "action_21"), ("sneeze", "action_1"), ("spin", "action_9"), ("kiss", "action_7"),
        ("hop", "action_6"), ("aeroplane", "action_26"), ("hide", "action_11"), ("muscles", "action_25"),
        ("yawn", "action_4"), ("coin_toss", "action_3"), ("surprise", "action_16"), ("jig", "action_15"),
        ("bump", "action_27"), ("dizzy", "action_12"), ("tada", "action_24"), ("nap", "action_29"),
    ];

    bool IsFirst => pads == Sounds;

    public override IEnumerable<SceneObject> Objects()
    {
        var baby = Baby.Make(BabyMoves.AtHome);
        (baby.Position, baby.Scale) = (new(0, 0, -0.9f), new(0.49f));
        var voice = new AudioSource();
        var board = new SoundBoard { soundSource = voice, anim = baby.Get<Animator>()! };
        return
        [
            PaintedRoom.Backdrop("backgrounds/soundboard", out _),
            PaintedRoom.Camera(voice),
            PaintedRoom.Ground(),
            baby,
            TouchSparks.Make(new()),
            new("Board") { Components = { board } },
            new("Pages") { Components = { new TransitionButtons() } },
            new("Controller") { Components = { new ZelvoraController() } },
            Buttons(board, baby),
        ];
    }

    SceneObject Buttons(SoundBoard board, SceneObject baby)
    {
        var page = new SceneObject("Buttons") { Components = { new Canvas() } };
        var stars = new Twinkles();
        for (var i = 0; i < pads.Length; i++) page.Children.Add(Pad(board, baby, stars, i));
        SceneObject[] all = [.. page.Children];
        page.Children.Add(PageButton.Previous(IsFirst ? "piano" : "soundboard", 0.15f, Row));
        page.Children.Add(PageButton.Next(IsFirst ? "actions" : "games", 0.85f, Row));
        page.Children.Add(PageButton.Home(0.5f, Row));
        page.Children.Add(new("Stars") { Components = { stars } });
        page.Children.Add(new("Sparkles") { Components = { new Twinkles(), new TravelSparkles { placesToTravel = all } } });
        return page;
    }

    SceneObject Pad(SoundBoard board, SceneObject baby, Twinkles stars, int i)
    {
        var (picture, plays) = pads[i];
        var sound = IsFirst ? Run.Current.Content.Get<Clip>(plays) : null;
        SceneObject pad = null!;
        return pad = new(picture)
        {
            Components =
            {
                Place.At(FirstX + i % Columns * StepX, FirstY + i / Columns * StepY, PadSize, PadSize),
                new Image("soundboard/" + picture),
                new PopIn { Delay = 0.1f + 0.05f * (i % Columns + i / Columns) },
                new Button(() =>
                {
                    stars.FlyFrom(pad);
                    baby.Get<BabyLife>()!.Wobble(0.4f);
                    if (sound != null) board.PlaySound(sound);
                    else board.PlayAnim(plays);
                }) { Sound = IsFirst ? "" : "effects/pop_" + (1 + i % 5) },
            },
        };
    }
}
