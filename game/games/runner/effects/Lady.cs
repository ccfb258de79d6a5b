using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A woman who yells when the player runs into her.</summary>
public sealed class Lady : Touchable
{
    public List<clsAudio> YellSound = [];

    protected override void Touched(SceneObject other)
    {
        if (other.Tag != Tags.Player) return;
        Get<Animator>().Trigger("yell");
        AudioManager.PlaySoundFx(Random.Pick(YellSound));
    }
}
