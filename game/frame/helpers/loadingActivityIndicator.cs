using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>On the object "Loading Indicator": a toy that turns in front of everything while a scene loads without doors, or as long as somebody asks.</summary>
public sealed class loadingActivityIndicator : Component
{
    const int InFrontOfAll = -3_000_000;
    const int AfterFrames = 3;
    const float Patience = 0.4f; // seconds, so that quick loads do not flicker
    const float Step = 30, StepTime = 0.1f; // degrees and seconds

    static readonly PerRun<bool> up = new(static () => false);

    readonly Texture loadImage = Run.Content.Get<Texture>("ui/spinner");

    int framesLeft;
    float upFor; // seconds

    /// <summary>A <see cref="loadingTimer"/> runs.</summary>
    public bool timerRunning;

    /// <summary>While the spinner is up, no banner may show.</summary>
    public static bool dontShowBannerLoading => up.Value;

    protected override void Wake()
    {
        if (Scenes.FindAny<loadingActivityIndicator>() != this) Object.Remove();
        else Object.Keep();
    }

    /// <summary>Keeps the spinner up for some seconds of game time.</summary>
    public IEnumerator<Wait> loadingTimer(float seconds)
    {
        timerRunning = true;
        yield return Wait.Seconds(seconds);
        timerRunning = false;
    }

    protected override void Update()
    {
        var behindDoors = ScreenLOader.Instance is { IsBusy: true };
        if (timerRunning || Scenes.IsLoading && !behindDoors) framesLeft = AfterFrames;
        else if (framesLeft > 0) framesLeft--;
        up.Value = framesLeft > 0;
        upFor = up.Value ? upFor + Time.RealDelta : 0;
    }

    protected override void SwitchedOff()
    {
        (framesLeft, upFor) = (0, 0);
        up.Value = false;
    }

    protected override void DrawGui()
    {
        if (upFor < Patience) return;
        var gui = Run.Gui;
        var (depth, matrix) = (gui.Depth, gui.Matrix);
        var size = Math.Min(gui.Width, gui.Height) / 5f;
        gui.Depth = InFrontOfAll;
        gui.Rotate(MathF.Floor(Time.RealNow / StepTime) % (360 / Step) * Step, new(gui.Width / 2f, gui.Height / 2f));
        gui.Picture(new((gui.Width - size) / 2, (gui.Height - size) / 2, size, size), loadImage, Playhouse.Engine.Interface.Fit.Inside);
        (gui.Depth, gui.Matrix) = (depth, matrix);
    }
}
