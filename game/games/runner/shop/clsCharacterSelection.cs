using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A character to run with.</summary>
public sealed class clsCharacterSelection
{
    public int ID;

    /// <summary>Runs along with it.</summary>
    public SceneObject? Effect;
}
