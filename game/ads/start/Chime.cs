using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>One sound, some time after the object appears.</summary>
public sealed class Chime(string sound, float delay) : Component
{
    const float Volume = 0.5f; // many ring together

    protected override void Wake() => SetTimer(nameof(Ring), delay);

    void Ring() => Run.Sound.PlayOnce(sound, Volume);
}
