using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>
/// Runs a race: the level menu, the countdown, laps and places, and its end. The player wins as the first to complete the last lap.
/// What boats and cars do differently stands in <see cref="BoatCircuitManager"/> and <see cref="CarCircuitManager"/>.
/// </summary>
public abstract class CircuitManager(Circuit circuit) : Component
{
    /// <summary>Preference: the last stage that may be chosen, from 1. Both races share it.</summary>
    public const string LastLevelPlayed = "KartGame_LastLevelPlayed";

    const float Loudness = MusicPlayer.SceneVolume;
    const string Won = "You Win", Lost = "You Lose";

    static readonly Lessons lessons = new(3, static stage => stage < Run.Prefs.GetInt(LastLevelPlayed, 1));

    Standings standings = null!;
    (Vector3 Place, Quaternion Turn)[] starts = null!;
    Routine? race;

    /// <summary>A line a stage: see <see cref="StageText"/>.</summary>
    public StageText stages { get; } = circuit.Stages;

    /// <summary>Where the selected stage is raced.</summary>
    public Land Land { get; private set; } = null!;

    /// <summary>Its children are the checkpoints, in their order.</summary>
    public SceneObject checkpointSet => Land.Checkpoints;

    public SceneObject[] obstacles => Land.Obstacles;

    public ExampleAIController[] ais { get; } = [.. circuit.Rivals.Select(static rival => rival.Get<ExampleAIController>())];
    public ExamplePlayerController player { get; } = circuit.Player.Get<ExamplePlayerController>();

    public SceneObject levelManagerMenu { get; } = circuit.Screens.Menu;
    public SceneObject inGameMenu { get; } = circuit.Screens.Race;

    public Label levelText { get; } = circuit.Screens.LevelText;
    public Label countDown { get; } = circuit.Screens.CountDown;
    public Label lapText { get; } = circuit.Screens.LapText;
    public Label placeText { get; } = circuit.Screens.PlaceText;

    /// <summary>Plays the race's music, and the clips over it.</summary>
    public AudioSource soundSource { get; } = circuit.Music;

    public Clip winClip { get; } = Voice("yay_0");
    public Clip loseClip { get; } = Voice("try_again");
    public Clip countdown1 { get; } = Voice("number_1");
    public Clip countdown2 { get; } = Voice("number_2");
    public Clip countdown3 { get; } = Voice("number_3");
    public Clip countdownGO { get; } = Voice("go");

    /// <summary>From 1.</summary>
    public int stageNumber { get; private set; }

    public abstract int totalLapsToWin { get; }

    /// <summary>The player has one lap to go.</summary>
    public bool IsLastLap => standings.lapsEarned[0] + 1 == totalLapsToWin;

    /// <summary>The player came in first, second and so on; 0 on the way.</summary>
    public int EndPlace => standings.endPlaces[0];

    public bool HasWon => EndPlace == 1;

    /// <summary>One of the first stages, which has not been won yet.</summary>
    public bool IsLesson => lessons.Has(stageNumber);

    protected int LapsEarned => standings.lapsEarned[0];

    /// <summary>The stage after this one; after the last it stays there.</summary>
    protected int Following => Math.Min(stageNumber + 1, stages.Count);

    int Unlocked => LastOpen(stages);

    /// <summary>The last stage that may be chosen. Stored by a game with more stages, it leads to the last one.</summary>
    public static int LastOpen(StageText stages) => Math.Clamp(Run.Prefs.GetInt(LastLevelPlayed, 1), 1, stages.Count);

    /// <summary>Steps through the stages that have been reached.</summary>
    public void ChangeLevel(int amount) => SelectStage(Math.Clamp(stageNumber + amount, 1, Unlocked));

    /// <summary>There is a stage to step to.</summary>
    public bool HasLevel(int amount) => stageNumber + amount >= 1 && stageNumber + amount <= Unlocked;

    public void SetDifficulty(int index)
    {
        foreach (var ai in ais) ai.SetDifficulty(index);
    }

    /// <summary>Begins a race of the selected stage.</summary>
    public virtual void InitStage()
    {
        race?.Stop();
        soundSource.Volume = Loudness;
        soundSource.Play();
        standings.Begin();
        (levelManagerMenu.Active, inGameMenu.Active, circuit.Screens.Controls.Active) = (false, true, false);
        SetRace(false);
        RestartRacerPos();
        foreach (var obstacle in obstacles) obstacle.Active = false; // each comes back to its place
        for (var i = 0; i < obstacles.Length; i++) obstacles[i].Active = stages.Has(stageNumber, i);
        (circuit.Finale.Active, circuit.Overture.Active) = (false, true);
        race = Begin(StartRace());
    }

    public virtual void RestartLevel() => InitStage();

    public virtual void NextLevel()
    {
        SelectStage(Following);
        InitStage();
    }

    /// <summary>The player has passed a checkpoint.</summary>
    public void ReachCheckpoint(CheckPoint checkpoint)
    {
        var reached = standings.Reach(0, NumberOf(checkpoint), totalLapsToWin);
        if (reached >= Reached.Lap) LapCompleted();
        if (reached != Reached.End) return;
        ShowPlace(EndPlace); // on the way a straight line to the gate's middle decides, and may say something else
        if (HasWon) Run.Prefs.KeepBest(LastLevelPlayed, Following);
        SetRace(false);
        race?.Stop();
        race = Begin(EndRace());
    }

    /// <summary>A rival has. The race goes on until the player is there.</summary>
    public void ReachCheckpoint(CheckPoint checkpoint, int ID)
    {
        if (standings.Reach(ID + 1, NumberOf(checkpoint), totalLapsToWin) == Reached.End) ais[ID].startRace = false;
    }

    public Vector3 GetNextCheckPointPos() => NextCheckPoint.WorldPosition;

    public Quaternion GetNextCheckPointRot() => NextCheckPoint.WorldRotation;

    public void DespawnAndSpawnAfterSecs(SceneObject item, float seconds) => Begin(HideFor(item, seconds));

    /// <summary>Back to the level menu, from a race; the race is lost.</summary>
    public void ToMenu() => Way.To(Scenes.Active.Name, doors: false);

    /// <summary>The selected stage is raced elsewhere than the one before it.</summary>
    protected virtual void EnterLand()
    {
        soundSource.Clip = Land.Song;
        standings = new(ais.Length + 1, [.. checkpointSet.Children.Select(static point => point.WorldPosition)]);
    }

    /// <summary>A step back from the level menu, or false to leave that to others.</summary>
    protected abstract bool LeaveMenu();

    protected virtual void LapCompleted() { }

    /// <summary>What follows five seconds after the result.</summary>
    protected abstract void Finish(bool won);

    protected override void Start()
    {
        Run.Physics.Ignore(Track.WheelLayer, Track.SignLayer);
        if (!Run.Prefs.Has(LastLevelPlayed)) Run.Prefs.SetInt(LastLevelPlayed, 1);
        SelectStage(Unlocked);
        starts = [.. Racers.Select(static racer => (racer.WorldPosition, racer.WorldRotation))];
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, StepBack);

    protected override void Update()
    {
        if (Run.Input.Down(Key.Return) && StepBack()) return;
        if (!player.startRace) return;
        standings.Follow(0, player.Object.WorldPosition);
        for (var i = 0; i < ais.Length; i++)
            if (ais[i].startRace) standings.Follow(i + 1, ais[i].Object.WorldPosition);
        ShowPlace(standings.places[0]);
        standings.Rank();
    }

    IEnumerable<SceneObject> Racers => ais.Select(static ai => ai.Object).Prepend(player.Object);

    SceneObject NextCheckPoint => checkpointSet.Children[standings.checkpointEarned[0]];

    bool StepBack()
    {
        if (levelManagerMenu.Active) return LeaveMenu();
        ToMenu();
        return true;
    }

    void SelectStage(int stage)
    {
        stageNumber = stage;
        levelText.Set(stage);
        var land = circuit.Lands.Of(stage);
        if (land != Land)
        {
            Land?.Object.Active = false;
            Land = land;
            Land.Object.Active = true;
            EnterLand();
        }
        circuit.Weather.Show(stage, land);
    }

    int NumberOf(CheckPoint checkpoint)
    {
        for (var i = 0; i < checkpointSet.Children.Count; i++)
            if (checkpointSet.Children[i] == checkpoint.Object) return i;
        return -1;
    }

    void SetRace(bool runs)
    {
        player.startRace = runs;
        foreach (var ai in ais) ai.startRace = runs;
    }

    void RestartRacerPos()
    {
        var i = 0;
        foreach (var racer in Racers) (racer.WorldPosition, racer.WorldRotation) = starts[i++];
        foreach (var ai in ais) ai.BeginAnew(checkpointSet.Children[0]);
    }

    void ShowPlace(int place)
    {
        Span<char> text = stackalloc char[16];
        var ending = place switch { 1 => "st", 2 => "nd", 3 => "rd", _ => "th" };
        text.TryWrite($"Place:\n{place}{ending}", out var length);
        placeText.Set(text[..length]);
        circuit.Screens.PlaceNumber.Set(place);
    }

    IEnumerator<Wait> StartRace()
    {
        countDown.Text = "";
        yield return Wait.Seconds(3);
        circuit.Screens.Controls.Active = true;
        Count("3", countdown3);
        yield return Wait.Seconds(1);
        Count("2", countdown2);
        yield return Wait.Seconds(1);
        Count("1", countdown1);
        yield return Wait.Seconds(1);
        Count("GO", countdownGO);
        SetRace(true);
        yield return Wait.Seconds(1);
        countDown.Text = "";
    }

    IEnumerator<Wait> EndRace()
    {
        (circuit.Screens.Controls.Active, circuit.Finale.Active) = (false, true);
        while (soundSource.Volume > 0)
        {
            soundSource.Volume = MathF.Max(0, soundSource.Volume - Loudness * Time.Delta);
            yield return Wait.Frame;
        }
        soundSource.Stop();
        yield return Wait.Seconds(2);
        soundSource.Volume = Loudness;
        Count(HasWon ? Won : Lost, HasWon ? winClip : loseClip);
        yield return Wait.Seconds(5);
        Finish(HasWon);
    }

    void Count(string text, Clip clip)
    {
        (countDown.Text, countDown.Style) = (text, text == Lost ? RaceScreens.Quiet : RaceScreens.Loud);
        countDown.Get<PopIn>().Come();
        soundSource.PlayOneShot(clip, 1 / Loudness);
    }

    static Clip Voice(string name) => Run.Content.Get<Clip>("voice/" + name);

    static IEnumerator<Wait> HideFor(SceneObject item, float seconds)
    {
        item.Active = false;
        yield return Wait.Seconds(seconds);
        item.Active = true;
    }
}
