using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A call of <see cref="BackButton"/>.</summary>
public sealed record clsSendMessage(SceneObject obj, string methodeName);
