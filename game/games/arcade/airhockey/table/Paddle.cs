using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>A paddle. The farther it has moved in its last step, the harder it pushes the puck.</summary>
public sealed class Paddle(Game.Player player) : Component
{
    const float GlideTime = 0.3f; // seconds, back to its place after a goal

    public float force = 500;
    const float ForceDelta = 0.1f;
    const string SoundNameOnCollision = "paddle_hit";

    /// <summary>Flies up where the puck is hit.</summary>
    public required Particles Sparks;

    /// <summary>What is seen; it glides where the paddle itself is set to another place.</summary>
    public required SceneObject Look;

    float forceInit;

    public Game.Player Player => player;

    /// <summary>The push of a paddle that nobody moves.</summary>
    public void InitCurrentForce() => force = forceInit * ForceDelta * 0.25f;

    public void SetForce(float moved) => force = forceInit * (moved + 0.0025f) / ForceDelta;

    public void Touch(Contact contact)
    {
        Get<Glow>().Light();
        if (!contact.IsNew) return;
        AudioController.Instance.PlaySound(SoundNameOnCollision);
        if (!Game.Instance.areParticlesEnabled) return;
        Sparks.Object.Position = new(contact.Point, 0);
        Sparks.Play();
    }

    public void SetDown(Vector2 at)
    {
        Get<Glow>().EnableGlowOverlays(false);
        var way = Object.Position - new Vector3(at, 0);
        Object.Position = new(at, 0);
        Look.Position += way;
        Look.MoveTo(Vector3.Zero, GlideTime, Ease.OutBack);
    }

    protected override void Wake() => forceInit = force;

    protected override void SwitchedOn()
    {
        InitCurrentForce();
        Look.Position = Vector3.Zero;
    }
}
