using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Game time runs only while its object is switched on: the opposite of <see cref="HoldsTime"/>.</summary>
public sealed class GamePauseObject : Component
{
    protected override void SwitchedOn() => Object.FindAbove<UIServer>()?.SetPause(false);

    protected override void SwitchedOff() => Object.FindAbove<UIServer>()?.SetPause(true);
}
