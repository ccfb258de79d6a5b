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
    /// <summary>Somebody is leaving already, or an advertisement is being asked for.</summary>
    public static bool IsTaken =>
        Scenes.Find<Way>() != null || AdBreak.IsUnderWay || Scenes.IsLoading || ScreenLOader.Instance is { IsBusy: true };

    /// <summary>Leads to another scene, or begins this one anew. It does nothing while the way is taken.</summary>
    /// <param name="doors">They close while the scene is built; without them the old scene is seen until the new one opens.</param>
    /// <param name="withBreak">Asks for an advertisement before the scene opens.</param>
    /// <param name="after">Without doors: seconds before anything happens, in which a cover of the game's own may fall.</param>
    public static void To(string scene, bool doors = true, bool withBreak = false, float after = 0)
    {
        if (IsTaken) return;
        if (doors) ScreenLOader.Ensure().GoTo(scene, withBreak);
        else Block().LeadTo(scene, withBreak, after);
    }

    /// <summary>Closes the way for everybody else, until the scene is left or the object removed.</summary>
    internal static Way Block()
    {
        var way = new Way();
        Scenes.Place(new("Way") { Components = { way, LoaderObject.MakeCanvas(), new Box(Color.Clear) { Radius = 0, StopsTouches = true } } });
        return way;
    }

    protected override void SwitchedOn()
    {
        Time.Hold(this);
        Run.BackKey.Listen(this, BackOrder.Doors, static () => true);
    }

    void LeadTo(string scene, bool withBreak, float after) => Begin(Lead(scene, withBreak, after));

    IEnumerator<Wait> Lead(string scene, bool withBreak, float after)
    {
        if (after > 0) yield return Wait.RealSeconds(after);
        if (withBreak) AdBreak.Ask(this, _ => withBreak = false);
        while (withBreak) yield return Wait.Frame;
        if (Scenes.LoadInBackground(scene) is { } load) yield return load;
        Object.Remove(); // only here when the scene could not be opened
    }
}
