using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>A sound of the place that is on while sounds are.</summary>
public sealed class ActivateMusic : Component
{
    protected override void Update() => Get<AudioSource>().Enabled = KitSounds.Effects.IsOn;
}
