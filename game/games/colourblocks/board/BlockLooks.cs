using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What a kind of block looks like, and the sound with which it lands and goes.</summary>
sealed record BlockLook(Texture Picture, Clip Sound);

/// <summary>The fourteen kinds, loaded with the scene.</summary>
sealed class BlockLooks
{
    /// <summary>The game begins with the first four, so these are the easiest to tell apart: light blue looks yellow, and yellow light blue.</summary>
    static readonly string[] names =
        ["blue", "green", "yellow", "magenta", "orange", "red", "lblue", "tnt", "brick", "tnt_timer", "electric", "random_colour", "ice", "obstacle"];

    readonly BlockLook[] looks =
    [
        .. names.Select(static name => new BlockLook(
            Run.Current.Content.Get<Texture>("colourblocks/" + name), Run.Current.Content.Get<Clip>("effects/colourblocks_" + name))),
    ];

    /// <summary>For the runs of a chain.</summary>
    public Clip[] Chimes { get; } = [.. Enumerable.Range(1, 8).Select(static step => Run.Current.Content.Get<Clip>($"effects/combo_{step}"))];

    public BlockLook this[CELL_TYPE kind] => looks[(int)kind - 1];
}
