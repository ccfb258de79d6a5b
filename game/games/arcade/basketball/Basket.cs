using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>Carries ring, net and board. From time to time it glides a little aside, so that the next throws are new ones.</summary>
public sealed class Basket(GoalArea goal, Shooter shooter) : Component
{
    const int First = 5, ThrowsEach = 5; // baskets until it moves at all
    const float Glide = 0.2f; // seconds until most of the way is done

    static readonly float[] places = [0, 0.8f, -1, 0.3f, 1, -0.8f]; // units to the right

    int place, since;
    Vector3 speed;

    protected override void Update()
    {
        if (shooter.IsThrowing) // at where it hangs
        {
            speed = Vector3.Zero;
            return;
        }
        if (goal.score >= First && shooter.Throws - since >= ThrowsEach)
        {
            (since, place) = (shooter.Throws, (place + 1) % places.Length);
            Run.Sound.PlayOnce("effects/whoosh_2", 0.4f);
        }
        Object.Position = Smooth.Damp(Object.Position, new(places[place], 0, 0), ref speed, Glide);
    }
}
