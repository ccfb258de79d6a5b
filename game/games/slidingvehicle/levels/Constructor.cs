using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>
/// Builds a level on the board, when the scene begins and whenever the player goes on. This file holds the vehicles and the side
/// from which they are seen, the other one their views.
/// </summary>
public sealed partial class Constructor : OnePerScene<Constructor>
{
    const float Slimmer = 0.95f; // of a cell: a vehicle's width
    const float ZoomDistance = 8.5f, ZoomHeight = 1;
    const float ZoomedIn = 0.5f, ZoomStays = 0.8f; // seconds
    const int CellBeforeZoom = 11;

    /// <summary>Seconds of the look at the main vehicle with which a run begins.</summary>
    public const float ZoomedOut = 1.4f;

    /// <summary>Where the vehicles' camera stands: the exit is then on the right, below, on the left and above.</summary>
    static readonly (Vector3 Position, Vector3 Turn)[] sides =
    [
        (new(0.35f, -10, 6), new(330, 0, 0)), (new(9.4f, -1, 5), new(0, 330, 90)), (new(0.4f, 8.5f, 5), new(30, 0, 180)), (new(-9, -1, 5), new(0, 30, 270)),
    ];

    static readonly PerRun<bool> wasZoom = new(static () => false);

    /// <summary>The camera has looked at the main vehicle once in this run.</summary>
    public static bool wasCameraCarsZoomAnimation
    {
        get => wasZoom.Value;
        private set => wasZoom.Value = value;
    }

    /// <summary>The level editor is at work: nothing is counted or stored.</summary>
    public bool isEnabled { get; set; }

    /// <summary>The level on the board, counted through all groups.</summary>
    public int levelNumber { get; set; } = 1;

    /// <summary>The same as group and level within it.</summary>
    public (int Group, int Level) Place { get; private set; } = (1, 1);

    /// <summary>Carries the vehicles.</summary>
    public required SceneObject blocksRoot { get; init; }

    /// <summary>The side from which the board is seen, 0 to 3.</summary>
    public int cameraOrientationIndex { get; set; }

    static Kit.LevelManager Levels => VehicleGame.Kit.LevelManager;

    protected override void Start()
    {
        if (isEnabled) LoadLevel(levelNumber);
        else LoadLevelEvent();
    }

    /// <summary>Builds the level that the player has come to.</summary>
    public void LoadLevelEvent()
    {
        Place = Levels.Current;
        var number = Levels.GetGlobalLevelNumber(Place.Group, Place.Level);
        if (LoadLevel(number)) return;
        Log.Error($"level {number} of the vehicles is missing or damaged");
        foreach (var level in GameStateData.Instance.myData.ls)
            if (LoadLevel(level.lN)) return;
    }

    /// <summary>Builds the same level again, also when the player has just won it.</summary>
    public void LoadSameLevel()
    {
        if (!isEnabled) Levels.Choose(Place.Group, Place.Level);
        LoadLevel(levelNumber);
    }

    /// <returns>False when there is no such level; the board is empty then.</returns>
    public bool LoadLevel(int num)
    {
        levelNumber = num;
        var grid = Grid.Instance;
        var wasLesson = grid.wasHandTutorial;
        Kit.LevelCompleted.OfScene.Close();
        ClearCarsView();
        grid.Init();
        SolverButton.Instance.InitSolverLimit();
        MagicBoxSurprises.Instance.Close();
        if (GameStateData.Instance.Find(num) is not { } level || !grid.Holds(level)) return false;
        cameraOrientationIndex = isEnabled ? cameraOrientationIndex : (num - 1) % sides.Length;
        SetCameraView();
        CreateVehicle(isMain: true, level.mB);
        foreach (var vehicle in level.bs) CreateVehicle(isMain: false, vehicle);
        Seasons.Instance.SetCurrentSeason();
        if (!wasLesson) Seasons.Instance.PlayMusic();
        grid.Best = isEnabled ? default : BestResult.Read(Place);
        grid.wasHandTutorial = Hand.Instance.CheckHand();
        if (!wasCameraCarsZoomAnimation) Zoom(level.mB.sI - CellBeforeZoom);
        return true;
    }

    public void SetCameraView()
    {
        var camera = Grid.Instance.vehiclesCamera.Object;
        camera.Get<ClipPlayer>().Stop();
        (camera.Position, camera.Turn) = sides[cameraOrientationIndex];
    }

    /// <summary>Puts a vehicle on the board.</summary>
    public Block CreateVehicle(bool isMain, BT vehicle)
    {
        var grid = Grid.Instance;
        var (block, size) = (new Block { isMain = isMain }, vehicle.iH ? new Vector2(vehicle.c, Slimmer) : new(Slimmer, vehicle.c));
        SceneObject item = new((isMain ? "Main Block " : vehicle.iH ? "Block H " : "Block V ") + grid.blocks.Count)
        {
            Position = grid.MiddleOf(vehicle), Scale = new(size.X * grid.cellWidth, size.Y * grid.cellHeight, 1), Components = { block },
        };
        Scenes.Place(item, blocksRoot);
        grid.blocks.Insert(isMain ? 0 : grid.blocks.Count, block);
        block.Init();
        return block;
    }

    /// <summary>The first level of a run begins with a look at the vehicle that has to get out.</summary>
    void Zoom(int place)
    {
        var camera = Grid.Instance.vehiclesCamera.Object;
        var there = cars[0].Object.Position - new Vector3(0, 0, ZoomHeight);
        var near = there - Vector3.Transform(Vector3.UnitZ, camera.Rotation) * ZoomDistance;
        MotionClip clip = new($"CameraCarsAnimation_{cameraOrientationIndex}_{place}")
        {
            Curves = { { Property.Position, (0, camera.Position), (ZoomedIn, near), (ZoomStays, near), (ZoomedOut, camera.Position) } },
        };
        camera.Get<ClipPlayer>().Play(clip, loops: false);
        Begin(WasCameraZoom());
    }

    static IEnumerator<Wait> WasCameraZoom()
    {
        yield return Wait.Seconds(Hand.IsHandEnabled() ? Hand.Instance.secondsToWait + 0.17f : 0.1f);
        wasCameraCarsZoomAnimation = true;
    }
}
