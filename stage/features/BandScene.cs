/*
 * Turns touches into piano notes and sound into the height of thirteen columns. In each update the
 * Band first starts a note for each finger that has just landed, then scales the columns, from the
 * source's spectrum while it plays and otherwise from the loudness at the microphone. It reaches
 * the columns by child index, so the order of the children must match the order of the notes.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>Every finger plays a note where it lands; the columns dance to what sounds, or to the microphone when nothing does.</summary>
sealed class BandScene : Scene
{
    const int Notes = 13;
    const float Width = 0.5f;

    static readonly Color[] colors = [Palette.Pink, Palette.Orange, Palette.Yellow, Palette.Green, Palette.Blue, Palette.Violet];

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera") { Position = new(0, 2.6f, -17), Components = { new Camera { FieldOfView = 40, Background = Palette.Sky } } },
        new("Light") { Components = { new SceneLight { FogStart = 20, FogEnd = 40 } } },
        new("Floor") { Components = { new MeshVisual(Toy.Floor(80, 80), new Material(Palette.Floor)) } },
        new("Band") { Components = { new Band(), new AudioSource() }, Children = { Enumerable.Range(0, Notes).Select(Column) } },
    ];

    /// <summary>
    /// Centres the row on x = 0: note 0 stands at -3, note 6 at 0 and note 12 at 3.
    /// </summary>
    static SceneObject Column(int note) => new("Column " + note)
    {
        Position = new((note - (Notes - 1) / 2f) * Width, 0, 0),
        Children =
        {
            new("Block")
            {
                // Raised by half its height, so that scaling the column stretches the block
                // upwards from the floor instead of in both directions.
                Position = new(0, 0.5f, 0),
                Components = { new MeshVisual(Toy.Box(new Vector3(Width * 0.86f, 1, Width)), new Material(colors[note % colors.Length])) },
            },
        },
    };

    sealed class Band : Component
    {
        const float Reach = 5, Fall = 6;

        readonly float[] spectrum = new float[1024], voice = new float[1024];
        readonly Clip[] notes = [.. Enumerable.Range(0, Notes).Select(static n => Run.Content.Get<Clip>("effects/piano_" + n))];
        Clip? heard;

        protected override void Start() => heard = Run.Microphone.Start(seconds: 5);

        protected override void Update()
        {
            // The screen is split into equal strips: a finger at half the width gives 6.5, cut to
            // note 6. At the full width it gives 13, which Play clamps to 12.
            foreach (var finger in Run.Input.Fingers)
                if (finger.Phase == FingerPhase.Began) Play((int)(finger.Position.X / Run.Screen.Width * Notes));
            var source = Get<AudioSource>();
            if (source.IsPlaying) source.Spectrum(spectrum);
            for (var i = 0; i < Notes; i++)
            {
                // Takes every third band from 4 up to 40, one for each column.
                var loud = source.IsPlaying ? spectrum[4 + i * 3] * 8 : Voice();
                var column = Object.Children[i];
                // A column jumps up at once, to 6 at the most, but sinks by only 6 units a second,
                // since the larger of the new height and the lowered old one wins.
                column.Scale = new(1, Math.Max(1 + Math.Min(loud, 1) * Reach, column.Scale.Y - Fall * Time.Delta), 1);
            }
        }

        void Play(int note)
        {
            Get<AudioSource>().PlayOneShot(notes[Math.Clamp(note, 0, Notes - 1)]);
            // Shakes the block inside the column, which leaves the column's own transform to
            // Update.
            Object.Children[Math.Clamp(note, 0, Notes - 1)].Children[0].Shake(0.06f, 0.3f);
        }

        float Voice()
        {
            // Asks for the 1024 samples that end at the current recording position. Without a
            // recording the loudness counts as 0.
            heard?.Read(Run.Microphone.Position - voice.Length, voice);
            return heard == null ? 0 : Signal.Rms(voice) * 2;
        }
    }
}
