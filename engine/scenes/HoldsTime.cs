namespace Playhouse.Engine.Scenes;

/// <summary>Game time stands still while its object is there: for pause pages, tips and questions.</summary>
public sealed class HoldsTime : Component
{
    protected internal override void SwitchedOn() => Time.Hold(this);
}
