using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On a road block: behind it, a run through mixed cities goes on in another one.</summary>
public sealed class SwitchGroup : Component;
