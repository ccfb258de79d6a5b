using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>Shows a tile's value by its picture: every doubling has one of its own.</summary>
/// <param name="material">For 2, 4, 8 and so on.</param>
public sealed class Tile(Texture[] material) : Component
{
    public int value { get; private set; }

    /// <summary>1 for 2, 2 for 4 ... 16 for 65536; values beyond show the first picture.</summary>
    public int power { get; private set; } = 1;

    public void setValue(int _value)
    {
        value = _value;
        var doublings = BitOperations.Log2((uint)value);
        power = BitOperations.IsPow2(value) && doublings > 0 && doublings <= material.Length ? doublings : 1;
        Get<Sprite>().Picture = material[power - 1];
    }
}
