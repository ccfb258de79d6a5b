using System.Reflection;
using System.Runtime.CompilerServices;

namespace Playhouse.Engine.Platform;

/// <summary>
/// Compiles the program's own methods beside the game while its first scene greets the player. Otherwise each would be
/// compiled at its first call, and the first touch of every page would stumble.
/// </summary>
static class WarmUp
{
    const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static void Begin() => new Thread(Compile) { Name = "Warm-up", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    static void Compile()
    {
        var own = typeof(WarmUp).Assembly.GetName().Name!.Split('.')[0];
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (assembly.GetName().Name!.StartsWith(own, StringComparison.Ordinal))
                foreach (var type in assembly.GetTypes())
                    if (!type.ContainsGenericParameters) Compile(type);
    }

    static void Compile(Type type)
    {
        foreach (var method in type.GetMethods(All).AsEnumerable<MethodBase>().Concat(type.GetConstructors(All)))
            if (!method.IsAbstract && !method.ContainsGenericParameters && method.GetMethodImplementationFlags() == MethodImplAttributes.IL)
                RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
