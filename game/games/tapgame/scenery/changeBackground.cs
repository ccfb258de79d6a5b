using System.Collections.Immutable;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Gives "_background" one of the game's places: by chance, or by a stored level.</summary>
public sealed class changeBackground : Component
{
    public required ImmutableArray<string> backgroundPic;

    public bool randomBackground = true;

    /// <summary>For each picture the last level that shows it.</summary>
    public int[] showThisBackgroundTillLevels = [];

    public string playerprefsStringKey = "LEVEL";
    public int playedLevel = 1;

    /// <summary>Where the level is stored; unset: among the preferences of the whole program.</summary>
    public KitPreferences? Preferences { get; init; }

    protected override void Start()
    {
        playedLevel = Preferences?.GetInt(playerprefsStringKey) ?? Run.Prefs.GetInt(playerprefsStringKey);
        if (Choose() is { } index) Scenes.Find("_background")!.Get<Image>()!.Picture = Run.Content.Get<Texture>(backgroundPic[index]);
    }

    int? Choose()
    {
        if (randomBackground) return Random.Next(backgroundPic.Length);
        if (showThisBackgroundTillLevels.Length == 0) return 0;
        var index = Array.FindIndex(showThisBackgroundTillLevels, last => last >= playedLevel);
        if (index < 0) return null;
        Log.Info($"t={showThisBackgroundTillLevels[index]} // actualLevelPLayed = {playedLevel} // backgroundIndex={index}");
        return index;
    }
}
