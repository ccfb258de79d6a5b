/*
 * Turns the window's SDL events into calls on Controls, which queues fingers, keys, wheel and text
 * for its next steps. Take sorts the events; TakeButton and TakeTouch bring mouse and touch to the
 * same press, move and release, with points in window pixels. The other way round, Controls raises
 * events when text, tilt or the cursor is wanted, and handlers here switch SDL accordingly.
 * Dispose takes the handlers off and closes the sensor.
 */
using System.Numerics;
using Playhouse.Engine.Platform;
using SDL;
using static SDL.SDL3;

namespace Playhouse.Engine.Input;

/// <summary>Hands what happens in a window on to the controls of a run.</summary>
public sealed unsafe class SdlInput : IDisposable
{
    readonly Controls controls;
    readonly Window window;
    SDL_Sensor* leaning;

    public SdlInput(Controls controls, Window window)
    {
        (this.controls, this.window) = (controls, window);
        window.Happened += Take;
        controls.TakesTextChanged += ComposeText;
        controls.TakesTiltChanged += ReadTilt;
        controls.ShowsCursorChanged += ShowCursor;
        // The event tells only of changes, so the wish for text that stands by now is applied by
        // hand.
        ComposeText(controls.TakesText);
    }

    public void Dispose()
    {
        window.Happened -= Take;
        controls.TakesTextChanged -= ComposeText;
        controls.TakesTiltChanged -= ReadTilt;
        ReadTilt(false);
        controls.ShowsCursorChanged -= ShowCursor;
    }

    void Take(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            // The system repeats touches as mouse events and a pen's strokes as touches: each press counts once.
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when happened.motion.which != SDL_TOUCH_MOUSEID:
                controls.Move(Controls.Mouse, Pixels(happened.motion.x, happened.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.which != SDL_TOUCH_MOUSEID:
                TakeButton(happened.button);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                // A flipped wheel reports the opposite sign; turning it back keeps up positive, as
                // Controls.Wheel has it.
                controls.TurnWheel(happened.wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -happened.wheel.y : happened.wheel.y);
                break;
            case >= SDL_EventType.SDL_EVENT_FINGER_DOWN and <= SDL_EventType.SDL_EVENT_FINGER_CANCELED
                when happened.tfinger.touchID != SDL_MOUSE_TOUCHID && happened.tfinger.touchID != SDL_PEN_TOUCHID:
                TakeTouch(happened.tfinger);
                break;
            // A key that is held repeats its down event; only the first one is a press.
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !happened.key.repeat:
                if (SdlKeys.Find(happened.key) is var pressed and not Key.None) controls.PressKey(pressed);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                if (SdlKeys.Find(happened.key) is var released and not Key.None) controls.ReleaseKey(released);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                controls.Type(happened.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_SENSOR_UPDATE when leaning != null && happened.sensor.which == SDL_GetSensorID(leaning):
                // The sensor gives metres per second squared: 4.9 becomes about 0.5, and a jolt
                // beyond 1 g is cut off.
                controls.Lean(Math.Clamp(happened.sensor.data[0] / SDL_STANDARD_GRAVITY, -1, 1));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                controls.HasFocus = false;
                // Releases may go to another window from now on, and keys held at this moment
                // would stay held.
                controls.ReleaseAll();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                controls.HasFocus = true;
                break;
        }
    }

    void TakeButton(in SDL_MouseButtonEvent button)
    {
        if (button.Button == SDLButton.SDL_BUTTON_LEFT)
        {
            controls.Move(Controls.Mouse, Pixels(button.x, button.y));
            if (button.down) controls.Press(Controls.Mouse, Pixels(button.x, button.y));
            else controls.Release(Controls.Mouse);
            return;
        }
        var key = button.Button switch
        {
            SDLButton.SDL_BUTTON_RIGHT => Key.MouseRight,
            SDLButton.SDL_BUTTON_MIDDLE => Key.MouseMiddle,
            _ => Key.None,
        };
        if (key == Key.None) return;
        if (button.down) controls.PressKey(key);
        else controls.ReleaseKey(key);
    }

    void TakeTouch(in SDL_TouchFingerEvent touch)
    {
        // Clearing the top bit keeps the number from being negative, so no touch can pass for
        // Controls.Mouse, which is -1.
        var hand = (long)touch.fingerID & long.MaxValue;
        // Touches come as parts of the window from 0 to 1: 0.5 of a width of 800 is 400.
        var point = new Vector2(touch.x * window.Width, touch.y * window.Height);
        switch (touch.type)
        {
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                controls.Press(hand, point);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                controls.Move(hand, point);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                // Release carries no point, so the last stretch of the way is told first.
                controls.Move(hand, point);
                controls.Release(hand);
                break;
            default:
                controls.Cancel(hand);
                break;
        }
    }

    /// <summary>
    /// Mouse events come in window units: at a density of 2, 100 becomes 200 pixels.
    /// </summary>
    Vector2 Pixels(float x, float y) => new Vector2(x, y) * SDL_GetWindowPixelDensity(window.Handle);

    static void ShowCursor(bool wanted)
    {
        if (wanted) SDL_ShowCursor();
        else SDL_HideCursor();
    }

    /// <summary>Most desktops have no such sensor; tablets do.</summary>
    void ReadTilt(bool wanted)
    {
        // Closing what is open first keeps each successful init matched by one quit, whatever the
        // order of calls.
        if (leaning != null)
        {
            SDL_CloseSensor(leaning);
            leaning = null;
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_SENSOR);
        }
        if (!wanted || !SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_SENSOR)) return;
        using var sensors = SDL_GetSensors();
        // The first accelerometer that opens is taken; one that fails to open leaves null, and the
        // search goes on.
        for (var i = 0; i < (sensors?.Count ?? 0) && leaning == null; i++)
            if (SDL_GetSensorTypeForID(sensors![i]) == SDL_SensorType.SDL_SENSOR_ACCEL) leaning = SDL_OpenSensor(sensors[i]);
        // Without a sensor the subsystem is given back here, because the next call quits it only
        // when leaning is set.
        if (leaning == null) SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_SENSOR);
    }

    void ComposeText(bool wanted)
    {
        if (wanted) SDL_StartTextInput(window.Handle);
        else SDL_StopTextInput(window.Handle);
    }
}
