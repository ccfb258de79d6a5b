/*
 * Wraps a method for calls by name and chains its overloads behind it; Invoke picks one by the
 * value's type and converts the value if need be.
 */
using System.Reflection;

namespace Playhouse.Engine.Scenes;

/// <summary>A method that can be called by name with nothing or one value.</summary>
sealed class Message(MethodInfo method)
{
    readonly MethodInvoker invoker = MethodInvoker.Create(method);
    readonly Type? takes = method.GetParameters() is [var one] ? one.ParameterType : null;
    Message? overload;

    public void AddOverload(MethodInfo other) => overload = new(other) { overload = overload };

    public object? Invoke(object target, object? value)
    {
        var best = this;
        // The first exact fit wins. Otherwise a value prefers a method that takes one: with M()
        // and M(float), the int 3 fits neither, best moves to M(float), and Convert makes 3f.
        for (var m = this; m != null; m = m.overload)
        {
            if (m.Fits(value)) { best = m; break; }
            if (value != null && best.takes == null) best = m;
        }
        return best.takes == null ? best.invoker.Invoke(target) : best.invoker.Invoke(target, best.Convert(value));
    }

    bool Fits(object? value) => value == null ? takes == null : takes != null && takes.IsInstanceOfType(value);

    /// <summary>
    /// A double goes through float and this switch again: 2.7 for an int becomes 2.7f, then 2.
    /// </summary>
    object? Convert(object? value) => value switch
    {
        null => takes!.IsValueType ? Activator.CreateInstance(takes) : null,
        int whole when takes == typeof(float) => (float)whole,
        float fraction when takes == typeof(int) => (int)fraction,
        double fraction when takes == typeof(float) || takes == typeof(int) => Convert((float)fraction),
        _ => value,
    };
}
