using Playhouse.Engine.Scenes;

namespace Playhouse.Engine;

/// <summary>Lines for developers. Errors are counted: the workbench and the tests fail on them.</summary>
public sealed class Log(Action<string>? output)
{
    readonly List<string> errors = [];
    readonly Dictionary<string, int> repeats = [];
    readonly Lock gate = new();

    /// <summary>Every error line so far, repeated ones once.</summary>
    public IReadOnlyList<string> Errors => errors;

    public int ErrorCount { get; private set; }

    public void Info(string text) => Write(text);

    public void Warning(string text) => Write("warning: " + text);

    public void Error(string text)
    {
        lock (gate)
        {
            ErrorCount++;
            repeats.TryGetValue(text, out var times);
            repeats[text] = times + 1;
            if (times > 0) return;
            errors.Add(text);
        }
        Write("error: " + text);
    }

    /// <summary>Logs what went wrong in a component, with its scene and object.</summary>
    public void Error(Component where, Exception what) =>
        Error($"{where.GetType().Name} on \"{where.Object?.Path}\" in scene \"{where.Object?.Scene?.Name}\": {Inner(what)}");

    /// <summary>A full disk may hold the output: no line is worth a game.</summary>
    void Write(string text)
    {
        try
        {
            output?.Invoke(text);
        }
        catch (Exception) { }
    }

    static Exception Inner(Exception error) => error is System.Reflection.TargetInvocationException { InnerException: { } inner } ? inner : error;
}
