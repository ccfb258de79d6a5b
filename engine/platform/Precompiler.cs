using System.Reflection;
using System.Runtime.CompilerServices;

namespace Playhouse.Engine.Platform;

/// <summary>
/// Compiles methods before their first call, and then all that they call, the nearest first. Only the calls tell which parts of the libraries
/// are needed, and for which structs a list or a query needs code of its own.
/// </summary>
/// <param name="rests">While true, nothing is compiled.</param>
sealed class Precompiler(Func<bool>? rests = null)
{
    const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    const MethodImplAttributes Hints = MethodImplAttributes.AggressiveInlining | MethodImplAttributes.AggressiveOptimization | MethodImplAttributes.NoInlining;

    /// <summary>Calls that are followed from the first methods; generic ones can go on for ever.</summary>
    const int Deepest = 6;

    const int Rest = 20; // milliseconds

    readonly HashSet<(Module, int, string)> known = [];
    List<MethodBase> waiting = [], compiled = [];

    /// <summary>Compiles all methods of these types but the generic ones.</summary>
    public void Compile(IEnumerable<Type> types)
    {
        foreach (var type in types)
            foreach (var method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All))) Add(method);
        CompileWaiting();
    }

    /// <summary>Compiles what the methods so far call.</summary>
    public void FollowCalls()
    {
        for (var depth = 0; depth < Deepest; depth++)
        {
            foreach (var method in compiled) Try(AddCallees, method);
            compiled.Clear();
            CompileWaiting();
        }
    }

    void Add(MethodBase method)
    {
        var hasCode = !method.IsAbstract && (method.GetMethodImplementationFlags() & ~Hints) == MethodImplAttributes.IL;
        if (!hasCode || method.ContainsGenericParameters || method.DeclaringType!.IsArray) return;
        if (known.Add((method.Module, method.MetadataToken, Shape(Arguments(method))))) waiting.Add(method);
    }

    void AddCallees(MethodBase method)
    {
        var isOfSystem = method.Module.Assembly.FullName!.StartsWith("System.", StringComparison.Ordinal);
        if (isOfSystem && !Array.Exists(Arguments(method), static t => t.IsValueType)) return; // it comes compiled
        if (method.DeclaringType!.TypeInitializer is { } initializer) Add(initializer);
        foreach (var callee in Callees.Of(method))
        {
            Add(callee);
            if (!callee.IsConstructor || callee.DeclaringType!.IsValueType) continue;
            // No call names an override: whatever is made may be asked for all of them.
            foreach (var other in callee.DeclaringType.GetMethods(All))
                if (other.IsVirtual) Add(other);
        }
    }

    void CompileWaiting()
    {
        foreach (var method in waiting)
        {
            while (rests?.Invoke() == true) Thread.Sleep(Rest);
            Try(Prepare, method);
        }
        compiled.AddRange(waiting);
        waiting.Clear();
    }

    static void Prepare(MethodBase method)
    {
        _ = method.MethodHandle.GetFunctionPointer(); // an override has no entry point before, and would be passed over
        RuntimeHelpers.PrepareMethod(method.MethodHandle, Array.ConvertAll(Arguments(method), static type => type.TypeHandle));
    }

    static Type[] Arguments(MethodBase method) =>
        method.IsGenericMethod ? [.. method.DeclaringType!.GenericTypeArguments, .. method.GetGenericArguments()] : method.DeclaringType!.GenericTypeArguments;

    /// <summary>Equal for types that share their code: all classes do.</summary>
    static string Shape(Type[] types) =>
        string.Join(',', Array.ConvertAll(types, static type =>
            type.IsValueType ? $"{type.Name}{type.MetadataToken}<{Shape(type.GenericTypeArguments)}>" : "class"));

    /// <summary>What fails here is tried again, and reported, when the game needs it.</summary>
    static void Try(Action<MethodBase> work, MethodBase method)
    {
        try
        {
            work(method);
        }
        catch (Exception) { }
    }
}
