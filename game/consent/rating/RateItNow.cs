using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>The older panel that asks for one to five stars: once by itself in the quit scene, elsewhere behind a button that comes when it is due.</summary>
public sealed class RateItNow : RatingPrompt
{
    const float QuitDelay = 1; // seconds on the wall

    readonly Bystanders bystanders = new();
    bool postAdMode, dieApp;

    public required SceneObject startButton, okButton, rateButton;

    public RateItNow() : base("stars", Rotations.Stars) => waitMinutes = 15;

    public void activateRating()
    {
        if (myPanel.Active || (!postAdMode && Way.IsTaken)) return;
        myPanel.Active = true;
        bystanders.Hide();
    }

    /// <param name="logType">"rate" goes to the store; anything else only closes.</param>
    public void deactivateRating(string logType)
    {
        (myPanel.Active, okButton.Active, rateButton.Active) = (false, false, false);
        bystanders.BringBack();
        Run.Prefs.SetInt(RatingKeys.PanelAnswered, 1);
        if (Stars > 0) startButton.Active = false;
        if (logType == "rate")
        {
            if (!postAdMode) Tell("Application quitting 1 - postAdMode: " + postAdMode);
            Clicked();
        }
        else if (postAdMode)
        {
            Tell("Application quitting 2 - postAdMode: " + postAdMode);
            Begin(QuitWait());
        }
    }

    public override void Clicked()
    {
        base.Clicked();
        if (!postAdMode) return;
        Tell("quitting");
        Begin(QuitWait());
    }

    public IEnumerator<Wait> QuitWait()
    {
        if (dieApp) yield break;
        dieApp = true;
        Tell("quitting in 1 second");
        Scenes.FindAny("Logo")?.Active = true; // the last picture is not an empty garden
        yield return Wait.RealSeconds(QuitDelay);
        Run.Quit();
    }

    protected override void Prepare()
    {
        if (Stars > 0)
        {
            Say("Stars already set");
            startButton.Active = false;
        }
        if (Scenes.Active.Name == "PrePostAd")
        {
            if (OpenAtQuit()) return;
            Object.Active = false;
        }
        if (!IsTimeOver()) startButton.Active = false;
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Dialog, TakeBackKey);

    bool OpenAtQuit()
    {
        Say("You are in the prepostad scene - should I ask for rating?");
        if (Run.Prefs.GetInt(RatingKeys.PanelAnswered) != 0) return false;
        var mode = GlobalVariables.Find()?.global_postpread ?? "";
        Say("It's a " + mode);
        if (mode != "postad") return false;
        Say("You are in the prepostad scene - and this is the POSTAD.");
        startButton.Active = false;
        postAdMode = true;
        // The advertisement would cover the panel, or end the game before there is an answer.
        if (Scenes.Find("PreAd") is { } advertisement) advertisement.Active = false;
        activateRating();
        return true;
    }

    bool TakeBackKey()
    {
        if (!myPanel.Active) return false;
        deactivateRating("exit");
        return true;
    }

    void Tell(string line)
    {
        if (debugOn) Log.Info(line);
    }
}
