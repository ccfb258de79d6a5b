using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Lets a chip's clip hand over to another one.</summary>
public sealed class ChipAnimationEvent(params MotionClip[] clips) : Component
{
    const float Fade = 0.2f;

    public void PlayAnimation(string name) => Get<ClipPlayer>().Play(Array.Find(clips, clip => clip.Name == name), Fade);
}
