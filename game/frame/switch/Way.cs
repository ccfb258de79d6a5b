using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// The way from scene to scene, one at a time. It stands in the scene that is being left: nothing happens there any more,
/// and who wants to leave as well comes too late.
/// </summary>
public sealed class Way : Component
{
    const int SmallMemory = 1499; // MB

    /// <summary>Where the last one who came too late wanted to go: wild taps leave one line in the log.</summary>
    static readonly PerRun<string?> missed = new(static () => null);

    /// <summary>Somebody is leaving already, or an advertisement is being asked for.</summary>
    public static bool IsTaken =>
        Scenes.Find<Way>() != null || AdBreak.IsUnderWay || Scenes.IsLoading || ScreenLOader.Instance is { IsBusy: true };

    /// <summary>For who has something to do before it leaves: false while the way is taken, and the log tells who came too late.</summary>
    public static bool IsFreeFor(string goal)
    {
        var isFree = !IsTaken;
        if (!isFree && missed.Value != goal) Log.Info($"too late for \"{goal}\": the way is taken");
        missed.Value = isFree ? null : goal;
        return isFree;
    }

    /// <summary>Leads to another scene, or begins this one anew. While the way is taken it only tells the log.</summary>
    /// <param name="doors">They close while the scene is built; without them the old scene is seen until the new one opens.</param>
    /// <param name="withBreak">Asks for an advertisement before the scene opens.</param>
    /// <param name="after">Without doors: seconds before anything happens, in which a cover of the game's own may fall.</param>
    /// <param name="wayBack">Between hub and mini-game: the scene that is stored as the one from which the player came.</param>
    /// <returns>False when the way was taken.</returns>
    public static bool To(string scene, bool doors = true, bool withBreak = false, float after = 0, string? wayBack = null)
    {
        if (!IsFreeFor(scene)) return false;
        if (doors) ScreenLOader.Ensure().LeadTo(scene, withBreak, wayBack);
        else Block().LeadTo(scene, withBreak, after, wayBack);
        return true;
    }

    /// <summary>To a scene that is known by its build index, without doors.</summary>
    public static bool To(int index) => To(Run.Settings.Scenes.Find(index)?.Name ?? $"{index}", doors: false);

    /// <summary>For a scene that has just opened, maybe behind shut doors, and only leads on: its way is part of the one that led to it.</summary>
    public static void OnTo(string scene) => Scenes.Load(scene);

    /// <summary>Closes the way for everybody else, until the scene is left or the object removed.</summary>
    internal static Way Block()
    {
        var way = new Way();
        Scenes.Place(new("Way") { Components = { way, LoaderObject.MakeCanvas(), new Box(Color.Clear) { Radius = 0, StopsTouches = true } } });
        return way;
    }

    /// <summary>The last moment in the scene that is left: notes the way back, and lets in the next one as soon as it is ready.</summary>
    internal static void LetIn(SceneLoad load, string? wayBack)
    {
        if (wayBack != null) ReturnState.Store(wayBack);
        Run.Prefs.SetText("SceneToClos", load.Name);
        load.FreesUnused |= Run.Device.Memory <= SmallMemory;
        load.Hold = false;
    }

    protected override void SwitchedOn()
    {
        Time.Hold(this);
        Run.BackKey.Listen(this, BackOrder.Doors, static () => true);
    }

    void LeadTo(string scene, bool withBreak, float after, string? wayBack) => Begin(Lead(scene, withBreak, after, wayBack));

    IEnumerator<Wait> Lead(string scene, bool withBreak, float after, string? wayBack)
    {
        if (after > 0) yield return Wait.RealSeconds(after);
        if (withBreak) AdBreak.Ask(this, _ => withBreak = false);
        while (withBreak) yield return Wait.Frame;
        if (Scenes.LoadInBackground(scene) is { } load)
        {
            LetIn(load, wayBack);
            yield return load;
        }
        Object.Remove(); // only here when the scene could not be opened
    }
}
