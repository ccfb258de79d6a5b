using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>An activity of the island: objects that are switched on and off together.</summary>
/// <param name="mainObject">Active while the activity goes on; it receives the messages.</param>
/// <param name="substituteObject">Stands in its place at all other times.</param>
/// <param name="guiObjects">What lies on the screen meanwhile.</param>
/// <param name="activateFunction">Method of the main object that is called when it has begun.</param>
/// <param name="deactivateFunction">Method that is called before it ends.</param>
/// <param name="restartFunction">Method that begins it anew.</param>
public readonly record struct Minigame(SceneObject? mainObject, SceneObject? substituteObject, SceneObject[] cameras, SceneObject[] guiObjects,
    string activateFunction = "", string deactivateFunction = "", string restartFunction = "");
