using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame.Touching;

/// <summary>What a <see cref="Button"/> does, as a component beside it.</summary>
public class ButtonAct(Action? pressed = null) : Component
{
    public virtual void ButtonAction() => pressed?.Invoke();
}
