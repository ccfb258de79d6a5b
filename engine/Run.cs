using System.Diagnostics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Content;
using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Storage;
using Playhouse.Engine.Text;
using Playhouse.Engine.Web;

namespace Playhouse.Engine;

/// <summary>
/// One run of a game: everything that lives from start to quit hangs on it, so a second run begins like the first.
/// A run is stepped on one thread, where <see cref="Current"/> finds it.
/// </summary>
public sealed class Run : IDisposable
{
    [ThreadStatic] static Run? current;

    public Run(RunSettings settings)
    {
        current = this;
        Settings = settings;
        Log = new(settings.LogOutput);
        Time = new(settings.WallClock);
        Random = new(settings.Seed);
        Content = new(settings.ContentFolder, Log);
        Routines = new(this);
        Scenes = new(this, settings.Scenes);
        Prefs = new(settings.DataFolder, Log);
        Device = new(this);
        Web = new(Time, Device.Network, Log);
        BackKey = new(Log);
        Input = new(Screen, Time, BackKey);
        Physics = new(this);
        Tweens = new(this);
        Sound = new(this);
        Microphone = new(this);
        Graphics = new(this);
        Fonts = new(Content);
        if (settings.CanDraw) Fonts.WarmUp();
        Interface = new(this);
        Gui = new(this);
    }

    /// <summary>The run that this thread works for.</summary>
    public static Run Current => current ?? throw new InvalidOperationException("No run on this thread: create one, or call Enter().");

    /// <summary>Whether this thread works for a run.</summary>
    public static bool Exists => current != null;

    public RunSettings Settings { get; }
    public Log Log { get; }
    public Time Time { get; }
    public Random Random { get; }
    public ContentStore Content { get; }
    public World Scenes { get; }
    public RoutineList Routines { get; }

    /// <summary>Values by key that outlive the run.</summary>
    public Preferences Prefs { get; }

    /// <summary>What the machine is and can.</summary>
    public Machine Device { get; }

    public Screen Screen { get; } = new();

    /// <summary>Requests to servers, answered in the background.</summary>
    public WebClient Web { get; }

    /// <summary>Fingers, mouse, keys.</summary>
    public Controls Input { get; }

    /// <summary>Who answers the back key.</summary>
    public BackKey BackKey { get; }

    /// <summary>Gravity, rays, sweeps and searches among the colliders of all open scenes.</summary>
    public PhysicsWorld Physics { get; }

    /// <summary>The running tweens, to stop them by object or scene.</summary>
    public TweenList Tweens { get; }

    /// <summary>Sounds, music, volumes.</summary>
    public SoundDesk Sound { get; }

    public Microphone Microphone { get; }

    /// <summary>Cameras, and what they see.</summary>
    public Renderer Graphics { get; }

    public FontBook Fonts { get; }

    /// <summary>Canvases with buttons and pictures.</summary>
    public Desk Interface { get; }

    /// <summary>The interface that a component draws anew in every frame, in <c>DrawGui</c>.</summary>
    public Gui Gui { get; }

    /// <summary>The program ends after this update.</summary>
    public bool QuitRequested { get; private set; }

    /// <summary>The window shows at most so many pictures a second, however fast the screen is; 0: no limit. Updates keep their own pace.</summary>
    public int FpsLimit { get; set; }

    internal Statics Statics { get; } = new();

    /// <summary>Makes this the run that the calling thread works for.</summary>
    public void Enter() => current = this;

    public void Quit() => QuitRequested = true;

    /// <summary>The player went away (the window is minimised, or a link was followed) or came back. No updates come in between.</summary>
    public void Pause(bool away)
    {
        Sound.Away = away;
        Scenes.TellPaused(away);
        if (away) Prefs.Save();
    }

    /// <summary>One step of 1/60 s, in the order that games rely on. Draws a picture only when asked.</summary>
    public void Update(bool draw = false)
    {
        current = this;
        Time.Advance();
        Input.TakeUpdate();
        Sound.Update();
        Microphone.Update();
        Scenes.Start();
        while (Time.TakePhysicsStep())
        {
            Input.TakePhysicsStep();
            Physics.PlaceBodies(exactly: true);
            Scenes.PhysicsUpdate();
            Physics.Step();
            Routines.AfterPhysics();
        }
        Physics.PlaceBodies(exactly: false);
        Interface.Touch();
        Scenes.Update();
        Routines.Step();
        Scenes.Animate();
        Tweens.Step();
        Scenes.LateUpdate();
        if (draw && Settings.CanDraw) Draw();
        else Gui.Pass(draw: false);
        Routines.EndOfFrame();
        Scenes.EndFrame();
    }

    void Draw()
    {
        var start = Stopwatch.GetTimestamp();
        Graphics.DrawCameras();
        Interface.DrawRest();
        Gui.Pass(draw: true);
        Graphics.EndInterface();
        Graphics.DrawMilliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public void Dispose()
    {
        current = this;
        Scenes.Clear();
        Graphics.Dispose();
        Microphone.Close();
        Sound.Close();
        Physics.Dispose();
        Web.Dispose();
        Prefs.Dispose();
        current = null;
    }
}
