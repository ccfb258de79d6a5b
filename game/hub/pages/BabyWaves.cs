using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>The baby behind the toy box now and then shows that it is there.</summary>
public sealed class BabyWaves : Component
{
    const float FirstPause = 1, LeastPause = 6, MostPause = 11; // seconds

    static readonly string[] gestures = ["action_8", "action_7", "action_2", "action_5", "action_19", "action_16"];

    float next;

    protected override void Start() => next = Time.Now + FirstPause;

    protected override void Update()
    {
        if (Time.Now < next) return;
        Get<Animator>().Trigger(Random.Pick(gestures));
        next = Time.Now + Random.Between(LeastPause, MostPause);
    }
}
