/*
 * Turns an SDL keyboard event into a `Key`. A scancode in the letter block decides by position
 * alone; any other event passes its key code to the private overload, which counts offsets within
 * unbroken runs and leaves single codes to the table.
 */
using SDL;
using static SDL.SDL_Keycode;

namespace Playhouse.Engine.Input;

/// <summary>The system's key codes as keys of our own.</summary>
static class SdlKeys
{
    /// <summary>
    /// Several codes may share one key, as both enter keys do. Keypad 0 is listed here because SDL
    /// numbers it after keypad 9, outside the run that starts at 1.
    /// </summary>
    static readonly Dictionary<SDL_Keycode, Key> others = new()
    {
        [SDLK_LEFT] = Key.Left, [SDLK_RIGHT] = Key.Right, [SDLK_UP] = Key.Up, [SDLK_DOWN] = Key.Down,
        [SDLK_SPACE] = Key.Space, [SDLK_RETURN] = Key.Return, [SDLK_KP_ENTER] = Key.Return,
        [SDLK_ESCAPE] = Key.Escape, [SDLK_AC_BACK] = Key.Escape,
        [SDLK_TAB] = Key.Tab, [SDLK_BACKSPACE] = Key.Backspace, [SDLK_DELETE] = Key.Delete, [SDLK_INSERT] = Key.Insert,
        [SDLK_HOME] = Key.Home, [SDLK_END] = Key.End, [SDLK_PAGEUP] = Key.PageUp, [SDLK_PAGEDOWN] = Key.PageDown,
        [SDLK_PLUS] = Key.Plus, [SDLK_EQUALS] = Key.Plus, [SDLK_KP_PLUS] = Key.Plus, [SDLK_MINUS] = Key.Minus, [SDLK_KP_MINUS] = Key.Minus,
        [SDLK_COMMA] = Key.Comma, [SDLK_PERIOD] = Key.Period, [SDLK_MENU] = Key.Menu, [SDLK_APPLICATION] = Key.Menu,
        [SDLK_LSHIFT] = Key.LeftShift, [SDLK_RSHIFT] = Key.RightShift, [SDLK_LCTRL] = Key.LeftCtrl, [SDLK_RCTRL] = Key.RightCtrl,
        [SDLK_LALT] = Key.LeftAlt, [SDLK_RALT] = Key.RightAlt, [SDLK_KP_0] = Key.Digit0,
    };

    /// <summary>Letters go by their place on the keyboard, for W A S D lie elsewhere in France; all else by what is written on the key.</summary>
    public static Key Find(in SDL_KeyboardEvent pressed) => pressed.scancode is >= SDL_Scancode.SDL_SCANCODE_A and <= SDL_Scancode.SDL_SCANCODE_Z
        ? Key.A + (int)(pressed.scancode - SDL_Scancode.SDL_SCANCODE_A) : Find(pressed.key);

    /// <summary>
    /// Offsets need `Key` to keep letters, digits and F1 to F12 consecutive: `SDLK_KP_3` is two
    /// past `SDLK_KP_1`, so `Digit1` + 2 gives `Digit3`. Letters still arrive here from keys
    /// outside the letter block, such as M on a French keyboard. An unlisted code gives the zero
    /// value of `Key`.
    /// </summary>
    static Key Find(SDL_Keycode code) => code switch
    {
        >= SDLK_A and <= SDLK_Z => Key.A + (int)(code - SDLK_A),
        >= SDLK_0 and <= SDLK_9 => Key.Digit0 + (int)(code - SDLK_0),
        >= SDLK_KP_1 and <= SDLK_KP_9 => Key.Digit1 + (int)(code - SDLK_KP_1),
        >= SDLK_F1 and <= SDLK_F12 => Key.F1 + (int)(code - SDLK_F1),
        _ => others.GetValueOrDefault(code),
    };
}
