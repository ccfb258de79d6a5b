using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Where to run. Cities open as the player gets further.</summary>
public sealed class ChooseCity : Component
{
    /// <summary>Preference: 1 once the strokes were shown.</summary>
    public const string Played = "runplayed";

    public required SceneObject LockChina, LockIttaly, LOckMix;

    /// <summary>Only for endless runs.</summary>
    public required SceneObject MixCity;

    /// <summary>The card beside it, and how far that moves to the middle when it is alone.</summary>
    public required (SceneObject Card, float Way) Neighbour;

    /// <summary>The menu's, out of sight meanwhile.</summary>
    public required Group Tiles;

    static bool IsInfinity => Run.Prefs.GetInt(StartFlags.IsInfinity, 1) != 0;

    public void NormalRun() => Go(0);

    public void ChinaRun() => Go(1, LockChina);

    public void ItalyRun() => Go(2, LockIttaly);

    public void MixRun() => Go(LevelManager.MixedCities, LOckMix);

    public void Home() => Object.Active = false;

    /// <summary>To a run; the first time past a scene that shows how to play.</summary>
    public static void BeginRun()
    {
        var knows = Run.Prefs.GetInt(Played) == 1;
        Run.Prefs.SetInt(Played, 1);
        Way.To(knows ? "Game" : "howtoplay_run");
    }

    protected override void SwitchedOn()
    {
        Tiles.Fade(0);
        MixCity.Active = Run.Prefs.GetInt(StartFlags.IsInfinity, 1) == 1;
        Neighbour.Card.Position = new(MixCity.Active ? 0 : Neighbour.Way, 0, 0);
        Run.BackKey.Listen(this, BackOrder.Menu, () =>
        {
            Home();
            return true;
        });
    }

    protected override void SwitchedOff() => Tiles.Fade(1);

    void Go(int city, SceneObject? locked = null)
    {
        if (locked is { Active: true })
        {
            locked.Shake(14, 0.4f);
            Run.Sound.PlayOnce("effects/lock");
            return;
        }
        Run.Prefs.SetInt(StartFlags.CityID, city);
        if (IsInfinity) BeginRun();
        else Way.To("select level");
    }
}
