using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;

namespace Playhouse.Game.Frame;

/// <summary>A toy that turns in front of everything while a scene loads, or as long as somebody asks. Doors and logo need none.</summary>
public sealed class loadingActivityIndicator : OnePerScene<loadingActivityIndicator>
{
    public const string ObjectName = "Loading Indicator";
    const int setToFront = -3_000_000;

    const int AfterFrames = 3, TimeOutFrames = 3;
    const float Patience = 0.4f; // seconds, so that quick loads do not flicker
    const float LetterSize = 0.2f; // of the spinner

    int framesLeft, timeCount;
    float upFor; // seconds

    readonly Texture loadImage = Run.Content.Get<Texture>("ui/spinner"), backgroundTexture = Run.Content.Get<Texture>("ui/round_cream");

    /// <summary>A <see cref="loadingTimer"/> runs.</summary>
    public bool timerRunning;

    /// <summary>Takes the spinner down for three frames, whatever loads, and then clears itself.</summary>
    public bool timeOut;

    /// <summary>The spinner is up.</summary>
    public bool ObjectActive { get; private set; }

    /// <summary>No banner may show: the spinner is up, or the doors are closed for a load.</summary>
    public static bool dontShowBannerLoading => IsBehindDoors || Find() is { framesLeft: > 0 };

    static bool IsBehindDoors => ScreenLOader.Instance is { IsBusy: true };

    public static loadingActivityIndicator? Find() => Scenes.Find<loadingActivityIndicator>();

    protected override void Wake()
    {
        base.Wake();
        Object.Keep();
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
        framesLeft = timerRunning || Scenes.IsLoading ? AfterFrames : Math.Max(0, framesLeft - 1);
        if (timeOut && timeCount++ == TimeOutFrames) (timeOut, timeCount) = (false, 0);
        ObjectActive = framesLeft > 0 && !timeOut;
        upFor = ObjectActive && !IsBehindDoors && !OptimizeScreen.HoldsScene ? upFor + Time.RealDelta : 0;
    }

    protected override void SwitchedOff() => (framesLeft, upFor, ObjectActive) = (0, 0, false);

    protected override void DrawGui()
    {
        if (upFor < Patience) return;
        Gui.Depth = setToFront;
        WriteWord();
        Spinner.Draw(loadImage, backgroundTexture);
    }

    void WriteWord()
    {
        var size = Spinner.Size(loadImage).Y;
        var plate = new Area(Gui.Width / 2f - 0.75f * size, Gui.Height / 2f + 0.6f * size, 1.5f * size, 2 * LetterSize * size);
        Gui.Fill(plate, Palette.Blue, plate.Height / 2);
        Gui.Label(plate, "LOADING ...", Anchor.Center, new((int)(LetterSize * size)) { Color = Color.White });
    }
}
