namespace Playhouse.Engine.Interface;

/// <summary>Delegates for buttons whose receiver is looked for only when they are pressed.</summary>
public static class Calls
{
    /// <summary>Calls the active component of a kind: <c>new Button(Calls.On&lt;Game&gt;(game => game.Restart()))</c>.</summary>
    public static Action On<T>(Action<T> call) where T : class =>
        () => call(Run.Current.Scenes.Find<T>() ?? throw new InvalidOperationException($"There is no active {typeof(T).Name} to call."));

    /// <summary>Sends a message to an active object, for receivers that are known by name alone.</summary>
    public static Action Message(string receiver, string method, object? value = null) => () =>
    {
        var found = Run.Current.Scenes.Find(receiver) ?? throw new InvalidOperationException($"There is no active \"{receiver}\" to send \"{method}\" to.");
        found.Send(method, value, needsReceiver: true);
    };
}
