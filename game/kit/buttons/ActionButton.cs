namespace Playhouse.Game.Kit;

/// <summary>A button that feels like all others of the kit and does what it is given.</summary>
public class ActionButton(Action action) : KitButton
{
    public override void ButtonAction() => action();
}
