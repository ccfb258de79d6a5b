using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>Plays single clips: <c>player.Play("wave"); player.Queue("idle", loops: true);</c></summary>
public sealed class ClipPlayer(MotionClip? clip = null) : Component
{
    Figure? figure;
    Playing? current, last;
    Queue<(MotionClip Clip, float Fade, bool Loops)>? waiting;
    float fade, fadeLength;

    /// <summary>What <see cref="Play"/> plays when nothing else is named.</summary>
    public MotionClip? Clip { get; set; } = clip;

    /// <summary>Begins by itself when it is switched on.</summary>
    public bool PlaysAtOnce { get; init; } = clip is not null;

    public bool Loops { get; set; }
    public float Speed { get; set; } = 1;

    /// <summary>Goes on while game time stands still.</summary>
    public bool RealTime { get; set; }

    public bool IsPlaying => current != null;

    /// <summary>The name of the clip that plays, or null.</summary>
    public string? Playing => current?.State.Name;

    /// <summary>Part of the clip that has played; above 1 in later rounds.</summary>
    public float Progress => (float)(current?.Rounds ?? 0);

    Figure Target => figure ??= new(Object, returns: false);

    /// <summary>Plays a clip from its beginning, flowing over from the one before within some seconds.</summary>
    public void Play(MotionClip? clip = null, float fade = 0, bool? loops = null)
    {
        waiting?.Clear();
        if ((clip ?? Clip) is { } next) Start(next, fade, loops ?? Loops);
    }

    /// <summary>Plays a clip when the ones before it have ended; a looping one ends after its round.</summary>
    public void Queue(MotionClip clip, float fade = 0, bool? loops = null)
    {
        if (current == null) Start(clip, fade, loops ?? Loops);
        else (waiting ??= []).Enqueue((clip, fade, loops ?? Loops));
    }

    /// <summary>Leaves everything as it is now.</summary>
    public void Stop()
    {
        waiting?.Clear();
        (current, last) = (null, null);
    }

    protected internal override void SwitchedOn()
    {
        if (PlaysAtOnce && current == null) Play();
    }

    protected internal override void SwitchedOff()
    {
        if (!Object.ActiveInTree) Stop();
    }

    protected internal override void Animate()
    {
        var seconds = (RealTime ? Time.RealDelta : Time.Delta) * Speed;
        if (current is not { } playing || seconds <= 0) return;
        playing.Advance(seconds, null);
        last?.Advance(seconds, null);
        fade += seconds;
        if (fade >= fadeLength) last = null;
        Show();
        var ended = waiting is { Count: > 0 } ? playing.Passed(1) : !playing.State.Loops && playing.Rounds >= 1;
        playing.CallEvents(Object);
        if (!ended || !ReferenceEquals(playing, current)) return;
        if (waiting is { Count: > 0 })
        {
            var next = waiting.Dequeue();
            Start(next.Clip, next.Fade, next.Loops);
        }
        else (current, last) = (null, null);
    }

    void Start(MotionClip clip, float over, bool loops)
    {
        last = over > 0 ? current : null;
        (fade, fadeLength) = (0, over);
        var state = new State(clip.Name, clip) { Loops = loops };
        current = new(state, state.Mix, Target);
        Show();
    }

    void Show()
    {
        Target.Begin();
        var part = last == null ? 1 : Ease.InOutSine.At(fade / fadeLength);
        last?.Show(Target, 1 - part);
        current!.Show(Target, part);
        Target.EndLayer();
        Target.End();
    }
}
