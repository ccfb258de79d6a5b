using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>Two large buttons on the screen, and keys that do the same.</summary>
public sealed class PB_Controller(SceneObject _leftButton, SceneObject _rightButton, params SceneObject[] controlled) : OnePerScene<PB_Controller>
{
    const int Nobody = -1;

    static readonly Key[] fire1 = [Key.Space, Key.Up, Key.Right, Key.Return], fire2 = [Key.LeftCtrl, Key.Down, Key.Left];

    const float SignReach = 0.75f; // units from the middle of a button's picture

    int leftFinger = Nobody, rightFinger = Nobody;

    public required Texture _leftGraphics, _leftGraphicsDown, _rightGraphics, _rightGraphicsDown;

    /// <summary>The first button tells others that it is pressed.</summary>
    public bool IsEnabled { get; private set; } = true;

    public bool _b1Down { get; private set; }
    public bool _b2Down { get; private set; }

    /// <summary>Seconds for which both have been held.</summary>
    public float _b1b2DownCounter { get; private set; }

    protected override void Update()
    {
        if (Any(fire1, static key => Run.Input.Down(key))) Button1();
        if (Any(fire2, static key => Run.Input.Down(key))) Button2();
        if (Any(fire1, static key => Run.Input.Up(key))) Button1Up();
        if (Any(fire2, static key => Run.Input.Up(key))) Button2Up();
        foreach (var finger in Run.Input.Fingers) Follow(finger);
        _b1b2DownCounter = _b1Down && _b2Down ? _b1b2DownCounter + Time.Delta : 0;
    }

    public void Button1()
    {
        _b1Down = true;
        Show(_rightButton, _rightGraphicsDown);
        if (IsEnabled) Tell(nameof(Button1));
    }

    public void Button2()
    {
        _b2Down = true;
        Show(_leftButton, _leftGraphicsDown);
        Tell(nameof(Button2));
    }

    public void Button1Up()
    {
        _b1Down = false;
        Show(_rightButton, _rightGraphics);
    }

    public void Button2Up()
    {
        _b2Down = false;
        Show(_leftButton, _leftGraphics);
    }

    /// <summary>The first button tells nobody for some seconds. A rest that has begun does not get longer.</summary>
    public void DisableController(float seconds)
    {
        if (!IsEnabled) return;
        IsEnabled = false;
        SetTimer(nameof(DisableControllerInvoke), seconds);
    }

    public void DisableControllerInvoke() => IsEnabled = true;

    /// <summary>A button is let go by the finger that pressed it, wherever that has got to; and by a hand that rests in its half of the picture.</summary>
    void Follow(in Finger finger)
    {
        if (finger.Phase == FingerPhase.Began) Press(finger);
        if (finger.IsDown && !(finger.IsAtRest && IsBeside(finger))) return;
        if (finger.Number == leftFinger)
        {
            leftFinger = Nobody;
            Button2Up();
        }
        if (finger.Number == rightFinger)
        {
            rightFinger = Nobody;
            Button1Up();
        }
    }

    void Press(in Finger finger)
    {
        if (Run.Interface.Has(finger)) return;
        var touched = Touched(finger);
        if (touched == _leftButton)
        {
            leftFinger = finger.Number;
            Button2();
        }
        else if (touched == _rightButton)
        {
            rightFinger = finger.Number;
            Button1();
        }
    }

    /// <summary>It lies on neither button's sign.</summary>
    bool IsBeside(in Finger finger)
    {
        var ray = Camera.GetMain().RayAt(finger.Position);
        return !IsOnSign(_leftButton, ray) && !IsOnSign(_rightButton, ray);
    }

    static bool IsOnSign(SceneObject button, Ray ray) =>
        ray.Meets(button.WorldPosition, button.Forward) is { } met && Vector3.Distance(met, button.WorldPosition) < SignReach;

    /// <summary>Outside a game the left button is as large as its sign, and all the rest of the picture starts or goes on.</summary>
    SceneObject? Touched(in Finger finger)
    {
        var ray = Camera.GetMain().RayAt(finger.Position);
        if (!Run.Physics.Raycast(ray.Start, ray.Direction, out var hit, layers: 1 << BounceScene.FrontLayer)) return null;
        var isBeside = hit.Collider.Object == _leftButton && PB_GameController.Instance._mode != "Game" && !IsOnSign(_leftButton, ray);
        return isBeside ? _rightButton : hit.Collider.Object;
    }

    void Tell(string button)
    {
        foreach (var item in controlled) item.Send(button);
    }

    static void Show(SceneObject button, Texture picture) => button.Get<Sprite>().Picture = picture;

    static bool Any(Key[] keys, Func<Key, bool> question)
    {
        foreach (var key in keys)
            if (question(key)) return true;
        return false;
    }
}
