using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>Leads a game: fetch what lies about, step on the return point, and the next level asks for more.</summary>
public abstract class Crossing(Display display) : Component
{
    /// <summary>Preference: 1 when the child has brought home what the first levels ask for.</summary>
    const string Learnt = "CrossingLearnt";

    protected const int PickSound = 0, LevelSound = 1, OverSound = 2;

    static readonly Lessons lessons = new(2, static _ => Run.Prefs.GetInt(Learnt) != 0);

    public required SceneObject ReturnPoint { get; init; }
    public required Clip[] GameSounds { get; init; }

    public Round Round { get; } = new();

    /// <summary>The way there and back is not known yet.</summary>
    public bool IsLesson => lessons.Has(Round.Level);

    protected SceneObject GameOverPanel => display.GameOverPanel;

    /// <summary>Where the items of the next level may lie.</summary>
    protected abstract IReadOnlyList<SceneObject> Places { get; }

    protected override void Start() => NextPick();

    /// <summary>Called by the return point.</summary>
    public virtual void NextPick()
    {
        Play(LevelSound);
        Round.NextPick();
        if (Round.Level > lessons.Count) Run.Prefs.KeepBest(Learnt, 1);
        LayOut(Round.ItemsToPick);
        display.Show(Round);
    }

    /// <summary>Called by a pick point.</summary>
    public virtual void PickItem()
    {
        Play(PickSound);
        Round.PickItem();
        if (Round.HasAll) ReturnPoint.Active = true;
        display.Show(Round);
    }

    /// <summary>The next toy to fetch, or where to bring them.</summary>
    public SceneObject? NearestGoal(Vector3 from)
    {
        if (ReturnPoint.Active) return ReturnPoint;
        SceneObject? nearest = null;
        for (var i = 0; i < Places.Count; i++)
        {
            var place = Places[i];
            if (place.Active && (nearest == null || Vector3.Distance(place.Position, from) < Vector3.Distance(nearest.Position, from))) nearest = place;
        }
        return nearest;
    }

    public abstract void GameOver();

    public void Pause()
    {
        if (!GameOverPanel.ActiveInTree) display.IsPaused = !display.IsPaused;
    }

    protected void Play(int sound) => Get<AudioSource>().PlayOneShot(GameSounds[sound]);

    /// <summary>Puts items on places that are still free, as far as there are some.</summary>
    void LayOut(int items)
    {
        var free = Places.Where(static point => !point.Active).ToList();
        for (; items > 0 && free.Count > 0; items--)
        {
            var chosen = Random.Pick(free);
            chosen.Active = true;
            free.Remove(chosen);
        }
    }
}
