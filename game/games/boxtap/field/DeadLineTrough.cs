using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The crate's rim: sparks now and then show where it is too high, and an alarm sounds when something goes over it.</summary>
public sealed class DeadLineTrough : Component
{
    const int Round = 4, LeftAt = 1, RightAt = 3;
    const float Reach = 0.55f;

    static readonly Vector3 pointLeft = new(Jar.Middle - Jar.Width / 2 - 0.17f, Jar.Rim, 0), pointRight = new(Jar.Middle + Jar.Width / 2 + 0.17f, Jar.Rim, 0);

    float reactionTime;
    bool nextIsRight;

    /// <summary>The line, with a part above each wall.</summary>
    public static SceneObject Make() => new("Dead line") { Components = { new DeadLineTrough() }, Children = { Part("Left", pointLeft), Part("Right", pointRight) } };

    protected override void Update()
    {
        reactionTime += Time.Delta;
        var second = (int)reactionTime % Round;
        if (second == (nextIsRight ? RightAt : LeftAt)) Spark();
    }

    void Spark()
    {
        Blast.Twinkle(nextIsRight ? pointRight : pointLeft, 0xFF8C1A, 4);
        nextIsRight = !nextIsRight;
    }

    static SceneObject Part(string name, Vector3 at) => new("Line " + name)
    {
        Position = at + new Vector3(0, Reach, 0),
        Components = { new BoxCollider { Size = new(0.1f, 2 * Reach, 4), IsTrigger = true }, new Alarm() },
    };

    /// <summary>Something goes over the rim here.</summary>
    sealed class Alarm : Component
    {
        protected override void TriggerEntered(Collider other)
        {
            if (other.Body == null) return;
            Blast.Twinkle(Object.WorldPosition, 0xEE3D4A, 10);
            Run.Sound.PlayOnce("effects/ui_off", 0.5f, 1.6f, Object.Name.Contains("Left") ? -0.5f : 0.5f);
        }
    }
}
