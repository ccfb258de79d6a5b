using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Shows the screen of its state, remembers the way back, and keeps what the player has chosen.</summary>
public sealed partial class Game : OnePerScene<Game>
{
    const string Key = "InApp_Air_Hockey_";

    /// <summary>What others ask for; it comes after the update. A higher one is a step forward, a lower one a step back.</summary>
    public State gameState = State.MainMenu;

    public Mode gameMode = Mode.Easy;
    public TableType tableType;
    public PaddleType paddleTypePlayer1, paddleTypePlayer2;
    public PuckType puckType;
    public bool areParticlesEnabled, isVibrateEnabled;

    public required SceneObject mainMenu, about, settings, settingsChangePaddles, settingsChangePuck, difficulty, gameTable, gamePaused, gameOver;

    public int playerOneScore, playerTwoScore;

    readonly Stack<State> states = new();
    State oldGameState, prevGameState;

    public enum State { MainMenu = 2, About, Settings, SettingsChangePaddles, SettingsChangePuck, Difficulty, GameStarted, GamePaused, GameFinished }

    public enum Mode { Easy = 1, Medium, Hard, Insane, TwoPlayers }

    public enum Settings { Particles = 1, Sounds, Vibrate }

    public enum Player { PlayerOne = 1, PlayerTwo }

    public enum TableType { TableOne = 1, TableTwo, TableThree, TableFour, TableFive, TableSix, TableSeven }

    public enum PaddleType { PaddleOne = 1, PaddleTwo, PaddleThree, PaddleFour, PaddleFive, PaddleSix, PaddleSeven, PaddleEight }

    public enum PuckType { PuckOne = 1, PuckTwo, PuckThree, PuckFour, PuckFive, PuckSix, PuckSeven, PuckEight }

    /// <summary>The match runs; else everything on the table stands still.</summary>
    public bool IsPlaying => gameState == State.GameStarted && !Time.Stands;

    public static SoundSwitch Sounds { get; } = new(Key + Settings.Sounds);

    public bool GetSetting(Settings setting) => setting switch
    {
        Settings.Particles => areParticlesEnabled,
        Settings.Sounds => Sounds.IsOn,
        _ => isVibrateEnabled,
    };

    public void SetSetting(Settings setting, bool isOn)
    {
        Run.Prefs.SetInt(Key + setting, isOn ? 1 : 0);
        LoadSettings();
    }

    public TableType GetTableType() => Stored("TableType", TableType.TableOne);

    public PaddleType GetPaddleType(Player player) => Stored("PaddleType_" + player, (PaddleType)player);

    public PuckType GetPuckType() => Stored("PuckType", PuckType.PuckTwo);

    public void SetTableType(TableType type) => Run.Prefs.SetInt(Key + "TableType", (int)(tableType = type));

    public void SetPuckType(PuckType type) => Run.Prefs.SetInt(Key + "PuckType", (int)(puckType = type));

    public void SetPaddleType(Player player, PaddleType type)
    {
        if (player == Player.PlayerOne) paddleTypePlayer1 = type;
        else paddleTypePlayer2 = type;
        Run.Prefs.SetInt(Key + "PaddleType_" + player, (int)type);
    }

    public void Vibrate()
    {
        if (!isVibrateEnabled) return;
        Vibration.Device();
        GameTable.Instance.Tremble();
    }

    /// <summary>One step back; from the first screen, home. From the pause it begins the match anew.</summary>
    public void Back()
    {
        states.Pop();
        if (states.TryPeek(out var below))
        {
            gameState = oldGameState = below;
            ChangeState();
            return;
        }
        states.Push(gameState);
        ZelvoraController.Leave();
    }

    protected override void Wake()
    {
        base.Wake();
        states.Push(gameState);
        tableType = GetTableType();
        (paddleTypePlayer1, paddleTypePlayer2) = (GetPaddleType(Player.PlayerOne), GetPaddleType(Player.PlayerTwo));
        puckType = GetPuckType();
        LoadSettings();
        ChangeState();
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, () =>
    {
        Back();
        return true;
    });

    protected override void Update()
    {
        if (Run.Input.Up(Engine.Input.Key.Return) && !Way.IsTaken) Back();
    }

    protected override void LateUpdate()
    {
        if (gameState == oldGameState) return;
        if (gameState < oldGameState)
        {
            states.Pop();
            while (states.TryPeek(out var top) && top != gameState) states.Pop();
        }
        // A step back to a screen that was never passed must leave a way out, too.
        if (gameState > oldGameState || states.Count == 0) states.Push(gameState);
        ChangeState();
    }

    protected override void Paused(bool away)
    {
        if (away && gameState == State.GameStarted) gameState = State.GamePaused;
    }

    void ChangeState()
    {
        (prevGameState, oldGameState) = (oldGameState, gameState);
        var shown = Screens(gameState);
        foreach (var screen in shown) screen.Active = true;
        if (shown.Length > 0) DisableAllBut(shown);
        if (gameState == State.GameStarted && prevGameState != State.GamePaused) GameTable.Instance.Init();
    }

    void DisableAllBut(SceneObject[] shown)
    {
        foreach (var screen in new[] { mainMenu, about, settings, settingsChangePaddles, settingsChangePuck, difficulty, gameTable, gamePaused, gameOver })
            if (!shown.Contains(screen)) screen.Active = false;
    }

    SceneObject[] Screens(State state) => state switch
    {
        State.MainMenu => [mainMenu],
        State.About => [about],
        State.Settings => [settings],
        State.SettingsChangePaddles => [settingsChangePaddles],
        State.SettingsChangePuck => [settingsChangePuck],
        State.Difficulty => [difficulty],
        State.GameStarted => [gameTable],
        State.GamePaused => [gameTable, gamePaused],
        State.GameFinished => [gameTable, gameOver],
        _ => [],
    };

    void LoadSettings()
    {
        areParticlesEnabled = IsOnInStore(Settings.Particles);
        isVibrateEnabled = IsOnInStore(Settings.Vibrate);
    }

    static bool IsOnInStore(Settings setting) => Run.Prefs.GetInt(Key + setting, 1) != 0;

    /// <summary>A number that stands for nothing counts as absent.</summary>
    static T Stored<T>(string name, T standard) where T : struct, Enum
    {
        var stored = Run.Prefs.GetInt(Key + name, Convert.ToInt32(standard));
        return Enum.IsDefined(typeof(T), stored) ? (T)Enum.ToObject(typeof(T), stored) : standard;
    }
}
