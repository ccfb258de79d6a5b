/*
 * Builds the state machines that animate the signs. Each has two states, Hidden and Shown, and a
 * switch named by the caller that leads from one to the other; the public methods differ in their
 * clips and in whether the switch also leads back. GameTable sets these switches and times them.
 */
using Playhouse.Engine.Animation;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>How the signs over the table come, and the pause button that calls at the start of a match.</summary>
static class Signs
{
    /// <summary>
    /// Public because GameTable enters this state by name to clear the end signs for a new match.
    /// </summary>
    public const string Hidden = "Hidden";

    const string Shown = "Shown";
    const float Later = GameTable.GoalTime - 0.1f; // the last goal has its sign first

    static readonly Property size = Property.Of(static item => item.Scale.X, static (item, value) => item.Scale = new(value));

    static readonly MotionClip away = new("Away") { Curves = { { size, (0, 0) } } };

    /// <summary>
    /// Ends at size 0 after 1.7 seconds, the length of GoalTime; the two must change together.
    /// </summary>
    static readonly MotionClip hops = new("Hops")
    {
        Curves =
        {
            { size, (0, 0), (0.35f, 1, Ease.OutBack), (0.8f, 0.94f), (1.2f, 1.04f), (1.55f, 1), (1.7f, 0, Ease.InBack) },
            { Property.Spin, (0, -8), (0.35f, 4), (0.8f, -4), (1.2f, 3), (1.7f, 0) },
        },
    };

    /// <summary>
    /// Nothing is seen until 1.6 seconds; the sign is full at 2.1 and then swells gently twice
    /// until 6.1.
    /// </summary>
    static readonly MotionClip stays = new("Stays")
    {
        Curves =
        {
            { size, (0, 0), (Later, 0), (Later + 0.5f, 1, Ease.OutBack), (Later + 1.5f, 1.05f), (Later + 2.5f, 1), (Later + 3.5f, 1.05f), (Later + 4.5f, 1) },
            { Property.Spin, (0, -14), (Later, -14), (Later + 0.5f, 0, Ease.OutBack) },
        },
    };

    static readonly MotionClip rests = new("Rests") { Curves = { { size, (0, 1) } } };

    /// <summary>
    /// Starts and ends at size 1 and spin 0, so the loop has no jump.
    /// </summary>
    static readonly MotionClip calls = new("Calls")
    {
        Curves =
        {
            { size, (0, 1), (0.2f, 1.22f, Ease.OutBack), (0.45f, 1), (0.7f, 1) },
            { Property.Spin, (0, 0), (0.15f, -9), (0.3f, 9), (0.45f, 0), (0.7f, 0) },
        },
    };

    /// <summary>There for as long as its switch is on.</summary>
    public static StateMachine While(string parameter) => Between(parameter, away, hops, comesBack: true);

    /// <summary>Comes when its switch is set, and stays.</summary>
    public static StateMachine Once(string parameter) => Between(parameter, away, stays, comesBack: false);

    public static StateMachine Calling(string parameter) => Between(parameter, rests, calls, comesBack: true, loops: true);

    static StateMachine Between(string parameter, MotionClip off, MotionClip on, bool comesBack, bool loops = false)
    {
        var machine = new StateMachine
        {
            States = { new(Hidden, off), new(Shown, on) { Loops = loops } },
            Transitions = { new(Hidden, Shown, If.On(parameter)) { Fade = 0 } },
        };
        // Without a way back the sign outlasts its switch: GameTable turns the end switches off
        // after 0.5 seconds, before stays shows anything.
        if (comesBack) machine.Transitions.Add(new(Shown, Hidden, If.Off(parameter)));
        return machine;
    }
}
