using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ReactionGame;

/// <summary>The hungry baby. The plate from which it was fed says how it is glad.</summary>
static class Eater
{
    public const string Index = "Index", Reaction = "Reaction", Won = "Won", Hungry = "Hungry", Dizzy = "Dizzy";

    /// <summary>Seconds from one movement into the next.</summary>
    public const float Flow = 0.15f;

    /// <summary>By plate: claps, laughs, hops, blows a kiss, thumbs up, giggles, jumps for joy, shows its muscles.</summary>
    static readonly string[] joys = ["action_5", "action_0", "action_6", "action_7", "action_19", "action_21", "action_22", "action_25"];

    static readonly StateMachine moves = Moves();

    public static SceneObject Make()
    {
        var baby = GuestBaby.Make(moves);
        var animator = baby.Get<Animator>();
        baby.Turn = new(-7, -14, 0);
        baby.Components.Add(new Ticklish(() =>
        {
            if (animator.State == GuestBaby.Idle) animator.Enter(joys[1], Flow);
        }));
        return baby;
    }

    static StateMachine Moves()
    {
        var machine = new StateMachine { States = { new(GuestBaby.Idle, "idle_0"), new(Won, "cheer"), new(Hungry, "sad"), new(Dizzy, "action_12") } };
        for (var i = 0; i < joys.Length; i++)
        {
            machine.States.Add(new(joys[i], joys[i]) { Loops = false, Speed = 1.25f });
            machine.Transitions.Add(new(StateMachine.Any, joys[i], If.Triggered(Reaction), If.Is(Index, i)) { Fade = Flow });
            machine.Transitions.Add(new(joys[i], GuestBaby.Idle) { Fade = Flow });
        }
        return machine;
    }
}
