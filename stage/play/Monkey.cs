using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Play;

/// <summary>Does at random what a child and its desktop may do. The same seed gives the same events.</summary>
public sealed class Monkey(Player player, int seed)
{
    const int Hands = 5, MostStepsBack = 12;

    /// <summary>Seconds that a step back may take, doors included.</summary>
    const double StepBack = 2.5;

    static readonly Key[] commonKeys = [Key.Left, Key.Right, Key.Up, Key.Down, Key.Space, Key.Return, Key.W, Key.A, Key.S, Key.D];
    static readonly (int Width, int Height)[] windows = [(1920, 1080), (1280, 720), (800, 600), (600, 1000), (540, 960), (200, 200), (2560, 700), (700, 700)];

    /// <summary>What happens, and how often of a hundred times.</summary>
    static readonly (int Share, Action<Monkey> Do)[] events =
    [
        (36, static m => m.Tap(m.Anywhere())),
        (8, static m => m.TapControl()),
        (22, static m => m.Drag()),
        (14, static m => m.Finger()),
        (10, static m => m.PressKey()),
        (1, static m => m.Escape()),
        (2, static m => m.Input.TurnWheel(m.random.Next(-5, 6))),
        (1, static m => m.Input.Type("aé字😀")),
        (1, static m => m.Resize()),
        (1, static m => m.Minimise()),
        (4, static m => m.Idle()),
    ];

    readonly Random random = new(seed);
    readonly bool[] isDown = new bool[Hands];

    Controls Input => player.Run.Input;

    /// <summary>A hub page is open, and no door moves.</summary>
    public bool IsInHub => HubPages.Current != null && !player.Run.Scenes.IsLoading && ScreenLOader.Instance is not { IsBusy: true };

    /// <summary>One event, and the few updates until the next.</summary>
    public void Act()
    {
        var lot = random.Next(100);
        events.First(row => (lot -= row.Share) < 0).Do(this);
        Wait(random.Next(4));
    }

    /// <summary>Lets go of everything and presses Escape again and again; false when that neither leads to the hub nor ends the program.</summary>
    public bool GoBackToHub()
    {
        Input.ReleaseAll();
        Array.Clear(isDown);
        for (var step = 0; step < MostStepsBack; step++)
        {
            for (var i = 0; i < StepBack * 60; i++)
            {
                if (player.Run.QuitRequested || IsInHub) return true;
                player.Update();
            }
            player.Key(Key.Escape);
        }
        return false;
    }

    void Tap(Vector2 at)
    {
        Input.Press(Controls.Mouse, at);
        Wait(random.Next(4));
        Input.Release(Controls.Mouse);
    }

    /// <summary>Small buttons would hardly ever be hit by chance.</summary>
    void TapControl()
    {
        var controls = player.Run.Scenes.All<Control>();
        if (controls.Count == 0) return;
        var control = controls[random.Next(controls.Count)];
        if (!player.Run.Interface.Reaches(control)) return;
        var at = Places.OnScreen(player.Run, control.Object);
        Tap(player.Run.Screen.At(at.X, at.Y));
    }

    void Drag()
    {
        var at = Anywhere();
        var steps = random.Next(1, 12);
        var step = (Anywhere() - at) / steps * (random.Next(2) == 0 ? 1 : 0.25f);
        Input.Press(Controls.Mouse, at);
        for (var i = 0; i < steps; i++)
        {
            Wait(1);
            Input.Move(Controls.Mouse, at += step);
        }
        Input.Release(Controls.Mouse);
    }

    /// <summary>One of several fingers comes, moves, goes or is taken away by the system; it may stay down over many events.</summary>
    void Finger()
    {
        var hand = random.Next(Hands);
        var lot = random.Next(6);
        if (!isDown[hand]) Input.Press(hand, Anywhere());
        else if (lot < 2) Input.Move(hand, Anywhere());
        else if (lot < 5) Input.Release(hand);
        else Input.Cancel(hand);
        isDown[hand] = !isDown[hand] || lot < 2;
    }

    void PressKey()
    {
        var key = random.Next(3) > 0 ? commonKeys[random.Next(commonKeys.Length)] : (Key)random.Next(1, (int)Key.Count);
        Input.PressKey(key);
        Wait(random.Next(6));
        Input.ReleaseKey(key);
    }

    /// <summary>Seldom, or no game would get far.</summary>
    void Escape()
    {
        if (random.Next(3) == 0) player.Key(Key.Escape);
    }

    void Resize()
    {
        var (width, height) = windows[random.Next(windows.Length)];
        player.Run.Screen.Resize(width, height);
    }

    void Minimise()
    {
        Array.Clear(isDown);
        player.Minimise(random.Next(2) == 0 ? 5 : 600);
    }

    void Idle()
    {
        Input.ReleaseAll();
        Array.Clear(isDown);
        Wait(random.Next(20) == 0 ? 720 : random.Next(20, 90));
    }

    void Wait(int updates)
    {
        for (var i = 0; i < updates && !player.Run.QuitRequested; i++) player.Update();
    }

    /// <summary>A point of the window: mostly in the picture, now and then beside it.</summary>
    Vector2 Anywhere()
    {
        var (x, y) = (random.NextSingle(), random.NextSingle());
        var screen = player.Run.Screen;
        return random.Next(12) == 0 ? new(x * screen.WindowWidth, y * screen.WindowHeight) : screen.At(x, y);
    }
}
