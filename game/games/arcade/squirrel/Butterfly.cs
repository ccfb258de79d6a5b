/*
 * Carries a butterfly in circles round the running axis while it keeps its distance from the rig;
 * Make joins model and component, and each Update sets the whole pose afresh from the time.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>Flutters about some way ahead of the squirrel.</summary>
sealed class Butterfly(SceneObject rig, float ahead, float around) : Component
{
    const float Beat = 17, Wide = 55; // of the wings: radians a second, degrees

    readonly float phase = around * 0.7f;
    SceneObject left = null!, right = null!;

    public static SceneObject Make(SceneObject rig, float ahead, float around)
    {
        var made = ModelTree.Read("squirrel/forest", "butterfly");
        made.Scale = new(0.9f);
        made.Components.Add(new Butterfly(rig, ahead, around));
        return made;
    }

    protected override void Wake() => (left, right) = (Object.Child("WingL"), Object.Child("WingR"));

    protected override void Update()
    {
        var time = Time.Now + phase;
        var (sin, cos) = MathF.SinCos(time * 0.5f + around);
        // Between 4.8 and 6.4 units from the axis.
        var reach = 5.6f + 0.8f * MathF.Sin(time * 1.3f);
        Object.Position = new(sin * reach, cos * reach, rig.WorldPosition.Z + ahead + 2 * MathF.Sin(time * 0.37f));
        // The last angle runs against the circle and adds half a turn, so the head points to the
        // axis: at the top, 0 gives 180.
        Object.Turn = new(10, 20 * MathF.Sin(time), -float.RadiansToDegrees(time * 0.5f + around) + 180);
        var wings = Wide * MathF.Sin(time * Beat);
        (left.Turn, right.Turn) = (new(0, wings, 0), new(0, -wings, 0));
    }
}
