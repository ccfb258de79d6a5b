using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Whatever touches it hides one thing; the player also sets off a movement and an effect.</summary>
public sealed class ActivateAnimation : Component
{
    public required ClipPlayer anm;
    public required SceneObject partical, OtherTrash;

    protected override void ContactBegan(Contact contact) => Act(contact.Other);

    protected override void TriggerEntered(Collider other) => Act(other);

    void Act(Collider other)
    {
        OtherTrash.Active = false;
        if (other.Object.Tag == Tags.Player) Begin(Play());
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
