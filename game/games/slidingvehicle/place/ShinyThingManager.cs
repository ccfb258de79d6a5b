/*
 * Fills its object with copies of a template, some of them off, and scatters them over a square. A
 * routine then begins a round every 5.7 seconds: it toggles the copies one after the other and
 * scatters them all anew at its end.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Copies of one thing that come and go, and are each time somewhere else.</summary>
public sealed class ShinyThingManager(SceneObject template) : OnePerScene<ShinyThingManager>
{
    const int Least = 23, Most = 28, PercentOff = 30;
    const float secondsToWait = 5.7f;
    const float LeastBlink = 0.1f, MostBlink = 0.3f; // seconds

    static readonly Vector3 leftBottomCorner = new(-7, -7, 0), rightTopCorner = new(7, 7, 0);

    readonly List<SceneObject> things = [];

    protected override void Wake()
    {
        base.Wake();
        if (Instance != this) return;
        for (var left = Random.Next(Least, Most + 1); left > 0; left--)
        {
            // About 30 of 100 copies start switched off, so that a round makes some appear while
            // others vanish.
            var thing = template.Copy(parent: Object);
            (thing.Name, thing.Active) = (template.Name, Random.Next(100) >= PercentOff);
            things.Add(thing);
        }
        Positioning();
    }

    protected override void Start() => Begin(StartShiny());

    /// <summary>A round may last longer than the pause: then rounds overlap.</summary>
    IEnumerator<Wait> StartShiny()
    {
        while (true)
        {
            Begin(Blink());
            yield return Wait.Seconds(secondsToWait);
        }
    }

    /// <summary>
    /// A round takes from 2.3 seconds (23 things at 0.1) to 8.4 seconds (28 at 0.3). In an overlap
    /// the next round is already toggling the first things when this one moves them all.
    /// </summary>
    IEnumerator<Wait> Blink()
    {
        foreach (var thing in things)
        {
            thing.Active = !thing.Active;
            yield return Wait.Seconds(Random.Between(LeastBlink, MostBlink));
        }
        Positioning();
    }

    void Positioning()
    {
        foreach (var thing in things)
            thing.Position = new(Random.Between(leftBottomCorner.X, rightTopCorner.X), Random.Between(leftBottomCorner.Y, rightTopCorner.Y), 0);
    }
}
