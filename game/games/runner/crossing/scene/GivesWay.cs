/*
 * Fades the stick's group while the baby or an active car lies behind its pane on the screen.
 * Update tests them in each frame through Covers.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>Makes the stick pale while the baby or a car is under it.</summary>
sealed class GivesWay(SceneObject baby) : Component
{
    const float Pale = 0.35f;

    bool isPale;

    protected override void Update()
    {
        var covers = baby.ActiveInTree && Covers(baby);
        foreach (var car in Scenes.Get<CarManager>().InstanceHolder.Children) covers |= car.Active && Covers(car);
        // The fade is started only when the answer changes, not again in each frame.
        if (covers != isPale) Get<Group>().Fade(covers ? Pale : 1);
        isPale = covers;
    }

    bool Covers(SceneObject thing)
    {
        if (Camera.Main is not { } camera) return false;
        // Tests a point one unit above the thing's origin. Y is turned over to suit the pane: on a
        // screen 1000 high, 200 becomes 800.
        var at = camera.WorldToScreen(thing.WorldPosition + Vector3.UnitY);
        return Get<Stick>().Pane.Contains(new(at.X, Run.Screen.Height - at.Y));
    }
}
