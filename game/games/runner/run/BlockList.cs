using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The catalogue of road blocks from which endless runs are laid.</summary>
public sealed class BlockList : OnePerScene<BlockList>
{
    public List<clsBlockProperties> Blocks = [];

    /// <summary>A plain piece of road that takes the place of a cleared one.</summary>
    public SceneObject? EmptyBlock;

    /// <summary>The city of a laid block; null when it is none of the catalogue's.</summary>
    public int? CityOf(SceneObject block) => Blocks.Find(entry => entry.Block.Name == block.Name)?.CityID;
}
