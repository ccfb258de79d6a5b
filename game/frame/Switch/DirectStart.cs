using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>Set by the hub: the game that starts next begins to play at once instead of showing its first page. It sets this back.</summary>
public static class DirectStart
{
    static readonly PerRun<bool> wanted = new(static () => false);

    public static bool IsWanted
    {
        get => wanted.Value;
        set => wanted.Value = value;
    }
}
