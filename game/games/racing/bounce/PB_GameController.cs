/*
 * Leads a pillow-fight game round through its modes and keeps scores and costumes. Button1 goes
 * from the title into play; the player's last hit sets GameOver, and a timer then chooses the
 * record screen or the title. Points arrive through AddPoint while a game runs, and SetScore
 * trims, compares and shows them. Enemies and the player read _mode to know whether to fight, so
 * others change it through SetMode, which also does the work that belongs to the new mode.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>Leads from the title through a game to the record, and counts.</summary>
public sealed class PB_GameController : OnePerScene<PB_GameController>
{
    const string HighScoreKey = "PBHighScore", TotalScoreKey = "PBTotalScore";
    const int MostPoints = 9999, MostInTotal = 99999;
    const int PointsForSkin = 10, BestSkin = 4;
    const float TitleVolume = 0.75f;
    public const float _gameSpeed = 1.5f;

    /// <summary>True when the program starts; the first game comes without an advertisement.</summary>
    static readonly PerRun<bool> firstplay = new(static () => true);

    /// <summary>
    /// Set by SetScore during a game and read by DelayedEndGame, which clears it so that the next
    /// game starts without it.
    /// </summary>
    bool _newRecordAchieved;

    /// <summary>Clothes that the baby may wear, without a hat; the first ones are there from the start.</summary>
    public required int[] _playerSprites { get; init; }

    public required ScrollingTextures[] Background { get; init; }
    public required SceneObject _titleContainer, _startText, _newRecord, _scoreContainer, _highScoreContainer, _totalScoreContainer;
    public required ClipPlayer _title { get; init; }
    public required Label _scoreText, _highScoreText, _totalScoreText;
    public required Clip _startSound, _newRecordSound;
    public required Outfit Wardrobe { get; init; }

    /// <summary>"StartScreen", "Game", "GameOver" or "NewRecord".</summary>
    public string _mode { get; private set; } = "StartScreen";

    public int _score { get; private set; }
    public int _highScore { get; private set; }
    public int _totalScore { get; private set; }

    /// <summary>The best costume that was won.</summary>
    public int _unlockLevel { get; private set; }

    public int _currentPlayer { get; private set; }

    public bool CanDress => _mode == "StartScreen" && _unlockLevel > 0;

    /// <summary>Nobody has won a point here yet.</summary>
    public bool IsNew => _totalScore == 0;

    protected override void Start()
    {
        SoundController.Instance.Play(_startSound, TitleVolume, 1);
        _titleContainer.Active = _startText.Active = true;
        _highScore = Math.Max(0, Run.Prefs.GetInt(HighScoreKey));
        _totalScore = Math.Max(0, Run.Prefs.GetInt(TotalScoreKey));
        // Trims stored numbers that are too large. No false record arises, as _score is 0 here and
        // _highScore at least 0.
        SetScore();
        Wear(0);
        CheckUnlocks();
    }

    public void Button1()
    {
        if (_mode == "StartScreen") SetMode("Game");
        else if (_mode == "NewRecord") SetMode("StartScreen");
    }

    /// <summary>The next costume.</summary>
    public void Button2()
    {
        if (CanDress) Wear(_currentPlayer + 1);
    }

    public void Unlock(int level)
    {
        _unlockLevel = level;
        Wear(level);
    }

    public void AddPoint(int points)
    {
        if (_mode != "Game") return;
        // A loss can't take the score below 0. The total counts winning calls, not points: a
        // pillow worth 2 adds 2 to _score and 1 to _totalScore.
        _score = Math.Max(0, _score + points);
        if (points > 0) _totalScore++;
        // Goes before the saving, because it trims both numbers and raises _highScore.
        SetScore();
        Run.Prefs.SetInt(TotalScoreKey, _totalScore);
        Run.Prefs.KeepBest(HighScoreKey, _highScore);
    }

    public void SetMode(string mode)
    {
        // Asking for the current mode does nothing, so a repeated "GameOver" neither hands over
        // the points again nor starts the timer anew.
        if (mode == _mode) return;
        switch (mode)
        {
            case "StartScreen": ShowTitle(); break;
            case "Game": AskToPlay(); break;
            case "GameOver": EndGame(); break;
            case "NewRecord": ShowRecord(); break;
            default: throw new ArgumentException($"There is no mode \"{mode}\".");
        }
    }

    public void DelayedEndGame()
    {
        var isRecord = _newRecordAchieved;
        _newRecordAchieved = false;
        SetMode(isRecord ? "NewRecord" : "StartScreen");
    }

    void ShowTitle()
    {
        Rest("StartScreen", 1);
        _newRecord.Active = false;
        SoundController.Instance.Play(_startSound, TitleVolume, 1);
        _totalScoreContainer.Active = _scoreContainer.Active = _highScoreContainer.Active = true;
        _title.Play(Titles.In);
        _startText.Active = true;
        PB_Player.Instance.Alive();
        CheckUnlocks();
    }

    void AskToPlay()
    {
        // After the first game the start waits for the advertisement: _mode stays "StartScreen"
        // until the callback runs StartGame, whatever value it is handed.
        if (firstplay.Value) StartGame();
        else AdBreak.Ask(this, _ => StartGame());
        firstplay.Value = false;
    }

    void StartGame()
    {
        Scroll(true);
        _title.Play(Titles.Out);
        _startText.Active = _totalScoreContainer.Active = false;
        PB_Player.Instance.Release();
        _score = 0;
        SetScore();
        _mode = "Game";
    }

    void EndGame()
    {
        const float pause = 1.5f;
        Rest("GameOver", pause);
        ZelvoraController.addPoints(_score);
        // The same pause blocks the first button and delays the next screen, which then sets a
        // rest of its own.
        SetTimer(nameof(DelayedEndGame), pause);
    }

    void ShowRecord()
    {
        Rest("NewRecord", 2);
        SoundController.Instance.Play(_newRecordSound, TitleVolume, 1);
        _newRecord.Get<PB_NewRecord>().NewRecord(_highScore);
        _scoreContainer.Active = _highScoreContainer.Active = false;
    }

    /// <summary>The land stands still, and for some seconds the first button does nothing.</summary>
    void Rest(string mode, float seconds)
    {
        Scroll(false);
        PB_Controller.Instance.DisableController(seconds);
        _mode = mode;
    }

    void Scroll(bool scroll)
    {
        foreach (var layer in Background) layer.scroll = scroll;
    }

    void SetScore()
    {
        (_score, _totalScore) = (Math.Min(_score, MostPoints), Math.Min(_totalScore, MostInTotal));
        // Only a higher score is a record, not an equal one. _score was trimmed just before, so
        // after a record of 9999 no other can follow.
        if (_highScore < _score) (_highScore, _newRecordAchieved) = (_score, true);
        _highScore = Math.Min(_highScore, MostPoints);
        Digits.Show(_scoreText, _score, 4);
        Digits.Show(_highScoreText, _highScore, 4);
        Digits.Show(_totalScoreText, _totalScore, 5);
    }

    /// <summary>The best costume that the record has won is put on when it is new.</summary>
    void CheckUnlocks()
    {
        // Whole tens count: a record of 27 gives 27 / 10 = 2, and 57 gives 4, not 5. When that is
        // no more than _unlockLevel nothing is put on, so a costume chosen with Button2 stays.
        var won = Math.Min(BestSkin, _highScore / PointsForSkin);
        if (_unlockLevel < won) Unlock(won);
    }

    /// <summary>The first one comes after the last that was won.</summary>
    void Wear(int costume)
    {
        // With _unlockLevel at 2, Button2 leads through 0, 1 and 2 and then asks for 3, which is
        // too high and becomes 0. A level beyond the list of clothes also becomes 0, so the list
        // needs at least one entry.
        _currentPlayer = costume < _playerSprites.Length && costume <= _unlockLevel ? costume : 0;
        Wardrobe.Wear(Equipment.Clothes, _playerSprites[_currentPlayer]);
        Wardrobe.Wear(Equipment.Hat, 0);
    }
}
