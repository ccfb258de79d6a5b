using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>The net catches a ball, lets it drop softly, and swings.</summary>
public sealed class SwingingNet(SceneObject net) : Component
{
    const float Stiffness = 130, Damping = 5, Kick = 4.5f, Sway = 90;
    const float Slowed = 0.35f; // part of its speed that a ball keeps

    float stretch, speed, turn, turnSpeed;

    protected override void TriggerEntered(Collider other)
    {
        other.Body?.Velocity *= Slowed;
        speed += Kick;
        turnSpeed += Sway * (Random.NextSingle() - 0.5f) * 2;
    }

    protected override void Update()
    {
        if (MathF.Abs(stretch) + MathF.Abs(speed) + MathF.Abs(turn) + MathF.Abs(turnSpeed) < 0.001f) return;
        Swing(ref stretch, ref speed);
        Swing(ref turn, ref turnSpeed);
        net.Scale = new(1 - stretch * 0.35f, 1 + stretch, 1 - stretch * 0.35f);
        net.Turn = new(turn, 0, turn * 0.7f);
    }

    static void Swing(ref float value, ref float speed)
    {
        speed -= (value * Stiffness + speed * Damping) * Time.Delta;
        value += speed * Time.Delta;
    }
}

/// <summary>Lets the ring tremble and ring when a ball hits it.</summary>
public sealed class RattlingRing(SceneObject ring, Clip rattle) : Component
{
    const float Hard = 9; // units a second

    protected override void ContactBegan(Contact contact)
    {
        var strength = Math.Min(1, contact.Speed / Hard);
        if (strength < 0.08f) return;
        ring.Position = GoalArea.Ring;
        ring.Shake(new Vector3(0.02f, 0.09f, 0.02f) * strength, 0.45f);
        Get<AudioSource>().PlayOneShot(rattle, strength);
    }
}
