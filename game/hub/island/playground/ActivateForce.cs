/*
 * Turns a press that the interface does not take into a ray through the camera, and pushes the
 * listed toy whose object the ray hits first.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub.Island;

/// <summary>A tap sends a toy tumbling.</summary>
public sealed class ActivateForce : Component
{
    const float Reach = 100;
    const int Strongest = 4; // impulse along each axis

    /// <summary>The toys.</summary>
    public List<Body> R = [];

    /// <summary>Taps go through it.</summary>
    public required Camera Cam;

    protected override void Update()
    {
        if (!Run.Input.Pressed || Run.Interface.IsTouched) return;
        var ray = Cam.RayAt(Run.Input.MousePosition);
        if (!Run.Physics.Raycast(ray.Start, ray.Direction, out var hit, Reach, Layers.AllButClear)) return;
        foreach (var toy in R)
            if (toy.Object == hit.Object) Push(toy);
    }

    void Push(Body toy)
    {
        // Frees all the toys, not only the tapped one, so a neighbour it bumps into can move too.
        foreach (var other in R) other.Locked = LockedAxes.None;
        // Next leaves out its upper bound; with the + 1 an axis can get 0 to 4.
        toy.AddImpulse(new(Random.Next(Strongest + 1), Random.Next(Strongest + 1), Random.Next(Strongest + 1)));
        toy.Object.Find<AudioSource>()?.Play();
    }
}
