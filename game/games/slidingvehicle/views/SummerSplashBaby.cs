using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Water splashes while a baby paddles: its movement calls both methods.</summary>
public sealed class SummerSplashBaby(SceneObject? splashEffect) : Component
{
    protected override void Start() => EventAnimationStop();

    public void EventAnimationStart() => splashEffect?.Active = Seasons.Instance.Current == Kit.Season.Summer;

    public void EventAnimationStop() => splashEffect?.Active = false;
}
