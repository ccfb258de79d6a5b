/*
 * Runs a level's lesson as a chain of steps. Play fetches the steps and begins SetHandSequence for
 * the first, which may count a line, wait or show a picture, and then sends the hand off. When the
 * stroke ends, OnUpHandMessage makes the step's move on the grid and begins the next sequence, or
 * hands the board to the player. End undoes what a lesson may have left switched on, whether it
 * was finished or broken off.
 */
using System.Numerics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Plays the lesson of a level, which can be skipped. Who knows it plays at once.</summary>
public sealed class Tutorial : Component
{
    const float Volume = 0.55f, CountTime = 0.5f, LandingTime = 1.5f, BurstTime = 0.4f; // seconds

    readonly HashSet<int> known = [];
    readonly AudioSource voice = new() { Volume = Volume };
    Step[] steps = [];
    float _seconds; // the usual pause

    public required Hand handTutor { get; init; }
    public required HowToShowImage howToShowImage { get; init; }

    public static Tutorial main => Scenes.Get<Tutorial>();

    /// <summary>The board holds its breath while a line is counted.</summary>
    public bool IsCounting { get; private set; }

    static Grid Grid => Board.main.Grid;

    public void Play()
    {
        // Add returns false for a level already entered here, so a second try skips the lesson,
        // and so does a star earned before.
        if (!known.Add(Grid.level) || ColourBlocksGame.Kit.LevelManager.GetStars(1, Grid.level) > 0)
        {
            SkipTutorial();
            return;
        }
        (steps, _seconds) = (TutorialSteps.Of(Grid.level), TutorialSteps.PauseOf(Grid.level));
        ControlButtons.main.DisableAllButtons();
        Begin(SetHandSequence(0, _seconds));
    }

    /// <summary>The player knows it all.</summary>
    public void SkipTutorial()
    {
        // HandOver stops the routines, perhaps while a picture keeps the grid paused, so the state
        // has to be set to running afterwards.
        HandOver();
        Grid.state = STATE.Running;
    }

    /// <summary>Nothing of a lesson outlasts it.</summary>
    public void End()
    {
        StopRoutines();
        voice.Stop();
        // Count may have been stopped halfway, before it could reset this itself.
        IsCounting = false;
        Board.main.Get<Marks>().Clear();
        handTutor.StopHand();
        howToShowImage.Hide();
        ControlButtons.main.EnableAllButtons();
    }

    protected override void Wake() => Object.Add(voice);

    void Say(string line) => voice.Play(Run.Content.Get<Clip>("voice/" + line));

    IEnumerator<Wait> SetHandSequence(int number, float pause)
    {
        var step = steps[number];
        if (step.Counts.Length > 0) yield return Begin(Count(step.Counts));
        // Breath is plain seconds and is added unscaled, while Wait is multiplied by the pause.
        if (step.Wait > 0) yield return Wait.Seconds(pause * step.Wait + step.Breath);
        if (step.Picture is { } picture)
        {
            Grid.state = STATE.Paused;
            howToShowImage.Show(picture.Name, pause * picture.Lasts);
            yield return Wait.Seconds(pause * picture.Lasts);
            howToShowImage.Hide();
            Grid.state = STATE.Running;
            yield return Wait.Seconds(pause * picture.Then);
        }
        // No Button leaves the buttons alone; a Button that returns null still makes the call,
        // with no button named.
        if (step.Button != null) ControlButtons.main.DisableAllButtons(step.Button(ControlButtons.main));
        var end = Board.PlaceOf(step.To) + new Vector3(step.Off, step.Off, 0);
        // The routine does not wait for the stroke: the texts below run beside it, and may still
        // be running when the next step has begun.
        handTutor.SetHand(Board.PlaceOf(step.From), end, () => OnUpHandMessage(number));
        if (step.Says != null) Say("blocks_" + step.Says);
        foreach (var (text, stays) in step.Texts)
        {
            PopUpText.main.Show(text);
            yield return Wait.Seconds(_seconds * stays);
        }
    }

    /// <summary>One, two, three equal blocks in a line: the hand taps them one after the other, and then they burst.</summary>
    IEnumerator<Wait> Count(int[] cells)
    {
        var latest = Time.Now + LandingTime;
        while (!HaveLanded() && Time.Now < latest) yield return Wait.Frame;
        // Blocks that have not all landed within 1.5 seconds are not counted, and the lesson goes
        // on instead of hanging.
        if (!HaveLanded()) yield break;
        IsCounting = true;
        for (var i = 0; i < cells.Length; i++)
        {
            handTutor.Tap(Board.PlaceOf(cells[i]));
            Board.main.Get<Marks>().Count(cells[i], i + 1);
            Board.main.Wobble(Grid.PlaceOf(cells[i]));
            Say($"number_{i + 1}");
            yield return Wait.Seconds(CountTime);
        }
        IsCounting = false;
        yield return Wait.Seconds(BurstTime);
        Board.main.Get<Marks>().Clear();
        Say("yay_1");
        yield return Wait.Seconds(BurstTime);

        bool HaveLanded() => Array.TrueForAll(cells, static cell => Grid.LandedAt(cell) != null);
    }

    /// <summary>The stroke has ended: the board makes its move.</summary>
    void OnUpHandMessage(int number)
    {
        var step = steps[number];
        Board.main.Get<Gestures>().LetGo();
        step.Move(Grid);
        // Next scales the usual pause, not the last one, so factors do not pile up: in level 1 a
        // 0.5 after a 0.5 is again 0.13 * 0.5 = 0.065 seconds.
        if (step.Next > 0) Begin(SetHandSequence(number + 1, _seconds * step.Next));
        else HandOver();
    }

    void HandOver()
    {
        Grid.isTutorialGoing = false;
        End();
        PopUpText.main.Show("Now you try !");
        Say("blocks_try");
    }
}
