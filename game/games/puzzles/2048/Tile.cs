using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>Shows a tile's value by its picture: every doubling has one of its own.</summary>
/// <param name="looks">For 2, 4, 8 and so on.</param>
public sealed class Tile(Texture[] looks) : Component
{
    public int Value { get; private set; }

    /// <summary>1 for 2, 2 for 4 ... 16 for 65536; values beyond show the first picture.</summary>
    public int Power { get; private set; } = 1;

    public void SetValue(int value)
    {
        Value = value;
        var power = BitOperations.Log2((uint)value);
        Power = BitOperations.IsPow2(value) && power > 0 && power <= looks.Length ? power : 1;
        Get<Sprite>().Picture = looks[Power - 1];
    }
}
