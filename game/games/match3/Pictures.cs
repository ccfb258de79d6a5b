/*
 * Loads the textures of a match-three scene up front and hands them out by name. The constructor
 * fills one dictionary from the skin's own folder and from the folder both skins share; the
 * indexer and Chip read from it, and Foresee prepares what it holds.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Match3;

/// <summary>The pictures that are needed in the middle of play, loaded with the scene.</summary>
public sealed class Pictures
{
    /// <summary>By colour id.</summary>
    public static readonly string[] chipTypes = ["Red", "Green", "Blue", "Yellow", "Purple", "Orange"];

    static readonly string[] moods = ["", "_blink", "_glad"];
    static readonly string[] own = ["block_1", "block_2", "block_3", "branch", "weed", "wall", "crown", "arch", "light", "flier"];

    static readonly string[] shared =
    [
        "stone", "sugar", "cup", "jelly_1", "jelly_2", "bomb", "cross", "rainbow", "clock", "swap", "cloud",
        "tile", "glow", "ring", "beam", "sparkle", "fade", "swirl", "shard", "drop", "stars_1", "stars_2", "stars_3",
        "rocket", "bang", "puff", "halo", "wow", "super", "yay", "bravo", "hooray",
    ];

    readonly Dictionary<string, Texture> all = [];

    public Pictures(Skin skin)
    {
        // Six colours with three moods give 18 names, such as "red", "red_blink" and "red_glad".
        // Chip builds the same names from an id of 0 to 5, so the two must change together.
        var chips = chipTypes.SelectMany(static color => moods.Select(mood => color.ToLowerInvariant() + mood));
        foreach (var name in chips.Concat(own)) all[name] = Run.Current.Content.Get<Texture>($"match3/{skin.Name}/{name}");
        // Shares the dictionary with the skin's names, so a name in both lists would end up with
        // the shared picture.
        foreach (var name in shared) all[name] = Run.Current.Content.Get<Texture>($"match3/{name}");
    }

    public Texture Star { get; } = Run.Current.Content.Get<Texture>("ui/star");
    public Texture Rays { get; } = Run.Current.Content.Get<Texture>("kit/rays");

    /// <summary>
    /// A name that was not loaded throws; nothing is fetched late.
    /// </summary>
    public Texture this[string name] => all[name];

    /// <summary>Even the first blast finds its pictures ready.</summary>
    public void Foresee()
    {
        foreach (var picture in all.Values) picture.Foresee();
    }

    /// <param name="mood">"", "_blink" or "_glad".</param>
    public Texture Chip(int id, string mood = "") => all[chipTypes[id].ToLowerInvariant() + mood];
}
