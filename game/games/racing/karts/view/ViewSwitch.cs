using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Goes from one camera to the other.</summary>
sealed class ViewSwitch : Component
{
    public SceneObject Chase { get; set; } = null!;
    public SceneObject Low { get; set; } = null!;

    public void Change() => (Chase.Active, Low.Active) = (Low.Active, Chase.Active);
}
