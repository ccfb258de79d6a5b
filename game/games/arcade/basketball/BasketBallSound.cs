using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>Four clips on one source; each ends the one before.</summary>
public sealed class BasketBallSound(params Clip?[] clips) : Component
{
    public void PlayClip(int i)
    {
        var source = Get<AudioSource>();
        source.Stop();
        if (i >= 0 && i < clips.Length && clips[i] is { } clip) source.Play(clip);
    }
}
