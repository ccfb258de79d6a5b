/*
 * Decides when to ask for a rating, leads through four panels and keeps the answers in Run.Prefs.
 * Prepare starts a routine that watches an animator and calls activateRating, which opens the
 * prompt once it is due; quitRating opens it on the way out. Show picks the first panel,
 * realRating and deactivateRating take the answers, and Dismiss undoes what Show did to the
 * surroundings. MayAsk guards both entrances through the stored stars and the session flag, and
 * quitModus carries the wish to quit over to the closing buttons.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>
/// Asks whether the player likes the game, while the baby rests or on quitting: a yes leads to the store, a no to a box for feedback.
/// Only its buttons close it.
/// </summary>
public sealed partial class RateItAutomatic : RatingPrompt
{
    public const string ObjectName = "Rate It Automatic";

    const string FeedbackPath = "/android/ad/feedback/rating.pl?";
    const float IdleCheckPause = 10, QuitDelay = 2, FeedbackDelay = 0.1f, FeedbackTimeOut = 4, RedirectTimeOut = 10; // seconds
    /// <summary>
    /// AlreadyRated is stored as the stars of a player who says it is done already. That stops
    /// later prompts, and rateLog sends it as 0.
    /// </summary>
    const int AlreadyRated = 10, FreeTries = 3;
    const string Idle = "Idle";

    /// <summary>Days by which each dismissal after the third puts off the earliest time.</summary>
    const double Postponed = 0.9f;

    readonly Bystanders bystanders = new();
    /// <summary>
    /// showedRateFrames ends the idle routine; it is set when the prompt shows and also when MayAsk
    /// refuses.
    /// </summary>
    bool instantStartStarted, showedRateFrames, quitModus;

    /// <summary>Game time since the program began, before which it does not open by itself.</summary>
    public double waitAfterStartSeconds = 120;

    /// <summary>The name of the object whose animator must be idle; none: it opens only when asked.</summary>
    public string? rudozevAnimatorIdleCheck;

    public required SceneObject startPicturePanel, endPicturePanel, endTextPanelQuit, askAgainPanel, alreadyDone;
    public required InputField feedbackInput;
    public required Image rateCharacterImageUI;
    public Texture[] rateCharacterImage = [];

    public RateItAutomatic() : base("rating", Rotations.Rating) => waitMinutes = 10;

    /// <summary>Opens the prompt if it is due.</summary>
    public void activateRating()
    {
        if (myPanel.Active || !MayAsk()) return;
        // Both limits must have passed. instantStartStarted overrides them, but not a taken
        // screen; it stays set, so after a blocked attempt the next idle check can still open the
        // prompt.
        var isDue = IsTimeOver() && Time.Now > waitAfterStartSeconds;
        var isScreenTaken = WholeWindow.IsTaken || Way.IsTaken;
        if ((isDue || instantStartStarted) && !isScreenTaken) Show("standard_rate_start");
    }

    /// <summary>True when the prompt takes the quit over; it asks for the quit scene itself.</summary>
    public bool quitRating()
    {
        if (!MayAsk()) return false;
        // Set even when the prompt is already open, so that the open one ends in quitting too.
        quitModus = true;
        if (!myPanel.Active) Show("quit_rate_start");
        return true;
    }

    /// <summary>The answer was yes.</summary>
    public void realRating()
    {
        Say("Final Rating now");
        // Kept for later: with a store, the next Show begins at askAgainPanel instead of the first
        // question.
        Run.Prefs.SetInt(RatingKeys.SaidYes, 1);
        Report("yes");
        if (HasStore) ShowOnly(endPicturePanel);
        else deactivateRating("alreadydone");
    }

    /// <param name="logType">The button: "no", "exit", "rate", "rate_2", "ratequit", "ratecancel" or "alreadydone".</param>
    public void deactivateRating(string logType)
    {
        Say("logType: " + logType);
        if (logType == "no")
        {
            // Only the view changes. The try is not counted and the surroundings stay hidden until
            // a button of the feedback panel comes back here.
            ShowOnly(endTextPanelQuit);
            return;
        }
        Dismiss();
        // Dismiss switches off myPanel but leaves the four panels' own flags alone, so ExitName
        // can still tell which was showing.
        Report(logType switch { "exit" => ExitName(), "rate_2" => "rate_ask_again_screen", _ => logType });
        if (logType == "alreadydone" && Stars == 0) Run.Prefs.SetInt(RatingKeys.Stars, AlreadyRated);
        // Begun before Quit: the post waits 0.1 seconds, the quit is handed a delay of 2.
        if (logType == "ratequit") Begin(rateLog());
        switch (logType)
        {
            case "rate" or "rate_2":
                Run.Prefs.SetInt(RatingKeys.WasInStore, 1);
                Clicked();
                break;
            case "ratequit" or "ratecancel":
                Say("start quit");
                if (quitModus) Quit(QuitDelay);
                break;
            // The condition covers both names; outside quitModus these buttons need nothing beyond
            // the dismissal.
            case "exit" or "alreadydone" when quitModus:
                Say("exit and quit");
                Quit(0);
                break;
        }
    }

    public IEnumerator<Wait> checkAnimationIdle()
    {
        while (!showedRateFrames)
        {
            Say("Checking for idle animation");
            yield return Wait.RealSeconds(IdleCheckPause);
            // A missing object or animator gives null, which counts as not idle, and the loop
            // looks again ten seconds later. Prepare starts this routine only when a name is set.
            if (Scenes.Find(rudozevAnimatorIdleCheck!)?.Find<Animator>()?.State != Idle) continue;
            Say("IDLE Animation found!");
            activateRating();
        }
    }

    /// <summary>Posts what was typed.</summary>
    public IEnumerator<Wait> rateLog()
    {
        Say("making log");
        // Stars of 4 are sent as "4", the marker 10 as "0".
        Form form =
        [
            .. Form.OfApp(), new("feedback", feedbackInput.feedbackText), new("stars", $"{(Stars < AlreadyRated ? Stars : 0)}"),
            new("pl", "y"), new("os", "android"), new("appquitmenu", "appquitmenu"),
            new("ratetries", $"{Run.Prefs.GetInt(RatingKeys.Tries)}"), new("imageShown", "0"),
        ];
        Say("making log - send");
        yield return Wait.Seconds(FeedbackDelay);
        var web = ServerCall.Text(Servers.Current.Address(FeedbackPath), form, FeedbackTimeOut, RedirectTimeOut);
        while (!web.status) yield return Wait.Frame;
        Say(web.error != null ? "making log error: " + web.error : $"url: {web.requestedUrl} myWeb.status: {web.status} myWeb.text: {web.textResult}");
    }

    public void deactivateBanners()
    {
        Say("---deactivateAds 1");
        if (Bystanders.Banners is not { } banners) return;
        Say("---deactivateAds 2");
        banners.deactivateAds();
    }

    public void activateBanners()
    {
        Say("---activate Banner 1");
        if (Bystanders.Banners is not { } banners) return;
        Say("---activate Banner 2");
        banners.activateAds();
    }

    protected override void Prepare()
    {
        var isTimeOver = IsTimeOver(); // sets the earliest time
        if (!MayAsk()) return;
        if (rudozevAnimatorIdleCheck != null) Begin(checkAnimationIdle());
        if (instantStartActive && isTimeOver) Begin(instantStart());
    }

    protected override string ElementOf(string label) => label is "textNoTitle" or "textNoRateIt" or "rateItAskAgain" ? "rateIt" : label;

    /// <summary>
    /// True while the panel is open, with no other effect: the press is used up here and the prompt
    /// stays.
    /// </summary>
    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Dialog, () => myPanel.Active);

    /// <summary>False for good after stars, and for this launch after a dismissal.</summary>
    bool MayAsk()
    {
        // In a test each call sets both times to zero, but the stars and the session flag below
        // still count.
        if (test)
        {
            waitAfterStartSeconds = 0;
            Run.Prefs.SetText(RatingKeys.StartTime, "0");
        }
        if (Stars < 1 && Run.Prefs.GetInt(RatingKeys.NoMoreThisSession) != 1) return true;
        Say("Stars already set or cancel/exit already clicked");
        // Nothing can be asked any more, so the idle routine may stop.
        showedRateFrames = true;
        return false;
    }

    void Show(string reason)
    {
        Say("I show now the rating");
        showedRateFrames = true;
        var saidYes = HasStore && Run.Prefs.GetInt(RatingKeys.SaidYes) == 1;
        // Without pictures to choose from, the image keeps the one it has.
        if (saidYes && rateCharacterImage.Length > 0) rateCharacterImageUI.Picture = rateCharacterImage[Random.Next(rateCharacterImage.Length)];
        alreadyDone.Active = Run.Prefs.GetInt(RatingKeys.WasInStore) > 0;
        ShowOnly(saidYes ? askAgainPanel : startPicturePanel);
        myPanel.Active = true;
        // Callers make sure that the panel is closed before Show. A second Hide without BringBack
        // would remember the banners as already held back, and they would stay so.
        bystanders.Hide();
        deactivateBanners();
        Report(reason);
        Log.Info("logtype: " + reason);
    }

    void Dismiss()
    {
        myPanel.Active = false;
        bystanders.BringBack();
        activateBanners(); // only now: they do not start while they are held back
        var tries = Run.Prefs.GetInt(RatingKeys.Tries) + 1;
        Run.Prefs.SetInt(RatingKeys.Tries, tries);
        Run.Prefs.SetInt(RatingKeys.NoMoreThisSession, 1);
        // Dismissals one to three add no delay; with the fourth, tries is 4 and the next prompt is
        // put off by 0.9 days, about 21.6 hours.
        if (tries > FreeTries) AskAfter(TimeSpan.FromDays(Postponed));
    }

    string ExitName()
    {
        // The feedback panel has no name of its own and falls through to "exit".
        if (startPicturePanel.Active) return "exit_start_screen";
        if (endPicturePanel.Active) return "exit_yes_screen";
        return askAgainPanel.Active ? "exit_ask_again_screen" : "exit";
    }

    void Quit(float delay)
    {
        // In a scene without the quit menu nothing is begun.
        if (Scenes.Find(quitMenu.ObjectName)?.Find<quitMenu>() is { } menu) Begin(menu.rateWaitLoadScene(delay));
    }

    void ShowOnly(SceneObject shown)
    {
        Run.Graphics.Dissolve();
        // alreadyDone is not among these four; Show sets it separately.
        foreach (var view in (SceneObject[])[startPicturePanel, endPicturePanel, endTextPanelQuit, askAgainPanel]) view.Active = view == shown;
    }

    static void Report(string button) => Analytics.Log("ratingAutomatic_v2", "button", button);
}
