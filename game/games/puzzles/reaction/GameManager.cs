using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ReactionGame;

public enum GameStatus { Selecting, Playing, StageCleared, GameOver, AllCleared }

/// <summary>Leads from the list of levels through the picnics. What can be eaten must be tapped before it is gone, all else left alone.</summary>
public sealed class GameManager : Component
{
    const float FirstSpawn = 3, ShowsResult = 7; // seconds

    static readonly Lessons lessons = new(2, static level => Run.Prefs.GetInt(LevelKeys.Cleared(level - 1)) != 0);

    public required GameDisplay Display { get; init; }
    public required ReactionObjects[] Objects { get; init; }
    public required Animator CharacterAnim { get; init; }
    public required List<LevelProperties> Levels { get; init; }
    public required Clip RightClip { get; init; }
    public required Clip WinClip { get; init; }
    public required Clip LoseClip { get; init; }
    public required Clip AppearClip { get; init; }

    public GameStatus GameStatus { get; private set; }

    /// <summary>The level that is played, from 0.</summary>
    public int ActualLevel { get; private set; }

    /// <summary>What the hand shows until the first picnics have been won: the second one has things that nobody eats.</summary>
    public SceneObject? BiteToShow => lessons.Has(ActualLevel + 1) ? NextBite()?.Object : null;

    int objectsSpawned, objectsAppeared, objectsOnScene;
    float nextSpawn, time;
    bool showAd;

    LevelProperties Level => Levels[ActualLevel];

    protected override void Wake()
    {
        Run.Prefs.SetInt(LevelKeys.Unlocked(0), 1);
        for (var i = 0; i < Levels.Count; i++)
        {
            Levels[i].UnLocked = Run.Prefs.GetInt(LevelKeys.Unlocked(i)) == 1;
            Levels[i].Cleared = Run.Prefs.GetInt(LevelKeys.Cleared(i)) == 1;
        }
        var actual = Run.Prefs.GetInt(LevelKeys.Actual);
        if (Levels.ElementAtOrDefault(actual) is not { UnLocked: true })
        {
            Run.Prefs.SetInt(LevelKeys.Actual, Levels.FindLastIndex(static level => level.UnLocked));
        }
    }

    protected override void Start() => EnableLevelSelectMenu();

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    protected override void Update()
    {
        if (Time.Stands) return; // behind the advertisement that comes before the next level
        var waited = Time.Now - time;
        switch (GameStatus)
        {
            case GameStatus.Playing when waited > nextSpawn && objectsSpawned < Level.NumberOfObjects:
                AppearObject();
                break;
            case GameStatus.StageCleared or GameStatus.GameOver when waited > ShowsResult:
                StartLevel();
                break;
            case GameStatus.AllCleared when waited > ShowsResult:
                EnableLevelSelectMenu();
                break;
        }
    }

    public bool isLevelUnlocked(int ID) => Levels[ID].UnLocked;

    /// <summary>For the buttons of the list.</summary>
    public void StartLevel(int level)
    {
        if (!isLevelUnlocked(level)) return;
        ActualLevel = level;
        StartLevel();
    }

    /// <summary>Goes on with the level that is stored.</summary>
    public void StartNextLevelPlayed()
    {
        ActualLevel = Run.Prefs.GetInt(LevelKeys.Actual);
        StartLevel();
    }

    /// <summary>The present level, from its beginning. Only the first one after the list comes without an advertisement.</summary>
    public void StartLevel()
    {
        Display.Announce(ActualLevel + 1);
        if (!showAd)
        {
            Begin();
            return;
        }
        AdBreak.Ask(this, _ => Begin(), instant: true);
    }

    void Begin()
    {
        showAd = true;
        foreach (var item in Objects) item.Disappear();
        (objectsAppeared, objectsSpawned, nextSpawn, time, GameStatus) = (0, 0, FirstSpawn, Time.Now, GameStatus.Playing);
        CharacterAnim.Enter(GuestBaby.Idle, Eater.Flow);
        Display.Begin(Level);
        foreach (var picture in Level.RightObject.Concat(Level.WrongObject)) picture.Foresee();
    }

    /// <summary>What will be gone first.</summary>
    ReactionObjects? NextBite()
    {
        ReactionObjects? next = null;
        foreach (var item in Objects)
            if (item is { Object.Active: true, RightObject: true } && (next == null || item.Goes < next.Goes)) next = item;
        return next;
    }

    void AppearObject()
    {
        if (objectsOnScene >= Objects.Length) return;
        Run.Sound.PlayOnce(AppearClip);
        var (picture, isRight) = Level.Draw(Random);
        ReactionObjects slot;
        do slot = Random.Pick(Objects);
        while (slot.Object.Active);
        slot.Appear(picture, Level.AppearingTime, isRight);
        (nextSpawn, time) = (Random.Between(Level.MinMaxSpawnTime.From, Level.MinMaxSpawnTime.To), Time.Now);
        objectsSpawned++;
        objectsOnScene++;
    }

    /// <summary>Something to eat was missed, or something else tapped.</summary>
    public void GameOver(Texture picture, bool wasRight)
    {
        if (GameStatus != GameStatus.Playing) return;
        Run.Sound.PlayOnce(LoseClip);
        CharacterAnim.Enter(wasRight ? Eater.Hungry : Eater.Dizzy, Eater.Flow);
        Display.ShowGameOver(picture, wasRight);
        (GameStatus, time) = (GameStatus.GameOver, Time.Now);
    }

    /// <summary>The baby is fed from a plate.</summary>
    public void ObjectTouched(int ID)
    {
        Run.Sound.PlayOnce(RightClip);
        CharacterAnim.Set(Eater.Index, ID);
        CharacterAnim.Trigger(Eater.Reaction);
    }

    /// <summary>A picture is gone, whatever became of it.</summary>
    public void AddObject()
    {
        objectsOnScene--;
        objectsAppeared++;
        if (GameStatus != GameStatus.Playing) return;
        Display.ShowProgress(objectsAppeared / (float)Level.NumberOfObjects);
        if (objectsAppeared == Level.NumberOfObjects) LevelClear();
    }

    void LevelClear()
    {
        Run.Sound.PlayOnce(WinClip);
        CharacterAnim.ResetTrigger(Eater.Reaction); // of the last bite
        CharacterAnim.Enter(Eater.Won, Eater.Flow);
        Run.Prefs.SetInt(LevelKeys.Cleared(ActualLevel), 1);
        ActualLevel++;
        Run.Prefs.SetInt(LevelKeys.Unlocked(ActualLevel), 1);
        time = Time.Now;
        if (ActualLevel == Levels.Count)
        {
            GameStatus = GameStatus.AllCleared;
            Display.ShowGameClear();
            return;
        }
        Level.UnLocked = true;
        Run.Prefs.SetInt(LevelKeys.Actual, ActualLevel);
        GameStatus = GameStatus.StageCleared;
        Display.ShowStageClear(ActualLevel);
        Display.ForeseePlace(Level.Bg);
    }

    /// <summary>Back to the list. An advertisement that is still shown leads nowhere then.</summary>
    public void EnableLevelSelectMenu()
    {
        (showAd, GameStatus) = (false, GameStatus.Selecting);
        foreach (var item in Objects) item.Disappear();
        CharacterAnim.Enter(GuestBaby.Idle, Eater.Flow);
        Display.ShowList(Levels);
        if (Levels.ElementAtOrDefault(Run.Prefs.GetInt(LevelKeys.Actual)) is { } next) Display.ForeseePlace(next.Bg);
    }

    bool TakeBackKey()
    {
        if (GameStatus == GameStatus.Selecting) return false;
        EnableLevelSelectMenu();
        return true;
    }
}
