namespace Playhouse.Engine.Sound;

/// <summary>The music behind the scenes. It goes on when the scene changes, until another piece is asked for.</summary>
public sealed class MusicPlayer
{
    /// <summary>Behind a scene: it leaves room for effects and voices.</summary>
    public const float SceneVolume = 0.55f;

    const float SceneFade = 0.6f; // seconds

    readonly SoundDesk desk;
    Voice? playing, leaving;
    Clip? ofScene;

    internal MusicPlayer(SoundDesk desk) => this.desk = desk;

    /// <summary>What plays, or null.</summary>
    public Clip? Clip => playing?.Clip;

    /// <summary>The loudness of this piece beside the player's own setting.</summary>
    public float Volume
    {
        get;
        set
        {
            field = value;
            if (playing != null) playing.Volume = value;
        }
    } = 1;

    /// <summary>Goes over to another piece, which repeats. The one that plays already goes on undisturbed.</summary>
    public void Play(string name, float? volume = null) => Play(Run.Current.Content.Get<Clip>(name), volume);

    /// <param name="volume">Of this piece, where it differs from the last; that one keeps its own while it leaves.</param>
    /// <param name="cuts">The last one falls silent at once, and this one begins as loud as that was.</param>
    public void Play(Clip clip, float? volume = null, float fade = 1, bool cuts = false)
    {
        var (last, goesOn) = (playing, clip == Clip);
        if (!goesOn) Stop(cuts ? 0 : fade);
        Volume = volume ?? Volume;
        if (goesOn) return;
        if (leaving is { IsPlaying: true, IsPaused: false } same && same.Clip == clip)
        {
            (playing, same.Volume, same.FadeSpeed) = (same, Volume, 1 / Math.Max(fade, 0.01f)); // one scene stopped it, the next wants it too
            return;
        }
        var begins = last == null || fade <= 0 ? 1 : cuts ? Math.Min(1, last.Volume * last.Fade / Volume) : 0;
        playing = desk.Start(new(clip, null) { Volume = Volume, Loops = true, Fade = begins, FadeSpeed = 1 / Math.Max(fade, 0.01f) });
    }

    /// <summary>A scene opens: its song begins, unless it plays already, and that of the last scene leaves.</summary>
    internal void Accompany(Clip? song)
    {
        if (song != null) Play(song, SceneVolume);
        else if (ofScene != null && ofScene == Clip) Stop(SceneFade);
        ofScene = song;
    }

    /// <summary>Fades away, and stays where it is until <see cref="GoOn"/>.</summary>
    public void Pause(float fade = 1)
    {
        if (playing != null) (playing.Rests, playing.FadeSpeed) = (true, -1 / Math.Max(fade, 0.01f));
    }

    public void GoOn()
    {
        if (playing != null) (playing.Rests, playing.IsPaused, playing.Fade, playing.FadeSpeed) = (false, false, 1, 0);
    }

    /// <summary>What plays starts again from its first bar.</summary>
    public void BeginAnew()
    {
        if (playing is not { Rests: false } before) return;
        before.Stop();
        playing = desk.Start(new(before.Clip, null) { Volume = Volume, Loops = true });
    }

    public void Stop(float fade = 1)
    {
        if (playing == null) return;
        if (playing.IsPaused) playing.Stop();
        (playing.Rests, playing.FadeSpeed) = (false, -1 / Math.Max(fade, 0.01f));
        (leaving, playing) = (playing, null);
    }
}
