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

    const int Tries = 20; // most things of a long list are out of sight

    float posTime, time;

    protected override void Start() => Travel();

    protected override void Update()
    {
        if (Time.Now - time > posTime) Travel();
    }

    void Travel()
    {
        (time, posTime) = (Time.Now, Random.Between(minMaxPosTime.Least, minMaxPosTime.Most));
        for (var i = 0; i < Tries && placesToTravel.Length > 0; i++)
        {
            var place = Random.Pick(placesToTravel);
            if (!IsSeen(place)) continue;
            Get<Twinkles>().Surround(place);
            return;
        }
    }

    static bool IsSeen(SceneObject place) => place != null && place.ActiveInTree && place.FindBelow<Element>() is { Pane.Opacity: > 0.6f };
}
