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
