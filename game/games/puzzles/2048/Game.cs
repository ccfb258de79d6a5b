using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>Shows the board, takes strokes and keys, and celebrates. Both 2048 games share the best score.</summary>
public sealed class Game : Component
{
    public const float HorizontalSpacing = -2.2f, VerticalSpacing = 2.2f, TileSize = 1.28f, Spacing = 0.2f;

    const string BestKey = "hiscore";
    const float LevelViewTime = 6; // seconds on the wall
    const float NodReach = 0.14f, NodTime = 0.07f;

    /// <summary>A stroke counts within 30 degrees of an axis; below this part of the picture's width it is a tap.</summary>
    const float StrokeLean = 0.5f, ShortestStroke = 0.05f;

    static readonly int[] scoreLevels = [50, 400, 800, 1200, 2000, 3000];

    readonly List<Slide> slides = [];
    readonly Tile?[,] tiles = new Tile?[Board.Size, Board.Size];
    Board board = null!;
    GameStates state;
    Movement movement;
    float levelViewSince;
    bool strokeTaken;
    int highest;
    AudioSource moveSound = null!, newLevel = null!;
    Label scoreText = null!, hiScoreText = null!;
    TextVisual levelText = null!;

    /// <summary>The tile that the game copies.</summary>
    public required SceneObject Slider { get; init; }

    /// <summary>What all tiles hang on; it nods.</summary>
    public required SceneObject Table { get; init; }

    public required SceneObject GameOver { get; init; }
    public required SceneObject MainCamera { get; init; }

    /// <summary>The small party for a new level, with a camera of its own.</summary>
    public required SceneObject LevelView { get; init; }

    /// <summary>The largest creature so far, proud above the board.</summary>
    public required Hero Hero { get; init; }

    public Board Rules => board;
    public GameStates State => state;
    public int Best { get; private set; }

    /// <summary>Thresholds passed in this game.</summary>
    public int CurrentLevel { get; private set; }

    /// <summary>The score at which a level ends.</summary>
    public static int Threshold(int level) => level < scoreLevels.Length ? scoreLevels[level] : 3000 * (level - 1);

    public static Vector3 PlaceOf(int x, int y, float z = -0.2f) =>
        new(HorizontalSpacing + x * (TileSize + Spacing), VerticalSpacing - y * (TileSize + Spacing), z);

    protected override void Start()
    {
        board = new(Random);
        Best = Run.Prefs.GetInt(BestKey);
        moveSound = Scenes.Find("MoveSound")!.Get<AudioSource>()!;
        newLevel = Scenes.Find("New Level")!.Get<AudioSource>()!;
        scoreText = Scenes.Find("scoreText")!.Get<Label>()!;
        hiScoreText = Scenes.Find("hiScoreText")!.Get<Label>()!;
        levelText = LevelView.GetBelow<TextVisual>(alsoInactive: true)!;
        ShowScore();
    }

    /// <summary>Called by the replay buttons.</summary>
    public void newGame()
    {
        CurrentLevel = 0;
        highest = 0;
        board.Clear();
        foreach (var tile in tiles)
            if (tile != null) tile.Object.ScaleTo(0, 0.15f).WhenDone(() => tile.Object.Remove());
        Array.Clear(tiles);
        GameOver.Active = false;
        Run.Sound.PlayOnce("effects/level_start");
        state = GameStates.Loaded;
        ShowScore();
    }

    protected override void Update()
    {
        if (LevelView.Active)
        {
            if (Run.Input.Pressed || Time.RealNow - levelViewSince > LevelViewTime) CloseLevelView();
        }
        else CheckScore();

        switch (state)
        {
            case GameStates.Loaded:
                AddTile();
                AddTile();
                state = GameStates.WaitingForInput;
                break;
            case GameStates.WaitingForInput:
                ReadInput();
                if (LevelView.Active) movement = Movement.None;
                if (movement != Movement.None) MakeMove();
                break;
            case GameStates.CheckAnimation when HaveArrived():
                state = GameStates.Check;
                break;
            case GameStates.Check:
                FinishMove();
                break;
            case GameStates.Over:
                if (!GameOver.Active && !LevelView.Active) ShowGameOver();
                break;
        }
    }

    void ReadInput()
    {
        movement = Movement.None;
        if (Run.Input.Down(Key.Up)) movement = Movement.Up;
        if (Run.Input.Down(Key.Down)) movement = Movement.Down;
        if (Run.Input.Down(Key.Left)) movement = Movement.Left;
        if (Run.Input.Down(Key.Right)) movement = Movement.Right;
        if (Run.Input.Fingers is not [var finger, ..] || Run.Interface.Has(finger)) return;
        if (finger.Phase == FingerPhase.Began) strokeTaken = false;
        if (strokeTaken || Direction(finger.Position - finger.StartPosition) is not (not Movement.None and var stroke)) return;
        movement = stroke;
        strokeTaken = true;
    }

    /// <summary>The board moves while the finger still does.</summary>
    static Movement Direction(Vector2 way)
    {
        if (way.Length() < Run.Screen.Width * ShortestStroke) return Movement.None;
        way = Vector2.Normalize(way);
        if (MathF.Abs(way.X) < StrokeLean) return way.Y > 0 ? Movement.Up : Movement.Down;
        if (MathF.Abs(way.Y) < StrokeLean) return way.X > 0 ? Movement.Right : Movement.Left;
        return Movement.None;
    }

    void MakeMove()
    {
        board.Move(movement, slides);
        moveSound.Play();
        if (slides.Count == 0) Nod(movement);
        foreach (var slide in slides) Follow(slide);
        state = GameStates.CheckAnimation;
    }

    /// <summary>A tile slides; the one that it grows together with leaves when it arrives.</summary>
    void Follow(Slide slide)
    {
        var tile = tiles[slide.From.X, slide.From.Y]!;
        var eaten = tiles[slide.To.X, slide.To.Y];
        tiles[slide.From.X, slide.From.Y] = null;
        tiles[slide.To.X, slide.To.Y] = tile;
        tile.Object.Name = NameOf(slide.To.X, slide.To.Y);
        tile.Get<TileAnimator>().Slide(PlaceOf(slide.To.X, slide.To.Y));
        if (slide.Merges) eaten!.Object.Remove(0.05f);
    }

    bool HaveArrived()
    {
        foreach (var tile in tiles)
            if (tile != null && !tile.Get<TileAnimator>().IsFinished) return false;
        return true;
    }

    void FinishMove()
    {
        var grown = 0;
        foreach (var slide in slides)
        {
            if (!slide.Merges) continue;
            var tile = tiles[slide.To.X, slide.To.Y]!;
            tile.SetValue(board[slide.To.X, slide.To.Y]);
            tile.Get<TileAnimator>().Pop(TileSize);
            Run.Sound.PlayOnce($"effects/merge_{tile.Power}", 0.9f);
            grown = Math.Max(grown, tile.Power);
        }
        if (grown > highest) Hero.Show(highest = grown);
        else if (grown > 0) Hero.Cheer();
        if (slides.Count > 0) AddTile();
        movement = Movement.None;
        ShowScore();
        state = board.IsOver ? GameStates.Over : GameStates.WaitingForInput;
    }

    void AddTile()
    {
        if (board.AddTile() is not var (x, y)) return;
        var tile = Slider.Copy(parent: Table);
        tile.Name = NameOf(x, y);
        tile.Position = PlaceOf(x, y);
        tile.Active = true;
        tiles[x, y] = tile.Get<Tile>();
        tiles[x, y]!.SetValue(board[x, y]);
        tile.Get<TileAnimator>()!.Enter(TileSize);
        if (tiles[x, y]!.Power <= highest) return;
        highest = tiles[x, y]!.Power;
        Hero.Show(highest);
    }

    /// <summary>The record counts at once, so that a game that is left early keeps it.</summary>
    void ShowScore()
    {
        if (board.Score > Best) Run.Prefs.SetInt(BestKey, Best = board.Score);
        scoreText.Text = board.Score.ToString("D7");
        hiScoreText.Text = Best.ToString("D7");
    }

    /// <summary>One move may pass several thresholds: the view then shows the highest.</summary>
    void CheckScore()
    {
        if (board.Score < Threshold(CurrentLevel)) return;
        while (board.Score >= Threshold(CurrentLevel)) CurrentLevel++;
        MainCamera.Active = false;
        LevelView.Active = true;
        levelText.Text = $"Level {CurrentLevel + 1}";
        LevelView.Child("Star of the party")!.Get<Sprite>()!.Picture = Hero.Picture;
        levelViewSince = Time.RealNow;
        newLevel.Play();
    }

    void CloseLevelView()
    {
        MainCamera.Active = true;
        LevelView.Active = false;
        AdBreak.Ask(this, static _ => { });
    }

    void ShowGameOver()
    {
        GameOver.Active = true;
        Run.Sound.PlayOnce("effects/fail_soft");
    }

    void Nod(Movement direction)
    {
        var way = direction switch
        {
            Movement.Left => new Vector3(-NodReach, 0, 0),
            Movement.Right => new Vector3(NodReach, 0, 0),
            Movement.Up => new Vector3(0, NodReach, 0),
            _ => new Vector3(0, -NodReach, 0),
        };
        Table.MoveTo(way, NodTime, Ease.OutSine).Then(Table.MoveTo(Vector3.Zero, NodTime * 3, Ease.OutBack));
    }

    static string NameOf(int x, int y) => $"{x}_{y}";
}
