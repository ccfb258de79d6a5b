using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>Where the run's events go: nowhere, until a service is set.</summary>
public static class Analytics
{
    static readonly PerRun<IAnalytics?> service = new(static () => null);

    public static void Use(IAnalytics chosen) => service.Value = chosen;

    public static void Log(string name, string parameter, string value) => service.Value?.Log(name, parameter, value);
}
