using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A character to run with: the baby in a costume.</summary>
public sealed class clsCharacterSelection
{
    public int ID;

    /// <summary>In coins, robots or potions. Robots come first, then potions.</summary>
    public int Price, Robots, Potions;

    public string CharacterName = "", Discripation = "";

    /// <summary>None: as the child left it in the dressing room.</summary>
    public Costume? Dress;

    /// <summary>Runs along with it.</summary>
    public SceneObject? Effect;

    /// <summary>Ears, hats, tails.</summary>
    public List<SceneObject> EnableObjects = [];

    public enumItemType Currency => Robots >= 1 ? enumItemType.Robots : Potions >= 1 ? enumItemType.Potion : enumItemType.Coin;
}

/// <summary>What the baby puts on from its wardrobe, in other colours.</summary>
/// <param name="Clothes">Numbers of the wardrobe. A hat 0: none.</param>
public sealed record Costume(int Clothes, int Hat = 0)
{
    /// <summary>By the names of the materials.</summary>
    public Dictionary<string, Color> Colors { get; init; } = [];

    /// <summary>Its headgear leaves no room for locks.</summary>
    public bool IsCovered { get; init; }
}
