using System.Numerics;
using Playhouse.Engine.Device;

namespace Playhouse.Engine.Input;

/// <summary>
/// What fingers and keys do in the present step. Updates have one view and physics steps another, each at its own pace,
/// so both see every press and every release exactly once.
/// </summary>
sealed class InputView(Screen screen, float stepSeconds)
{
    const int MostFingers = 10;
    const float LongestHold = 4; // seconds

    /// <summary>Way that makes a stroke a swipe, as part of the picture's shorter side.</summary>
    const float SwipeLength = 0.06f;

    readonly Queue<InputEvent> waiting = new();
    readonly long[] keyChanged = new long[(int)Key.Count];
    readonly bool[] keyHeld = new bool[(int)Key.Count];
    readonly Finger[] fingers = new Finger[MostFingers];
    readonly long[] hands = new long[MostFingers];
    int fingerCount;
    long step = 1;

    public ReadOnlySpan<Finger> Fingers => fingers.AsSpan(0, fingerCount);

    /// <summary>The oldest finger, but for those that gave way.</summary>
    public Finger? Lead
    {
        get
        {
            foreach (var finger in Fingers)
                if (!finger.GaveWay) return finger;
            return null;
        }
    }

    public Vector2 Pointer { get; private set; }
    public Vector2 PointerDelta { get; private set; }
    public float Wheel { get; private set; }
    public string Typed { get; private set; } = "";
    public Vector2? PressedBeside { get; private set; }

    /// <summary>Escape is down, even when a listener of the back key has taken its press.</summary>
    public bool BackKeyHeld { get; private set; }

    public bool Down(Key key) => keyHeld[(int)key] && keyChanged[(int)key] == step;
    public bool Held(Key key) => keyHeld[(int)key];
    public bool Up(Key key) => !keyHeld[(int)key] && keyChanged[(int)key] == step;

    public void Add(in InputEvent happened) => waiting.Enqueue(happened);

    /// <summary>Makes a press of this step look as if it had never happened.</summary>
    public void Forget(Key key)
    {
        keyHeld[(int)key] = false;
        keyChanged[(int)key] = 0;
    }

    /// <summary>Whatever is held was not meant for whoever looks from now on: fingers are cancelled, keys were never pressed.</summary>
    public void LetGo()
    {
        CancelFingers();
        Array.Clear(keyHeld);
        Array.Clear(keyChanged);
    }

    /// <summary>A finger came down on the game: those that lie at rest give way to it.</summary>
    public void LookPastPalms()
    {
        foreach (ref var finger in fingers.AsSpan(0, fingerCount))
            if (finger.IsAtRest) finger = finger with { GaveWay = true };
        if (Lead is { } lead) Pointer = lead.Position;
    }

    /// <summary>A finger that steers with patience does not lose its lead to one stray touch; a palm lies longer, or gives way again.</summary>
    void LetReturn()
    {
        foreach (ref var finger in fingers.AsSpan(0, fingerCount))
            if (finger is { HasReturned: false, Seconds: < LongestHold }) finger = finger with { GaveWay = false, HasReturned = true };
    }

    /// <summary>Takes in what happened, up to the second change of one finger or key: that is left for the next step.</summary>
    public void Step()
    {
        step++;
        Age();
        var pointerBefore = Pointer;
        while (waiting.TryPeek(out var next) && Take(next)) waiting.Dequeue();
        if (Lead is null) LetReturn();
        PointerDelta = Pointer - pointerBefore;
    }

    void Age()
    {
        (Wheel, Typed, PressedBeside) = (0, "", null);
        var kept = 0;
        for (var i = 0; i < fingerCount; i++)
        {
            if (!fingers[i].IsDown) continue;
            hands[kept] = hands[i];
            fingers[kept++] = fingers[i] with { Phase = FingerPhase.Still, Delta = default, Seconds = fingers[i].Seconds + stepSeconds };
        }
        fingerCount = kept;
    }

    bool Take(in InputEvent next) => next.Kind switch
    {
        InputKind.Press => Press(next.Hand, screen.FromWindow(next.Point)),
        InputKind.Move => Move(next.Hand, screen.FromWindow(next.Point)),
        InputKind.Release => End(next.Hand, FingerPhase.Ended),
        InputKind.Cancel => End(next.Hand, FingerPhase.Cancelled),
        InputKind.KeyDown => Change(next.Key, true),
        InputKind.KeyUp => Change(next.Key, false),
        InputKind.ReleaseAll => ReleaseAll(),
        InputKind.Wheel => Turn(next.Point.Y),
        _ => Type(next.Text),
    };

    bool Press(long hand, Vector2 point)
    {
        var known = Find(hand);
        if (known >= 0)
        {
            // Its release got lost, or is of this very step: the new press has to wait.
            if (fingers[known].IsDown && fingers[known].Phase != FingerPhase.Began) fingers[known] = fingers[known] with { Phase = FingerPhase.Cancelled };
            return fingers[known].Phase == FingerPhase.Began;
        }
        Point(hand, point, leads: Lead is null);
        var isBeside = point.X < 0 || point.Y < 0 || point.X > screen.Width || point.Y > screen.Height;
        if (isBeside) PressedBeside = point;
        if (isBeside || fingerCount == MostFingers) return true;
        hands[fingerCount] = hand;
        fingers[fingerCount] = new() { Number = FreeNumber(), Phase = FingerPhase.Began, Position = point, StartPosition = point };
        fingerCount++;
        return true;
    }

    bool Move(long hand, Vector2 point)
    {
        var i = Find(hand);
        Point(hand, point, leads: i >= 0 && fingers[i].Number == Lead?.Number);
        if (i < 0 || !fingers[i].IsDown) return true;
        var finger = fingers[i];
        var swipe = finger.Swipe == SwipeDirection.None ? Direction(point - finger.StartPosition) : finger.Swipe;
        fingers[i] = finger with
        {
            Phase = finger.Phase == FingerPhase.Began ? FingerPhase.Began : FingerPhase.Moved,
            Position = point,
            Delta = finger.Delta + point - finger.Position,
            Swipe = swipe,
        };
        return true;
    }

    bool End(long hand, FingerPhase phase)
    {
        var i = Find(hand);
        if (i < 0 || !fingers[i].IsDown) return true;
        if (fingers[i].Phase == FingerPhase.Began) return false;
        fingers[i] = fingers[i] with { Phase = phase };
        return true;
    }

    bool Change(Key key, bool held)
    {
        if (key == Key.Escape) BackKeyHeld = held;
        if (keyHeld[(int)key] == held) return true;
        if (keyChanged[(int)key] == step) return false;
        keyHeld[(int)key] = held;
        keyChanged[(int)key] = step;
        return true;
    }

    bool ReleaseAll()
    {
        BackKeyHeld = false;
        CancelFingers();
        for (var key = Key.None; key < Key.Count; key++)
            if (keyHeld[(int)key]) (keyHeld[(int)key], keyChanged[(int)key]) = (false, step);
        return true;
    }

    void CancelFingers()
    {
        for (var i = 0; i < fingerCount; i++)
            if (fingers[i].IsDown) fingers[i] = fingers[i] with { Phase = FingerPhase.Cancelled };
    }

    bool Turn(float notches)
    {
        Wheel += notches;
        return true;
    }

    bool Type(string text)
    {
        Typed = Typed.Length == 0 ? text : Typed + text;
        return true;
    }

    void Point(long hand, Vector2 point, bool leads)
    {
        if (hand == Controls.Mouse || leads) Pointer = point;
    }

    SwipeDirection Direction(Vector2 way)
    {
        if (way.Length() < SwipeLength * Math.Min(screen.Width, screen.Height)) return SwipeDirection.None;
        if (Math.Abs(way.X) > Math.Abs(way.Y)) return way.X < 0 ? SwipeDirection.Left : SwipeDirection.Right;
        return way.Y < 0 ? SwipeDirection.Down : SwipeDirection.Up;
    }

    int Find(long hand)
    {
        for (var i = 0; i < fingerCount; i++)
            if (hands[i] == hand) return i;
        return -1;
    }

    int FreeNumber()
    {
        var taken = 0u;
        foreach (var finger in Fingers) taken |= 1u << finger.Number;
        return BitOperations.TrailingZeroCount(~taken);
    }
}
