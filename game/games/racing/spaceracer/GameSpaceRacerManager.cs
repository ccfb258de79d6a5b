/*
 * Runs a race game as a small state machine, with a black-out between menus and flight. Buttons
 * call the public On... methods; those that lead elsewhere pass BeginWay, cover the screen with
 * FadeIn, and change the scene in EnterGame or OnEnterStateMenus once it is covered. Crashes
 * arrive through the static OnGameOver and OnContinue, which both end in EndFlight and the restart
 * menu. The static members reach the scene's one Instance, whose fields are filled in Start, so
 * they are of use only after that.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>
/// Dead is a crash that ends the race; after one that can be continued the state remains Playing.
/// </summary>
public enum GameState { InMenus, Playing, Paused, Dead }

/// <summary>Leads the game: what the player does now, spare lives, credits, the record, and what the buttons do.</summary>
public sealed partial class GameSpaceRacerManager : OnePerScene<GameSpaceRacerManager>
{
    const float PauseFade = 0.3f, CoverTime = 0.8f, MenuRise = 1, RaceRise = 0.4f; // seconds
    const float MusicFade = 0.2f, PauseMusicFade = 0.5f, CrashTime = 1;
    const float InfoTime = 2, InfoFade = 0.3f;
    const float Farthest = 999_999; // metres that a record can have

    /// <summary>Preferences that hold the longest way and the credits to spend.</summary>
    public required string playerprefsdistanceNAME, playerprefscreditsNAME;

    public required ZelvoraController zvcontroller;
    public required Label continueButtonText;

    /// <summary>Songs of a race; one is chosen.</summary>
    public required string[] gameclips;

    LevelXManager levelXManager = null!;
    PlayerControl player = null!;
    MenuSystem menuSystem = null!;
    MenuScreen mainMenu = null!, pauseMenu = null!, restartMenu = null!;
    StoreMenu storeMenu = null!;
    InfoPopup infoPopup = null!;
    Group screenFade = null!;
    Tween? fading, afterCrash;
    /// <summary>
    /// Read by EnterGame: Continue goes on with the race, both other values begin a new one.
    /// </summary>
    AfterAD doAfterAD;
    GameState state;
    /// <summary>
    /// The impossible -1 makes the first Update write the button's text.
    /// </summary>
    int continueamount = 1, shownContinues = -1, creditsThisRace;
    float creditMultiplier = 1, record;

    /// <summary>The longest flight of all has been announced, or there was none to beat.</summary>
    bool brokenRecord;

    /// <summary>
    /// True from a press until the next Enter or the answer to the advertisement.
    /// </summary>
    bool isLeaving;

    enum AfterAD { Nothing, GameOver, Continue }

    public static int amountContinue => Instance.continueamount;
    public static PlayerControl Player => Instance.player;
    public static LevelXManager LevelXManager => Instance.levelXManager;
    public static MenuSystem MenuSystem => Instance.menuSystem;
    public static GameState CurrentState => Instance.state;
    public static int CreditsThisRace => Instance.creditsThisRace;

    /// <summary>The longest way so far. It is stored while it grows.</summary>
    public static float RecordDistance => Instance.Best;

    public static int TotalCredits
    {
        get => Math.Max(0, Run.Prefs.GetInt(Instance.playerprefscreditsNAME));
        set => Run.Prefs.SetInt(Instance.playerprefscreditsNAME, value);
    }

    /// <summary>
    /// In the menus the distance of LevelXManager is left out, so only the record counts.
    /// </summary>
    float Best => state == GameState.InMenus ? record : MathF.Max(record, levelXManager.TotalDistance);

    public static void SetCreditMultiplier(float multiplier) => Instance.creditMultiplier = multiplier;

    /// <summary>They can be spent at once, however the race ends.</summary>
    public static void AwardCredits(float credit)
    {
        // Any fraction counts as a whole credit: 2.1 at multiplier 1 wins 3.
        var won = (int)MathF.Ceiling(credit * Instance.creditMultiplier);
        Instance.creditsThisRace += won;
        // Added as long, so a full purse stays at the highest int instead of turning negative.
        TotalCredits = (int)Math.Min(int.MaxValue, (long)TotalCredits + won);
    }

    public static void ApplyLife(int amount)
    {
        // The button shows this count and the player holds another; both must change together.
        Instance.continueamount += amount;
        Player.continueamount += amount;
    }

    public static void OnGameOver() => Instance.GameOver();

    public static void OnContinue() => Instance.Continue();

    public static void ShowInfo(string message, int id) => Instance.infoPopup.ShowMessage(message, InfoTime, InfoFade, id);

    public static void ShowCountdown(string message, float duration, float fadeTime, int id) =>
        Instance.infoPopup.ShowCountdown(message, duration, fadeTime, id);

    /// <summary>Begins a race, or goes on with one after a crash.</summary>
    public void OnStartGamePressed()
    {
        // Restarting and continuing come through here as well, after ZelvoraVideoAdFinished has
        // cleared isLeaving.
        if (!BeginWay()) return;
        SoundManager.PlaySfx("ButtonPress");
        menuSystem.ExitAll();
        FadeIn(CoverTime, EnterGame);
    }

    public void OnContinuePressed()
    {
        // BeginWay is left to OnStartGamePressed, which would give up if it had been called here
        // already.
        if (isLeaving || continueamount < 1) return;
        doAfterAD = AfterAD.Continue;
        ZelvoraVideoAdFinished(false);
    }

    public void OnReStartGamePressed()
    {
        if (!BeginWay()) return;
        // Set before asking, since the answer leads on to EnterGame. Until it comes isLeaving
        // stays true and holds off the other buttons.
        doAfterAD = AfterAD.GameOver;
        AdBreak.Ask(this, ZelvoraVideoAdFinished);
    }

    public void OnShowStorePressed()
    {
        if (isLeaving) return;
        SoundManager.PlaySfx("ButtonPress");
        menuSystem.ShowScreen(storeMenu);
    }

    /// <summary>The flight stands still until the menu is there.</summary>
    public void OnShowMainMenu()
    {
        if (!BeginWay()) return;
        Time.Hold(this);
        // Otherwise the restart menu, due a second after the crash, could open over the main menu.
        afterCrash?.Stop();
        // After a continued race the value would still be Continue, and the next start from the
        // menu would cost a life instead of beginning anew.
        doAfterAD = AfterAD.GameOver;
        SoundManager.PlaySfx("ButtonPress");
        menuSystem.HUD.Hide();
        menuSystem.ExitAll();
        // Time is held by now, so the fade has to run in real time to reach its end, where
        // OnEnterStateMenus releases it.
        FadeIn(CoverTime, OnEnterStateMenus).RealTime();
    }

    public void OnLeavePausePressed()
    {
        if (state != GameState.Paused) return;
        pauseMenu.Hide(PauseFade, TransitionDirection.Back);
        OnShowMainMenu();
    }

    /// <summary>Outside a race it leaves for the hub.</summary>
    public void PauseGame()
    {
        // Holds for Paused and Dead too, not just for the menus.
        if (state != GameState.Playing)
        {
            zvcontroller.exit();
            return;
        }
        if (isLeaving) return;
        // Stored before the pause, as the player may not come back from it.
        StoreRecord();
        Time.Hold(this);
        Enter(GameState.Paused);
        SoundManager.PlaySfx("Pause");
        SoundManager.PauseMusic(PauseMusicFade);
        pauseMenu.Show(PauseFade, TransitionDirection.Forward);
    }

    public void ResumeGame()
    {
        if (state != GameState.Paused) return;
        Time.Release(this);
        Enter(GameState.Playing);
        SoundManager.PlaySfx("Pause");
        SoundManager.UnpauseMusic();
        pauseMenu.Hide(PauseFade, TransitionDirection.Back);
    }

    protected override void Start()
    {
        // Bounds what was stored, so that a negative or huge value can't spoil the comparison with
        // the distance flown.
        record = Math.Clamp(Run.Prefs.GetFloat(playerprefsdistanceNAME), 0, Farthest);
        player = Scenes.Get<PlayerControl>();
        levelXManager = Scenes.Get<LevelXManager>();
        menuSystem = Scenes.Get<MenuSystem>();
        mainMenu = menuSystem.GetScreen("MainMenu");
        pauseMenu = menuSystem.GetScreen("PauseMenu");
        restartMenu = menuSystem.GetScreen("RestartMenu");
        storeMenu = (StoreMenu)menuSystem.GetScreen("StoreMenu");
        infoPopup = Scenes.Get<InfoPopup>();
        screenFade = Scenes.Get("ScreenFade").Get<Group>();
        CheckItems();
        // Comes after the lookups, because it uses the menu, the player, the level and the fade
        // found above.
        OnEnterStateMenus();
        Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);
    }

    protected override void Update()
    {
        if (shownContinues != continueamount)
        {
            shownContinues = continueamount;
            continueButtonText.Text = $"{continueamount}x Continue";
        }
        // StoreRecord raises record to the present distance, so this is passed again whenever the
        // flight has grown, and the way is stored as it grows. brokenRecord keeps the announcement
        // to one a race.
        if (state != GameState.Playing || levelXManager.TotalDistance <= record) return;
        StoreRecord();
        if (brokenRecord) return;
        ShowInfo("NEW RECORD!", InfoPopup.NoPicture);
        menuSystem.HUD.OnNewRecord();
        brokenRecord = true;
    }

    protected override void Paused(bool away)
    {
        if (away) StoreRecord();
    }

    protected override void WhenRemoved()
    {
        // Without a player Start hasn't run, and the stored record hasn't been read.
        if (player is not null) StoreRecord();
    }

    bool TakeBackKey()
    {
        // In a pause the key is not taken here, nor in the menus unless the store is open; false
        // says so.
        if (state != GameState.Paused && menuSystem.CurrentScreen == storeMenu) storeMenu.ExitStore();
        else if (state == GameState.Playing) PauseGame();
        else return false;
        return true;
    }

    void OnEnterStateMenus()
    {
        Time.Release(this);
        menuSystem.ShowScreen(mainMenu);
        player.Object.Active = false;
        levelXManager.Reset();
        creditMultiplier = 1;
        Enter(GameState.InMenus);
        SoundManager.PlayMusic("IntroLoop");
        FadeOut(MenuRise);
    }

    void EnterGame()
    {
        menuSystem.HUD.Show();
        player.Object.Active = true;
        player.Reset();
        // A continued race keeps its distance, credits and multiplier, and pays with one life.
        if (doAfterAD == AfterAD.Continue)
        {
            ApplyLife(-1);
        }
        else
        {
            creditMultiplier = 1;
            creditsThisRace = 0;
            foreach (var item in Scenes.AllAny<ShopItem>()) item.OnGameStarted();
            levelXManager.StartGame();
            // With no earlier record there is nothing to beat, so the first flight of all
            // announces none.
            brokenRecord = record == 0;
            continueamount = player.continueamount = 1;
        }
        Enter(GameState.Playing);
        SoundManager.PlayMusic(gameclips[Random.Next(gameclips.Length)]);
        FadeOut(RaceRise);
    }

    void GameOver()
    {
        PowerupManager.CancelAllPowerups();
        Enter(GameState.Dead);
        EndFlight(canContinue: false);
    }

    /// <summary>The state stays: the race may go on.</summary>
    void Continue() => EndFlight(canContinue: true);

    void EndFlight(bool canContinue)
    {
        StoreRecord();
        menuSystem.ShowContinueButton(canContinue);
        menuSystem.HUD.Hide();
        SoundManager.PauseMusic(MusicFade);
        // Kept in a field so that OnShowMainMenu can call it off.
        afterCrash = Object.After(CrashTime, () =>
        {
            menuSystem.ShowScreen(restartMenu);
            SoundManager.PlayMusic("IntroLoop");
        });
    }

    void Enter(GameState next)
    {
        // Each change of state goes through here, which also opens the way for the next press.
        state = next;
        isLeaving = false;
        // True just while Playing, when TakeBackKey answers the back key with a pause.
        zvcontroller.doNotCheckKeyEscape = state == GameState.Playing;
    }

    /// <summary>One press leads somewhere; what is pressed until the player is there counts for nothing.</summary>
    bool BeginWay()
    {
        if (isLeaving) return false;
        // An assignment, not a comparison: it locks the way and returns true.
        return isLeaving = true;
    }

    /// <summary>The answer to an advertisement; whether one was seen makes no difference.</summary>
    void ZelvoraVideoAdFinished(bool seen)
    {
        // Must be cleared first, or BeginWay would refuse the start that follows.
        isLeaving = false;
        if (doAfterAD != AfterAD.Nothing) OnStartGamePressed();
    }

    /// <summary>
    /// Also lifts record itself, which Update compares with.
    /// </summary>
    void StoreRecord() => Run.Prefs.KeepBest(playerprefsdistanceNAME, record = Best);

    void CheckItems()
    {
        // Duplicates are only logged, once for each shared ID; the game goes on.
        foreach (var twice in Scenes.AllAny<ShopItem>().GroupBy(static item => item.itemID).Where(static same => same.Count() > 1))
            Log.Error($"Two Shop Items Have the ID {twice.Key}. Please make sure all items have a unique ID string");
    }

    Tween FadeIn(float seconds, Action then)
    {
        // The cover must be active before it fades; FadeOut switches it off again at its end.
        screenFade.Object.Active = true;
        return Cover(0, 1, seconds).WhenDone(then);
    }

    void FadeOut(float seconds)
    {
        // An inactive cover hides nothing, so no fade is begun.
        if (screenFade.Object.Active) Cover(1, 0, seconds).RealTime().WhenDone(() => screenFade.Object.Active = false);
    }

    Tween Cover(float from, float to, float seconds)
    {
        // Two fades at once would both write the opacity, so the earlier one is stopped.
        fading?.Stop();
        screenFade.Opacity = from;
        return fading = Object.Over(seconds, part => screenFade.Opacity = float.Lerp(from, to, part), Ease.OutCubic);
    }
}
