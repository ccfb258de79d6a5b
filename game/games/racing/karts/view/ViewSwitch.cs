using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Goes from one camera to the other.</summary>
sealed class ViewSwitch(SceneObject one, SceneObject other) : Component
{
    public void Change() => (one.Active, other.Active) = (other.Active, one.Active);
}
