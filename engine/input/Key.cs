namespace Playhouse.Engine.Input;

/// <summary>Keys by what is printed on them, and the mouse buttons beside the left one, which is a finger.</summary>
public enum Key
{
    None,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    Left, Right, Up, Down,
    Space, Return, Escape, Tab, Backspace, Delete, Insert, Home, End, PageUp, PageDown,
    Plus, Minus, Comma, Period, Menu,
    LeftShift, RightShift, LeftCtrl, RightCtrl, LeftAlt, RightAlt,
    MouseRight, MouseMiddle,
    Count,
}
