/*
 * Fills one point of a road block whenever the block is switched on, and empties it again on
 * request. On the ground a roll against the level's percentage decides at once; in the sky a
 * routine places something after a short wait, and only in flight. While switched on, the point
 * listens to the player's static events, which clear things near the player or begin and end the
 * sky's filling. LevelManager also calls the public removal methods when it recycles, refills or
 * calms the road.
 */
using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// A point of a road block that places one obstacle or car each time the block is shown, if chance wants it. A point in the sky does so
/// only while the player flies.
/// </summary>
public sealed class GroupPoint : Component
{
    const float NearPlayer = 200;
    const int SkyPercentage = 70;

    /// <summary>Templates.</summary>
    public List<SceneObject> Obsticals = [];

    public bool isSpawnInSkye;

    /// <summary>Places something only where the level fills every point.</summary>
    public bool isSpawnAllTimes;

    /// <summary>
    /// Wins over isSpawnAllTimes when both are set, because Roll asks for it first.
    /// </summary>
    public bool SpawnObjectAllways;

    /// <summary>
    /// Whether the handlers are subscribed now; keeps Listen from adding or removing them twice.
    /// </summary>
    bool listens;

    public void RemoveAllSubObject()
    {
        foreach (var child in Object.Children) child.Remove();
    }

    /// <summary>Toys, ramps, what is only fun and what only makes one stumble stay.</summary>
    public void RemoveObstacle()
    {
        foreach (var child in Object.Children)
            if (EndsRun(child)) child.Remove();
    }

    /// <summary>
    /// One part tagged as obstacle is enough, however deep, unless an ExtraTages is found, even on
    /// an inactive part.
    /// </summary>
    static bool EndsRun(SceneObject thing) =>
        thing.FindBelow<ExtraTages>(alsoInactive: true) == null && thing.Tree().Any(static part => part.Tag == Tags.Obstacles);

    protected override void SwitchedOn()
    {
        if (LevelManager.Instance is not { } level) return;
        // Endless blocks come back from the pool, so leftovers must go before a new choice.
        if (level._InfinityMode) RemoveAllSubObject();
        Obsticals.RemoveAll(static template => template == null);
        // A point without templates never subscribes, so flight and kart events don't reach it.
        if (Obsticals.Count == 0) return;
        if (isSpawnInSkye)
        {
            // A block shown in mid-flight has missed onFlyStarted and must begin by itself.
            if (MyCharacter.Instance is { Riding.IsFlying: true }) Begin(LoadITem());
        }
        else if (Roll() <= level.CurrentLevel!.ObsticlsSpawnPercentage * level.obstaclesFactor)
        {
            Place(Random.Pick(Obsticals));
        }
        Listen(true);
        Begin(RemoveDouble());
    }

    /// <summary>
    /// The events are static: without this they would go on calling a hidden or removed point.
    /// </summary>
    protected override void SwitchedOff() => Listen(false);

    /// <summary>
    /// Compared with percentage times factor: 0 passes at any threshold from zero up, 100 only once
    /// the product reaches 100.
    /// </summary>
    int Roll() => SpawnObjectAllways ? 0 : isSpawnAllTimes ? 100 : Random.Next(100);

    void Place(SceneObject template)
    {
        // A pooled object is reused if there is one; otherwise a new copy is made.
        var placed = OBjectPooling.Take(OBjectPooling.Instance.CarsPools, template) ?? OBjectPooling.CopyHidden(template);
        placed.SetParent(Object, staysInPlace: false);
        placed.Position = default;
        // Set in world terms after parenting, so a turned block doesn't turn the obstacle with it.
        placed.WorldRotation = template.Rotation;
        placed.Active = true;
    }

    void Listen(bool on)
    {
        if (on == listens) return;
        listens = on;
        if (on)
        {
            MyCharacter.onFlyStarted += HandleFlyStarted;
            MyCharacter.onFlyStop += HandheldFlyStop;
            MyCharacter.onKartFinish += HandleKartFinish;
            MyCharacter.onDeleteCloseObjects += HandelCloseItmes;
        }
        else
        {
            MyCharacter.onFlyStarted -= HandleFlyStarted;
            MyCharacter.onFlyStop -= HandheldFlyStop;
            MyCharacter.onKartFinish -= HandleKartFinish;
            MyCharacter.onDeleteCloseObjects -= HandelCloseItmes;
        }
    }

    void HandleFlyStarted()
    {
        if (isSpawnInSkye) Begin(LoadITem());
    }

    /// <summary>Landing is safe.</summary>
    void HandheldFlyStop()
    {
        if (isSpawnInSkye) Begin(RemoveItems());
        // Hides near things at once, since the sky's removal above may take up to 0.4 seconds.
        for (var i = Object.Children.Count - 1; i >= 0; i--)
            if (IsNearPlayer(Object.Children[i])) Object.Children[i].Active = false;
    }

    void HandleKartFinish() => RemoveNearPlayer();

    void HandelCloseItmes() => RemoveNearPlayer();

    void RemoveNearPlayer()
    {
        foreach (var child in Object.Children)
            if (IsNearPlayer(child)) child.Remove();
    }

    /// <summary>
    /// Without a player nothing counts as near, so nothing is cleared.
    /// </summary>
    static bool IsNearPlayer(SceneObject item) =>
        MyCharacter.Instance is { } player && player.DistanceTo(item) < NearPlayer;

    IEnumerator<Wait> LoadITem()
    {
        yield return Wait.Seconds(Random.Between(0.3f, 0.8f));
        if (MyCharacter.Instance is not { } player) yield break;
        // Takes the player's height after the wait, not at take-off, and moves the point itself,
        // so its children come along.
        Object.WorldPosition = Object.WorldPosition with { Y = player.Object.WorldPosition.Y };
        if (Random.Next(100) > SkyPercentage) yield break;
        var template = Random.Pick(Obsticals);
        var placed = OBjectPooling.CopyHidden(template);
        placed.SetParent(Object, staysInPlace: false);
        placed.WorldRotation = template.Rotation;
        placed.Active = true;
    }

    IEnumerator<Wait> RemoveItems()
    {
        yield return Wait.Seconds(Random.Between(0, 0.4f));
        RemoveAllSubObject();
    }

    /// <summary>A block that was made and shown at once has filled its points twice.</summary>
    IEnumerator<Wait> RemoveDouble()
    {
        yield return Wait.Seconds(0.1f);
        // Index 0 is the older of the two; a single child is left alone.
        if (Object.Children.Count == 2) Object.Children[0].Remove();
    }
}
