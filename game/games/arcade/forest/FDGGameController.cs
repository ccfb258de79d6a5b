using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Leads the game: sends hungry animals down the lanes, counts who was fed, and takes the player's wishes.</summary>
public sealed partial class FDGGameController : OnePerScene<FDGGameController>
{
    const float PlayerSpeed = 5; // metres a second from lane to lane
    const float BossAhead = 2; // metres before the place where the others come out
    const string ConfirmButton = "Submit";

    /// <summary>Preference: how many lessons were won so far.</summary>
    const string Won = "ForestLessons";

    static readonly Lessons lessons = new(3, static level => level <= Run.Prefs.GetInt(Won));

    readonly Display display;
    readonly List<FDGLevel> levels;
    SpawnOrder order = null!;
    float startDelay, spawnDelayCount, knownScore;
    int enemyCount;
    bool bossSpawned, isGameOver;
    SceneObject? currentBoss;

    public FDGGameController(Display display, IEnumerable<FDGLevel> levels) => (this.display, this.levels) = (display, [.. levels]);

    public required SceneObject PlayerObject { get; init; }

    /// <summary>The x of each lane, from left to right.</summary>
    public required float[] LanePositions { get; init; }

    /// <summary>How far away the animals come out.</summary>
    public required float LaneLength { get; init; }

    public required Spawn[] Spawns { get; init; }
    public required Tips Tips { get; init; }

    /// <summary>Rises from who was fed and tells the points; its child "Text" shows them.</summary>
    public required SceneObject BonusEffect { get; init; }

    public required SceneObject ReadyGoEffect { get; init; }

    /// <summary>Where the ground is touched.</summary>
    public required SceneObject TouchEffect { get; init; }

    /// <summary>Seconds before play begins.</summary>
    public float StartDelay { init => startDelay = value; }

    public int CurrentLane { get; private set; } = 1;

    /// <summary>Counted from 0.</summary>
    public int CurrentLevel { get; private set; }

    public bool IsLesson => !isGameOver && lessons.Has(CurrentLevel + 1);

    /// <summary>Animals fed in this level.</summary>
    public int KillCount { get; private set; }

    FDGLevel Level => levels[CurrentLevel];

    bool IsLastLevel => CurrentLevel == levels.Count - 1;

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    protected override void Start()
    {
        Layers.Part();
        knownScore = HighScore;
        display.UsesButtons = Run.Device.IsHandheld;
        Tips.Begin();
        order = new(Spawns, LanePositions, Random);
        BeginLevel();
        ReadyGoEffect.Copy();
        PlayerObject.Position = new(LanePositions[CurrentLane], 0, 0);
        moveDelayCount = MoveDelay;
        display.Canvases.ForeseeGameOver(Object);
    }

    protected override void Foresee()
    {
        foreach (var (animal, _) in Spawns) animal.Foresee();
        Tips.Foresee();
    }

    protected override void Update()
    {
        CountMoveDelay();
        FollowScore();
        if (startDelay > 0)
        {
            startDelay -= Time.Delta;
            return;
        }
        if (Time.Stands) return;
        Tips.Check(Tips.Start);
        if (isGameOver)
        {
            if (Run.Input.Down(ConfirmButton)) Restart();
            return;
        }
        AnswerTouches();
        TakeMoves();
        TakeShots();
        if (PlayerObject != null)
            PlayerObject.Position = Smooth.Towards(PlayerObject.Position, new(LanePositions[CurrentLane], 0, 0), PlayerSpeed * Time.Delta);
        SpawnWhenDue();
        if (!IsLastLevel && KillCount > Level.enemyCount && bossSpawned && currentBoss == null) LevelUp();
    }

    /// <summary>An animal was fed.</summary>
    public void ChangeKillCount(int change)
    {
        KillCount += change;
        if (!IsLastLevel && Level.enemyBoss == null && KillCount >= Level.enemyCount) LevelUp();
        display.ShowProgress(KillCount / (float)Level.enemyCount);
    }

    public void LevelUp()
    {
        if (IsLastLevel) return;
        Run.Prefs.KeepBest(Won, Math.Min(++CurrentLevel, lessons.Count));
        (bossSpawned, KillCount) = (false, 0);
        BeginLevel();
        display.Canvases.ShowLevelUp(Level.levelName);
    }

    /// <param name="state">1 switches tips on if they are off; all else switches them off.</param>
    public void ToggleTips(int state) => Tips.Toggle(state);

    public void Pause(bool showMenu)
    {
        if (showMenu) display.Canvases.ShowPause(true);
        else Time.Hold(this);
    }

    public void Unpause()
    {
        Time.Release(this);
        display.Canvases.ShowPause(false);
    }

    /// <param name="delay">Seconds until the page at the end comes.</param>
    public IEnumerator<Wait> GameOver(float delay)
    {
        isGameOver = true;
        Tips.Check(Tips.Lose);
        yield return Wait.Seconds(delay);
        display.Canvases.ShowGameOver(score, HighScore, knownScore);
    }

    public void Restart() => Way.To(Scenes.Active.Name, doors: false);

    public void MainMenu() => Way.To(ForestScenes.Game.Start, doors: false);

    /// <summary>The first press pauses, the second leads out of the game. At the end one leads to the first page.</summary>
    bool TakeBackKey()
    {
        if (Time.Stands) return false;
        if (isGameOver) MainMenu();
        else Pause(showMenu: true);
        return true;
    }

    void BeginLevel()
    {
        enemyCount = Level.enemyCount;
        display.ShowLevel(CurrentLevel + 1);
        display.ShowProgress(0);
    }

    void SpawnWhenDue()
    {
        if (enemyCount < 1)
        {
            if (Level.enemyBoss is not { } boss || bossSpawned) return;
            bossSpawned = true;
            Begin(SendBoss(boss));
            return;
        }
        if (spawnDelayCount > 0) spawnDelayCount -= Time.Delta;
        if (spawnDelayCount > 0) return;
        spawnDelayCount = Level.spawnDelay;
        enemyCount--;
        var (kind, lane) = order.Next();
        Send(kind.Copy(), new(lane, 0, LaneLength));
    }

    IEnumerator<Wait> SendBoss(SceneObject template)
    {
        var boss = currentBoss = template.Copy();
        boss.Active = false;
        yield return Wait.Seconds(FDGLevel.BossDelay);
        boss.Active = true;
        Send(boss, new(0, 0, LaneLength - BossAhead));
    }

    void Send(SceneObject enemy, Vector3 place)
    {
        (enemy.Position, enemy.Turn) = (place, new(0, 180, 0));
        enemy.Get<FDGEnemy>().SetSpeed(Level.enemySpeed);
    }
}
