using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// Many small pictures that are born, fly and fade: sparks, bubbles, confetti. Settings may change during play;
/// they hold for particles born afterwards.
/// </summary>
public sealed partial class Particles : Visual
{
    Particle[]? all;
    int count;
    bool playing;
    float time, owed;
    uint chance;
    Sphere bounds;

    public Particles() { }

    /// <param name="picture">A file of the pictures folder.</param>
    public Particles(string picture) => Picture = Run.Content.Get<Texture>(picture);

    /// <summary>A soft dot unless given.</summary>
    public Texture? Picture { get; set; }

    protected internal override void Foresee() => Picture?.Appear(isFlat: false);

    /// <summary>Columns and rows of a picture that holds several. Each particle shows one.</summary>
    public (int Columns, int Rows) Sheet { get; set; } = (1, 1);

    /// <summary>Adds light to what is behind.</summary>
    public bool Glows { get; set; }

    /// <summary>Seconds of a round; then it stops or begins again.</summary>
    public float Length { get; set; } = 1;

    public bool Loops { get; set; } = true;

    /// <summary>Begins by itself whenever the object is switched on.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Looks as if it had been playing for long already.</summary>
    public bool Warm { get; set; }

    /// <summary>Removes the object when the last particle is gone; one from a <see cref="Pool"/> goes back there.</summary>
    public bool RemovesObject { get; set; }

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; }

    public Burst[] Bursts { get; set; } = [];

    /// <summary>No more than this many at a time.</summary>
    public int Most { get; set; } = 200;

    /// <summary>Particles stay behind when the object moves.</summary>
    public bool InWorld { get; set; }

    public Source Source { get; set; } = Source.Point;

    /// <summary>Whole size of the place that particles come from.</summary>
    public Vector3 SourceSize { get; set; } = Vector3.One;

    /// <summary>Degrees between a cone's axis and its side.</summary>
    public float Opening { get; set; } = 25;

    /// <summary>Seconds.</summary>
    public Spread Life { get; set; } = 1;

    /// <summary>Metres a second.</summary>
    public Spread Speed { get; set; } = 1;

    /// <summary>Metres.</summary>
    public Spread Size { get; set; } = 0.2f;

    /// <summary>Degrees at birth.</summary>
    public Spread Turn { get; set; }

    /// <summary>Degrees a second.</summary>
    public Spread Spin { get; set; }

    /// <summary>Metres a second, each second.</summary>
    public Vector3 Gravity { get; set; }

    /// <summary>What part of its speed a particle loses in a second, about.</summary>
    public float Drag { get; set; }

    /// <summary>Each particle is born with one of these.</summary>
    public Color[] Colors { get; set; } = [Color.White];

    /// <summary>Multiplies the colour over a life, in even steps.</summary>
    public Color[] ColorOverLife { get; set; } = [Color.White, Color.White.Fade(0)];

    /// <summary>Multiplies the size over a life, in even steps.</summary>
    public float[] SizeOverLife { get; set; } = [1];

    /// <summary>Particles in the air now.</summary>
    public int Count => count;

    public bool IsPlaying => playing;

    /// <summary>Still playing, or some particle is left.</summary>
    public bool IsAlive => playing || count > 0;

    /// <summary>Begins a round from its start; particles in the air stay.</summary>
    public void Play()
    {
        (playing, time, owed) = (true, 0, 0);
        if (!Warm || count > 0) return;
        for (var left = MathF.Max(Life.From, Life.To); left > 0; left -= WarmStep) Advance(WarmStep);
    }

    /// <summary>No more are born; those in the air live on unless cleared.</summary>
    public void Stop(bool clear = false)
    {
        playing = false;
        if (clear) count = 0;
    }

    /// <summary>Lets some particles out at once, playing or not.</summary>
    public void Emit(int number)
    {
        all ??= new Particle[Most];
        if (all.Length < Most) Array.Resize(ref all, Most);
        for (var i = 0; i < number && count < Most; i++) all[count++] = Born();
    }

    /// <summary>Moves the particles that stay behind in the world, when the whole world is shifted.</summary>
    public void Shift(Vector3 by)
    {
        if (!InWorld) return;
        for (var i = 0; i < count; i++) all![i].Position += by;
        bounds = bounds with { Center = bounds.Center + by };
    }

    protected internal override Sphere Bounds => InWorld || count == 0 ? bounds : bounds.At(Object.ToWorld);

    protected internal override void SwitchedOn()
    {
        base.SwitchedOn();
        if (PlaysAtOnce) Play();
    }

    protected internal override void SwitchedOff()
    {
        base.SwitchedOff();
        Stop(clear: true);
    }

    protected internal override void Update()
    {
        if (!IsAlive) return;
        Advance(Time.Delta);
        if (RemovesObject && !IsAlive) Pool.Return(Object);
    }
}
