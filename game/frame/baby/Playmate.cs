/*
 * Puts a baby with a shadow beside the board and turns events of the game into movements. Make
 * builds the objects around one state machine that all playmates share, and the public methods
 * then only tell the Animator which state to enter. Short acts lead back to idle by themselves,
 * while a dance runs until another state is entered.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The baby beside the board, who feels with the player.</summary>
public sealed class Playmate(Animator baby) : Component
{
    const float Flow = 0.22f; // seconds from one movement into the next
    const string Wave = "action_8", ScratchHead = "action_28";

    static readonly string[] joys = ["action_5", "action_19", "action_21"];
    static readonly string[] dances = ["cheer", "dance_0", "dance_2", "dance_5"];
    /// <summary>
    /// Must stay below joys and dances: static fields are initialized in textual order, and Moves
    /// reads both arrays.
    /// </summary>
    static readonly StateMachine moves = Moves();

    /// <summary>
    /// During a fade the state being entered counts, not the one being left.
    /// </summary>
    string Doing => baby.NextState ?? baby.State;

    public static SceneObject Make()
    {
        var baby = GuestBaby.Make(moves);
        baby.Turn = new(-7, -12, 0);
        var shade = new Sprite("pairs/shade") { Size = new(1.7f, 0.42f), DrawOrder = -5 };
        return new("Playmate")
        {
            Components = { new Playmate(baby.Get<Animator>()) },
            Children = { new("Shade") { Position = new(0.06f, 0.04f, 3), Components = { shade } }, baby },
        };
    }

    public void Rejoice() => baby.Enter(Random.Pick(joys), Flow);

    /// <summary>
    /// Only an idle baby scratches its head, so a joy or dance under way is not cut short.
    /// </summary>
    public void Wonder()
    {
        if (Doing == GuestBaby.Idle) baby.Enter(ScratchHead, Flow);
    }

    /// <summary>It goes on until <see cref="EndDance"/>.</summary>
    public void Dance() => baby.Enter(Random.Pick(dances), Flow);

    public void EndDance()
    {
        if (IsOn && dances.Contains(Doing)) baby.Enter(GuestBaby.Idle, Flow);
    }

    protected override void Start() => baby.Enter(Wave, Flow);

    static StateMachine Moves()
    {
        var machine = new StateMachine { States = { new(GuestBaby.Idle, "idle_0") } };
        foreach (var dance in dances) machine.States.Add(new(dance, dance));
        foreach (var act in joys.Append(Wave).Append(ScratchHead))
        {
            // Played once, then the transition fades to idle; dances get no such transition.
            machine.States.Add(new(act, act) { Loops = false });
            machine.Transitions.Add(new(act, GuestBaby.Idle) { Fade = Flow });
        }
        return machine;
    }
}
