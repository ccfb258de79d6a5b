using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Moves its object from one thing that can be touched to another: look, here! Both lie on canvases.</summary>
public sealed class TravelSparkles : Component
{
    public SceneObject[] placesToTravel = [];

    /// <summary>Seconds at one place.</summary>
    public (float Least, float Most) minMaxPosTime = (1.6f, 2.8f);

    float posTime, time;

    protected override void Start() => Travel();

    protected override void Update()
    {
        if (Time.Now - time > posTime) Travel();
    }

    void Travel()
    {
        (time, posTime) = (Time.Now, Random.Between(minMaxPosTime.Least, minMaxPosTime.Most));
        if (placesToTravel.Length == 0 || Random.Pick(placesToTravel) is not { Removed: false, ActiveInTree: true } place) return;
        Object.Get<Twinkles>()?.Surround(place);
    }
}
