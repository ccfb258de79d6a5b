using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The baby that crosses the roads. A hit sends it flying, and that ends the game.</summary>
public class RudIvevaer(SceneObject joystick, Animator anim, Particles smokepuff) : Component
{
    /// <summary>A state of the baby.</summary>
    public const string Falling = "Jumps – Falls_falling loop";

    const float Speed = 4.4f; // units a second
    const float Flight = 3; // seconds
    const float PuffsFrom = 0.5f, StopsBelow = 0.75f, FlightSpeed = 2; // parts of the walking speed
    const float Somersaults = 7.5f; // radians a second
    const float Drop = 20; // units down in each step keep it on the ground

    Vector3 direction;

    public bool Hitted { get; protected set; }

    protected override void PhysicsUpdate()
    {
        if (!Hitted) Steer();
        else anim.Object.Parent!.Rotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitX, Somersaults * Time.Delta);
        Object.LookAt(Object.WorldPosition + direction);
        var way = direction * Speed * Time.Delta;
        Get<Walker>().Move(Hitted ? way * FlightSpeed : way - new Vector3(0, Drop, 0));
    }

    /// <param name="flyDir">Where it is thrown, besides up.</param>
    public virtual void Hit(Vector3 flyDir)
    {
        if (!IsOn) return;
        Get<AudioSource>().Play();
        joystick.Active = false;
        Hitted = true;
        anim.Set("hit", true);
        anim.Enter(Falling);
        direction = flyDir + Vector3.UnitY;
        smokepuff.Play();
        Bubble.Carry(Object.WorldPosition);
        Begin(EndFlight());
    }

    void Steer()
    {
        direction = new(Run.Input.Axis("Horizontal"), 0, Run.Input.Axis("Vertical"));
        var pace = direction.Length();
        anim.Set("speed", pace);
        if (pace > PuffsFrom && !smokepuff.IsPlaying) smokepuff.Play();
        else if (pace < StopsBelow) smokepuff.Stop();
    }

    IEnumerator<Wait> EndFlight()
    {
        yield return Wait.Seconds(Flight);
        Scenes.Get<Crossing>().GameOver();
    }
}
