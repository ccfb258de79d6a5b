using System.Reflection;
using System.Runtime.CompilerServices;

namespace Playhouse.Engine.Platform;

/// <summary>
/// Compiles the program beside the game while its first scene greets the player. Otherwise each method would be compiled just in time, at its
/// first call, and the first touch of every page would stumble.
/// </summary>
static class WarmUp
{
    const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    const MethodImplAttributes Hints = MethodImplAttributes.AggressiveInlining | MethodImplAttributes.AggressiveOptimization | MethodImplAttributes.NoInlining;

    public static void Begin() => new Thread(Work) { Name = "Warm-up", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    static void Work()
    {
        var own = typeof(WarmUp).Assembly.GetName().Name!.Split('.')[0];
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (assembly.GetName().Name!.StartsWith(own, StringComparison.Ordinal)) Try(() => Compile(assembly));
        Try(Rehearsal.Play);
        Try(() => Compile(typeof(Jitter2.World).Assembly));
    }

    static void Compile(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
            if (!type.ContainsGenericParameters) Try(() => Compile(type));
    }

    static void Compile(Type type)
    {
        foreach (var method in type.GetMethods(All).AsEnumerable<MethodBase>().Concat(type.GetConstructors(All)))
        {
            var hasCode = !method.IsAbstract && (method.GetMethodImplementationFlags() & ~Hints) == MethodImplAttributes.IL;
            if (!hasCode || method.ContainsGenericParameters) continue;
            _ = method.MethodHandle.GetFunctionPointer(); // an override has no entry point before, and would be passed over
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
    }

    /// <summary>What fails here is tried again, and reported, when the game needs it.</summary>
    static void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception) { }
    }
}
