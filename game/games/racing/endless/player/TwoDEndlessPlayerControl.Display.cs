using System.Globalization;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>What is heard and shown of a run, and its end.</summary>
public sealed partial class TwoDEndlessPlayerControl
{
    const float HighestPitch = 3; // later the motor would only whistle
    const float ShieldSeconds = 3;
    const float SafeHeight = -2;

    Record record = null!;
    float continuewaitpast, deltaTime;

    /// <summary>How often a run may go on after its end.</summary>
    public int usedContinues { get; set; }

    /// <summary>Seconds in which the child can choose to go on.</summary>
    public int cotinuewaittime { get; init; }

    public required AudioSource EngineAudio { get; init; }
    public required AudioSource WindAudio { get; init; }
    public required AudioSource PickUpAudio { get; init; }
    public AudioSource? jetpackAudio { get; init; }
    public AudioSource? footstepsAudio { get; init; }
    public required Clip CoinPickupClip { get; init; }
    public required Clip BoostPickupClip { get; init; }
    public required Clip SlowPickupClip { get; init; }
    public required Clip GroundHitClip { get; init; }

    /// <summary>Marks where the best run ended.</summary>
    public required SceneObject RecordPosition { get; init; }

    public required Label CoinsFeedBack { get; init; }
    public required Label DistanceFeedBack { get; init; }
    public required SceneObject TapScreenFeedBack { get; init; }
    public required SceneObject GameOverFeedBack { get; init; }
    public required Label EndCoins { get; init; }
    public required Label EndDistance { get; init; }
    public required Label EndButton { get; init; }

    /// <summary>Shows how long pictures take, on <see cref="FPS"/>.</summary>
    public bool debug { get; init; }
    public Label? FPS { get; init; }

    bool CanContinue => usedContinues >= 1 && continuewaitpast > 0;

    /// <summary>What the page at the end offers: 1 just now, 0 when the time to go on is over.</summary>
    public float ContinueLeft => CanContinue ? continuewaitpast / cotinuewaittime : 0;

    /// <summary>A picture for each sync of the screen.</summary>
    public void VSynchOne() => Run.FpsLimit = 0;

    /// <summary>A picture for every second sync of a usual screen.</summary>
    public void VSynchTwo() => Run.FpsLimit = 30;

    /// <summary>Goes on where the run ended, or begins anew.</summary>
    public void RestartGame()
    {
        if (!dead || Way.IsTaken) return;
        if (CanContinue) AdBreak.Ask(this, _ => Continue());
        else Way.To(Object.Scene!.Name, doors: false, withBreak: true);
    }

    void Continue()
    {
        grounded = dead = false;
        Begin(Indestructabel(ShieldSeconds));
        GameOverFeedBack.Active = false;
        TapScreenFeedBack.Active = true;
        Object.Position = Object.Position with { Y = SafeHeight };
        PlayerRenderer.Active = true;
        usedContinues--;
        continuewaitpast = cotinuewaittime;
    }

    public void DisplayCoinsCount()
    {
        CoinsFeedBack.Set(coins);
        DistanceFeedBack.Set((long)Distance);
        if (LastDistanceStepValue < (int)Distance)
        {
            LastDistanceStepValue += MetresPerStep;
            DistanceStep++;
        }
        if (!debug || FPS == null) return;
        deltaTime += (Time.FrameTime - deltaTime) * 0.1f;
        FPS.Text = string.Create(CultureInfo.InvariantCulture, $"{deltaTime * 1000:0.0} ms ({1 / deltaTime:0.} fps)");
    }

    /// <summary>The page at the end of a run.</summary>
    public void DisplayRestartButton()
    {
        if (!dead) return;
        record.Offer((int)Distance, Object.Position);
        Run.Prefs.SetInt("DistanceReach", (int)Distance);
        Run.Prefs.SetInt("CoinsCollected", (int)coins);
        if (!GameOverFeedBack.Active)
        {
            EngineAudio.Stop();
            WindAudio.Stop();
            jetpackAudio?.Enabled = false;
            footstepsAudio?.Enabled = false;
            foreach (var stream in extusiasts) stream.Stop();
            GameStarted = false;
            GameOverFeedBack.Active = true;
        }
        EndCoins.Set(coins);
        ShowNumber(EndDistance, "", (int)Distance, " M");
        if (CanContinue)
        {
            continuewaitpast -= Time.Delta;
            ShowNumber(EndButton, "Continue ", (int)MathF.Max(0, continuewaitpast), "");
        }
        else EndButton.Set("Retry");
    }

    void SoundSteps()
    {
        jetpackAudio?.Enabled = jetpackActive;
        footstepsAudio?.Enabled = !jetpackActive && grounded;
    }

    /// <summary>Without a new text for every picture.</summary>
    internal static void ShowNumber(Label label, string before, int number, string after)
    {
        Span<char> text = stackalloc char[before.Length + after.Length + 11];
        before.CopyTo(text);
        number.TryFormat(text[before.Length..], out var digits, default, CultureInfo.InvariantCulture);
        after.CopyTo(text[(before.Length + digits)..]);
        label.Set(text[..(before.Length + digits + after.Length)]);
    }
}
