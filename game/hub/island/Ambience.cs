using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>Music, the sea and the noise of the rides. All of it falls silent with this object.</summary>
sealed class Ambience : Component
{
    const string Song = "music/island_0";
    const float SeaVolume = 0.5f;

    readonly AudioSource sea = new("effects/sea_loop") { Loop = true, Volume = SeaVolume, PlayOnStart = true };

    protected override void Wake() => Object.Add(sea);

    protected override void SwitchedOn()
    {
        SceneMusic.Play(Song);
        LetRidesSound(true);
    }

    protected override void SwitchedOff()
    {
        SceneMusic.Stop();
        LetRidesSound(false);
    }

    static void LetRidesSound(bool on)
    {
        foreach (var ride in Scenes.AllAny<NearbySound>()) ride.Enabled = on;
    }
}
