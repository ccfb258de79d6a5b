using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>The match: begins it, and moves puck and paddles while it runs.</summary>
public sealed class GameTable : OnePerScene<GameTable>
{
    public const string CanPlayAnim = "CanPlayAnim", IsGoal = "IsGoal", IsWin = "isWin", IsLose = "isLose";

    /// <summary>Seconds for which the sign for a goal is seen.</summary>
    public const float GoalTime = 1.7f;

    const float TapToPauseTime = 2.1f, EndTime = 0.5f; // seconds

    /// <summary>Units a second of the computer's paddle.</summary>
    const float GameSpeedEasyAI = 5, GameSpeedMediumAI = 7, GameSpeedHardAI = 11, GameSpeedInsaneAI = 17;

    public float gameSpeedAI;

    public required Rink Rink;

    /// <summary>The button; there is one only while the match runs.</summary>
    public required SceneObject Pause;

    /// <summary>The camera over the table.</summary>
    public required SceneObject View;

    public required Animator tapToPauseAnimator, goalAnimator, youWinAnimator, youLoseAnimator;
    public required List<ButtonPlayer> PlayerButtons;
    public required List<Border> Borders;
    public required List<PlayerGate> Gates;

    readonly Dictionary<string, Routine> animations = [];
    bool isKnown;

    /// <summary>The first player has never moved a paddle yet, or the puck lies still where that can hit it.</summary>
    public bool WaitsForTouch =>
        Game.Instance.IsPlaying && !PlayerGate.IsPlacingPuck && (!isKnown || (Rink.Velocity == Vector2.Zero && Rink.Puck.Y <= 0));

    /// <summary>Begins a match as soon as no advertisement is in the way.</summary>
    public void Init() => AdBreak.Ask(this, _ => StartMatch());

    /// <param name="initButton">For a new match: whose paddle the computer moves is decided anew.</param>
    public void InitPaddlesAndPuck(bool initButton)
    {
        Puck.Instance.Init();
        foreach (var player in PlayerButtons)
            if (initButton) player.Init();
            else player.InitPaddle();
    }

    /// <summary>What a device in the hands would feel.</summary>
    public void Tremble() => View.Shake(0.3f, 0.4f);

    /// <param name="degrees">Turns the sign towards a player: 0 the lower one, 180 the upper one.</param>
    public void StartGoalAnimation(float degrees) => Play(goalAnimator, IsGoal, GoalTime, degrees);

    public void StartWinAnimation(float degrees) => Play(youWinAnimator, IsWin, EndTime, degrees);

    public void StartLoseAnimation(float degrees) => Play(youLoseAnimator, IsLose, EndTime, degrees);

    protected override void Update()
    {
        Pause.Active = Game.Instance.gameState == Game.State.GameStarted;
        if (!Game.Instance.IsPlaying) return;
        isKnown |= PlayerButtons[0].IsHeld;
        foreach (var player in PlayerButtons) player.Play();
        Rink.Step(Time.Delta);
        foreach (var player in PlayerButtons) player.Follow();
        Puck.Instance.Follow();
        foreach (var contact in Rink.Contacts) Tell(contact);
        if (Rink.InGoal != 0) Gates.First(gate => gate.Player == (Rink.InGoal < 0 ? Game.Player.PlayerOne : Game.Player.PlayerTwo)).TakeGoal();
    }

    void StartMatch()
    {
        if (!IsOn) return;
        var game = Game.Instance;
        AudioController.Instance.PlaySound("game_start");
        (game.playerOneScore, game.playerTwoScore) = (0, 0);
        InitPaddlesAndPuck(initButton: true);
        foreach (var border in Borders) border.Get<Glow>().EnableGlowOverlays(false);
        gameSpeedAI = game.gameMode switch
        {
            Game.Mode.Easy => GameSpeedEasyAI,
            Game.Mode.Medium => GameSpeedMediumAI,
            Game.Mode.Hard => GameSpeedHardAI,
            Game.Mode.Insane => GameSpeedInsaneAI,
            _ => 0,
        };
        foreach (var end in new[] { youWinAnimator, youLoseAnimator }) end.Enter(Signs.Hidden);
        Pause.Active = true;
        Play(tapToPauseAnimator, CanPlayAnim, TapToPauseTime);
        Gates[0].StartPlacingPuck(Puck.FaceOff);
    }

    void Tell(Contact contact)
    {
        Puck.Instance.Touch(contact.IsNew);
        if (contact.Paddle is { } paddle) PlayerButtons[paddle].paddle.Touch(contact);
        else Borders.MinBy(border => border.DistanceTo(contact.Point))!.Touch(contact.IsNew);
    }

    void Play(Animator animator, string parameter, float seconds, float? degrees = null)
    {
        if (degrees is { } turn) Turn(animator.Object, turn);
        if (animations.TryGetValue(parameter, out var running)) running.Stop();
        animations[parameter] = Begin(Animation(animator, parameter, seconds));
    }

    /// <summary>What stands beside the middle stays on that side, away from the scores.</summary>
    static void Turn(SceneObject sign, float degrees)
    {
        sign.Parent!.Turn = new(0, 0, degrees);
        var aside = -MathF.Abs(sign.Position.X);
        sign.Position = sign.Position with { X = degrees == 0 ? aside : -aside };
    }

    static IEnumerator<Wait> Animation(Animator animator, string parameter, float seconds)
    {
        animator.Set(parameter, true);
        yield return Wait.Seconds(seconds);
        animator.Set(parameter, false);
    }
}
