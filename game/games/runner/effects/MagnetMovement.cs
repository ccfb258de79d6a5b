using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On a coin: it turns, and flies to the player when the magnet pulls it.</summary>
public sealed class MagnetMovement : Component
{
    /// <summary>Squared distance at which a coin has arrived.</summary>
    const float Arrived = 5;

    static readonly PerRun<List<SceneObject>> coins = new(static () => []);

    /// <summary>Every coin that is on show and not on its way to the player.</summary>
    public static List<SceneObject> Coins => coins.Value;

    /// <summary>What turns.</summary>
    public required SceneObject Child;

    /// <summary>Seconds until it begins to turn.</summary>
    public float delay;

    public void StartMoving() => Begin(FlyToPlayer());

    protected override void SwitchedOn() => Coins.Add(Object);

    protected override void SwitchedOff() => Coins.Remove(Object);

    protected override void Start() => Begin(Turn());

    IEnumerator<Wait> Turn()
    {
        yield return Wait.Seconds(delay);
        Child.Find<ClipPlayer>()?.Play();
    }

    IEnumerator<Wait> FlyToPlayer()
    {
        if (MyCharacter.Instance is not { } player) yield break;
        var collider = Get<Collider>();
        collider.Enabled = false;
        var speed = 2 * player.Running.CurrentSpeed;
        while (true)
        {
            var goal = player.Powers.MagnetObj.WorldPosition;
            Object.WorldPosition = Smooth.Towards(Object.WorldPosition, goal, speed * Time.Delta);
            if (Vector3.DistanceSquared(Object.WorldPosition, goal) < Arrived) player.Contacts.HandelOnCollistion(collider, false);
            yield return Wait.Frame;
        }
    }
}
