using System.Collections.Concurrent;
using System.Reflection;
using Playhouse.Engine.Physics;

namespace Playhouse.Engine.Scenes;

/// <summary>What a component class overrides. Worked out once a class.</summary>
sealed class ComponentKind
{
    const BindingFlags Instance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
    static readonly ConcurrentDictionary<Type, ComponentKind> kinds = new();
    static readonly ConcurrentDictionary<(Type, string), Message?> messages = new();

    public readonly bool Updates, LateUpdates, PhysicsUpdates, Animates, DrawsGui, HearsContacts, HearsTriggers;

    /// <summary>The class, its bases and its interfaces: what a search by type may ask for.</summary>
    public readonly Type[] Types;

    ComponentKind(Type type)
    {
        Updates = Overrides(type, nameof(Component.Update));
        LateUpdates = Overrides(type, nameof(Component.LateUpdate));
        PhysicsUpdates = Overrides(type, nameof(Component.PhysicsUpdate));
        Animates = Overrides(type, nameof(Component.Animate));
        DrawsGui = Overrides(type, nameof(Component.DrawGui));
        HearsContacts = Overrides(type, nameof(Component.ContactBegan), typeof(Contact))
            || Overrides(type, nameof(Component.ContactStayed), typeof(Contact))
            || Overrides(type, nameof(Component.ContactEnded), typeof(Contact));
        HearsTriggers = Overrides(type, nameof(Component.TriggerEntered), typeof(Collider))
            || Overrides(type, nameof(Component.TriggerStayed), typeof(Collider))
            || Overrides(type, nameof(Component.TriggerLeft), typeof(Collider));

        var types = new List<Type>();
        for (var t = type; t != null && t != typeof(Component); t = t.BaseType) types.Add(t);
        Types = [.. types, .. type.GetInterfaces()];
    }

    public static ComponentKind Of(Type type) => kinds.GetOrAdd(type, static t => new(t));

    /// <summary>The method of a name that takes nothing or one value; null when a class has none. Looked for when it is first called.</summary>
    public static Message? FindMessage(Type type, string name) => messages.GetOrAdd((type, name), static asked => Look(asked.Item1, asked.Item2));

    /// <summary>The most derived class that has such a method wins, with all that it has of that name.</summary>
    static Message? Look(Type type, string name)
    {
        Message? found = null;
        for (var t = type; found == null && t != null && t != typeof(Component); t = t.BaseType)
            foreach (var method in t.GetMember(name, MemberTypes.Method, Instance | BindingFlags.DeclaredOnly).Cast<MethodInfo>())
            {
                if (method.ContainsGenericParameters || method.GetParameters().Length > 1) continue;
                if (found == null) found = new(method);
                else found.AddOverload(method);
            }
        return found;
    }

    static bool Overrides(Type type, string method, params Type[] takes) =>
        type.GetMethod(method, Instance, takes)!.DeclaringType != typeof(Component);
}
