using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner;

/// <summary>On each sector of the wheel: tells that the pointer has come to it, and ticks.</summary>
public sealed class WheelTrigger(enumWheelSelection selection, Clip clip) : Component
{
    const float Volume = 0.5f;

    public readonly enumWheelSelection WheelSelection = selection;

    protected override void TriggerEntered(Collider other)
    {
        if (other.Object.Tag != Tags.WheelArror) return;
        Get<AudioSource>().PlayOneShot(clip, Volume);
        Wheel.WheelSelection = WheelSelection;
        other.Object.Parent?.Find<WheelPointer>()?.Push();
    }
}
