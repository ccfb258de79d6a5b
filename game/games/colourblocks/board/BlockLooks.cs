using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What a kind of block looks like, also when it laughs or is afraid, and the sound with which it lands and goes.</summary>
sealed record BlockLook(Texture Picture, Texture Laugh, Texture Afraid, Clip Sound);

/// <summary>The fourteen kinds, loaded with the scene.</summary>
sealed class BlockLooks
{
    static readonly string[] names =
        ["blue", "green", "lblue", "magenta", "orange", "red", "yellow", "tnt", "brick", "tnt_timer", "electric", "random_colour", "ice", "obstacle"];

    readonly BlockLook[] looks =
    [
        .. names.Select(static (name, order) => new BlockLook(
            Picture(name), Face(name, order, "_laugh"), Face(name, order, "_oh"), Run.Current.Content.Get<Clip>("effects/colourblocks_" + name))),
    ];

    /// <summary>What a block throws on the well's back.</summary>
    public Texture Shade { get; } = Picture("shade");

    public BlockLook this[CELL_TYPE kind] => looks[(int)kind - 1];

    /// <summary>Only plain blocks have faces.</summary>
    static Texture Face(string name, int order, string mood) => Picture(order + 1 < (int)CELL_TYPE.Tnt ? name + mood : name);

    /// <summary>Of this game, for what is seen first in the middle of play.</summary>
    public static Texture Picture(string name)
    {
        var picture = Run.Current.Content.Get<Texture>("colourblocks/" + name);
        picture.Foresee();
        return picture;
    }
}
