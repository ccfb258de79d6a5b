/*
 * Holds the state that the menus and the table read and set. A new state goes through Pages, which
 * gets its scene objects from Screens and reports to Opened, where a match is begun unless it was
 * only paused. Choices of look and settings are kept in Run.Prefs and copied into fields in Wake;
 * the setters write both. The mode and the scores are not stored.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Shows the screen of its state, remembers the way back, and keeps what the player has chosen.</summary>
public sealed partial class Game : OnePerScene<Game>
{
    /// <summary>
    /// Stored names are this prefix plus a word or an enum member's name, and the values are enum
    /// numbers. Renaming or renumbering members loses or changes what players have saved.
    /// </summary>
    const string Key = "InApp_Air_Hockey_";

    public Mode gameMode = Mode.Easy;
    public TableType tableType;
    public PaddleType paddleTypePlayer1, paddleTypePlayer2;
    public PuckType puckType;
    public bool areParticlesEnabled, isVibrateEnabled;

    public required SceneObject mainMenu, about, settings, settingsChangePaddles, settingsChangePuck, difficulty, gameTable, gamePaused, gameOver;

    public int playerOneScore, playerTwoScore;

    public enum State { MainMenu = 2, About, Settings, SettingsChangePaddles, SettingsChangePuck, Difficulty, GameStarted, GamePaused, GameFinished }

    /// <summary>
    /// The numbers count: ButtonPlayer aims (5 - mode) * 0.5 units behind the puck, so 2 for Easy
    /// and 0.5 for Insane.
    /// </summary>
    public enum Mode { Easy = 1, Medium, Hard, Insane, TwoPlayers }

    public enum Settings { Particles = 1, Sounds, Vibrate }

    public enum Player { PlayerOne = 1, PlayerTwo }

    public enum TableType { TableOne = 1, TableTwo, TableThree, TableFour, TableFive, TableSix, TableSeven }

    public enum PaddleType { PaddleOne = 1, PaddleTwo, PaddleThree, PaddleFour, PaddleFive, PaddleSix, PaddleSeven, PaddleEight }

    public enum PuckType { PuckOne = 1, PuckTwo, PuckThree, PuckFour, PuckFive, PuckSix, PuckSeven, PuckEight }

    /// <summary>
    /// Screens is passed as a method because the required scene objects are set only after this
    /// constructor. Page is set before Opened, so the first page cannot call it.
    /// </summary>
    public Game() => Pages = new(Screens) { Page = State.MainMenu, Opened = Opened };

    public PageStack<State> Pages { get; }

    public State gameState
    {
        get => Pages.Page;
        set => Pages.Page = value;
    }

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

    /// <summary>
    /// Without a stored choice the player's own number picks the paddle, so the two differ:
    /// PlayerTwo gets PaddleTwo.
    /// </summary>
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
        // The shaking of the view hangs on this switch as well.
        if (!isVibrateEnabled) return;
        Vibration.Device();
        GameTable.Instance.Tremble();
    }

    protected override void Wake()
    {
        base.Wake();
        tableType = GetTableType();
        (paddleTypePlayer1, paddleTypePlayer2) = (GetPaddleType(Player.PlayerOne), GetPaddleType(Player.PlayerTwo));
        puckType = GetPuckType();
        LoadSettings();
    }

    protected override void Update()
    {
        if (Run.Input.Up(Engine.Input.Key.Return) && !Way.IsTaken) Pages.Back();
    }

    protected override void Paused(bool away)
    {
        // Only a running match is paused; coming back changes nothing, so the pause page stays
        // until the player acts.
        if (away && isDisablePauese && gameState == State.GameStarted) gameState = State.GamePaused;
    }

    /// <summary>Only its own button goes on with a match that was paused: the way back begins it anew.</summary>
    void Opened(State before)
    {
        // Coming from Difficulty or GameFinished starts afresh; coming from GamePaused keeps
        // scores and puck.
        if (gameState == State.GameStarted && before != State.GamePaused) GameTable.Instance.Init();
    }

    /// <summary>
    /// The pause and end pages list the table too, so that it stays in view with them.
    /// </summary>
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
        // Sounds is missing here because GetSetting asks its own switch.
        areParticlesEnabled = IsOnInStore(Settings.Particles);
        isVibrateEnabled = IsOnInStore(Settings.Vibrate);
    }

    /// <summary>
    /// A setting never stored counts as on.
    /// </summary>
    static bool IsOnInStore(Settings setting) => Run.Prefs.GetInt(Key + setting, 1) != 0;

    /// <summary>A number that stands for nothing counts as absent.</summary>
    static T Stored<T>(string name, T standard) where T : struct, Enum
    {
        var stored = Run.Prefs.GetInt(Key + name, Convert.ToInt32(standard));
        // A stored 9 for PuckType gives PuckTwo, as its members end at 8. IsDefined throws if T is
        // not based on int, the type of the stored number.
        return Enum.IsDefined(typeof(T), stored) ? (T)Enum.ToObject(typeof(T), stored) : standard;
    }
}
