using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>A kind of animal, and how often it comes beside the others.</summary>
public readonly record struct Spawn(SceneObject spawnObject, int spawnChance = 1);
