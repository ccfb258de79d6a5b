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

    static readonly int[] scoreLevels = [50, 400, 800, 1200, 2000, 3000];

    static readonly Movement[] ways = [Movement.Right, Movement.Down, Movement.Left, Movement.Up];

    readonly List<Slide> slides = [], foreseen = [];
    int examples;
    Movement movement;
    float levelViewSince, overSince;
    int largest;
    Strokes strokes = null!;
    AudioSource moveSound = null!, newLevel = null!;
    Label scoreText = null!, hiScoreText = null!;

    public required Table Table { get; init; }
    public required SceneObject MainCamera { get; init; }

    /// <summary>The scores and the button for a new game: out of the way while there is a party, whose tap to go on must not end the game.</summary>
    public required SceneObject BesideBoard { get; init; }

    /// <summary>For a new level.</summary>
    public required Party LevelView { get; init; }

    /// <summary>For the largest creature, when nothing can move any more.</summary>
    public required Party GameOver { get; init; }

    public required Hero Hero { get; init; }

    public Board Board { get; private set; } = null!;
    public GameStates State { get; private set; }
    public int Best { get; private set; }

    /// <summary>Those that changed the board, since the scene began.</summary>
    public int Moves { get; private set; }

    /// <summary>Thresholds passed in this game.</summary>
    public int CurrentLevel { get; private set; }

    /// <summary>The score at which a level ends.</summary>
    public static int Threshold(int level) => level < scoreLevels.Length ? scoreLevels[level] : 3000 * (level - 1);

    protected override void Start()
    {
        strokes = Get<Strokes>();
        Board = new(Random);
        Best = Run.Prefs.GetInt(BestKey);
        moveSound = Scenes.Get("MoveSound").Get<AudioSource>();
        newLevel = Scenes.Get("New Level").Get<AudioSource>();
        scoreText = Scenes.Get("scoreText").Get<Label>();
        hiScoreText = Scenes.Get("hiScoreText").Get<Label>();
        ShowScore();
    }

    /// <summary>The arrow key or the stroke of this update.</summary>
    Movement Asked()
    {
        var input = Run.Input;
        if (input.Down(Key.Up)) return Movement.Up;
        if (input.Down(Key.Down)) return Movement.Down;
        if (input.Down(Key.Left)) return Movement.Left;
        return input.Down(Key.Right) ? Movement.Right : strokes.Asked;
    }

    /// <summary>Called by the replay buttons.</summary>
    public void newGame()
    {
        (CurrentLevel, largest, movement) = (0, 0, Movement.None);
        Board.Clear();
        Table.Clear();
        if (GameOver.IsOn) End(GameOver);
        Run.Sound.PlayOnce("effects/level_start");
        State = GameStates.Loaded;
        ShowScore();
    }

    protected override void Update()
    {
        if (!LevelView.IsOn) CheckScore();
        else if (IsTouchedBesideHome() || Time.RealNow - levelViewSince > LevelViewTime)
        {
            End(LevelView);
            Hero.Celebrate(); // quick hands have hardly seen the party
            AdBreak.Ask(this, static _ => { });
        }

        // A wish is kept until the board has come to rest: quick hands lose nothing.
        if (Asked() is var asked and not Movement.None) movement = asked;
        if (LevelView.IsOn) movement = Movement.None;
        else AnswerTouch();
        switch (State)
        {
            case GameStates.Loaded:
                AddTile();
                AddTile();
                State = GameStates.WaitingForInput;
                break;
            case GameStates.WaitingForInput when movement != Movement.None:
                MakeMove();
                break;
            case GameStates.CheckAnimation when Table.IsAtRest:
                State = GameStates.Check;
                break;
            case GameStates.Check:
                FinishMove();
                break;
            case GameStates.Over when !GameOver.IsOn && !LevelView.IsOn && Time.Now > overSince + LastLook:
                Begin(GameOver, $"{Board.Score}");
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
        if (strokes.Vain is { } way)
        {
            Table.Nod(new(way, 0));
            moveSound.Play();
        }
        if (strokes.Tapped is not { } tapped || GameOver.IsOn) return;
        var point = Camera.Main!.ScreenToWorld(tapped, 0);
        if (Table.At(point) is { } tile)
        {
            tile.Get<TileAnimator>().Pop();
            Hero.Say(tile.Power);
            if (Best < Threshold(0)) LeanOver(tile);
        }
        else if (Hero.IsAt(point))
        {
            Hero.Cheer();
            Hero.Say(largest);
        }
    }

    /// <summary>What the hand shows: the creature that goes farthest, and all that go with it, by turns in each direction.</summary>
    public (SceneObject, Vector3)[] Example()
    {
        if (State != GameStates.WaitingForInput || !MainCamera.Active) return [];
        for (var tries = 0; tries < 4; tries++)
        {
            Board.Foresee(ways[examples++ % ways.Length], foreseen);
            if (foreseen.Count > 0) return [.. foreseen.Select(slide => (Table[slide.From]!.Object, slide.Way)).OrderByDescending(static thing => thing.Way.Length())];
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
        if (best is { } wish) Lean.Towards(tile.Object, Vector3.Normalize(wish.Way) * Table.TileSize);
    }

    void MakeMove()
    {
        Board.Move(movement, slides);
        if (Run.Prefs.KeepBest(BestKey, Board.Score)) Best = Board.Score;
        moveSound.Play();
        if (slides.Count == 0) Table.Nod(Table.WayOf(movement));
        else Moves++;
        foreach (var slide in slides) Table.Follow(slide);
        movement = Movement.None;
        State = GameStates.CheckAnimation;
    }

    void FinishMove()
    {
        var grown = 0;
        foreach (var slide in slides)
        {
            if (!slide.Merges) continue;
            var tile = Table.Grow(slide.To, Board[slide.To.X, slide.To.Y]);
            Run.Sound.PlayOnce($"effects/merge_{tile.Power}", 0.8f);
            grown = Math.Max(grown, tile.Power);
        }
        if (grown > largest) Hero.Show(largest = grown);
        else if (grown > 0) Hero.Cheer();
        if (slides.Count > 0) AddTile();
        ShowScore();
        State = GameStates.WaitingForInput;
        if (!Board.IsOver) return;
        State = GameStates.Over;
        overSince = Time.Now;
        Table.Shiver(LastLook);
        Run.Sound.PlayOnce("voice/uhoh", 0.7f);
    }

    void AddTile()
    {
        if (Board.AddTile() is not { } place) return;
        var tile = Table.Add(place, Board[place.X, place.Y]);
        if (tile.Power > largest) Hero.Show(largest = tile.Power);
    }

    void ShowScore()
    {
        scoreText.Text = Board.Score.ToString("D7");
        hiScoreText.Text = Best.ToString("D7");
    }

    /// <summary>One move may pass several thresholds: the view then shows the highest.</summary>
    void CheckScore()
    {
        if (Board.Score < Threshold(CurrentLevel)) return;
        while (Board.Score >= Threshold(CurrentLevel)) CurrentLevel++;
        Begin(LevelView, $"Level {CurrentLevel + 1}");
        levelViewSince = Time.RealNow;
        newLevel.Play();
    }

    void Begin(Party party, string sign)
    {
        MainCamera.Active = BesideBoard.Active = false;
        party.Begin(sign, Hero.Picture);
    }

    void End(Party party)
    {
        party.End();
        MainCamera.Active = BesideBoard.Active = true;
    }
}
