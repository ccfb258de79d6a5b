/*
 * Runs the menu: its tiles store how to run and open the city chooser, or lead to other scenes,
 * and its round buttons open the shop panels. A routine begun in Start moves a mark around six
 * tiles, and ActiveBonus tells which one is lit. Methods that start a marked game call TakeBonus
 * with that game's index, which pays if its mark is the lit one. The coins, lives and robots are
 * read again whenever the menu is switched on or an upgrade finishes.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The menu of the runner: how to run, where else to play, and the ways into the shops.</summary>
public sealed class UIMainmenue : Component
{
    const int Bonus = 20; // coins
    const float MarkStays = 5; // seconds

    public required Label CoinsInHand, KeysInHand, RobotsInHand, BestScore;
    public required SceneObject UpgradeRoot, LifeRoot, CharacterUpgradRoot, KartRoot;

    /// <summary>The two faces of the sound button.</summary>
    public required SceneObject MuteButton, UnMuteButton;

    /// <summary>Marks of six tiles, one of which is shown; starting a marked one may pay a bonus.</summary>
    public required SceneObject LevelGame, InfinityGame, CrossRoadGame, SuppriceGame, WaterRace, Wheel;

    public required SceneObject SelectCity;

    /// <summary>Coins that fly when a bonus is paid.</summary>
    public required SceneObject Shower;

    /// <summary>
    /// Index into Marks of the tile that is lit now.
    /// </summary>
    int ActiveBonus;

    /// <summary>
    /// The numbers given to TakeBonus are places in this array, so its order must agree with them.
    /// The egg, for example, is 4, as its mark is held by WaterRace.
    /// </summary>
    SceneObject[] Marks => [LevelGame, InfinityGame, CrossRoadGame, SuppriceGame, WaterRace, Wheel];

    public void LoadLevelMode()
    {
        // Has to come before the chooser is activated, which reads the preference as it switches
        // on to decide whether to show the mixed city and the best run.
        Choose(infinity: 0, firstPerson: 0);
        TakeBonus(0);
        SelectCity.Active = true;
    }

    public void LoadInfinityMode()
    {
        Choose(infinity: 1, firstPerson: 0);
        SelectCity.Active = true;
    }

    public void LoadInfinityFPSMode()
    {
        // Counts the strokes as already shown, so BeginRun goes straight to the game and not to
        // the scene that explains them.
        Run.Prefs.SetInt(ChooseCity.Played, 1);
        Choose(infinity: 1, firstPerson: 1);
        TakeBonus(1);
        SelectCity.Active = true;
    }

    public void LoadMinigame()
    {
        // Pays only if Way.To returned true, so a refused change of scene brings no coins.
        if (Way.To("RudIveva")) TakeBonus(2);
    }

    public void LoadWheel()
    {
        if (Way.To("fortuneWheel")) TakeBonus(5);
    }

    public void LoadEgg()
    {
        // Asked before anything else, so that the music goes on and no bonus is paid when the way
        // is not free.
        if (!Way.IsFreeFor("EggMainmenue")) return;
        AudioManager.StopAudio();
        TakeBonus(4);
        // The scene is changed in the callback, whatever answer that is given, so the bonus has to
        // be paid before.
        AdBreak.Ask(this, static _ => Way.To("EggMainmenue"), instant: true);
    }

    public void LoadFishWaterRace()
    {
        if (Way.To("Dar Evezir Urar Ivor Evidi Doda")) AudioManager.StopAudio();
    }

    public void UpgradePressed() => UpgradeRoot.Active = true;

    public void BuyLIfe() => LifeRoot.Active = true;

    public void CharacterUpgrade() => CharacterUpgradRoot.Active = true;

    public void KartUpgrade() => KartRoot.Active = true;

    /// <summary>Silences the music; taps are still heard.</summary>
    public void SetSoundMute()
    {
        AudioManager.setSoundFxUnMute();
        AudioManager.SetSounMute();
        ShowSound(on: false);
    }

    public void SetSoundEnable()
    {
        AudioManager.setSoundUnMute();
        AudioManager.setSoundFxUnMute();
        ShowSound(on: true);
    }

    /// <summary>Lets the mark go from tile to tile.</summary>
    public IEnumerator<Wait> ActivateLevels()
    {
        var marks = Marks;
        while (true)
        {
            // Lights one mark and darkens the others. Each stays for 5 seconds, so a round of six
            // takes 30, and after index 5 comes 0 again.
            for (var i = 0; i < marks.Length; i++) marks[i].Active = i == ActiveBonus;
            yield return Wait.Seconds(MarkStays);
            ActiveBonus = (ActiveBonus + 1) % marks.Length;
        }
    }

    protected override void SwitchedOn()
    {
        // The event is static and outlives the menu, so SwitchedOff has to take the handler away
        // again. Otherwise each switching on would add another.
        ShopData.OnFinishUpgrade += HandlFinishUpgrade;
        BestScore.Set(Run.Prefs.GetInt(UIGameOver.Best));
        Begin(LoadData());
    }

    protected override void SwitchedOff() => ShopData.OnFinishUpgrade -= HandlFinishUpgrade;

    protected override void Start() => Begin(ActivateLevels());

    void HandlFinishUpgrade(enumItemType item) => Begin(LoadData());

    /// <summary>
    /// Waits a frame before it reads the amounts, and a little longer before it sets the sound
    /// button, so neither is up to date at once after the call.
    /// </summary>
    IEnumerator<Wait> LoadData()
    {
        yield return Wait.Frame;
        CoinsInHand.Text = $"Coins: {ShopData.CoinsInHand}";
        KeysInHand.Text = $"Lives: {ShopData.KeyInHand}";
        RobotsInHand.Set(ShopData.RobotsInHand);
        yield return Wait.Seconds(0.05f);
        ShowSound(AudioManager.Music.IsOn);
    }

    void ShowSound(bool on) => (MuteButton.Active, UnMuteButton.Active) = (on, !on);

    void Choose(int infinity, int firstPerson)
    {
        Run.Prefs.SetInt(StartFlags.IsInfinity, infinity);
        Run.Prefs.SetInt(StartFlags.IsFirstPersonView, firstPerson);
    }

    void TakeBonus(int number)
    {
        if (ActiveBonus != number) return;
        // A negative use adds coins: -20 pays 20 in.
        ShopData.Instance.UseCoin(-Bonus);
        Run.Sound.PlayOnce("effects/coins_turn");
        // Switched off first, because setting an object active that still is from the last bonus
        // would not start the coins again.
        Shower.Active = false;
        Shower.Active = true;
    }
}
