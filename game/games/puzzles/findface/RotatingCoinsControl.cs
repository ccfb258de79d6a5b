using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>Deals the coins, judges picks, keeps the clock and leads from level to level.</summary>
public sealed class RotatingCoinsControl : Component
{
    /// <summary>The preference of this name and a level's number says that the level is open.</summary>
    public const string UnlockKey = "findface";

    const float NextDeal = 3, AfterBreak = 0.5f; // seconds
    const string TouchArea = "coincollider";

    static readonly int[] scale = [0, 0, 2, 4, 7, 9, 12, 14, 16]; // semitones

    /// <summary>The places of the board. A coin has the same number here, on its <see cref="coinid"/> and in the orders of a deal.</summary>
    public readonly List<coinid> coins = [];

    public readonly RandomListGenerator randomlistgenerator = new();

    public SceneObject mastercoin = null!;

    /// <summary>What the coins show. Each kind is dealt in an order of its own.</summary>
    public CoinFaces[] Faces = [];

    /// <summary>Coins are solid, and touched by a ray into the world. Flat ones have a button each.</summary>
    public bool ThreeDeeMode = true;

    /// <summary>Level n plays entry n; entry 0 belongs to no level.</summary>
    public List<LevelLine> loadedlevels = [];

    /// <summary>A file of more levels in <see cref="LevelFile.Folder"/>.</summary>
    const string filename = "findface.txt";

    public SceneObject? CoinAuraCorrect, CoinAuraIncorrect;

    /// <summary>Plays all sounds of the game; each new one ends the one before.</summary>
    public required AudioSource SoundFX;

    public required Clip StartAudio, CorrectAudio, WrongAudio, WinAudio, LooseAudio;
    public TutorialHand hand = null!;
    public TouchHint Hint = null!;
    public GameDisplay Display = null!;
    public LevelselectionBuild LevelSelection = null!;

    int idtoload;
    bool wasRunning;

    public int Level { get; private set; }

    /// <summary>Counts the right picks of a level from 1; a time-out sets it back.</summary>
    public int Stage { get; private set; } = 1;

    /// <summary>Right picks of the level, which a time-out does not take away.</summary>
    public int matches { get; private set; }

    public LevelLine Line { get; private set; }

    /// <summary>Seconds that the player has used of the level's limit.</summary>
    public float currentgametime { get; private set; }

    /// <summary>The number of the matching coin.</summary>
    public int randomchoose { get; private set; }

    /// <summary>A stage runs and takes one pick.</summary>
    public bool gamestartet { get; private set; }

    public bool gamepaused { get; private set; }

    public int LastLevel => loadedlevels.Count - 1;

    /// <summary>The highest level that the player has reached without a gap.</summary>
    public int Newest
    {
        get
        {
            var level = 1;
            while (level < LastLevel && Engine.Run.Current.Prefs.Has(UnlockKey + (level + 1))) level++;
            return level;
        }
    }

    /// <summary>The hand that picks the first coin is there.</summary>
    public bool IsTaught => idtoload == 1 && Stage < 2;

    /// <summary>After an advertisement, if there is one.</summary>
    public void StartLevel(int id)
    {
        idtoload = Math.Clamp(id, 1, LastLevel);
        StopRoutines();
        Foresee(idtoload);
        if (Scenes.Find("ZelvoraVideoAds") == null) SetUp();
        else AdBreak.Ask(this, _ => Begin(ReturnFromAd()));
    }

    /// <summary>Takes the player's word that this coin has the face that is looked for.</summary>
    public void PlayerChoose(int id)
    {
        if (!gamestartet) return;
        gamestartet = false;
        hand.Leave();
        Hint.Judge(id == randomchoose);
        Display.Party(coins, randomchoose, id);
        if (id != randomchoose)
        {
            if (ThreeDeeMode) Play(WrongAudio);
            Display.Wonder();
            Begin(BeginLevel());
            return;
        }
        matches++;
        if (matches >= Line.levelmatches)
        {
            Play(WinAudio);
            Display.ShowWin(matches);
            Unlock(Level + 1);
            Foresee(Level + 1);
            Begin(NextLevel());
            return;
        }
        Play(CorrectAudio, matches);
        Display.Rejoice(matches);
        Stage++;
        Begin(BeginLevel());
    }

    /// <summary>Stops the clock and hides the coins, so that nobody searches meanwhile.</summary>
    public void Pause()
    {
        if (gamepaused) return;
        (gamepaused, wasRunning, gamestartet) = (true, gamestartet, false);
        hand.Object.Active = false;
        ShowCoins(false);
    }

    /// <summary>Goes on where <see cref="Pause"/> has stopped.</summary>
    public void ExiPause()
    {
        if (!gamepaused) return;
        EndPause();
        gamestartet = wasRunning;
        hand.Object.Active = gamestartet && IsTaught;
    }

    /// <summary>Back to the list of levels. Nothing of the level goes on.</summary>
    public void Exit()
    {
        StopRoutines();
        EndPause();
        (Stage, gamestartet) = (1, false);
        Display.HideResult();
        hand.Object.Active = false;
        LevelSelection.Open(Level);
    }

    /// <summary>Adds the levels of a file that lies in the data folder.</summary>
    public void LoadLevels() => loadedlevels.AddRange(LevelFile.Load(filename));

    protected override void Wake() => LoadLevels();

    protected override void Update()
    {
        if (!gamestartet) return;
        if (IsTaught && hand.Walk()) Touch(hand.OnScreen, byHand: true);
        if (ThreeDeeMode && Run.Input.Pressed && !Run.Interface.IsTouched) Touch(Run.Input.MousePosition, byHand: false);
        if (gamestartet) RunClock();
        if (gamestartet) Line.Move(coins, ThreeDeeMode, Time.Now);
    }

    IEnumerator<Wait> ReturnFromAd()
    {
        yield return Wait.Seconds(AfterBreak);
        SetUp();
    }

    IEnumerator<Wait> BeginLevel()
    {
        yield return Wait.Seconds(NextDeal - GameDisplay.TurnTime);
        Display.TurnAway(coins, mastercoin);
        yield return Wait.Seconds(GameDisplay.TurnTime);
        Deal();
    }

    IEnumerator<Wait> NextLevel()
    {
        Stage = 1;
        yield return Wait.Seconds(NextDeal);
        if (Level < LastLevel) StartLevel(Level + 1);
        else Exit();
    }

    void SetUp()
    {
        EndPause();
        (Level, Line, Stage, matches, currentgametime) = (idtoload, loadedlevels[idtoload], 1, 0, 0);
        foreach (var faces in Faces) faces.Begin(Line);
        LevelSelection.Close();
        Hint.Begin();
        Deal();
    }

    void Deal()
    {
        if (IsTaught) hand.Begin();
        else hand.Object.Active = false;
        Play(StartAudio);
        randomchoose = Random.Next(coins.Count);
        foreach (var coin in coins) coin.Reset();
        foreach (var faces in Faces)
        {
            var order = randomlistgenerator.GenerateRandomList(faces.Count);
            for (var i = 0; i < coins.Count; i++) faces.Show(coins[i].Coin, order[i]);
            faces.Show(mastercoin, order[randomchoose]);
        }
        for (var i = 0; i < coins.Count; i++) coins[i].id = i;
        if (ThreeDeeMode) hand.GoTo(coins[randomchoose].Object.WorldPosition);
        Display.ShowDeal(coins, mastercoin, this);
        gamestartet = true;
    }

    void EndPause()
    {
        if (!gamepaused) return;
        gamepaused = false;
        ShowCoins(true);
    }

    void ShowCoins(bool shown)
    {
        Display.PauseMenu.Active = !shown;
        mastercoin.Active = shown;
        foreach (var coin in coins) coin.Coin.Active = shown;
    }

    void Foresee(int level)
    {
        if (level > LastLevel) return;
        foreach (var faces in Faces) faces.Foresee(loadedlevels[level]);
    }

    static void Unlock(int level) => Run.Prefs.SetInt(UnlockKey + level, 1);

    /// <param name="step">Each right pick of a level sounds a step higher.</param>
    void Play(Clip sound, int step = 0)
    {
        SoundFX.Pitch = MathF.Pow(2, scale[Math.Min(step, scale.Length - 1)] / 12f);
        SoundFX.Play(sound);
    }

    void RunClock()
    {
        if (currentgametime >= Line.timelimit) GameOver();
        else currentgametime += Time.Delta;
        Display.ShowTime(currentgametime, Line.timelimit);
    }

    /// <summary>The level's first stage comes again.</summary>
    void GameOver()
    {
        Play(LooseAudio);
        Hint.Judge(isRight: false);
        Display.ShowLoss();
        Display.Party(coins, randomchoose, picked: -1);
        (Stage, gamestartet, currentgametime) = (1, false, 0);
        Begin(BeginLevel());
    }

    /// <summary>Picks the coin that is seen at a point.</summary>
    void Touch(Vector2 point, bool byHand)
    {
        var ray = Camera.GetMain().RayAt(point);
        if (!Run.Physics.Raycast(ray.Start, ray.Direction, out var hit) || hit.Object.Name != TouchArea) return;
        var coin = hit.Object.GetAbove<coinid>();
        var aura = coin.id == randomchoose ? CoinAuraCorrect : byHand ? null : CoinAuraIncorrect;
        aura?.Copy(parent: hit.Object);
        PlayerChoose(coin.id);
    }
}
