using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Moves a part of a page to where there is room for it in a wide picture, and in a high one.</summary>
sealed class ByShape(Vector2 wide, Vector2 high) : Component
{
    protected override void SwitchedOn() => Update();

    protected override void Update() => Get<Place>().Offset = Run.Screen.Width > Run.Screen.Height ? wide : high;
}
