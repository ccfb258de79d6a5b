/*
 * Marks both ends of the crate's rim with sparks and sounds an alarm when something with a body
 * enters the trigger there. Make builds one part per wall, and IsLeft reads the side from the
 * object's name. Each part runs the whole left and right cycle on its own clock but sparks only in
 * its own turn.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The crate's rim: sparks now and then show where it is too high, and an alarm sounds when something goes over it.</summary>
public sealed class DeadLineTrough : Component
{
    const int Round = 4, LeftAt = 1, RightAt = 3; // seconds
    const float Reach = 0.55f, AlarmVolume = 0.2f;
    const string alarmSoundLeft = "effects/tap_alarm_left", alarmSoundRight = "effects/tap_alarm_right";

    static readonly Vector3 pointLeft = new(Vessel.Middle - 3.41f, BoxScene.Rim, 0), pointRight = new(Vessel.Middle + 3.41f, BoxScene.Rim, 0);

    float reactionTime;
    bool startLeft = true, startRight = true;

    /// <summary>The line has a part above each wall.</summary>
    public static SceneObject Make() => new("Dead line") { Children = { Part("Left", pointLeft), Part("Right", pointRight) } };

    bool IsLeft => Object.Name.Contains("Left");

    protected override void Update()
    {
        reactionTime += Time.Delta;
        var second = (int)reactionTime % Round;
        // The flags let a side fire once, though its second lasts many frames: left fires at 1 and
        // then waits until right has fired at 3.
        var (left, right) = (second == LeftAt && startLeft, second == RightAt && startRight);
        if (!left && !right) return;
        (startLeft, startRight) = (right, left);
        if (left == IsLeft) Spark(Palette.Orange, 4);
    }

    protected override void TriggerEntered(Collider other)
    {
        if (other.IsTrigger || other.Body == null) return;
        Spark(Palette.Red, 10);
        clickdetecting_csharp.Here.Play(IsLeft ? alarmSoundLeft : alarmSoundRight, AlarmVolume);
    }

    void Spark(Color color, int count) => Blast.Twinkle(IsLeft ? pointLeft : pointRight, color, count);

    /// <summary>
    /// Raised by Reach, the trigger of height 2 * Reach has its lower edge exactly at the rim.
    /// </summary>
    static SceneObject Part(string name, Vector3 at) => new("Line " + name)
    {
        Position = at + new Vector3(0, Reach, 0),
        Components = { new BoxCollider { Size = new(0.1f, 2 * Reach, 4), IsTrigger = true }, new DeadLineTrough() },
    };
}
