using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>A ball. It lives for five seconds after it was touched.</summary>
public sealed class ShotBall : Component
{
    /// <summary>Layers of the ball on the spot, of those in the air and of those that have come down. Only equals meet: no ball is in another's way.</summary>
    public const int Waiting = 8, Flying = 9, Down = 10;

    public const string BallMiss = "BallMiss";

    const float Life = 5, HearableSpeed = 3; // seconds; units a second
    const float Soft = 0.4f, Touched = 0.7f; // volumes
    const float Squash = 0.3f, SquashTime = 0.6f, Swings = 2.5f * MathF.PI; // part of its size, seconds, radians
    const float Hop = 0.35f, HopTime = 0.13f; // units, seconds
    const float Low = 1; // height of a ball that has come down

    Vector3 size;

    public required Clip[] colClips;

    /// <summary>It has been through the basket.</summary>
    public bool isGoalHit;

    public bool isActive { get; private set; }

    /// <summary>As the ball has it, which has rolled.</summary>
    Vector3 Up => Vector3.Transform(Vector3.UnitY, Quaternion.Inverse(Object.WorldRotation));

    public void ChangeActive()
    {
        isActive = true;
        Object.Remove(Life);
        Object.Children[0].StopTweens();
        Object.Children[0].Over(SquashTime, Press);
        if (colClips.Length > 0) Get<AudioSource>().PlayOneShot(colClips[0], Touched);
    }

    /// <summary>Hops, so that a child that touches other things sees it.</summary>
    public void Beckon()
    {
        var look = Object.Children[0];
        look.StopTweens();
        look.Position = Vector3.Zero;
        look.MoveTo(Up * Hop, HopTime, Ease.OutSine).Then(look.MoveTo(Vector3.Zero, HopTime, Ease.InSine));
        if (colClips.Length > 0) Get<AudioSource>().PlayOneShot(colClips[0], Soft);
    }

    protected override void Wake() => size = Object.Children[0].Scale;

    public void Fly() => Object.Layer = Flying;

    /// <summary>Small at once, and back like a spring. It stays on the ground.</summary>
    void Press(float part)
    {
        var (look, smaller) = (Object.Children[0], Squash * (1 - part) * (1 - part) * MathF.Cos(Swings * part));
        look.Scale = size * (1 - smaller);
        look.Position = Up * (-smaller * Get<BallCollider>().Radius);
    }

    protected override void ContactBegan(Contact contact)
    {
        if (Object.Layer == Flying && contact.Point.Y < Low) Object.Layer = Down;
        if (contact.Speed < HearableSpeed || colClips.Length == 0) return;
        Get<AudioSource>().PlayOneShot(colClips[Random.Next(colClips.Length)], Math.Min(1, contact.Speed / 9));
    }

    protected override void TriggerEntered(Collider other)
    {
        if (other.Object.Tag == BallMiss && !isGoalHit) GoalArea.Instance.FailAnimation();
    }
}
