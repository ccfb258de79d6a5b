namespace Playhouse.Engine.Device;

/// <summary>What opens a web page outside the game.</summary>
public interface ILinks
{
    /// <summary>The player is away in the browser that the last link opened, until the window has the focus again.</summary>
    bool IsAway { get; set; }

    bool Open(Uri page);
}
