using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>This one goes up in confetti when it is hit.</summary>
public sealed class PemmoCrossRudIvevaer(SceneObject joystick, Animator anim, Particles smokepuff) : RudIvevaer(joystick, anim, smokepuff)
{
    /// <summary>It stays on the field.</summary>
    protected override (Vector3 Least, Vector3 Most) Room => (new(-Town.SideEdge, -1, Town.NearEdge), new(Town.SideEdge, 100, Town.FarEdge));

    public override void Hit(Vector3 flyDir)
    {
        if (!IsOn) return;
        Hitted = true;
        Scenes.Find<Crossing>()!.GameOver();
        ExplodeParticle.Explode("Pemmo_Explodes", Object.WorldPosition);
        Object.Active = false;
    }
}
