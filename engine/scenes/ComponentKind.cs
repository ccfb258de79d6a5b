using System.Reflection;
using Playhouse.Engine.Physics;

namespace Playhouse.Engine.Scenes;

/// <summary>What a component class overrides, and its methods by name. Worked out once a class.</summary>
sealed class ComponentKind
{
    const BindingFlags Instance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
    static readonly System.Collections.Concurrent.ConcurrentDictionary<Type, ComponentKind> kinds = new();

    public readonly bool Updates, LateUpdates, PhysicsUpdates, Animates, DrawsGui, HearsContacts, HearsTriggers;
    public readonly Dictionary<string, Message> Messages = [];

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
        for (var t = type; t != null && t != typeof(Component); t = t.BaseType)
        {
            types.Add(t);
            foreach (var method in t.GetMethods(Instance | BindingFlags.DeclaredOnly))
                if (!method.ContainsGenericParameters && method.GetParameters().Length <= 1)
                    AddMessage(method);
        }
        Types = [.. types, .. type.GetInterfaces()];
    }

    public static ComponentKind Of(Type type) => kinds.GetOrAdd(type, static t => new(t));

    static bool Overrides(Type type, string method, params Type[] takes) =>
        type.GetMethod(method, Instance, takes)!.DeclaringType != typeof(Component);

    /// <summary>Of two methods with one name, the one that takes a value wins; the most derived class comes first.</summary>
    void AddMessage(MethodInfo method)
    {
        if (!Messages.TryGetValue(method.Name, out var known)) Messages[method.Name] = new(method);
        else if (known.Method.DeclaringType == method.DeclaringType) known.AddOverload(method);
    }
}
