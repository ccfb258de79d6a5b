namespace Playhouse.Engine.Input;

/// <summary>Keys by what they do in a game.</summary>
static class Buttons
{
    /// <summary>The first finger, or the left mouse button, is this one too.</summary>
    public const string First = "Fire1";

    static readonly Dictionary<string, Key[]> keys = new()
    {
        [First] = [Key.LeftCtrl],
        ["Fire2"] = [Key.MouseRight, Key.LeftAlt],
        ["Fire3"] = [Key.MouseMiddle, Key.LeftShift],
        ["Jump"] = [Key.Space],
        ["Submit"] = [Key.Return, Key.Space],
        ["Cancel"] = [Key.Escape],
    };

    public static bool Any(string button, InputView view, Func<InputView, Key, bool> question)
    {
        if (!keys.TryGetValue(button, out var choices)) throw new ArgumentException($"There is no button \"{button}\".");
        foreach (var key in choices)
            if (question(view, key)) return true;
        return false;
    }
}
