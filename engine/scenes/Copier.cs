/*
 * Builds a detached twin of a tree in two passes that share one table from source to copy.
 * CopyTree makes the objects and a shallow clone of each component; Relink then goes through the
 * clones' fields and puts in what Map finds in the table or rebuilds. The second pass must wait
 * for the whole first one, since a component may point to an object that comes later in the tree.
 * The fields worth checking are found once per type and cached.
 */
using System.Collections;
using System.Reflection;

namespace Playhouse.Engine.Scenes;

/// <summary>
/// Copies a tree with its components. Links inside the tree point to the copies, lists and tables are copied, and so are the locals
/// of a lambda that has caught a part of the tree. Everything else (pictures, sounds, templates, objects outside) is shared.
/// What has woken holds bodies, voices and routines of its own, and is refused.
/// </summary>
static class Copier
{
    static readonly MethodInfo clone = typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!;
    static readonly Type[] collections = [typeof(Dictionary<,>), typeof(HashSet<>), typeof(Queue<>)];
    static readonly System.Collections.Concurrent.ConcurrentDictionary<Type, FieldInfo[]> links = new();

    public static SceneObject Copy(SceneObject source)
    {
        // Keys compare by identity, so a class with its own Equals cannot make two parts share one
        // copy.
        var copies = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(source, copies);
        // CopyLocals adds to the table while this loop runs, which would break a live enumeration.
        // The snapshot already holds all cloned components, as the tree pass is over.
        foreach (var made in copies.Values.ToArray())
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
            if (component.Phase != Phase.New) throw new InvalidOperationException($"\"{source.Path}\" has lived and cannot be copied: copy its template.");
            var made = (Component)clone.Invoke(component, null)!;
            // The shallow clone still names the source's object, and Components.Add would refuse
            // it with that link set.
            made.Object = null!;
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
            if (field.GetValue(component) is not { } value) continue;
            var mapped = Map(value, copies);
            if (!ReferenceEquals(mapped, value)) field.SetValue(component, mapped);
        }
    }

    static object Map(object value, Dictionary<object, object> copies)
    {
        // Parts of the tree and locals already copied are answered here, so two links to one of
        // them lead to one copy.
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
            case IDictionary table when IsCollection(value.GetType()):
                var entries = (IDictionary)Activator.CreateInstance(value.GetType(), value)!;
                foreach (DictionaryEntry entry in table)
                    if (entry.Value != null) entries[entry.Key] = Map(entry.Value, copies);
                return entries;
            case IEnumerable when IsCollection(value.GetType()):
                return Activator.CreateInstance(value.GetType(), value)!;
            case Delegate call:
                return MapCall(call, copies);
            case var locals when IsClosure(locals.GetType()):
                return CopyLocals(locals, copies);
            default:
                return value;
        }
    }

    /// <summary>What has nothing to do with the tree stays shared, lists too: all lambdas of a method keep their locals in one place.</summary>
    static object CopyLocals(object locals, Dictionary<object, object> copies)
    {
        // Entered before its fields are mapped: a caught lambda may lead back to these same
        // locals, and Map then finds them in the table instead of copying without end. Other
        // lambdas on these locals get this copy too.
        var own = copies[locals] = clone.Invoke(locals, null)!;
        foreach (var field in links.GetOrAdd(locals.GetType(), FindLinks))
            if (field.GetValue(locals) is { } value && Reaches(value, copies, [])) field.SetValue(own, Map(value, copies));
        return own;
    }

    static Delegate MapCall(Delegate call, Dictionary<object, object> copies)
    {
        // A delegate with several targets is split, each call is decided alone, and the results
        // are joined in the same order.
        if (!call.HasSingleTarget) return Delegate.Combine([.. call.GetInvocationList().Select(one => MapCall(one, copies))])!;
        // A delegate to a method of a component in the tree has that component as Target, so it is
        // bound anew to the copy with the same method. A static method's Target is null, Reaches
        // answers false, and the delegate stays shared.
        return Reaches(call.Target, copies, []) ? Delegate.CreateDelegate(call.GetType(), Map(call.Target!, copies), call.Method) : call;
    }

    /// <summary>Whether a part of the copied tree is among the locals that a lambda has caught, or in their lists.</summary>
    static bool Reaches(object? value, Dictionary<object, object> copies, HashSet<object> visited)
    {
        // Locals can hold a lambda that holds the locals. A second visit answers false, because
        // the first is still deciding or found nothing.
        if (value == null || value.GetType().IsValueType || !visited.Add(value)) return false;
        if (copies.ContainsKey(value)) return true;
        if (value is Delegate call) return call.GetInvocationList().Any(one => Reaches(one.Target, copies, visited));
        // Covariance lets only lists and arrays of reference types through, and IList keeps lazy
        // sequences from being run.
        if (value is IEnumerable<object> items and IList) return items.Any(item => Reaches(item, copies, visited));
        return IsClosure(value.GetType()) && links.GetOrAdd(value.GetType(), FindLinks).Any(field => Reaches(field.GetValue(value), copies, visited));
    }

    /// <summary>The class in which the compiler keeps the locals that lambdas have caught.</summary>
    static bool IsClosure(Type type) => type.Name.StartsWith("<>c__DisplayClass", StringComparison.Ordinal);

    /// <summary>Fields that may point into the tree.</summary>
    static FieldInfo[] FindLinks(Type type)
    {
        var found = new List<FieldInfo>();
        // GetFields leaves out the private fields of base classes, so each level is asked for its
        // own. The walk stops before Component, whose fields Relink therefore leaves alone.
        for (var t = type; t != null && t != typeof(Component); t = t.BaseType)
            foreach (var field in t.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (MayLink(field.FieldType)) found.Add(field);
        return [.. found];
    }

    static bool IsCollection(Type type) => type.IsGenericType && collections.Contains(type.GetGenericTypeDefinition());

    /// <summary>
    /// Judged by the declared type: a field of an interface or of object may hold anything, so it
    /// passes, and Map looks at the real value.
    /// </summary>
    static bool MayLink(Type type) =>
        !type.IsValueType && type != typeof(string) &&
        (type.IsInterface || type == typeof(object) || type.IsArray || typeof(Component).IsAssignableFrom(type) || typeof(SceneObject).IsAssignableFrom(type)
            || typeof(Delegate).IsAssignableFrom(type) || typeof(IList).IsAssignableFrom(type) || IsCollection(type) || IsClosure(type));
}
