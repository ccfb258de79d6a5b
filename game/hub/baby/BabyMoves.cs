using Playhouse.Engine.Animation;

namespace Playhouse.Game.Hub;

/// <summary>
/// All that the baby can do, as state machines for its <see cref="Animator"/>. Triggers: "action_N", "dance_N", "note_N",
/// "faceTouch" with "faceTouchIndex", "bodyTouch" with "bodyTouchIndex", "Idle". Switches: "IsListen", "IsRudozev" (it speaks), both in
/// the variant "RudozevIndex"; "IsDancing" with "danceIndex" and "ChangeDanceStep"; "invite", while nobody has spoken to it. Whatever it
/// did, it ends in the state "Idle".
/// </summary>
public static class BabyMoves
{
    public const string Idle = Frame.GuestBaby.Idle, Invite = "invite";

    public const int Gestures = 10; // variants of listening and of talking
    public const int Dances = 10, FaceTouches = 3, BodyTouches = 3;

    const int Rests = 4, HandPlaces = 13; // of the hands, from the lowest key to the highest

    // Seconds from one movement into another: quick, but without a jerk; a finger on a piano key cannot wait.
    const float Answer = 0.22f, Strike = 0.08f;

    const float Rejoins = 0.3f; // seconds at rest after which it takes up a dance that a conversation has interrupted
    const float AtEnd = float.MaxValue;

    /// <summary>Standing in a room.</summary>
    public static readonly StateMachine AtHome =
        Make(new(Idle, new ClipMix("rest", [.. Enumerable.Range(0, Rests).Select(static i => ((float)i, new MotionClip($"idle_{i}")))])));

    /// <summary>Standing at the piano: hands above the keys whenever it rests. It dances by triggers, until "isIdle".</summary>
    public static readonly StateMachine AtPiano =
        Make(new(Idle, new MotionClip("piano_idle") { Events = { { Rejoins, nameof(AudioPlay.SetRandomDanceAnim) } } }), atPiano: true);

    static StateMachine Make(State idle, bool atPiano = false)
    {
        var moves = new StateMachine { States = { idle } };

        moves.States.Add(new(Invite, BabyActs.Invitation) { Loops = false });
        moves.Transitions.Add(new(Invite, Idle) { Fade = 0.25f });
        foreach (var action in BabyActs.AfterSpeech)
            moves.Transitions.Add(new(StateMachine.Any, Invite, If.On(Invite), If.Triggered($"action_{action}")) { Fade = Answer });
        for (var i = 0; i < BabyActs.All.Length; i++) Once(moves, BabyActs.Clip(i), Answer, If.Triggered($"action_{i}"));
        for (var i = 0; i < FaceTouches; i++) Once(moves, BabyActs.FaceClip(i), Answer, If.Triggered("faceTouch"), If.Is("faceTouchIndex", i));
        for (var i = 0; i < BodyTouches; i++) Once(moves, BabyActs.BodyClip(i), Answer, If.Triggered("bodyTouch"), If.Is("bodyTouchIndex", i));
        for (var key = 0; key < PianoKeys.Count; key++)
            Once(moves, $"note_{key * (HandPlaces - 1) / (PianoKeys.Count - 1)}", Strike, If.Triggered($"note_{key}"));
        moves.Transitions.Add(new(StateMachine.Any, Idle, If.Triggered("Idle")) { Fade = 0.2f });
        moves.Transitions.Add(new(StateMachine.Any, Idle, If.Triggered("isIdle")) { Fade = 0.2f });

        // It listens at once, whatever it does; it never talks or dances away from something that it performs.
        var (listens, talks, dances) = (Names("listen", Gestures), Names("talk", Gestures), Names("dance", Dances));
        for (var i = 0; i < Gestures; i++)
        {
            Hold(moves, listens[i], "IsListen", [StateMachine.Any], Answer, Variant(i));
            var talk = new MotionClip(talks[i]) { Events = { { AtEnd, nameof(BehavioursHelper.EndGesture) } } };
            Hold(moves, talk, "IsRudozev", [Idle, .. listens, .. talks], Answer, Variant(i));
        }
        for (var i = 0; i < Dances; i++)
        {
            var step = new MotionClip(dances[i]) { Events = { { AtEnd, nameof(BehavioursHelper.ChangeDanceAnim) } } };
            Hold(moves, step, atPiano ? null : "IsDancing", [Idle], 0.2f, If.Is("danceIndex", i));
            moves.Transitions.Add(new(StateMachine.Any, dances[i], If.Triggered(dances[i])) { Fade = 0.2f });
            foreach (var before in dances)
                moves.Transitions.Add(new(before, dances[i], If.Triggered("ChangeDanceStep"), If.Is("danceIndex", i)) { Fade = 0.2f });
        }
        return moves;
    }

    /// <summary>Played through once, then back to rest.</summary>
    static void Once(StateMachine moves, MotionClip clip, float fade, params Condition[] when) => Once(moves, clip.Name, clip, fade, when);

    static void Once(StateMachine moves, string name, MotionClip clip, float fade, params Condition[] when)
    {
        moves.States.Add(new(name, clip) { Loops = false });
        moves.Transitions.Add(new(StateMachine.Any, name, when) { Fade = fade });
        moves.Transitions.Add(new(name, Idle) { Fade = 0.25f });
    }

    /// <summary>Goes on as long as a switch is on; without a switch until something else begins.</summary>
    static void Hold(StateMachine moves, MotionClip clip, string? name, string[] from, float fade, params Condition[] variant)
    {
        moves.States.Add(new(clip.Name, clip));
        if (name == null) return;
        foreach (var state in from)
            if (state != clip.Name) moves.Transitions.Add(new(state, clip.Name, [If.On(name), .. variant]) { Fade = fade });
        moves.Transitions.Add(new(clip.Name, Idle, If.Off(name)) { Fade = 0.25f });
    }

    static string[] Names(string kind, int count) => [.. Enumerable.Range(0, count).Select(i => $"{kind}_{i}")];

    static Condition[] Variant(int i) => [If.Above("RudozevIndex", i - 0.5f), If.Below("RudozevIndex", i + 0.5f)];
}
