using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Whatever touches it hides one thing; the player also sets off a movement and an effect.</summary>
public sealed class ActivateAnimation : Touchable
{
    public required ClipPlayer anm;
    public required SceneObject partical, OtherTrash;

    protected override void Touched(SceneObject other)
    {
        OtherTrash.Active = false;
        if (other.Tag == Tags.Player) Begin(Play());
    }

    IEnumerator<Wait> Play()
    {
        anm.Enabled = true;
        anm.Play();
        yield return Wait.Seconds(0.05f);
        partical.Active = true;
        partical.Get<Particles>().Play();
    }
}
