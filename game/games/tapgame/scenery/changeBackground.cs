using System.Collections.Immutable;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Gives "_background" one of the game's places: by chance, or by a stored level.</summary>
public sealed class changeBackground : Component
{
    const string playerprefsStringKey = "LEVEL";

    /// <summary>Not the run's own: scenes are built beside the main thread.</summary>
    static readonly PerRun<Random> chance = new(static () => new(Run.Current.Settings.Seed));

    public required ImmutableArray<string> backgroundPic;

    public bool randomBackground = true;

    /// <summary>For each picture the last level that shows it.</summary>
    public int[] showThisBackgroundTillLevels = [];

    public int playedLevel = 1;

    /// <summary>Where the level is stored; unset: among the preferences of the whole program.</summary>
    public KitPreferences? Preferences { get; init; }

    /// <summary>The picture that chance has chosen; see <see cref="Prepare"/>.</summary>
    public int ByChance { get; init; }

    /// <summary>Chooses a picture by chance while the scene is built, so that it is uploaded before the scene opens.</summary>
    public static int Prepare(ImmutableArray<string> pictures)
    {
        var index = chance.Value.Next(pictures.Length);
        Run.Current.Content.Get<Texture>(pictures[index]);
        return index;
    }

    protected override void Start()
    {
        playedLevel = Preferences?.GetInt(playerprefsStringKey) ?? Run.Prefs.GetInt(playerprefsStringKey);
        if (Choose() is { } index) Scenes.Get("_background").Get<Image>().Picture = Run.Content.Get<Texture>(backgroundPic[index]);
    }

    int? Choose()
    {
        if (randomBackground) return ByChance;
        if (showThisBackgroundTillLevels.Length == 0) return 0;
        var index = Array.FindIndex(showThisBackgroundTillLevels, last => last >= playedLevel);
        if (index < 0) return null;
        Log.Info($"t={showThisBackgroundTillLevels[index]} // actualLevelPLayed = {playedLevel} // backgroundIndex={index}");
        return index;
    }
}
