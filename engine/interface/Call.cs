using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Interface;

/// <summary>A message that a control sends: to an active object by name (none: the control's own), a method by name, and a value.</summary>
public readonly record struct Call(string Object, string Method, object? Value = null)
{
    internal void Send(Component from)
    {
        var target = Object.Length == 0 ? from.Object : Run.Current.Scenes.Find(Object);
        if (target == null) Run.Current.Log.Error($"\"{from.Object.Path}\" in scene \"{from.Object.Scene?.Name}\" calls \"{Method}\" on \"{Object}\", which is not there.");
        else target.Send(Method, Value, needsReceiver: true);
    }
}
