/*
 * Takes the child from level to level: it answers the buttons and the game's two endings, and they
 * all lead to PlayLevel, which stores the level, sets the buttons and has RotatorGameManager build
 * it. A miss gets there through ReplaySoon, a win or an arrow button through SlideTo. The last and
 * the highest level live in Run.Prefs, not in fields, so they must be written before ButtonLogic
 * reads them. isSliding and Game.Attempt keep a late ending from overriding a level that the child
 * has picked meanwhile.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>The buttons around the game, the way from level to level, and what the child has reached.</summary>
public sealed class RotatorCanvasManager : OnePerScene<RotatorCanvasManager>
{
    const float MissTime = 0.3f, WinTime = 0.1f; // seconds
    const float Aside = 50, Beside = 18, SlideTime = 0.3f; // to where rings leave; wide windows see further
    const float UnlockTime = 0.3f, UnlockPulse = 1.5f;
    const int UnlockPulses = 3;

    public required Camera camera;
    public required Label m_levelText;
    public required SceneObject buttonNextLevel, buttonLastLevel, buttonSetting, buttonUnlock;
    public required FoldingColumn gridLayoutGroup;
    public required Playmate playmate;

    /// <summary>
    /// isFolding drops taps on the gear until its turn is done. isSliding holds from the tap until
    /// PlayLevel, while the old level still runs and may end in a miss or a win.
    /// </summary>
    bool isFolding, isSliding;

    /// <summary>The highest level that is open.</summary>
    int maxLevel => Math.Min(Run.Prefs.GetInt(RotatorConstant.LEVEL_UNLOCKED, 1), Level.maxLevel);

    /// <summary>The level that was started last.</summary>
    int lastLevel => Run.Prefs.GetInt(RotatorConstant.LAST_LEVEL_PLAYED, 1);

    static IntroMenu introMenu => IntroMenu.Instance;
    static Garden Garden => Scenery.Instance.Garden;
    static RotatorGameManager Game => RotatorGameManager.Instance;

    public void OnClickedButtonPreviousLevel() => SlideTo(Math.Max(1, lastLevel - 1), -1);

    /// <summary>After the last level comes the last level.</summary>
    public void PlayNextLevel() => SlideTo(Math.Min(lastLevel + 1, Level.maxLevel), 1);

    public void PlayLevel(int level)
    {
        isSliding = false;
        SetLevelText(level);
        Run.Prefs.KeepBest(RotatorConstant.LEVEL_UNLOCKED, level);
        Run.Prefs.SetInt(RotatorConstant.LAST_LEVEL_PLAYED, level);
        ButtonLogic();
        playmate.EndDance();
        // Ends the fades of an earlier ending, which would go on setting the background against
        // the new one.
        Object.StopTweens();
        Scenery.Instance.Show(level);
        Fade(camera.Background, Garden.Sky, WinTime);
        Game.CreateGame(level);
    }

    public void StartTheGame() => Begin(StartTheGameCorout());

    public void OnClickedPlayIntro()
    {
        if (introMenu.IsLeaving) return;
        StartTheGame();
        introMenu.AnimationIntroToGame(() => introMenu.Object.Active = false);
    }

    public void OnClickedOpenIntro()
    {
        OnClickedSetting();
        introMenu.Object.Active = true;
        introMenu.AnimationGameToIntro(null);
    }

    /// <summary>Folds or unfolds the column while the gear turns.</summary>
    public void OnClickedSetting()
    {
        if (isFolding) return;
        isFolding = true;
        var from = gridLayoutGroup.Spacing;
        // The exact comparison works because a fold ends at part 1, where Lerp gives precisely its
        // target, and isFolding keeps out calls in between.
        var opens = from == FoldingColumn.Folded;
        var to = opens ? FoldingColumn.Unfolded : FoldingColumn.Folded;
        buttonSetting.Over(1, part =>
        {
            gridLayoutGroup.Spacing = float.Lerp(from, to, part);
            buttonSetting.Turn = new(0, 0, opens ? 360 * part : -360 * part);
        }, Ease.OutQuad).WhenDone(() => isFolding = false);
    }

    /// <summary>Comes after a miss; if it is there already, it beats.</summary>
    public void ShowButtonUnlock()
    {
        // Only a button at full size beats. One caught while growing, shrinking or beating goes to
        // 1 from the size it has.
        var isThere = buttonUnlock.Scale.X == 1;
        buttonUnlock.StopTweens();
        if (isThere) buttonUnlock.ScaleTo(UnlockPulse, UnlockTime).PingPong().Repeat(UnlockPulses);
        else buttonUnlock.ScaleTo(1, UnlockTime, Ease.OutBack);
    }

    /// <summary>Comforts and begins the level anew.</summary>
    public void OnClickedUnlock()
    {
        HideButtonUnlock();
        if (Game.success) return;
        Run.Sound.PlayOnce("voice/yay_0", 0.7f);
        PlayLevel(lastLevel);
        playmate.Rejoice();
    }

    public void HideButtonUnlock()
    {
        buttonUnlock.StopTweens();
        buttonUnlock.ScaleTo(0, UnlockTime);
    }

    public void AnimationCameraGameOver()
    {
        ShowButtonUnlock();
        playmate.Wonder();
        if (isSliding) return; // the child has chosen another level by now
        camera.Object.StopTweens();
        // Fading out, holding and fading back take 0.3 seconds each. ReplaySoon waits 0.6 and
        // moves the camera for 0.3, so the level returns about when the sky does.
        Object.StopTweens();
        Fade(Garden.Sky, Garden.FailColor, MissTime).Then(Object.After(MissTime, static () => { })).Then(
            Fade(Garden.FailColor, Garden.Sky, MissTime));
        camera.Object.Shake(1, MissTime);
        Begin(ReplaySoon(Game.Attempt));
    }

    public void AnimationCameraSuccess()
    {
        HideButtonUnlock();
        Run.Prefs.KeepBest(RotatorConstant.LEVEL_UNLOCKED, Math.Min(lastLevel + 1, Level.maxLevel)); // also for a child who leaves before it comes
        playmate.Dance();
        Object.StopTweens();
        Fade(Garden.Sky, Garden.SuccessColor, WinTime);
        var ring = Game.CircleBorder;
        // The ring swells for 0.4 seconds, and the way on is asked for before it shrinks again.
        // isSliding is read only then, since the child may tap an arrow while the ring swells. The
        // answer of AdBreak does not matter: the next level follows either way.
        ring.ScaleTo(2, 4 * WinTime, Ease.OutQuad).WhenDone(() =>
        {
            ring.ScaleTo(1, 4 * WinTime, Ease.OutQuad).WhenDone(() => Fade(Garden.SuccessColor, Garden.Sky, WinTime));
            if (!isSliding) AdBreak.Ask(this, _ => PlayNextLevel());
        });
    }

    protected override void Wake()
    {
        base.Wake();
        // Levels begin at 1, so anything smaller is raised before the text and the buttons read
        // it.
        foreach (var key in (string[])[RotatorConstant.LAST_LEVEL_PLAYED, RotatorConstant.LEVEL_UNLOCKED])
            if (Run.Prefs.GetInt(key) < 1) Run.Prefs.SetInt(key, 1);
        buttonUnlock.Scale = Vector3.Zero;
        SetLevelText(lastLevel);
        ButtonLogic();
    }

    IEnumerator<Wait> StartTheGameCorout()
    {
        yield return Wait.Frame;
        PlayLevel(lastLevel);
    }

    /// <summary>The same level again, unless the child has gone to another one by then.</summary>
    IEnumerator<Wait> ReplaySoon(int attempt)
    {
        yield return Wait.Seconds(MissTime);
        yield return Wait.RealSeconds(MissTime);
        // CreateGame raises Attempt, so if the child taps the unlock button meanwhile, 7 becomes 8
        // and this routine gives up. The same can happen during the slide home, hence the second
        // check.
        if (Game.Attempt != attempt) yield break;
        yield return camera.Object.MoveTo(Home(0), SlideTime);
        if (Game.Attempt == attempt) PlayLevel(lastLevel);
    }

    /// <summary>The old ring leaves to one side, the new one comes in from the other.</summary>
    /// <param name="direction">Of the camera: 1 is right.</param>
    void SlideTo(int level, int direction)
    {
        StopRoutines(); // the same level need not come again
        isSliding = true;
        // Size is half the view's height, so Size times Aspect is half its width. With 20 and 2
        // that makes 40 + 18 = 58; with 20 and 0.5 it makes 28, and Aside wins with 50.
        var side = direction * MathF.Max(Aside, camera.Size * camera.Aspect + Beside);
        camera.Object.StopTweens();
        camera.Object.MoveTo(Home(side), SlideTime, Ease.InQuad).WhenDone(() =>
        {
            // The jump to the opposite side happens while the ring is out of view, so the camera
            // comes home in the direction in which it left. lastLevel changes only in PlayLevel,
            // so a second tap on the way out aims at the same level.
            camera.Object.Position = Home(-side);
            PlayLevel(level);
            camera.Object.MoveTo(Home(0), SlideTime, Ease.OutQuad);
        });
    }

    static Vector3 Home(float side) => new(side, RingView.Height, -10);

    /// <summary>
    /// Runs on Object, not on the camera's object, so fades can be stopped without stopping a slide
    /// or a shake.
    /// </summary>
    Tween Fade(Color from, Color to, float seconds) => Object.Over(seconds, part => camera.Background = Color.Mix(from, to, part));

    void SetLevelText(int level) => m_levelText.Text = $"Level {level} / {Level.maxLevel}";

    void ButtonLogic()
    {
        SetButtonActive(buttonLastLevel, lastLevel != 1);
        // With 5 as the highest open level, there is no next button at 5, but there is one at 4.
        SetButtonActive(buttonNextLevel, lastLevel < maxLevel);
    }

    /// <summary>
    /// The button must carry a Group. Opacity alone would leave an unseen button that still takes
    /// taps.
    /// </summary>
    static void SetButtonActive(SceneObject button, bool isActive)
    {
        var group = button.Get<Group>();
        (group.Opacity, group.TakesTouches) = (isActive ? 1 : 0, isActive);
    }
}
