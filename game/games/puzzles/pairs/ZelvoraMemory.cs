/*
 * Runs a game of pairs as a loop of boards. SwitchedOn calls GenerateMemoryTask, which builds the
 * cards, deals the pictures and starts the fade; at the fade's end the state becomes Started and
 * the clock runs. Turned collects the opened cards two by two and sends them to Found or Missed.
 * When the last pair is found, Solved offers the records, celebrates and deals again. The
 * scoreboard reads time, tries, isSolved and Records from here, so they keep their values until
 * the next deal.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;
using Playhouse.Game.Games.Puzzles.Common;

namespace Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;

/// <summary>The board: deals whenever it is shown, judges every try, and deals again when all pairs are found.</summary>
public sealed class ZelvoraMemory : OnePerScene<ZelvoraMemory>
{
    public const float EffectTime = 0.7f; // seconds

    const float FadeTime = 0.05f, FadeStep = 0.5f, FirstSize = 0.6f;
    const float SolvedDelay = 2.3f, NewBoardDelay = 1.1f; // seconds

    /// <summary>After so many tries in vain the baby scratches its head.</summary>
    const int Puzzling = 3;

    static readonly string[] praises = ["Good job !", "Well done !", "Super !", "Correctly !"];

    public readonly List<ButtonAnswer> buttonAnswers = [];
    public readonly List<ButtonAnswer> currentButtons = [];

    /// <summary>The card area, in the units of <see cref="answersRoot"/>.</summary>
    public const float width = 7, height = 10;

    public int rows = 4, cols = 3;

    public required SceneObject answersRoot, cardTemplate, effects;

    /// <summary>Entry k is the picture of pair k on the next board.</summary>
    public required CardPicture[] backTextures;

    public required TextVisual rightAnswerLabel;
    public required Tray tray;
    public required Playmate playmate;
    public required Sparkles sparkles;

    public State state;
    public float time;
    public int tries;
    public bool isSolved;

    /// <summary>
    /// misses counts the tries in vain since the last pair or deal, wins the boards cleared since
    /// the game was shown.
    /// </summary>
    int praise, misses, wins;

    public enum State { None, Started, Finished }

    public Records Records { get; private set; } = null!;

    /// <summary>This size has been cleared twice in a row, and the next board is not begun: time to look for more cards.</summary>
    public bool IsMastered => wins > 1 && (isSolved || tries == 0);

    public void GenerateMemoryTask()
    {
        // A fade or a Solved that still waits would otherwise go on and work on the new cards.
        StopRoutines();
        state = State.None;
        GenerateTable();
        isSolved = false;
        rightAnswerLabel.Object.Active = false;
        currentButtons.Clear();
        Begin(AnimateAlpha());
        var pairs = Deal.Pairs(buttonAnswers.Count, Random);
        for (var i = 0; i < pairs.Length; i++) buttonAnswers[i].Show(pairs[i], backTextures[pairs[i]]);
        // With 12 cards the first 6 pictures go behind the others. There must be at least one
        // entry for each pair, or dealing throws.
        backTextures = [.. backTextures[(pairs.Length / 2)..], .. backTextures[..(pairs.Length / 2)]]; // other toys next time
        (time, tries, praise, misses) = (0, 0, 0, 0);
    }

    /// <summary>A card was opened. After a finished try it begins the next one, even while the cards of the last are still open.</summary>
    public void Turned(ButtonAnswer card)
    {
        if (currentButtons.Count == 2) currentButtons.Clear();
        currentButtons.Add(card);
        if (currentButtons is not [var first, var second]) return;
        // Counted before the judging, so that the try that solves the board is part of the record.
        tries++;
        if (first.pairIndex == second.pairIndex) Found(first, second);
        else Missed(first, second);
    }

    protected override void SwitchedOn()
    {
        wins = 0;
        GenerateMemoryTask();
    }

    protected override void SwitchedOff() => playmate.EndDance();

    protected override void Update()
    {
        if (state == State.Started) time += Time.Delta;
    }

    void GenerateTable()
    {
        (rows, cols) = Deal.Even(rows, cols, Random);
        Records = new(rows, cols);
        // Square cells that fit both ways: 4 rows and 3 columns give min(2.5, 2.33) = 2.33. The
        // grid starts at the upper left corner of the area, so the first card's middle is at
        // (-2.33, 3.83).
        var size = Math.Min(height / rows, width / cols);
        // The answer sits one level below its copied template, so its parent is what has to go.
        foreach (var card in buttonAnswers) card.Object.Parent!.RemoveNow();
        buttonAnswers.Clear();
        for (var i = 0; i < rows * cols; i++)
        {
            var card = cardTemplate.Copy(parent: answersRoot);
            card.Name = card.Name.Replace("(Clone)", $" {i + 1}");
            card.Scale = new(size, size, 1);
            card.Position = new((i % cols + 0.5f) * size - width / 2, height / 2 - (i / cols + 0.5f) * size, 0);
            buttonAnswers.Add(card.GetBelow<ButtonAnswer>(alsoInactive: true));
        }
        tray.Hold(new(cols * size, rows * size), new(width, height));
    }

    /// <summary>
    /// Brings the cards in one after another. Each takes two steps of 0.05 s, from alpha 0 over 0.5
    /// to 1, so 12 cards need about 1.25 s with the first wait.
    /// </summary>
    IEnumerator<Wait> AnimateAlpha()
    {
        foreach (var card in buttonAnswers) (card.Object.Active, card.Alpha) = (false, 0);
        yield return Wait.Seconds(FadeTime);
        foreach (var card in buttonAnswers)
        {
            card.Object.Active = true;
            card.Object.Scale = new(FirstSize, FirstSize, 1);
            while (card.Alpha < 1)
            {
                card.Alpha = Math.Min(1, card.Alpha + FadeStep);
                yield return Wait.Seconds(FadeTime);
            }
            AudioController.Instance.PlaySound("inapp_memory_flip");
        }
        AudioController.Instance.PlaySound("inapp_memory_won");
        state = State.Started;
        playmate.EndDance();
    }

    void Missed(ButtonAnswer first, ButtonAnswer second)
    {
        first.Missed();
        second.Missed();
        // Reacts at the 3rd, 6th and 9th miss in a row and so on; Found sets the count back to 0.
        if (++misses % Puzzling == 0) playmate.Wonder();
    }

    void Found(ButtonAnswer first, ButtonAnswer second)
    {
        first.Found(speaks: false);
        second.Found(speaks: true);
        misses = 0;
        AudioController.Instance.PlaySound("inapp_memory_correct");
        if (buttonAnswers.TrueForAll(static card => card.status == ButtonAnswer.Status.Finished)) Begin(Solved());
        else playmate.Rejoice();
    }

    /// <summary>
    /// Finished stops the clock in Update before the time is offered. The new board comes 3.4 s
    /// after the last pair.
    /// </summary>
    IEnumerator<Wait> Solved()
    {
        (isSolved, state) = (true, State.Finished);
        wins++;
        Records.Offer(tries, time);
        AudioController.Instance.PlaySound("inapp_memory_won");
        playmate.Dance();
        yield return Wait.Seconds(SolvedDelay);
        PlaySolvedSoundWords();
        yield return Wait.Seconds(NewBoardDelay);
        // Has to be the last step, as it stops the routines, this one among them.
        GenerateMemoryTask();
    }

    void PlaySolvedSoundWords()
    {
        foreach (var card in buttonAnswers)
        {
            sparkles.FlyFrom(card.Object, 6);
            card.Object.Active = false;
        }
        effects.Copy(parent: tray.Object).Remove(EffectTime);
        rightAnswerLabel.Text = GetCorrectAnswerLabel();
        rightAnswerLabel.Object.Active = true;
        praise = (praise + 1) % praises.Length;
        AudioController.Instance.PlaySound("well_done");
    }

    string GetCorrectAnswerLabel() => praises[praise];
}
