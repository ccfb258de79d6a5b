using System.Numerics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Plays the lesson of a level. It begins anew each time the level does, and can be skipped; who knows it is through in a moment.</summary>
public sealed class Tutorial : Component
{
    readonly HashSet<int> known = [];
    Step[] steps = [];
    float _seconds; // the usual pause

    public required Hand handTutor { get; init; }
    public required HowToShowImage howToShowImage { get; init; }

    public static Tutorial main => Scenes.Get<Tutorial>();

    static Grid Grid => Board.main.Grid;

    public void Play()
    {
        var isKnown = !known.Add(Grid.level) || ColourBlocksGame.Kit.LevelManager.GetStars(1, Grid.level) > 0;
        (steps, _seconds, handTutor.IsHasty) = (Lessons.Of(Grid.level), isKnown ? 0 : Lessons.PauseOf(Grid.level), isKnown);
        ControlButtons.main.DisableAllButtons();
        Begin(SetHandSequence(0, _seconds));
    }

    /// <summary>The player knows it all.</summary>
    public void SkipTutorial()
    {
        HandOver();
        Grid.state = STATE.Running;
    }

    /// <summary>Nothing of a lesson outlasts it.</summary>
    public void End()
    {
        StopRoutines();
        handTutor.StopHand();
        howToShowImage.Hide();
        ControlButtons.main.EnableAllButtons();
    }

    IEnumerator<Wait> SetHandSequence(int number, float pause)
    {
        var step = steps[number];
        if (step.Wait > 0) yield return Wait.Seconds(pause * step.Wait);
        if (step.Picture is { } picture && pause > 0)
        {
            Grid.state = STATE.Paused;
            howToShowImage.Show(picture.Name, pause * picture.Lasts);
            yield return Wait.Seconds(pause * picture.Lasts);
            howToShowImage.Hide();
            Grid.state = STATE.Running;
            yield return Wait.Seconds(pause * picture.Then);
        }
        if (step.Button != null && pause > 0) ControlButtons.main.DisableAllButtons(step.Button(ControlButtons.main));
        var end = Board.PlaceOf(step.To) + new Vector3(step.Off, step.Off, 0);
        handTutor.SetHand(Board.PlaceOf(step.From), end, () => OnUpHandMessage(number));
        if (pause == 0) yield break;
        foreach (var (text, stays) in step.Texts)
        {
            PopUpText.main.Show(text);
            yield return Wait.Seconds(_seconds * stays);
        }
    }

    /// <summary>The stroke has ended: the board makes its move.</summary>
    void OnUpHandMessage(int number)
    {
        var step = steps[number];
        step.Move(Grid);
        if (step.Next > 0) Begin(SetHandSequence(number + 1, _seconds * step.Next));
        else HandOver();
    }

    void HandOver()
    {
        Grid.isTutorialGoing = false;
        End();
        PopUpText.main.Show("Now you try !");
    }
}
