using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Comes to the front while the level menu is shown. The race then begins from where it stood at first.</summary>
/// <param name="lean">Degrees that it turns aside, to be seen from its best side.</param>
sealed class PosesInMenu((Vector3 Place, float Turn) front, float lean) : Component
{
    /// <summary>The race has taken down all starting places by then.</summary>
    protected override void Update()
    {
        (Object.Position, Object.Turn) = (front.Place, new(0, front.Turn + lean, 0));
        Enabled = false;
    }
}
