namespace Playhouse.Engine.Animation;

/// <summary>
/// Conditions about the values of an <see cref="Animator"/>. A name may stand for a whole number and for a fraction
/// at once: <c>If.Above("speed", 1)</c> asks the whole one, <c>If.Above("speed", 1f)</c> the fraction.
/// </summary>
public static class If
{
    public static Condition On(string name) => new() { Name = name, Test = Test.On };
    public static Condition Off(string name) => new() { Name = name, Test = Test.Off };

    /// <summary>Taken by the transition that it allows.</summary>
    public static Condition Triggered(string name) => new() { Name = name, Test = Test.Triggered };

    public static Condition Is(string name, int value) => new() { Name = name, Test = Test.Is, Whole = value };
    public static Condition Above(string name, int value) => new() { Name = name, Test = Test.WholeAbove, Whole = value };
    public static Condition Above(string name, float value) => new() { Name = name, Test = Test.Above, Number = value };
    public static Condition Below(string name, float value) => new() { Name = name, Test = Test.Below, Number = value };
}
