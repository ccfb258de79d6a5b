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

    /// <summary>Percent.</summary>
    const int GiftChance = 10, PotionChance = 5, RobotChance = 10;

    const int SecondGiftFrom = 10001; // metres

    readonly List<SceneObject> road = [];
    readonly List<Surprise> surprises = [];

    /// <summary>Endless runs only.</summary>
    Stretches<clsLevelManager>? speeds;

    Stretches<clsItemsManagementHead>? items;
    RoadState state = RoadState.Open;
    bool isMultiCity;
    float alteredSpeedSetting = 1;

    /// <summary>The manager of the open run, once it knows what kind of run it is.</summary>
    public static LevelManager? Instance => Scenes.FindAny<LevelManager>() is { CurrentLevel: not null } level ? level : null;

    /// <summary>The road, oldest block first.</summary>
    public static List<SceneObject> BlocksInScene => Scenes.FindAny<LevelManager>()?.road ?? [];

    /// <summary>When not -1, this stage is played whatever is stored. The workbench sets it.</summary>
    public int _TestIndex { get; set; } = -1;

    public required BlockList _BlockList { get; init; }
    public required OBjectPooling _ObjectPooling { get; init; }
    public required MyCharacter Mc { get; init; }
    public required SceneObject MainCamera { get; init; }

    /// <summary>The stages, and the speeds and pick-ups of endless runs in their order.</summary>
    public required List<clsLevelManager> _LevelManager { get; init; }

    public required List<clsLevelManager> _InfinitySettings { get; init; }
    public required List<clsItemsManagementHead> _InfinityItemsSettings { get; init; }

    public required SceneObject GiftBox { get; init; }
    public required SceneObject Potion { get; init; }
    public required SceneObject Robot { get; init; }
    public required List<ClsRoadMetrial> BlockMaterials { get; init; }

    /// <summary>What runs along with a character, by its number.</summary>
    public required List<clsCharacterSelection> CharacterSelection { get; init; }

    public bool _InfinityMode { get; private set; }

    /// <summary>The city in which the run began.</summary>
    public int FirstCity { get; private set; }

    public int CityID { get; private set; }

    /// <summary>The stage, or how many times the speed has changed in an endless run.</summary>
    public int CurrentLevelNo { get; set; }

    public clsLevelManager? CurrentLevel { get; private set; }

    /// <summary>Which of <see cref="BlockMaterials"/> new blocks wear.</summary>
    public int intBackGrounds { get; private set; }

    public float obstaclesFactor { get; private set; } = 1;

    /// <summary>The pick-ups of now, the most frequent first.</summary>
    internal List<clsItemsManagement> ItemsByPercentage { get; private set; } = [];

    /// <summary>What has been placed in this run, by kind.</summary>
    internal List<clsSpawnedItems> SpawnedItems { get; } = [];

    /// <summary>The template of a gift, potion or robot whose turn has come, or null.</summary>
    internal SceneObject? TakeSurprise() => surprises.Select(static surprise => surprise.Take()).FirstOrDefault(static template => template is not null);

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
        if (state != RoadState.Open || road.Count == 0) return;
        var passed = Mc.Object.WorldPosition.Z - FrontOf(road[0]).Z;
        if (_InfinityMode && passed > PassedInInfinity) GoOnInInfinity();
        else if (!_InfinityMode && passed > PassedInStage) GoOnInStage();
    }

    void SetSpeed() => Mc.Running.CurrentSpeed = CurrentLevel!.Speed * alteredSpeedSetting;

    void BeginInfinity()
    {
        speeds = new(_InfinitySettings, static stretch => stretch.LevelNo);
        items = new(_InfinityItemsSettings, static stretch => stretch.Score);
        CurrentLevel = speeds.Now;
        SortItems();
        var (robot, potion, gift, secondGift) = (Random.Next(300, 10000), Random.Next(300, 10000), Random.Next(300, 10000), Random.Next(10000, 20000));
        surprises.Add(new(GiftBox, () => (int)MyCharacter.MetersRun >= gift));
        surprises.Add(new(GiftBox, () => Mc.GiftCount == 0 && (int)MyCharacter.MetersRun >= Math.Max(secondGift, SecondGiftFrom)));
        surprises.Add(new(Potion, () => (int)MyCharacter.MetersRun > potion));
        surprises.Add(new(Robot, () => (int)MyCharacter.MetersRun > robot));
    }

    void BeginStage()
    {
        CurrentLevelNo = _TestIndex != -1 ? _TestIndex : StageKey(CityID) is { } key ? Run.Prefs.GetInt(key) : 0;
        // A number that no stage has, as after the last one was won.
        CurrentLevel = _LevelManager.Find(stage => stage.LevelNo == CurrentLevelNo) ?? _LevelManager[^1];
        CurrentLevelNo = CurrentLevel.LevelNo;
        surprises.Add(new(GiftBox, static () => Random.Next(100) < GiftChance));
        surprises.Add(new(Potion, static () => Random.Next(100) < PotionChance));
        surprises.Add(new(Robot, static () => Random.Next(100) < RobotChance));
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
            state = RoadState.FarOut;
            return;
        }
        if (speeds!.Advance(MyCharacter.MetersRun))
        {
            (CurrentLevelNo, CurrentLevel) = (speeds.Index, speeds.Now);
            SetSpeed();
        }
        if (items!.Advance(MyCharacter.MetersRun)) SortItems();
        ChangeBlock();
    }

    void SortItems() => ItemsByPercentage = [.. items!.Now.Items.OrderByDescending(static row => row.SpawnPercentage)];

    void GoOnInStage()
    {
        ChangeBlockForLevel();
        if (nextOfStage == PreLoadLevels.Count) state = RoadState.Complete;
        if (++blocksMade != nextBackGroundImageChange) return;
        intBackGrounds = Random.Next(BlockMaterials.Count);
        nextBackGroundImageChange = blocksMade + Random.Next(5, 10);
    }
}
