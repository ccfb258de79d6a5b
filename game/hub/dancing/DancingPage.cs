/*
 * Builds the dancing page and ties its parts together around one PianoBehaviours. The song and
 * dance buttons call its Dance, the piano keys call PressPianoKey, which ends the song, and
 * DiscoLights reads isDancing and SongTime to move the ball, dim the room and let notes fall.
 * Objects first creates the parts, since many of them need one another, then registers how piano,
 * legs, ceiling and baby change between narrow and wide pages, and at last returns the list.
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

/// <summary>The baby on a stage, at a piano with broad keys; six songs to dance to.</summary>
public sealed class DancingPage : Scene
{
    const float Stage = 0.255f; // height of the painted stage, in metres
    const float PianoSize = 0.93f, WidePiano = 1.5f; // how much wider it is in a wide page
    const float LowerBall = 0.52f; // metres, in a wide page, which sees less of the ceiling
    const float WithHat = 0.84f, Hands = 1.05f; // its size there, and how high its hands hang over the keys, in metres

    static readonly View view = new(new(0.5f, 0.5f, 1), new(0.5f, 0.567f, 1.3f));

    /// <summary>The pictures of the songs, by number; they hang on both curtains.</summary>
    static readonly string[] songs = ["ukulele", "maracas", "accordion", "record", "boombox", "guitar"];

    readonly PageShape shape = new();

    public override IEnumerable<SceneObject> Objects()
    {
        var room = PaintedRoom.Backdrop("backgrounds/stage", out var painting);
        var ground = PaintedRoom.Ground();
        ground.Position = new(0, Stage, 0);

        var baby = Baby.Make(BabyMoves.AtPiano, talksBack: true);
        baby.Position = new(0, Stage, 0);
        // Songs and notes need a source each: PressPianoKey stops the notes' source before it
        // plays the next one, and SongTime is read from the position of the song's source.
        var (song, notes) = (new AudioSource(), new AudioSource { Volume = 0.8f });
        var player = new AudioPlay { audio = song };
        var piano = new PianoBehaviours
        {
            anim = baby.Get<Animator>(), helper = player, piano = notes,
            songs = Clips("music/dance_", songs.Length), PinoSound = Clips("effects/piano_", PianoKeys.Count),
        };
        baby.Get<BehavioursHelper>().pianoBehaviours = piano;
        baby.Components.Add(player);

        var ball = DiscoBall.Make(new(0, 9.45f, 0.9f));
        var light = new SceneLight();
        var party = new Particles("soundboard/notes")
        {
            PlaysAtOnce = false, Sheet = (2, 2), Rate = 7, Most = 60, DrawOrder = 8, Source = Source.Box, SourceSize = new(1.9f, 0.1f, 1.2f),
            Speed = 0, Gravity = new(0, -0.35f, 0), Drag = 0.4f, Life = (3.5f, 4.5f), Size = (0.26f, 0.4f), Turn = (-20, 20), Spin = (-12, 12),
            SizeOverLife = [0.2f, 1, 1, 1, 0.7f], ColorOverLife = [Color.White, Color.White, Color.White.Fade(0)],
        };
        var instrument = Instrument(piano, notes);
        instrument.Children.Add(new("Songs") { Components = { song } });
        var (cover, dance) = (Cover(), Dance(piano));
        var buttons = Buttons(piano, cover, dance);
        var legs = new SceneObject("Legs") { Position = new(0, Stage, -0.7f), Children = { Leg(-0.8f), Leg(0.8f) } };
        // DiscoLights writes the ball's own Position in every update, starting from the rest it
        // noted in Wake, so the shift for wide pages has to go on this parent. In a dance the ball
        // sinks from 9.45 to 3.45, in a wide page to 2.93.
        var ceiling = new SceneObject("Ceiling") { Children = { ball, new("Party") { Position = new(0, 4.1f, -0.4f), Components = { party } } } };
        // Sets sizes and places from constants, not from their current values, so a second run for
        // the same shape changes nothing.
        shape.When(isWide =>
        {
            var width = isWide ? WidePiano : 1;
            instrument.Scale = PianoSize * new Vector3(width, 1, 1);
            // Replaces X only and leaves the other two scales as they are. On the parent it also
            // spreads the legs, from 0.8 to 1.2 metres off the middle.
            legs.Scale = legs.Scale with { X = width };
            ceiling.Position = new(0, isWide ? -LowerBall : 0, 0);
            // A smaller baby would have its hands too low, because it shrinks towards its feet. At
            // 0.84 they would hang at 1.05 * 0.84 = 0.882 metres, so the baby is raised by 1.05 *
            // 0.16 = 0.168 and they are at 1.05 again. At full size the shift is 0.
            var size = isWide && baby.Get<Outfit>().HasHat ? WithHat : 1;
            (baby.Scale, baby.Position) = (new(size), new(0, Stage + Hands * (1 - size), 0));
        });
        // The lights and their show refer to each other, so AM is filled only in the list below,
        // where LightShow.Make gets these lights. It must be set before the first update, which
        // writes AM.Active.
        var lights = new DiscoLights { Piano = piano, DiscoBall = ball, Room = painting.Get<Image>(), Light = light, PS = party };
        return
        [
            room,
            PaintedRoom.Camera(new AudioSource(), new CameraWork(painting, view)),
            ground,
            new("Light") { Components = { light } },
            baby,
            instrument,
            legs,
            ceiling,
            lights.AM = LightShow.Make(lights),
            new("Disco") { Components = { lights, new StepAside { Lights = lights, Instrument = instrument, Legs = legs, Cover = cover, Dance = dance } } },
            TouchSparks.Make(new()),
            ListeningSign.Make(0.15f, PageButton.Wide(-226, 0.1f, 104)),
            new("Pages") { Components = { new TransitionButtons() } },
            new("Controller") { Components = { new ZelvoraController(), shape } },
            buttons,
        ];
    }

    static SceneObject Instrument(PianoBehaviours piano, AudioSource notes)
    {
        var keys = PianoKeys.Make(piano);
        keys.Position = new(0, 0.13f, -0.02f);
        return new("Piano")
        {
            Position = new(0, Stage + 0.5f, -0.82f), Turn = new(-42, 0, 0),
            Components = { notes, piano },
            Children = { new("Body") { Components = { new MeshVisual(Toy.Box(new Vector3(2.34f, 0.18f, 0.8f), 0.08f), new Material(Palette.Cream)) } }, keys },
        };
    }

    /// <summary>A metre high; its object makes it as long as the piano needs.</summary>
    static SceneObject Leg(float x) =>
        new("Leg") { Position = new(x, 0.5f, 0), Components = { new MeshVisual(Toy.Cone(0.24f, 0.17f, 1, 0.04f), new Material(Palette.Cream)) } };

    /// <summary>Lies over the keys, so that a finger on them throws no stars.</summary>
    static SceneObject Cover() => new("Over the keys")
    {
        Components = { Place.Between(0, 0.575f, 1, 0.755f), new WidePlace(new(Anchor.Top, 1120, 210, y: 600)), new Image { StopsTouches = true } },
    };

    static SceneObject Dance(PianoBehaviours piano) => new PictureButton(
        "Dance", "ui/round_yellow", Place.At(0.5f, 0.922f, 270, 270), new Button(piano.Dance) { Sound = "" })
    {
        Delay = 0.3f,
        Components = { PageButton.Wide(0, 0.85f, 195) },
        Children = { new("Ball") { Components = { Place.Fill(14), new Image("ui/dance") } } },
    };

    SceneObject Buttons(PianoBehaviours piano, SceneObject cover, SceneObject dance)
    {
        var page = new SceneObject("Buttons") { Components = { shape.Canvas() }, Children = { cover } };
        // The song buttons are made inactive; PianoBehaviours.Start switches on what it finds in
        // this array, so it must be filled before that.
        piano.UGMusic = [.. Enumerable.Range(0, songs.Length).Select(song => Song(piano, song))];
        foreach (var song in piano.UGMusic) page.Children.Add(song);
        page.Children.Add(PageButton.Home(0.13f, 0.925f).InWide(-600, 0.9f, 166));
        page.Children.Add(PageButton.Next("soundboard", 0.87f, 0.925f).InWide(600, 0.9f, 166));
        page.Children.Add(dance);
        // Skip(1) leaves out the cover, which must therefore stay the first child. The list is
        // copied before this object joins it, so the sparkles travel between the buttons only.
        page.Children.Add(new("Sparkles") { Components = { new Twinkles(), new TravelSparkles { placesToTravel = [.. page.Children.Skip(1)] } } });
        return page;
    }

    static SceneObject Song(PianoBehaviours piano, int song)
    {
        // Even songs hang on the left (-1), odd ones on the right (1), two to a row. Song 3 gets
        // side 1 and row 1, so its place is 0.895 across and 0.315 down.
        var (side, row) = (song % 2 * 2 - 1, song / 2);
        var button = new Button(() => piano.Dance(song)) { Sound = "" };
        return new PictureButton("Song " + song, "soundboard/" + songs[song], Place.At(0.5f + 0.395f * side, 0.2f + 0.115f * row, 176, 176), button)
        {
            Active = false, Delay = 0.2f + 0.08f * song,
            Components = { new SongBeat(piano, song), PageButton.Wide(390 * side, 0.15f + 0.165f * row, 165) },
        };
    }

    static Clip[] Clips(string name, int count) => [.. Enumerable.Range(0, count).Select(i => Run.Current.Content.Get<Clip>(name + i))];
}
