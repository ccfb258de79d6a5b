namespace Playhouse.Engine.Animation;

/// <summary>What a game tells its state machine. One name may stand for a whole number, a fraction and a switch at once.</summary>
sealed class Values
{
    public readonly Dictionary<string, bool> Switches = [];
    public readonly Dictionary<string, int> Wholes = [];
    public readonly Dictionary<string, float> Fractions = [];
    public readonly HashSet<string> Triggers = [];

    public bool Hold(Condition[] conditions)
    {
        foreach (var condition in conditions)
            if (!Holds(condition)) return false;
        return true;
    }

    /// <summary>Triggers are gone once they have led somewhere.</summary>
    public void Take(Condition[] conditions)
    {
        foreach (var condition in conditions)
            if (condition.Test == Test.Triggered) Triggers.Remove(condition.Name);
    }

    public void Clear()
    {
        Switches.Clear();
        Wholes.Clear();
        Fractions.Clear();
        Triggers.Clear();
    }

    bool Holds(in Condition condition) => condition.Test switch
    {
        Test.On => Switches.GetValueOrDefault(condition.Name),
        Test.Off => !Switches.GetValueOrDefault(condition.Name),
        Test.Triggered => Triggers.Contains(condition.Name),
        Test.Is => Wholes.GetValueOrDefault(condition.Name) == condition.Whole,
        Test.WholeAbove => Wholes.GetValueOrDefault(condition.Name) > condition.Whole,
        Test.Above => Fractions.GetValueOrDefault(condition.Name) > condition.Number,
        _ => Fractions.GetValueOrDefault(condition.Name) < condition.Number,
    };
}
