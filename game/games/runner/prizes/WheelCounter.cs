using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.Runner;

/// <summary>How many of a thing were won at the wheel; it is pale while there are none.</summary>
/// <param name="Button">Only shows.</param>
public sealed record WheelCounter(Button Button, Label Number)
{
    public void Show(int items)
    {
        Button.Usable = items != 0;
        Number.Set(items);
    }
}
