using Playhouse.Engine.Scenes;
using Playhouse.Engine.Storage;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Explanations, each of which is shown once and then never again, unless the player asks for them.</summary>
/// <param name="templates">By the preference that remembers that a tip was shown.</param>
public sealed class Tips(IReadOnlyDictionary<string, SceneObject> templates)
{
    public const string Start = "StartTip", Streak = "StreakTip", Miss = "MissTip", Lose = "LoseTip";

    /// <summary>Preference: 1 while tips are wanted.</summary>
    public const string Wanted = "ShowTips";

    static readonly string[] keys = [Start, Streak, Miss, Lose];

    static Preferences Prefs => Engine.Run.Current.Prefs;

    public bool AreOn { get; private set; }

    /// <summary>Before the first check.</summary>
    public void Begin() => AreOn = Prefs.GetFloat(Wanted, 1) == 1;

    public void Foresee()
    {
        foreach (var tip in templates.Values) tip.Foresee();
    }

    public void Check(string key)
    {
        if (!AreOn || Prefs.GetInt(key) != 0 || !templates.TryGetValue(key, out var tip)) return;
        Prefs.SetInt(key, 1);
        tip.Copy();
    }

    /// <summary>Switched on again, all of them are shown once more.</summary>
    public void Toggle(int state)
    {
        AreOn = state == 1 && !AreOn;
        if (AreOn) Reset();
    }

    public static void Reset()
    {
        foreach (var key in keys) Prefs.Delete(key);
    }
}
