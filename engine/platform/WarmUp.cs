using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Platform;

/// <summary>
/// Compiles the program beside the game while its first scene greets the player. Otherwise each method would be compiled just in time, at its
/// first call, and the first touch of every page would stumble. A published program comes compiled: there it would only take 40 MB of memory.
/// </summary>
static class WarmUp
{
    /// <summary>Set in the project file of the program, where it is published.</summary>
    const string ComesCompiled = "Playhouse.ComesCompiled";

    /// <param name="run">While it loads a scene, the warm-up stands back.</param>
    public static void Begin(Run run)
    {
        if (AppContext.TryGetSwitch(ComesCompiled, out var isCompiled) && isCompiled) return;
        new Thread(() => Work(run.Scenes)) { Name = "Warm-up", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    static void Work(World scenes)
    {
        var own = typeof(WarmUp).Assembly.GetName().Name!.Split('.')[0];
        var compiler = new Precompiler(() => scenes.IsLoading || scenes.IsCovered);
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (assembly.GetName().Name!.StartsWith(own, StringComparison.Ordinal)) Try(() => compiler.Compile(assembly.GetTypes()));
        Try(Rehearsal.Play);
        Try(compiler.FollowCalls);
        Try(() => compiler.Compile(typeof(Jitter2.World).Assembly.GetTypes()));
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
