using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>All that shows how the game goes besides the coins: words, clock, stars, the picture at the end of a level, and the baby.</summary>
public sealed class GameDisplay : Component
{
    /// <summary>Seconds in which the coins of one deal turn away, and those of the next one come round.</summary>
    public const float TurnTime = 0.22f;

    const float Wave = 0.03f; // seconds from coin to coin
    const float Lift = 0.7f; // units

    // Between a pick and the next deal: two waves run over the coins, and the right one waves.
    const float ComesBack = 0.4f, PartyBegins = 0.7f, PartyWave = 0.08f, SecondWave = 0.9f, WaveTime = 0.2f; // seconds
    const float Grown = 1.18f, Slant = 16; // of the coin that waves; degrees
    const int Waves = 8, Columns = 4;

    public required Label LevelID, StageID;
    public required BeadClock Clock;
    public required Confetti Confetti;
    public required SceneObject PauseMenu;
    public required Image WinLooseImage;
    public required Texture WinImage, LooseImage;
    public required Playmate Playmate;

    /// <summary>What the coins lie on.</summary>
    public required CoinTray Tray;

    /// <summary>One for each pick that the level asks for.</summary>
    public required Image[] Stars;

    readonly Texture star = Run.Content.Get<Texture>("ui/star"), noStar = Run.Content.Get<Texture>("ui/star_empty");

    public void ShowDeal(List<coinid> coins, SceneObject master, RotatingCoinsControl game)
    {
        HideResult();
        LevelID.Set($"Level: {game.Level}");
        StageID.Set($"Stage: {game.Stage}");
        for (var i = 0; i < Stars.Length; i++) Stars[i].Object.Active = i < game.Line.levelmatches;
        ShowMatches(game.matches);
        Tray.GiveRoom(game.Line.NeedsRoom);
        for (var i = 0; i < coins.Count; i++) ComeRound(coins[i].Object, Wave * Diagonal(i), Lift);
        ComeRound(master.Parent!, 0, 0);
    }

    public void TurnAway(List<coinid> coins, SceneObject master)
    {
        foreach (var coin in coins) coin.Object.Over(TurnTime, part => Tilt(coin.Object, 90 * part, Lift), Ease.InSine);
        master.Parent!.TurnTo(new(0, 90, 0), TurnTime, Ease.InSine);
    }

    /// <summary>Fills the time until the next deal, and shows which coin it was.</summary>
    /// <param name="picked">It answers by itself.</param>
    public void Party(List<coinid> coins, int right, int picked)
    {
        for (var i = 0; i < coins.Count; i++)
        {
            var coin = coins[i].Coin;
            if (i != picked) coins[i].ComeBack(ComesBack);
            if (i == right)
            {
                coin.After(PartyBegins, () => WaveAt(coin, Waves));
                continue;
            }
            var from = PartyBegins + PartyWave * Diagonal(i);
            coin.After(from, () => Hop(coin));
            coin.After(from + SecondWave, () => Hop(coin));
        }
    }

    public void ShowTime(float seconds, float limit) => Clock.Show(seconds, limit);

    public void Rejoice(int matches)
    {
        ShowMatches(matches);
        Stars[Math.Min(matches, Stars.Length) - 1].Get<PopIn>().Come();
        Playmate.Rejoice();
    }

    public void Wonder() => Playmate.Wonder();

    public void ShowWin(int matches)
    {
        ShowMatches(matches);
        Show(WinImage);
        Confetti.Burst(Tray.Object.Parent!.WorldPosition + Vector3.UnitY);
        Playmate.Dance();
    }

    public void ShowLoss() => Show(LooseImage);

    public void HideResult()
    {
        WinLooseImage.Object.Active = false;
        Playmate.EndDance();
    }

    void ShowMatches(int matches)
    {
        for (var i = 0; i < Stars.Length; i++) Stars[i].Picture = i < matches ? star : noStar;
    }

    void Show(Texture picture)
    {
        WinLooseImage.Picture = picture;
        WinLooseImage.Object.Active = true;
    }

    /// <summary>Waves run over the table from corner to corner.</summary>
    static int Diagonal(int coin) => coin % Columns + coin / Columns;

    static void Hop(SceneObject coin) => coin.ScaleTo(1.12f, 0.15f, Ease.OutSine).Then(coin.ScaleTo(1, 0.3f, Ease.OutBack));

    static void WaveAt(SceneObject coin, int left)
    {
        if (left == 0)
        {
            coin.ScaleTo(1, WaveTime);
            coin.TurnTo(Vector3.Zero, WaveTime, Ease.InOutSine);
            return;
        }
        coin.ScaleTo(Grown, WaveTime);
        coin.TurnTo(new(0, 0, left % 2 == 0 ? Slant : -Slant), WaveTime, Ease.InOutSine);
        coin.After(WaveTime, () => WaveAt(coin, left - 1));
    }

    static void ComeRound(SceneObject place, float delay, float lift)
    {
        Tilt(place, -90, lift);
        place.Over(2 * TurnTime, part => Tilt(place, -90 * (1 - part), lift), Ease.OutBack).After(delay);
    }

    /// <param name="lift">How far it rises from the board while it stands on its edge.</param>
    static void Tilt(SceneObject place, float angle, float lift)
    {
        place.Turn = new(0, angle, 0);
        place.Position = place.Position with { Z = -lift * MathF.Abs(MathF.Sin(float.DegreesToRadians(angle))) };
    }
}
