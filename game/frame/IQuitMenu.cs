namespace Playhouse.Game.Frame;

/// <summary>The menu on the object "Quit Menu", as those know it who expect a pause.</summary>
public interface IQuitMenu
{
    /// <summary>The next resume screen is dismissed unseen.</summary>
    bool doNotShowResume { get; set; }
}
