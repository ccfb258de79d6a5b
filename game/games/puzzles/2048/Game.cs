using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>Leads through the game: takes strokes, moves the board, counts and celebrates. Both 2048 games share the best score.</summary>
public sealed class Game : Component
{
    const string BestKey = "hiscore";
    const float LevelViewTime = 6; // seconds on the wall
    const float LastLook = 1.6f;   // seconds for the full board, before the last party
    const float Stroke = 0.08f;    // way as a part of the window's shorter side; a finger that slips less means the button below it

    static readonly int[] scoreLevels = [50, 400, 800, 1200, 2000, 3000];

    static readonly Movement[] ways = [Movement.right, Movement.down, Movement.left, Movement.up];

    readonly List<Slide> slides = [], foreseen = [];
    int examples;
    float levelViewSince, overSince;
    int largest;
    Strokes strokes = null!;
    AudioSource moveSound = null!, newLevel = null!;
    Label scoreText = null!, hiScoreText = null!;

    public required Table Table { get; init; }
    public required SceneObject mainCamera { get; init; }

    /// <summary>The scores and the button for a new game: out of the way while there is a party, whose tap to go on must not end the game.</summary>
    public required SceneObject BesideBoard { get; init; }

    /// <summary>For a new level.</summary>
    public required Party LevelView { get; init; }

    /// <summary>For the largest creature, when nothing can move any more.</summary>
    public required Party gameOver { get; init; }

    public required Hero Hero { get; init; }

    public Board Board { get; private set; } = null!;
    public GameStates gameState { get; private set; }
    public int best { get; private set; }

    /// <summary>Those that changed the board, since the scene began.</summary>
    public int Moves { get; private set; }

    /// <summary>Thresholds passed in this game.</summary>
    public int currentLevel { get; private set; }

    /// <summary>The score at which a level ends.</summary>
    public static int Threshold(int level) => level < scoreLevels.Length ? scoreLevels[level] : 3000 * (level - 1);

    protected override void Start()
    {
        strokes = Get<Strokes>();
        Board = new(Random);
        best = Run.Prefs.GetInt(BestKey);
        moveSound = Scenes.Get("MoveSound").Get<AudioSource>();
        newLevel = Scenes.Get("New Level").Get<AudioSource>();
        scoreText = Scenes.Get("scoreText").Get<Label>();
        hiScoreText = Scenes.Get("hiScoreText").Get<Label>();
        ShowScore();
    }

    /// <summary>The stroke that has ended in this update, or the arrow key that was let go.</summary>
    Movement Asked()
    {
        if (strokes.Asked != Movement.none) return strokes.Asked;
        var input = Run.Input;
        if (input.Up(Key.Right)) return Movement.right;
        if (input.Up(Key.Left)) return Movement.left;
        if (input.Up(Key.Down)) return Movement.down;
        return input.Up(Key.Up) ? Movement.up : Movement.none;
    }

    /// <summary>Called by the button of the last party. A stroke there still means the board: it must not hide that the game has ended.</summary>
    public void PlayAgain()
    {
        if (strokes.Pull.Length() < Stroke) newGame();
    }

    /// <summary>Called by the replay buttons.</summary>
    public void newGame()
    {
        (currentLevel, largest) = (0, 0);
        Board.resetGrid();
        Table.Clear();
        if (gameOver.IsOn) End(gameOver);
        Run.Sound.PlayOnce("effects/level_start");
        gameState = GameStates.loaded;
        ShowScore();
    }

    protected override void Update()
    {
        if (!LevelView.IsOn) checkScore();
        else if (IsTouchedBesideHome() || Time.RealNow - levelViewSince > LevelViewTime)
        {
            End(LevelView);
            Hero.Celebrate(); // quick hands have hardly seen the party
            AdBreak.Ask(this, static _ => { });
        }

        if (!LevelView.IsOn) AnswerTouch();
        switch (gameState)
        {
            case GameStates.loaded:
                AddTile();
                AddTile();
                gameState = GameStates.waitingForInput;
                break;
            case GameStates.waitingForInput when !LevelView.IsOn && Asked() is var movement and not Movement.none:
                MakeMove(movement);
                break;
            case GameStates.checkAnimation when Table.checkForAnimation():
                gameState = GameStates.check;
                break;
            case GameStates.check:
                FinishMove();
                break;
            case GameStates.over when !gameOver.IsOn && !LevelView.IsOn && Time.Now > overSince + LastLook:
                Begin(gameOver, $"{Board.score}");
                Run.Sound.PlayOnce("effects/win_big", 0.6f);
                Run.Sound.PlayOnce("voice/bravo", 0.7f);
                break;
        }
    }

    /// <summary>Closing a party asks for a break, which would swallow the rest of a tap on the way home.</summary>
    static bool IsTouchedBesideHome()
    {
        foreach (var finger in Run.Input.Fingers)
            if (finger.Phase == FingerPhase.Began && !Run.Interface.Has(finger)) return true;
        return false;
    }

    /// <summary>What moves nothing is heard and seen all the same.</summary>
    void AnswerTouch()
    {
        if (gameOver.IsOn) return;
        Table.Give(strokes.Pull);
        if (strokes.Touched is { } touched && Table.At(Camera.GetMain().ScreenToWorld(touched, 0)) is { } below)
        {
            below.Get<TileAnimator>().Pop();
            Run.Sound.PlayOnce("effects/tap_soft", 0.6f);
        }
        if (strokes.Vain is { } way)
        {
            Table.Nod(new(way, 0));
            moveSound.Play();
        }
        if (strokes.Tapped is not { } tapped) return;
        var point = Camera.GetMain().ScreenToWorld(tapped, 0);
        if (Table.At(point) is { } tile)
        {
            Hero.Say(tile.power);
            if (best < Threshold(0)) LeanOver(tile);
        }
        else if (largest > 0 && Hero.IsAt(point)) // not with the tap that has begun a new game
        {
            Hero.Cheer();
            Hero.Say(largest);
        }
    }

    /// <summary>What the hand shows: the creature that goes farthest, and all that go with it, by turns in each direction.</summary>
    public (SceneObject, Vector3)[] Example()
    {
        if (gameState != GameStates.waitingForInput || !mainCamera.Active) return [];
        for (var tries = 0; tries < 4; tries++)
        {
            Board.Foresee(ways[examples++ % ways.Length], foreseen);
            if (foreseen.Count == 0) continue;
            return [.. foreseen.Select(slide => (Table[slide.From]!.Object, slide.Way)).OrderByDescending(static thing => thing.Way.Length())];
        }
        return [];
    }

    /// <summary>Until the first level has been won: to where it grows, or else to where it is free.</summary>
    void LeanOver(Tile tile)
    {
        Slide? best = null;
        foreach (var way in ways)
        {
            Board.Foresee(way, foreseen);
            foreach (var slide in foreseen)
                if (Table[slide.From] == tile && (best == null || slide.Merges)) best = slide;
        }
        if (best is { } wish) Lean.Towards(tile.Object, Vector3.Normalize(wish.Way) * Table.tileSize);
    }

    void MakeMove(Movement movement)
    {
        Board.Move(movement, slides);
        if (Run.Prefs.KeepBest(BestKey, Board.score)) best = Board.score;
        moveSound.Play();
        if (slides.Count == 0) Table.Nod(Table.WayOf(movement));
        else if (Moves++ == 0) LevelView.Object.Foresee();
        foreach (var slide in slides) Table.Follow(slide);
        gameState = GameStates.checkAnimation;
    }

    void FinishMove()
    {
        var grown = 0;
        foreach (var slide in slides)
        {
            if (!slide.Merges) continue;
            var tile = Table.Grow(slide.To, Board[slide.To.X, slide.To.Y]);
            Run.Sound.PlayOnce($"effects/merge_{tile.power}", 0.8f);
            grown = Math.Max(grown, tile.power);
        }
        if (grown > largest) Hero.Show(largest = grown);
        else if (grown > 0) Hero.Cheer();
        if (slides.Count > 0) AddTile();
        ShowScore();
        gameState = GameStates.waitingForInput;
        if (!Board.gameEnded()) return;
        gameState = GameStates.over;
        overSince = Time.Now;
        Table.Shiver(LastLook);
        Run.Sound.PlayOnce("voice/uhoh", 0.7f);
    }

    void AddTile()
    {
        if (Board.generateRandomTile() is not { } place) return;
        var tile = Table.Add(place, Board[place.X, place.Y]);
        if (tile.power > largest) Hero.Show(largest = tile.power);
    }

    void ShowScore()
    {
        scoreText.Text = Board.score.ToString("D7");
        hiScoreText.Text = best.ToString("D7");
    }

    /// <summary>One move may pass several thresholds: the view then shows the highest.</summary>
    void checkScore()
    {
        if (Board.score < Threshold(currentLevel)) return;
        while (Board.score >= Threshold(currentLevel)) currentLevel++;
        Begin(LevelView, $"Level {currentLevel + 1}");
        levelViewSince = Time.RealNow;
        newLevel.Play();
    }

    void Begin(Party party, string sign)
    {
        mainCamera.Active = BesideBoard.Active = false;
        party.Begin(sign, Hero);
    }

    void End(Party party)
    {
        party.End();
        mainCamera.Active = BesideBoard.Active = true;
    }
}
