using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Each group of levels has its season: a place, vehicles, colours and tunes.</summary>
public sealed class Seasons : OnePerScene<Seasons>
{
    public const string CURRENT_SEASON_TAG = "CurrentSeason";

    /// <summary>Seconds in which one movement of a baby flows into the next.</summary>
    public const float crossFadeAnimation = 0.57f;

    public const string babiesBgAudioClip = "voice/sing_1", splashAudioClip = "effects/splash", snowImpactAudioClip = "effects/vehicle_snow";

    /// <summary>By <see cref="Kit.Season"/>.</summary>
    public required Season[] All { get; init; }

    /// <summary>The season of the level on the board.</summary>
    public Kit.Season Current { get; private set; }

    /// <summary>A season without vehicles borrows all of them from summer.</summary>
    public Season Cars => All[(int)Current].mainCar.IsEmpty ? All[(int)Kit.Season.Summer] : All[(int)Current];

    /// <summary>Reads the season of the player's group, and stores it for whoever asks without knowing the game.</summary>
    public static Kit.Season GetCurrentSeason()
    {
        var levels = VehicleGame.Kit.LevelManager;
        var season = levels.GetSeasonGroup(levels.GetCurrentGroup());
        VehicleGame.Kit.KitPreferences.SetString(CURRENT_SEASON_TAG, season.ToString().ToUpperInvariant());
        return season;
    }

    /// <summary>Dresses the scene and all vehicles for the level on the board.</summary>
    public void SetCurrentSeason()
    {
        Current = GetCurrentSeason();
        LevelEnd.Instance.LevelCompleted(show: false);
        for (var i = 0; i < All.Length; i++) All[i].Place.Active = i == (int)Current;
        foreach (var block in Grid.Instance.blocks) Constructor.Instance.SetCarViewSeason(block);
    }

    public Color PlaneColor(Block block)
    {
        var (main, twoCells, threeCells) = All[(int)Current].PlaneColors;
        return block.isMain ? main : block.countCells == 2 ? twoCells : threeCells;
    }

    public Texture GetLevelCompletedSeasonBackground() => All[(int)Current].LevelCompleted;

    public void PlayMusic() => SceneMusic.Play(Random.Pick(All[(int)Current].Music));

    protected override void SwitchedOff() => SceneMusic.Stop();
}
