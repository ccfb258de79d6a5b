using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub;

/// <summary>Plays one sound on the source of its own object when a control says so.</summary>
public sealed class PlayTestSound : Component
{
    public Clip? ClipToPLay;

    public void PlayClip()
    {
        if (ClipToPLay != null) Get<AudioSource>().Play(ClipToPLay);
    }

    public void StopClip() => Get<AudioSource>().Stop();
}
