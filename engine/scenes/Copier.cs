using System.Collections;
using System.Reflection;

namespace Playhouse.Engine.Scenes;

/// <summary>
/// Copies a tree with its components. Links inside the tree point to the copies, lists and tables are copied,
/// everything else (pictures, sounds, templates, objects outside) is shared.
/// </summary>
static class Copier
{
    static readonly MethodInfo clone = typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!;
    static readonly Type[] collections = [typeof(Dictionary<,>), typeof(HashSet<>), typeof(Queue<>)];
    static readonly System.Collections.Concurrent.ConcurrentDictionary<Type, FieldInfo[]> links = new();

    public static SceneObject Copy(SceneObject source)
    {
        var copies = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(source, copies);
        foreach (var made in copies.Values)
            if (made is Component component) Relink(component, copies);
        return copy;
    }

    static SceneObject CopyTree(SceneObject source, Dictionary<object, object> copies)
    {
        var copy = new SceneObject(source.Name)
        {
            Tag = source.Tag, Layer = source.Layer, Active = source.Active,
            Position = source.Position, Rotation = source.Rotation, Scale = source.Scale,
        };
        copies[source] = copy;
        foreach (var component in source.Components)
        {
            var made = (Component)clone.Invoke(component, null)!;
            made.Forget();
            copies[component] = made;
            copy.Components.Add(made);
        }
        foreach (var child in source.Children) copy.Children.Add(CopyTree(child, copies));
        return copy;
    }

    static void Relink(Component component, Dictionary<object, object> copies)
    {
        foreach (var field in links.GetOrAdd(component.GetType(), FindLinks))
        {
            if (field.IsDefined(typeof(NotCopiedAttribute)))
            {
                field.SetValue(component, null);
                continue;
            }
            if (field.GetValue(component) is not { } value) continue;
            var mapped = Map(value, copies);
            if (!ReferenceEquals(mapped, value)) field.SetValue(component, mapped);
        }
    }

    static object Map(object value, Dictionary<object, object> copies)
    {
        if (copies.TryGetValue(value, out var copy)) return copy;
        switch (value)
        {
            case Array { Rank: 1 } array:
                var items = (Array)array.Clone();
                if (!array.GetType().GetElementType()!.IsValueType)
                    for (var i = 0; i < items.Length; i++)
                        if (items.GetValue(i) is { } item) items.SetValue(Map(item, copies), i);
                return items;
            case IList list when value.GetType() is { IsGenericType: true } type && type.GetGenericTypeDefinition() == typeof(List<>):
                var made = (IList)Activator.CreateInstance(type)!;
                foreach (var item in list) made.Add(item == null ? null : Map(item, copies));
                return made;
            case IEnumerable when IsCollection(value.GetType()):
                return Activator.CreateInstance(value.GetType(), value)!;
            case Delegate { Target: Component target } call when copies.TryGetValue(target, out var newTarget) && call.GetInvocationList().Length == 1:
                return Delegate.CreateDelegate(call.GetType(), newTarget, call.Method);
            default:
                return value;
        }
    }

    /// <summary>Fields that may point into the tree. The engine's own part of a component is reset by <see cref="Component.Forget"/>.</summary>
    static FieldInfo[] FindLinks(Type type)
    {
        var found = new List<FieldInfo>();
        for (var t = type; t != null && t != typeof(Component); t = t.BaseType)
            foreach (var field in t.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (field.IsDefined(typeof(NotCopiedAttribute)) || MayLink(field.FieldType)) found.Add(field);
        return [.. found];
    }

    static bool IsCollection(Type type) => type.IsGenericType && collections.Contains(type.GetGenericTypeDefinition());

    static bool MayLink(Type type) =>
        !type.IsValueType && type != typeof(string) &&
        (type.IsInterface || type == typeof(object) || type.IsArray || typeof(Component).IsAssignableFrom(type) || type == typeof(SceneObject)
            || typeof(Delegate).IsAssignableFrom(type) || typeof(IList).IsAssignableFrom(type) || IsCollection(type));
}
