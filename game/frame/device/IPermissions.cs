namespace Playhouse.Game.Frame;

public enum Permission { Denied, Granted, ShouldAsk }

/// <summary>What asks the system, and the player, whether the game may use something.</summary>
public interface IPermissions
{
    Permission Check(string name);
    Permission Request(string name);
    void OpenSettings();
}
