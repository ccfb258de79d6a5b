namespace Playhouse.Game.Kit;

/// <summary>Brings out the switches for music and sounds.</summary>
public sealed class ButtonOptions : KitButton
{
    public override void ButtonAction() => NextStep.Do(Object.GetAbove<ButtonsTouchCheck>().ShowOptions);
}
