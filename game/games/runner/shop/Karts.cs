using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>All karts. They are numbered like their models.</summary>
public static class Karts
{
    static readonly (int Coins, int Amor, int Jump)[] all = [(0, 1, 1), (400, 1, 2), (900, 2, 2), (1600, 3, 3), (2400, 2, 5), (3600, 5, 4)];

    public static Ownership Owned { get; } = new("CurrentCar", "Kart-", all.Length);

    public static string Picture(int number) => $"runner/kart_{number}";

    public static List<clsBuyCar> All() =>
        [.. all.Select(static (kart, number) => new clsBuyCar { CarID = number, Coins = kart.Coins, Amor = kart.Amor, Jump = kart.Jump })];

    /// <summary>Chooses a kart, with the levels that count in a run.</summary>
    public static void Choose(int number, int jump, int amor)
    {
        Owned.Chosen = number;
        var prefs = Engine.Run.Current.Prefs;
        prefs.SetInt("KartJump", jump);
        prefs.SetInt("KartShield", amor);
    }

    /// <summary>All of them in one place, with wheels that roll. They are hidden.</summary>
    public static SceneObject Models(List<clsBuyCar> karts)
    {
        var place = new SceneObject("Kart Models");
        foreach (var kart in karts)
        {
            var model = kart.MainObject = ModelTree.Read("runner/rides", $"kart{kart.CarID}");
            model.Active = false;
            place.Children.Add(model);
        }
        return place;
    }
}
