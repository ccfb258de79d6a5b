using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Game time runs only while at least one object that carries this is switched on.</summary>
public sealed class GamePauseObject : Component
{
    protected override void SwitchedOn() => Count(1);

    protected override void SwitchedOff() => Count(-1);

    void Count(int change)
    {
        if (Object.FindAbove<UIServer>() is not { } server) return;
        server.activeObjectsCount += change;
        server.SetPause(server.activeObjectsCount == 0);
    }
}
