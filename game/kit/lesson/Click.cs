using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>A touch anywhere leads on. It has to be a new one: the finger that brought the player here does not count.</summary>
public sealed class Click(string scene) : Component
{
    const float LeastTime = 0.5f; // a double tap on the last page is no wish to go on

    float since;

    public void GoOn() => NextStep.GoTo(scene);

    protected override void Start() => since = Time.RealNow;

    protected override void Update()
    {
        if (!Run.Input.Pressed || Run.Interface.IsTouched || Time.RealNow - since < LeastTime) return;
        Run.Sound.PlayOnce("effects/tap");
        GoOn();
    }
}
