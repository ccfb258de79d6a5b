using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>This one goes up in confetti when it is hit.</summary>
public sealed class PemmoCrossRudIvevaer(SceneObject joystick, Animator anim, Particles smokepuff) : RudIvevaer(joystick, anim, smokepuff)
{
    /// <summary>No edge ends this game: it stays on the field.</summary>
    protected override void PhysicsUpdate()
    {
        base.PhysicsUpdate();
        var (x, y, z) = (Object.WorldPosition.X, Object.WorldPosition.Y, Object.WorldPosition.Z);
        Object.WorldPosition = new(Math.Clamp(x, -Town.SideEdge, Town.SideEdge), y, MathF.Min(z, Town.FarEdge));
    }

    public override void Hit(Vector3 flyDir)
    {
        if (!IsOn) return;
        Hitted = true;
        Scenes.Get<Crossing>().GameOver();
        ExplodeParticle.Explode("Pemmo_Explodes", Object.WorldPosition);
        Bubble.Carry(Object.WorldPosition);
        Object.Active = false;
    }
}
