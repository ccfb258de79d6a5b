using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Lets its object grow in with an overshoot whenever it is switched on, and rock a little afterwards.</summary>
public sealed class Lively : Component
{
    const float ArrivalTime = 0.34f, RockTime = 3.4f; // seconds

    float began;

    /// <summary>Seconds, so that the parts of a screen arrive one after the other and do not rock in step.</summary>
    public float Delay { get; set; }

    /// <summary>Degrees to either side.</summary>
    public float Rock { get; init; }

    public static SceneObject Around(SceneObject item, float delay = 0, float rock = 0) =>
        new(item.Name + " arrival") { Components = { new Lively { Delay = delay, Rock = rock } }, Children = { item } };

    public void Arrive()
    {
        began = Time.Now + Delay;
        Update();
    }

    protected override void SwitchedOn() => Arrive();

    protected override void Update()
    {
        var time = Time.Now - began;
        Object.Scale = new(Math.Max(0.001f, Ease.OutBack.At(Math.Clamp(time / ArrivalTime, 0, 1))));
        Object.Turn = new(0, 0, Rock * MathF.Sin(time * MathF.Tau / RockTime - Delay * 14));
    }
}
