using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>A face that the clown pulls when he is hit, and what he says to it.</summary>
public readonly record struct HurtFace(SceneObject face, string hurtSound);
