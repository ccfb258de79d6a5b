using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Moves a paddle: after a finger that came down in the player's half, or as the computer.</summary>
public sealed class ButtonPlayer : HearsTouches
{
    const int NoTouch = -1;

    /// <summary>Where puck and paddle count as caught in a corner: the puck in its own units, the paddle in the table's.</summary>
    const float PuckCornerX = 1, PuckCornerY = 4.5f, PaddleCornerX = 3, PaddleCornerY = 14;

    const float CornerWidth = 0.375f; // of the zone, to either side
    const float AtHome = 0.5f;

    /// <summary>Units a second on each axis.</summary>
    const float SpeedMoveTouch = 255;

    /// <summary>The computer waits beside its goal and leaves it open: small children score, too.</summary>
    static readonly Vector2 besideGoal = new(3.85f, 8.5f);

    /// <summary>The easiest opponent stands farther from it: nearly every child scores.</summary>
    static readonly Vector2 easyPlace = new(4, 7.5f);

    public required Paddle paddle;

    /// <summary>Its place and scale are those of the zone that the paddle may use.</summary>
    public required SceneObject playerZone;

    public required Rink Rink;

    Vector2 seat, initialPosition;
    InputTouch inputTouch;
    int index = NoTouch;
    bool isComputerAI, cornerTrigger;

    public bool IsHeld => index != NoTouch;

    int Number => paddle.Player == Game.Player.PlayerOne ? 0 : 1;
    public Vector2 Place => Rink.Paddles[Number];
    Vector2 Zone => new(playerZone.WorldPosition.X, playerZone.WorldPosition.Y);
    Vector2 HalfZone => new Vector2(playerZone.WorldScale.X, playerZone.WorldScale.Y) / 2;

    /// <summary>For a new match.</summary>
    public void Init()
    {
        index = NoTouch;
        isComputerAI = Game.Instance.gameMode != Game.Mode.TwoPlayers && paddle.Player == Game.Player.PlayerTwo;
        initialPosition = !isComputerAI ? seat : Game.Instance.gameMode == Game.Mode.Easy ? easyPlace : besideGoal;
        InitPaddle();
    }

    /// <summary>After a goal.</summary>
    public void InitPaddle()
    {
        Rink.Put(Number, initialPosition);
        paddle.SetDown(initialPosition);
    }

    public override void TouchOnDown(InputTouch touch)
    {
        if (!isComputerAI) (index, inputTouch) = (touch.touchIndex, touch);
    }

    public override void TouchOnDrag(InputTouch touch)
    {
        if (touch.touchIndex == index) inputTouch = touch;
    }

    public override void TouchOnDragOther(InputTouch touch) => TouchOnDrag(touch);

    public override void TouchOnUp(InputTouch touch)
    {
        if (touch.touchIndex != index) return;
        index = NoTouch;
        paddle.InitCurrentForce();
    }

    public override void TouchOnUpOther(InputTouch touch) => TouchOnUp(touch);

    public override void TouchOnCancel(InputTouch touch) => TouchOnUp(touch);

    /// <summary>The paddle's next step; called once an update while the match runs.</summary>
    public void Play()
    {
        Rink.Move(Number, Place, paddle.force);
        if (!IsOn) return;
        if (isComputerAI) PlayAsComputer();
        else if (IsHeld) TouchMove(new(inputTouch.touchPos.X, inputTouch.touchPos.Y));
        else paddle.InitCurrentForce();
    }

    /// <summary>Shows where the rink has let the paddle go.</summary>
    public void Follow() => paddle.Object.Position = new(Place, 0);

    public bool IsPuckAndPaddleInCorner()
    {
        var puck = Rink.Puck / Puck.Units;
        var (side, end) = (Math.Sign(puck.X), Math.Sign(puck.Y));
        return puck.X * side >= PuckCornerX && puck.Y * end >= PuckCornerY && Place.X * side >= PaddleCornerX && Place.Y * end >= PaddleCornerY;
    }

    protected override void Wake() => seat = initialPosition = new(paddle.Object.Position.X, paddle.Object.Position.Y);

    protected override void SwitchedOn() => cornerTrigger = false;

    protected override void Update()
    {
        // While the match stands still, nobody tells that the finger is lifted, and its number goes to the next one.
        if (IsHeld && !Game.Instance.IsPlaying && !IsFingerDown()) TouchOnUp(inputTouch);
    }

    bool IsFingerDown()
    {
        foreach (var finger in Run.Input.Fingers)
            if (finger.Number == index) return finger.IsDown;
        return false;
    }

    void TouchMove(Vector2 target)
    {
        if (PlayerGate.IsPlacingPuck) return;
        var (zone, half) = (Zone, HalfZone);
        if (IsPuckAndPaddleInCorner()) half.X *= 2 * CornerWidth;
        target = Vector2.Clamp(target, zone - half, zone + half);
        if (!isComputerAI) target = MoveFromTo(Place, target, Time.Delta * SpeedMoveTouch);
        paddle.SetForce(Vector2.Distance(Place, target));
        Rink.Move(Number, target, paddle.force);
    }

    /// <summary>It waits at its own height while the puck is far away; else it comes from behind the puck.</summary>
    void PlayAsComputer()
    {
        var isCaught = IsPuckAndPaddleInCorner() || Rink.IsPinning(Number);
        if (cornerTrigger) cornerTrigger = Vector2.Distance(Place, initialPosition) >= AtHome;
        else cornerTrigger = isCaught;

        var puck = Rink.Puck;
        var x = cornerTrigger ? initialPosition.X : puck.X;
        var y = puck.Y >= 0 ? puck.Y + (5 - (int)Game.Instance.gameMode) * 0.5f : initialPosition.Y;
        x = Math.Clamp(x, Zone.X - HalfZone.X, Zone.X + HalfZone.X);
        TouchMove(MoveFromTo(Place, new(x, y), Time.Delta * GameTable.Instance.gameSpeedAI));
    }

    /// <summary>On each axis by itself.</summary>
    static Vector2 MoveFromTo(Vector2 from, Vector2 to, float step) => from + Vector2.Clamp(to - from, new(-step), new(step));
}
