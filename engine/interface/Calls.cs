namespace Playhouse.Engine.Interface;

/// <summary>Delegates for buttons whose receiver is looked for only when they are pressed.</summary>
public static class Calls
{
    /// <summary>Calls the active component of a kind: <c>new Button(Calls.On&lt;Game&gt;(game => game.Restart()))</c>.</summary>
    public static Action On<T>(Action<T> call) where T : class => () => call(Run.Current.Scenes.Get<T>());
}
