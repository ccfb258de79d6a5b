using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>The puck as it is seen and heard. In play it is never slow, unless it lies still and waits.</summary>
public sealed class Puck : OnePerScene<Puck>
{
    /// <summary>The table's units for one of the puck's own.</summary>
    public const float Units = 3.6f;

    /// <summary>Where it lies before a match: a little nearer to the first player, who begins.</summary>
    public static readonly Vector2 FaceOff = new(0, -0.4f);

    const float VelocityMinLimit = 11, VelocityMaxLimit = 45;
    const string SoundNameOnCollision = "puck_hit";
    public required Rink Rink;

    /// <summary>The part that turns.</summary>
    public required SceneObject Face;

    float initialScale;

    /// <summary>It lies frozen, as before a match.</summary>
    public void Init()
    {
        InitPhysics();
        Put(FaceOff);
        Object.Scale = new(initialScale);
        Face.Turn = default;
        Get<Glow>().EnableGlowOverlays(false);
    }

    public void InitPhysics() => (Rink.Velocity, Rink.Spin) = (Vector2.Zero, 0);

    public void Put(Vector2 at)
    {
        Rink.Puck = at;
        Object.Position = new(at, 0);
    }

    public void Touch(bool isNew)
    {
        if (isNew) AudioController.Instance.PlaySound(SoundNameOnCollision);
        Get<Glow>().Light();
    }

    /// <summary>Shows where the rink has moved it, and keeps its speed between the limits. One at rest stays at rest.</summary>
    public void Follow()
    {
        Object.Position = new(Rink.Puck, 0);
        Face.Turn += new Vector3(0, 0, Rink.Spin * Time.Delta);
        var speed = Rink.Velocity.Length();
        if (speed > 0) Rink.Velocity *= Math.Clamp(speed, VelocityMinLimit, VelocityMaxLimit) / speed;
    }

    protected override void Wake()
    {
        base.Wake();
        initialScale = Object.Scale.X;
    }
}
