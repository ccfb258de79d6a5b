/*
 * Stores one result per group and level in the kit's preferences; LevelEnd replaces it only when a
 * won level beats it.
 */
namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>How a level was played; the player's best result is kept for each.</summary>
public readonly record struct BestResult(int Moves, float Seconds)
{
    public const string BEST_SCORE_TAG = "LevelManager_BestScore";

    static Kit.KitPreferences Prefs => VehicleGame.Kit.KitPreferences;

    public bool Exists => Moves > 0 && Seconds > 0;

    /// <summary>
    /// The smaller product wins: 10 moves in 30 seconds (300) beat 8 in 40 (320), and a tie keeps
    /// the old one.
    /// </summary>
    public bool Beats(BestResult old) => !old.Exists || Moves * Seconds < old.Moves * old.Seconds;

    /// <summary>
    /// Missing keys give -1, so Exists is false and Beats accepts whatever comes first.
    /// </summary>
    public static BestResult Read((int Group, int Level) place) => new(Prefs.GetInt(Key(place) + "_MOVES", -1), Prefs.GetFloat(Key(place) + "_TIME", -1));

    public void Write((int Group, int Level) place)
    {
        Prefs.SetInt(Key(place) + "_MOVES", Moves);
        Prefs.SetFloat(Key(place) + "_TIME", Seconds);
    }

    static string Key((int Group, int Level) place) => $"{BEST_SCORE_TAG}_Group_{place.Group}_Level_{place.Level}";
}
