using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What kind of run this is, and what comes next: speed, pick-ups, the next piece of road.</summary>
public sealed partial class LevelManager : Component
{
    internal const int Cities = 3;

    /// <summary>In place of a city.</summary>
    internal const int MixedCities = -1;

    /// <summary>Endless runs: blocks that lie ahead of the first one.</summary>
    const int NumberOfBlockInScene = 5;

    const int NumberOfActive = 2; // place in the road of the block that is shown next

    /// <summary>Farther away from the origin, the whole world is moved back.</summary>
    const int NextRestValue = 5000;

    /// <summary>Units behind the oldest block after which the next one is laid.</summary>
    const float PassedInInfinity = 30, PassedInStage = 15;

    static readonly PerRun<LevelManager?> instance = new(static () => null);
    static readonly PerRun<List<SceneObject>> blocksInScene = new(static () => []);

    public static LevelManager? Instance => instance.Value == null ? null : instance.Value;

    /// <summary>The road, oldest block first.</summary>
    public static List<SceneObject> BlocksInScene => blocksInScene.Value;

    /// <summary>When not -1, this stage is played whatever is stored. The workbench sets it.</summary>
    public int _TestIndex = -1;

    public required BlockList _BlockList;
    public required OBjectPooling _ObjectPooling;
    public required MyCharacter Mc;
    public required SceneObject MainCamera;

    public List<clsLevelManager> _LevelManager = [], _InfinitySettings = [];
    public List<clsItemsManagementHead> _InfinityItemsSettings = [];
    public required SceneObject GiftBox, Robot;
    public SceneObject? Potion;
    public List<ClsRoadMetrial> BlockMaterials = [];

    /// <summary>What runs along with a character, by its number.</summary>
    public List<clsCharacterSelection> CharacterSelection = [];

    public bool _InfinityMode, isMultiCity, isLoadFinish, StopSpawningBlocks;

    /// <summary>The city in which the run began.</summary>
    public int FirstCity { get; private set; }

    public int CityID, CurrentLevelNo, NumberOfBlocksSpawned, SpawnBlockCount, LevelBlockIndex, PrevRandomNo;
    public clsLevelManager? CurrentLevel;
    public clsItemsManagementHead? CurrentItemsSettings;

    /// <summary>Metres at which the next stretch begins.</summary>
    public int nextLevelChangePoint, nextItemSettingsChange;

    public int itmeSettingsIndex;
    public List<SceneObject> PreLoadLevels = [];

    public bool isGiftBoxSpawned, isGiftBoxSpawned2, isPotionSpawned, isRobotSpawned;

    /// <summary>Metres.</summary>
    public int GiftBoxSpawnAt, GiftBoxSpawnAt2, PotionSpawnAt, RobotSpawnAt;

    public int intBackGrounds, nextBackGroundImageChange;
    public float alteredSpeedSetting = 1, obstaclesFactor = 1;

    /// <summary>The pick-ups of now, the most frequent first.</summary>
    internal List<clsItemsManagement> ItemsByPercentage { get; private set; } = [];

    public void SpeedSettings(float myspeed) => alteredSpeedSetting = myspeed;

    public void ObstacleSettings(float myobstacles) => obstaclesFactor = myobstacles;

    /// <summary>The speed and the obstacles were set anew before the first step: the whole road follows, block by block.</summary>
    public void Renew()
    {
        SetSpeed();
        Begin(FillAgain());
    }

    /// <summary>This one is won: the next one is open, and current.</summary>
    public void OpenNextStage()
    {
        if (StageKey(CityID) is not { } current) return;
        Run.Prefs.SetInt(OpenStageKey(CityID) + (CurrentLevelNo + 1), 1);
        Run.Prefs.SetInt(current, CurrentLevelNo + 1);
    }

    public void LoadCharacter()
    {
        var chosen = CharacterSelection.Find(static entry => entry.ID == Run.Prefs.GetInt("SelectedCharater")) ?? CharacterSelection.FirstOrDefault();
        if (chosen?.Effect != null) chosen.Effect.Active = true;
    }

    protected override void Start()
    {
        CityID = Run.Prefs.GetInt(StartFlags.CityID);
        _InfinityMode = Run.Prefs.GetInt(StartFlags.IsInfinity) == 1;
        // Mixed cities, or a number that no city has.
        if (_InfinityMode && CityID is < 0 or >= Cities) (isMultiCity, CityID) = (true, Random.Next(Cities));
        FirstCity = CityID;
        intBackGrounds = Random.Next(BlockMaterials.Count);
        nextBackGroundImageChange = Random.Next(5, 10);
        BlocksInScene.Clear();
        GroupItemPoint.SpawnedItems.Clear();
        instance.Value = this;
        if (_InfinityMode) BeginInfinity();
        else BeginStage();
        SetSpeed();
        LoadCharacter();
        LevelLog.Sender();
        if (_InfinityMode) LoadStartUpBlocks();
        else Begin(LoadStartUpBlocksLevel());
    }

    protected override void Update()
    {
        if (isLoadFinish || StopSpawningBlocks || BlocksInScene.Count == 0) return;
        var passed = Mc.Object.WorldPosition.Z - FrontOf(BlocksInScene[0]).Z;
        if (_InfinityMode && passed > PassedInInfinity) GoOnInInfinity();
        else if (!_InfinityMode && passed > PassedInStage) GoOnInStage();
    }

    protected override void WhenRemoved()
    {
        instance.Forget(this);
        BlocksInScene.Clear();
    }

    void SetSpeed() => Mc.Running.CurrentSpeed = CurrentLevel!.Speed * alteredSpeedSetting;

    void BeginInfinity()
    {
        CurrentLevel = _InfinitySettings[0];
        nextLevelChangePoint = CurrentLevel.LevelNo;
        ChangeItems(0);
        nextItemSettingsChange = CurrentItemsSettings!.Score;
        RobotSpawnAt = Random.Next(300, 10000);
        PotionSpawnAt = Random.Next(300, 10000);
        GiftBoxSpawnAt = Random.Next(300, 10000);
        GiftBoxSpawnAt2 = Random.Next(10000, 20000);
    }

    void BeginStage()
    {
        CurrentLevelNo = _TestIndex != -1 ? _TestIndex : StageKey(CityID) is { } key ? Run.Prefs.GetInt(key) : 0;
        // A number that no stage has, as after the last one was won.
        CurrentLevel = _LevelManager.Find(stage => stage.LevelNo == CurrentLevelNo) ?? _LevelManager[^1];
        CurrentLevelNo = CurrentLevel.LevelNo;
    }

    /// <summary>The preference that holds a city's current stage.</summary>
    public static string? StageKey(int city) => city switch
    {
        0 => "CurrentLevelNo",
        1 => "CurrentLevelNo-C",
        2 => "CurrentLevelNo-I",
        MixedCities => "CurrentLevelNo-M",
        _ => null,
    };

    /// <summary>The preferences that open a city's stages, but for the stage's number at their end.</summary>
    public static string? OpenStageKey(int city) => city switch
    {
        0 => "Level-",
        1 => "Level-C",
        2 => "Level-I",
        MixedCities => "Level-M",
        _ => null,
    };

    void GoOnInInfinity()
    {
        if (IsFarOut)
        {
            // Physics knows exact places; the road goes on in the next update.
            shiftIsDue = true;
            return;
        }
        if (MyCharacter.MetersRun > nextLevelChangePoint)
        {
            CurrentLevelNo = Math.Min(CurrentLevelNo + 1, _InfinitySettings.Count - 1);
            CurrentLevel = _InfinitySettings[CurrentLevelNo];
            nextLevelChangePoint = (int)MyCharacter.MetersRun + CurrentLevel.LevelNo;
            SetSpeed();
        }
        if (MyCharacter.MetersRun > nextItemSettingsChange)
        {
            ChangeItems(Math.Min(itmeSettingsIndex + 1, _InfinityItemsSettings.Count - 1));
            nextItemSettingsChange = CurrentItemsSettings!.Score + (int)MyCharacter.MetersRun;
        }
        ChangeBlock(0);
    }

    void ChangeItems(int index)
    {
        itmeSettingsIndex = index;
        CurrentItemsSettings = _InfinityItemsSettings[index];
        ItemsByPercentage = [.. CurrentItemsSettings.Items.OrderByDescending(static row => row.SpawnPercentage)];
    }

    void GoOnInStage()
    {
        if (NumberOfBlocksSpawned < PreLoadLevels.Count - 1) ChangeBlockForLevel(0);
        else
        {
            ChangeBlockForLevel(1);
            StopSpawningBlocks = true;
        }
        if (++SpawnBlockCount != nextBackGroundImageChange) return;
        intBackGrounds = Random.Next(BlockMaterials.Count);
        nextBackGroundImageChange = SpawnBlockCount + Random.Next(5, 10);
    }
}
