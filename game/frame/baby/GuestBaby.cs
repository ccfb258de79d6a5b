using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The baby for any scene: dressed as the child left it, blinking and looking about, and otherwise doing what it is told.</summary>
public static class GuestBaby
{
    /// <summary>The state in which it rests.</summary>
    public const string Idle = "Idle";

    /// <param name="moves">Made of its model's clips: "idle_0", "action_5", "dance_2", "cheer" and so on.</param>
    /// <param name="more">Files with more clips, as "baby/walks".</param>
    public static SceneObject Make(StateMachine moves, params string[] more) => new("Baby")
    {
        Components = { new Model("baby") { Moves = more }, new Animator(moves), new BabyLife(), new Outfit() },
    };

    /// <summary>It stands, listens, talks or dances, for as long as it likes.</summary>
    public static bool GoesOn(string state) => state is Idle || state.StartsWith("listen_", StringComparison.Ordinal)
        || state.StartsWith("talk_", StringComparison.Ordinal) || state.StartsWith("dance_", StringComparison.Ordinal);
}
