using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>
/// The magic box: when a level was won it gives way to one of its children, which dances. Chance chooses it once for each visit. A swipe to
/// the side turns the surprise, a long one up lets it float away, and after every touch it dances another way.
/// </summary>
public sealed class MagicBoxSurprises : OnePerScene<MagicBoxSurprises>
{
    const float TurnSpeed = 17.17f; // degrees for a unit of the swipe
    const float LeastFlight = 3.17f, FlightSpeed = 0.025f;
    const float PopTime = 2.5f; // seconds

    /// <summary>Only clips that begin so are for show.</summary>
    const string Dance = "dance_";

    MotionClip[] animations = [];
    int index;
    float flight;
    Vector3 home;

    /// <summary>What goes when the box opens.</summary>
    public required SceneObject[] Shell { get; init; }

    /// <summary>Shown while the box is open.</summary>
    public required SceneObject Display { get; init; }

    public SceneObject? CurrentSurprise { get; private set; }

    public bool isOpened
    {
        get => Display.Active;
        private set => Display.Active = value;
    }

    public void Open()
    {
        foreach (var part in Shell) part.Active = false;
        isOpened = true;
        SetRandomCurrentSurprise();
        CurrentSurprise?.Active = true;
        Play();
        Run.Sound.PlayOnce("effects/magic");
        var pop = Confetti.Pop("Box is open", PopTime);
        pop.Position = Object.WorldPosition;
        Scenes.Place(pop);
        pop.Remove(after: PopTime);
    }

    /// <summary>The surprise has been seen enough.</summary>
    public void Leave() => isOpened = false;

    /// <summary>The surprise waits in it for the end of the next level, however far it has floated.</summary>
    public void Close()
    {
        (isOpened, flight, Object.Position) = (false, 0, home);
        CurrentSurprise?.Active = false;
        foreach (var part in Shell) part.Active = true;
    }

    /// <param name="from">The turn when the swipe began.</param>
    /// <param name="way">Positive to the left.</param>
    public void Turn(float from, float way) => Object.Turn = new(0, from + way * TurnSpeed, 0);

    /// <summary>A swipe is over. Up and down count when they are long enough.</summary>
    public void Swiped(Vector2 way)
    {
        if (MathF.Abs(way.Y) > MathF.Abs(way.X) && MathF.Abs(way.Y) > LeastFlight) flight += FlightSpeed;
    }

    /// <summary>The next dance.</summary>
    public void Action()
    {
        if (animations.Length == 0) return;
        index = (index + 1) % animations.Length;
        Play();
        CurrentSurprise!.Find<AudioSource>()?.Play();
    }

    protected override void Wake()
    {
        base.Wake();
        home = Object.Position;
    }

    protected override void Update()
    {
        if (flight > 0) Object.Position += new Vector3(0, flight * Time.Delta, 0);
    }

    void SetRandomCurrentSurprise()
    {
        if (CurrentSurprise != null || Object.Children.Count == 0) return;
        CurrentSurprise = Object.Children[Random.Next(Object.Children.Count)];
        var dances = CurrentSurprise.Get<Model>().AllClips.Where(static clip => clip.Name.StartsWith(Dance, StringComparison.Ordinal));
        animations = [.. dances.Select(static clip => new MotionClip(clip.Name))];
        index = animations.Length - 1;
    }

    void Play()
    {
        if (animations.Length > 0) CurrentSurprise!.Get<ClipPlayer>().Play(animations[index], fade: 0.25f, loops: true);
    }
}
