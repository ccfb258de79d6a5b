using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Plays the current level in the well: begins it, shows its blocks, and ends it. A cell is one unit of this object's space.</summary>
public sealed class Board : Component
{
    const float WinCounts = 2.7f, LossCounts = 0.01f; // seconds in which the score counts up at the level's end
    const float Regret = 0.75f, Farewell = 0.7f; // seconds in which one sees what has taken the gate, and in which the blocks tumble out of the well

    public const string BumpSound = "effects/colourblocks_bump";

    const float GivesWay = 18; // parts a second of the way from over the frame into the well

    /// <summary>With so many steps a chain is worth praise and confetti, which is gone after some seconds.</summary>
    public const int LongChain = 3;
    const float ConfettiTime = 2.5f;

    /// <summary>So many runs of one moment tell what they bring.</summary>
    const int MostTold = 4;

    /// <summary>Cells from a run's highest block up to what it brings, and rows from the gate that it needs to rise in sight.</summary>
    const float AboveRun = 1.8f, BelowGate = 1.4f;

    readonly Dictionary<CellItem, BlockView> views = [];
    readonly BlockLooks looks;
    readonly BoardSounds sounds;
    readonly List<BlockView> leaving = [];
    bool hasBegun;
    float aside;
    Routine? end;
    int runs;

    public Board(GameStateData levels)
    {
        this.levels = levels;
        looks = new();
        sounds = new(looks);
    }

    public static Board main => Scenes.Get<Board>();

    /// <summary>The layouts.</summary>
    public GameStateData levels { get; }

    /// <summary>The rules.</summary>
    public Grid Grid { get; private set; } = null!;

    /// <summary>How much of the well is seen.</summary>
    public Sight Sight => field ??= Object.Parent!.Get<Sight>();

    /// <summary>Where the pieces come in.</summary>
    public Gate Gate => field ??= Object.Parent!.GetBelow<Gate>();

    /// <summary>Where the three blocks of the next piece wait.</summary>
    public required SceneObject[] nextCellItemPoints { get; init; }

    /// <summary>How large a waiting block is beside one in the well.</summary>
    public float NextSize => nextCellItemPoints[0].WorldScale.X / Object.WorldScale.X;

    /// <summary>So many rows below its cells the falling piece is drawn, where they are out of sight.</summary>
    public float Lowered { get; private set; }

    /// <summary>So many cells aside or down a finger holds the piece.</summary>
    public Vector2 Pull => Get<Gestures>().Pull;

    /// <summary>Where the middle block of the falling piece is seen, in this object's space.</summary>
    public Vector3? PiecePlace => Grid.currentCellItems[1] is { } middle ? views[middle].Object.Position : null;

    /// <summary>The target has just been reached, and everybody is glad.</summary>
    public bool IsParty { get; private set; }

    /// <summary>The level is lost, and one sees why.</summary>
    public bool IsLosing { get; private set; }

    /// <summary>A run of one colour was found, or a special block has gone off.</summary>
    public event Action? Cheers;

    /// <summary>Rows by which the falling piece is seen below its place, on the average of its blocks.</summary>
    float PieceAhead
    {
        get
        {
            var (sum, blocks) = (0f, 0);
            foreach (var item in Grid.currentCellItems)
                if (item != null) (sum, blocks) = (sum + Ahead(item), blocks + 1);
            return sum / Math.Max(1, blocks);
        }
    }

    /// <summary>The cell of the whole piece's middle, or that where a finger holds it.</summary>
    (int Column, int Row)? SeenPiece
    {
        get
        {
            var (column, row) = (0, 0);
            foreach (var item in Grid.currentCellItems)
            {
                if (item == null) return null;
                (column, row) = (column + item.gridIndex % Grid.cols, row + item.gridIndex / Grid.cols);
            }
            return (column / Grid.CELL_ITEMS_PER_OBJ + (int)MathF.Round(Pull.X), row / Grid.CELL_ITEMS_PER_OBJ + (int)MathF.Round(Pull.Y));
        }
    }

    /// <summary>The number of the level to play, through all groups.</summary>
    static int ChosenLevel
    {
        get
        {
            var chosen = ColourBlocksGame.Kit.LevelManager;
            return chosen.GetGlobalLevelNumber(chosen.GetCurrentGroup(), chosen.GetCurrentLevelInCurrentGroup());
        }
    }

    /// <summary>Begins the level that the player has chosen. The level's end calls it by name.</summary>
    public void Init()
    {
        Tutorial.main.End();
        end?.Stop();
        IsLosing = false;
        foreach (var view in leaving) view.Vanish();
        leaving.Clear();
        if (LevelCompleted.IsShown) LevelCompleted.OfScene.Close();
        RandomBackground.Instance.SetRandomBackground();
        var resumes = Run.Prefs.GetInt(ButtonResume.ResumeKey) == 1;
        if (resumes) SavedGame.ChooseLevel();
        var level = ChosenLevel;
        Grid.Init(level);
        sounds.BeginLevel();
        ControlButtons.main.Init();
        FindNextPoints();
        PopUpText.main.Show($"Level {level}");
        if (resumes)
        {
            Run.Prefs.SetInt(ButtonResume.ResumeKey, 0);
            SavedGame.Load(Grid);
        }
        else if (Layouts.Has(level))
        {
            Grid.InitGridCellItems(Layouts.Heap);
            Grid.ReadNext(Layouts.PieceOf(level));
        }
        else
        {
            SavedGame.Clear();
            Grid.SetCurrentAndNextCellItems();
            Grid.InitGridCellItems(levels.GetLevelString(level));
        }
        if (Grid.isTutorialGoing) Tutorial.main.Play();
    }

    /// <summary>Stores the board as it is, and offers to go on with it later.</summary>
    public void Keep()
    {
        if (!hasBegun || Grid.state == STATE.GameOver) return;
        if (Grid.level >= Levels.FirstFree) SavedGame.IsOffered = true;
        SavedGame.Save(Grid);
    }

    /// <summary>The target is reached: the level is won, however long it still goes on.</summary>
    public void KeepWin()
    {
        var (group, level) = ColourBlocksGame.Kit.LevelManager.Current;
        ColourBlocksGame.Kit.LevelManager.KeepWin(group, level, LevelManager.MostStars);
    }

    /// <summary>The block at a touched place answers; false where there is none.</summary>
    /// <param name="place">In cells.</param>
    public bool Wobble(Vector2 place)
    {
        foreach (var item in Grid.currentCellItems.Concat(Grid.nextCellItems).Concat(Grid.cellItems))
        {
            if (item == null) continue;
            var way = Vector3.Abs(At(place) - views[item].Object.Position);
            if (Math.Max(way.X, way.Y) > 0.5f) continue;
            views[item].Wobble();
            sounds.Touch(item, isHeld: Grid.currentCellItems.Contains(item));
            return true;
        }
        return false;
    }

    public Texture PictureOf(CellItem item) => looks[item.cellType].Picture;

    /// <param name="place">In the world.</param>
    public static void CheerAt(Vector3 place)
    {
        var confetti = Confetti.Pop("Confetti", ConfettiTime);
        confetti.Position = place;
        Scenes.Place(confetti);
    }

    /// <summary>The middle of a cell, in this object's space.</summary>
    public static Vector3 PlaceOf(int index) => At(Grid.PlaceOf(index));

    /// <summary>Cells are counted downwards, this object's space goes up.</summary>
    public static Vector3 At(Vector2 place) => new(place.X, -place.Y, 0);

    /// <summary>Where a point of the screen lies on the board, in cells from the middle of the first one.</summary>
    public Vector2 CellAt(Vector2 screen)
    {
        var at = Object.FromWorld(Camera.GetMain().ScreenToWorld(screen, 10));
        return new(at.X, -at.Y);
    }

    protected override void Wake()
    {
        Grid = new(Random);
        Grid.Made += Show;
        Grid.Landed += Land;
        Grid.Gone += Lose;
        Grid.Taken += Burst;
        Grid.RunFound += DrawLaser;
        Grid.PieceComes += BeginPiece;
        Grid.Checked += () => SavedGame.Save(Grid);
        Grid.Ended += End;
        Grid.Stuck += Refuse;
    }

    protected override void Start()
    {
        var end = LevelCompleted.OfScene;
        (end.eventListener, end.loadLevelCallbackName) = (Object, nameof(Init));
        if (SavedGame.IsOffered) Run.Prefs.SetInt(ButtonResume.ResumeKey, 1); // also when the hub has started the game
        RandomBackground.Instance.Prepare();
        Begin(WaitForDoors());
    }

    /// <summary>However the player has left. A won lesson is not offered again in place of the next level.</summary>
    protected override void WhenRemoved()
    {
        Keep();
        if (Grid is { HasReachedTarget: true, isTutorialGoing: false, level: < Levels.FirstFree, state: not STATE.GameOver })
            ColourBlocksGame.Kit.LevelManager.CheckAndUnlockNextLevelInGroup(1, Grid.level);
    }

    protected override void Update()
    {
        sounds.Update();
        if (!hasBegun) return;
        FindNextPoints();
        runs = 0;
        IsParty = ControlButtons.main.Get<ButtonNextLevel>().levelCompletedPopup.Active;
        if (!Tutorial.main.IsCounting) Grid.Update(Time.Delta);
        sounds.Follow(SeenPiece, isDropping: Pull.Y > 0 || ControlButtons.main.IsDropping);
        aside += ((Gate.HasLet(Grid.currentCellItems) ? 1 : Math.Min(1, Math.Abs(Pull.X))) - aside) * Math.Min(1, GivesWay * Time.Delta);
        Lowered = Sight.Lowered(Grid.PieceRows.Top + PieceAhead, Grid.PieceRows.Bottom + PieceAhead, aside);
    }

    /// <summary>So many rows the piece falls while it is seen falling so many cells.</summary>
    public float RowsFor(float cells) => Sight.RowsFor(cells, Grid.PieceRows.Top, Grid.PieceRows.Bottom, aside);

    /// <summary>Of a block of the falling piece, in rows.</summary>
    public float Ahead(CellItem item) => views[item].Ahead.Y;

    IEnumerator<Wait> WaitForDoors()
    {
        while (Way.IsTaken) yield return Wait.Frame;
        Init();
        hasBegun = true;
    }

    void BeginPiece()
    {
        sounds.BeginPiece();
        Get<Gestures>().BeginPiece();
        ControlButtons.main.Init();
    }

    void Refuse()
    {
        foreach (var item in Grid.currentCellItems)
        {
            if (item == null) continue;
            views[item].Wobble();
            sounds.Refuse();
        }
    }

    void FindNextPoints()
    {
        for (var slot = 0; slot < Grid.CELL_ITEMS_PER_OBJ; slot++)
        {
            var at = Object.FromWorld(nextCellItemPoints[slot].WorldPosition);
            Grid.nextCellItemPoints[slot] = new(at.X, -at.Y);
        }
    }

    void Show(CellItem item)
    {
        var view = new BlockView(item, looks, this);
        views.Add(item, view);
        Scenes.Place(view.Make(), Object);
    }

    BlockView Forget(CellItem item)
    {
        views.Remove(item, out var view);
        return view!;
    }

    void Lose(CellItem item)
    {
        if (Grid.state == STATE.GameOver) leaving.Add(Forget(item));
        else Forget(item).Vanish();
    }

    void Land(CellItem item)
    {
        views[item].Land();
        sounds.Land(item);
    }

    /// <summary>A block that was taken twice bursts twice.</summary>
    void Burst(CellItem item)
    {
        if (views.ContainsKey(item)) Forget(item).Burst();
        sounds.Go(item);
        EffectsManager.Instance.PlayEffect(EffectsManager.TypeOf(item.cellType), At(item.Place));
        if (!item.IsPlain) Cheers?.Invoke();
    }

    void DrawLaser(CellItem first, CellItem last)
    {
        var (from, to) = (At(first.Place), At(last.Place));
        var blocks = (int)MathF.Round(Math.Max(Math.Abs(to.X - from.X), Math.Abs(to.Y - from.Y))) + 1;
        var step = (last.gridIndex - first.gridIndex) / (blocks - 1);
        for (var i = 0; i < blocks; i++) views[Grid.cellItems.GetCellItemByIndex(first.gridIndex + i * step)!].Gather((first.Place + last.Place) / 2);
        var target = new SceneObject("LASER TARGET") { Position = to };
        Scenes.Place(target, Object);
        Scenes.Place(Laser.Make(from, target), Object);
        var above = new Vector3((from.X + to.X) / 2, Math.Min(-BelowGate, Math.Max(from.Y, to.Y) + AboveRun), 0);
        if (++runs <= MostTold)
        {
            Get<Ripples>().Begin((first.Place + last.Place) / 2, Laser.Color);
            Scenes.Place(Points.Make(above, blocks * Grid.PointsABlock), Object);
            Scenes.Place(FlyingStar.Make(Object.PointToWorld((from + to) / 2)));
        }
        if (sounds.Chime(first.cellType) == LongChain) CheerAt(Object.PointToWorld((from + to) / 2));
        Cheers?.Invoke();
    }

    void End()
    {
        var hasWon = Grid.HasReachedTarget;
        Tutorial.main.End();
        LevelCompleted.OfScene.Init(hasWon, LevelManager.MostStars, Grid.score);
        SavedGame.SaveBeginning(levels.GetLevelString(ChosenLevel)); // after a win, of the next level
        if (Grid.level >= Levels.FirstFree) SavedGame.IsOffered = true;
        RandomBackground.Instance.Prepare();
        IsLosing = !hasWon && leaving.Exists(Gate.Holds);
        end = Begin(ShowEnd(hasWon ? WinCounts : LossCounts));
    }

    IEnumerator<Wait> ShowEnd(float counts)
    {
        if (IsLosing)
        {
            var inTheWay = leaving.FindAll(Gate.Holds);
            KnockBeside(inTheWay.Max(static view => view.Item.gridIndex));
            yield return Wait.Seconds(BlockView.EnterTime);
            Run.Sound.PlayOnce(BumpSound);
            foreach (var view in inTheWay) view.Stand();
            yield return Wait.Seconds(Regret);
        }
        foreach (var view in leaving) view.Tumble();
        leaving.Clear();
        yield return Wait.Seconds(Farewell);
        IsLosing = false;
        if (Grid.state == STATE.GameOver && !Way.IsTaken) LevelCompleted.OfScene.Open(counts);
    }

    /// <summary>The next piece does.</summary>
    /// <param name="cell">Of the last block that is in its way.</param>
    void KnockBeside(int cell)
    {
        foreach (var view in leaving)
            if (view.Item.gridIndex < 0) view.Knock(Grid.PlaceOf(++cell));
    }
}
