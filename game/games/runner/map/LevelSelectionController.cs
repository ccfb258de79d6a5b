using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The map of a city's stages: the baby walks from stage to stage, and into the open ones.</summary>
public sealed class LevelSelectionController : Component
{
    public required PathAgent cat;
    public required Animator catAnim;
    public Label levelNumber = new();

    /// <summary>By their stages.</summary>
    public List<LevelSelection> Buttons = [];

    /// <summary>The stage at which the baby stands, or to which it walks.</summary>
    int actualStage;

    /// <summary>The last open stage that it stepped to: played when it stands before a locked one.</summary>
    int myLevel;

    static int City => Run.Prefs.GetInt(StartFlags.CityID);

    public int GetActualLevel() => actualStage;

    public void NextStage() => Step(1);

    public void PreviousStage() => Step(-1);

    public void MoveToStage(int stage)
    {
        actualStage = stage;
        cat.SetDestination(stage);
    }

    /// <summary>Plays the stage before which the baby stands.</summary>
    public void ResumeGame()
    {
        var stage = Buttons[actualStage].isUnLocked ? actualStage : myLevel;
        if (stage == 0) LevelLog.Send(0, 0, City != 0 ? "c" : "0");
        Store(stage);
        ChooseCity.BeginRun();
    }

    /// <summary>Plays a stage that was touched where the baby stands already.</summary>
    public void Play(int stage)
    {
        Store(stage);
        Way.To("Game");
    }

    protected override void Start()
    {
        // After the last stage was won, a number further than that is stored.
        actualStage = myLevel = LevelManager.StageKey(City) is { } key ? Math.Clamp(Run.Prefs.GetInt(key), 0, Buttons.Count - 1) : 0;
        ShowNumber();
        LevelLog.Sender();
        cat.Put(actualStage);
    }

    protected override void Update() => catAnim.Set("speed", cat.Velocity.Length());

    void Step(int by)
    {
        if (actualStage + by < 0 || actualStage + by >= Buttons.Count) return;
        actualStage += by;
        if (Buttons[actualStage].isUnLocked)
        {
            myLevel = actualStage;
            ShowNumber();
        }
        cat.SetDestination(actualStage);
    }

    void ShowNumber() => levelNumber.Text = $"Level {myLevel + 1}";

    static void Store(int stage)
    {
        if (LevelManager.StageKey(City) is { } key) Run.Prefs.SetInt(key, stage);
        Run.Prefs.SetInt(StartFlags.IsInfinity, 0);
    }
}
