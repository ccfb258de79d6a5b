using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>Carries ring, net and board. From time to time it glides a little aside, so that the next throws are new ones.</summary>
public sealed class Basket(GoalArea goal) : Component
{
    const int First = 5, ThrowsEach = 5; // baskets until it moves at all
    const float Glide = 0.8f; // seconds

    static readonly float[] places = [0, 0.8f, -1, 0.3f, 1, -0.8f]; // units to the right

    int place, since;

    protected override void Update()
    {
        var ended = goal.score + goal.Misses;
        if (goal.score < First || ended - since < ThrowsEach) return;
        (since, place) = (ended, (place + 1) % places.Length);
        Object.MoveTo(new(places[place], 0, 0), Glide, Ease.InOutSine);
        Run.Sound.PlayOnce("effects/whoosh_2", 0.4f);
    }
}
