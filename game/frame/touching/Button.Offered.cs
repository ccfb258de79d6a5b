namespace Playhouse.Game.Frame.Touching;

/// <summary>For components that are known by their methods alone; no scene has any at present.</summary>
public sealed partial class Button
{
    public const string BUTTON_ACTION_NAME = "ButtonAction", BUTTON_CONTINUOUS_ACTION_NAME = "ButtonContinuousAction";

    /// <summary>From now on it acts by messages to its own object.</summary>
    public void SendMessages()
    {
        Pressed = () => Object.Send(BUTTON_ACTION_NAME);
        Dragged = touch => Object.Send(BUTTON_CONTINUOUS_ACTION_NAME, touch);
    }
}
