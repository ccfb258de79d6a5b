using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>The first page: the baby in its nursery. It is silent but for the baby, which would answer its own music.</summary>
public sealed class MainPage : Scene
{
    const int Phrases = 30, Songs = 6;

    public override IEnumerable<SceneObject> Objects()
    {
        var room = PaintedRoom.Backdrop("backgrounds/nursery", out var painting);
        var camera = new CameraWork { Picture = painting };
        var songs = new AudioSource();
        var baby = Baby.Make(BabyMoves.AtHome, talksBack: true);
        var behaviours = new RudozevBehaviours
        {
            songSource = songs,
            speechClips = Clips("voice/phrase_{0:00}", Phrases),
            musicClips = Clips("music/dance_{0}", Songs),
        };
        baby.Components.Add(behaviours);
        baby.Components.Add(new Customizer { TB = behaviours });
        var sparks = TouchSparks.Make(out var burst, RoomToys.SoundAt);
        var bubble = new SoapBubble { Baby = baby.Get<BabyLife>()! };
        var floating = SoapBubble.Make(bubble);
        baby.Components.Add(new BabyTouch { Sparks = burst, Bubble = bubble });

        var buttons = Buttons(behaviours);
        behaviours.dressingRoom = new() { Baby = baby, Behaviours = behaviours, Camera = camera, Sparks = burst, DisableCustomization = [buttons, floating] };
        return
        [
            room,
            PaintedRoom.Camera(new AudioSource(), camera),
            PaintedRoom.Ground(),
            baby,
            sparks,
            floating,
            DanceParty.Make(new() { Songs = songs, Room = painting.Get<Image>()!, Button = buttons.Child("music")! }),
            new("Songs") { Components = { songs } },
            ListeningSign.Make(),
            buttons,
            new("Pages") { Components = { new TransitionButtons() } },
            new("Controller") { Components = { new ZelvoraController() } },
            DressingRoom.Make(behaviours.dressingRoom),
        ];
    }

    /// <summary>Below what the baby does here and the way to the games, beside it the ways to its music pages.</summary>
    static SceneObject Buttons(RudozevBehaviours baby)
    {
        SceneObject[] all =
        [
            Button("piano", 0.115f, 0.455f, 180, new(Calls.On<TransitionButtons>(pages => pages.ToPage(HubPages.Dancing)))),
            Button("soundboard", 0.885f, 0.455f, 180, new(Calls.On<TransitionButtons>(pages => pages.ToPage(HubPages.SoundBoard)))),
            Button("actions", 0.13f, 0.925f, 210, new(baby.SurpriseMe)),
            Button("music", 0.36f, 0.925f, 210, new(baby.ToggleDancing)),
            Button("dress", 0.59f, 0.925f, 210, new(baby.CustomizeMode)),
            Button("games", 0.85f, 0.92f, 250, new(Calls.On<TransitionButtons>(pages => pages.ToGames()))),
        ];
        var page = new SceneObject("Buttons") { Components = { new Canvas() } };
        foreach (var button in all) page.Children.Add(button);
        page.Children.Add(new("Sparkles") { Components = { new Twinkles(), new TravelSparkles { placesToTravel = all, minMaxPosTime = (3, 6) } } });
        return page;
    }

    static SceneObject Button(string picture, float x, float y, float size, Button button) => new(picture)
    {
        Components = { Place.At(x, y, size, size), new Image("ui/" + picture), button, new PopIn { Delay = 0.2f + 0.4f * x } },
    };

    static Clip[] Clips(string name, int count) =>
        [.. Enumerable.Range(0, count).Select(i => Run.Current.Content.Get<Clip>(string.Format(System.Globalization.CultureInfo.InvariantCulture, name, i)))];
}
