namespace Playhouse.Game.Frame;

/// <summary>A service that counts named events. A desktop has none unless a publisher brings one.</summary>
public interface IAnalytics
{
    void Log(string name, string parameter, string value);
}
