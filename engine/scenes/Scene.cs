namespace Playhouse.Engine.Scenes;

/// <summary>A scene's description: a class beside its game's code that returns its objects as a tree.</summary>
public abstract class Scene
{
    /// <summary>The shape of the picture; side bars fill the rest of the window.</summary>
    public virtual Orientation Orientation => Orientation.Portrait;

    /// <summary>
    /// The song behind the scene, as "music/menu_1". It goes on when the next scene wants it too, else it fades. Null: silence, or what a
    /// component plays.
    /// </summary>
    public virtual string? Music => null;

    /// <summary>Builds the objects anew. May run beside the main thread: set values, touch no running object.</summary>
    public abstract IEnumerable<SceneObject> Objects();
}
