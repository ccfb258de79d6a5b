using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>The first page: the baby in its nursery. It is silent but for the baby, which would answer its own music.</summary>
public sealed class MainPage : Scene
{
    const int Songs = 6;
    const string FirstMove = "action_8"; // the page opens on a waving baby
    const float Row = 0.925f, RowSize = 210; // of the buttons below the baby

    /// <summary>Its own words are short: whoever wants to speak has the word soon.</summary>
    static readonly string[] phrases =
    [
        "phrase_00", "phrase_04", "phrase_10", "phrase_14", "phrase_17", "phrase_27", "phrase_28", "huh", "hmm", "laugh_0", "laugh_3",
        "babble_00", "babble_04", "babble_08", "babble_11", "babble_16", "babble_21", "babble_22", "babble_23", "babble_26",
    ];

    /// <summary>In a wide window the baby is two thirds as high as the page.</summary>
    public static readonly View Nursery = new(new(0.5f, 0.5f, 1), new(0.5f, 0.5f, 1.37f));

    public override IEnumerable<SceneObject> Objects()
    {
        var room = PaintedRoom.Backdrop("backgrounds/nursery", out var painting);
        var camera = new CameraWork(painting, Nursery);
        var songs = new AudioSource();
        var player = new AudioPlay { audio = songs };
        var baby = Baby.Make(BabyMoves.AtHome, talksBack: true);
        baby.Get<Animator>().Trigger(FirstMove);
        var behaviours = new RudozevBehaviours
        {
            _AudioPlay = player,
            actionsAnimationsNumber = BabyActs.Everyday,
            speechClips = Clips(phrases.Select(static phrase => "voice/" + phrase)),
            musicClips = Clips(Enumerable.Range(0, Songs).Select(static song => "music/dance_" + song)),
        };
        var (touch, bedtime) = (new BabyTouch(), new SpecialSequence { secuenceScene = Bedtime.Name });
        foreach (var part in (Component[])[behaviours, new Customizer { TB = behaviours }, touch]) baby.Components.Add(part);
        var sparks = new TouchSparks { Baby = touch };

        var shape = new PageShape();
        var buttons = Buttons(behaviours, bedtime, shape);
        behaviours.dressingRoom = new()
        {
            Baby = baby, Shape = shape, Behaviours = behaviours, Camera = camera, Sparks = sparks,
            DisableCustomization = [buttons], DisableRender = [baby.Child("Coin").Get<MeshVisual>()],
        };
        return
        [
            room,
            PaintedRoom.Camera(new AudioSource(), camera),
            PaintedRoom.Ground(),
            baby,
            TouchSparks.Make(sparks),
            DanceParty.Make(new() { Songs = songs, Room = painting.Get<Image>(), Button = buttons.Child("music") }),
            new("Songs") { Components = { songs, player } },
            ListeningSign.Make(0.195f, PageButton.Wide(0, 0.15f, 130)),
            buttons,
            new("Pages") { Components = { new TransitionButtons(), new FadesIn(), bedtime } },
            new("Controller") { Components = { new ZelvoraController(), shape } },
            DressingRoom.Make(behaviours.dressingRoom),
        ];
    }

    /// <summary>Below what the baby does here and the way to the games, beside it bedtime and the way on to its music pages.</summary>
    static SceneObject Buttons(RudozevBehaviours baby, SpecialSequence bedtime, PageShape shape)
    {
        SceneObject[] all =
        [
            PageButton.Make("bedtime", "bedtime", 0.115f, 0.455f, bedtime.OpenSpecialSequence).InWide(-490, 0.19f, 170),
            PageButton.Next("piano", 0.88f, 0.455f).InWide(490, 0.19f, 170),
            PageButton.Make("actions", "actions", 0.13f, Row, () => baby.DoAction(RudozevBehaviours.Surprise), RowSize).InWide(-545, 0.47f, 190),
            PageButton.Make("music", "music", 0.36f, Row, baby.StartDancing, RowSize).InWide(-500, 0.76f, 190),
            PageButton.Make("dress", "dress", 0.59f, Row, baby.CustomizeMode, RowSize).InWide(545, 0.47f, 190),
            PageButton.Make("games", "games", 0.85f, 0.92f, PageButton.Ask(static pages => pages.ToGames()), 250).InWide(520, 0.78f, 240),
        ];
        var page = new SceneObject("Buttons") { Components = { shape.Canvas() } };
        foreach (var button in all) page.Children.Add(button);
        page.Children.Add(MicrophoneRefused());
        page.Children.Add(new("Sparkles") { Components = { new Twinkles(), new TravelSparkles { placesToTravel = all, minMaxPosTime = (3, 6) } } });
        return page;
    }

    /// <summary>Where the system keeps the microphone from the game, a button leads to its settings.</summary>
    static SceneObject MicrophoneRefused()
    {
        var tools = new permissionTools();
        var button = PageButton.Make("Permission", "microphone", 0.5f, 0.15f, tools.goToSettings).InWide(0, 0.15f, 140);
        button.Children.Add(new("Gear") { Components = { Place.At(0.85f, 0.85f, 90, 90), new Image("ui/settings") } });
        button.Components.Add(tools);
        button.Active = ZVPermission.checkPermission("RECORD_AUDIO") == "denied";
        return tools.PermissionCanvas = button;
    }

    static Clip[] Clips(IEnumerable<string> names) => [.. names.Select(static name => Run.Current.Content.Get<Clip>(name))];
}
