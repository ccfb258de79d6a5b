using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>A component that the rest of its scene reaches as <see cref="Instance"/>. A second one removes itself with its object.</summary>
public abstract class OnePerScene<T> : Component where T : OnePerScene<T>
{
    protected OnePerScene() => Order = -1;

    /// <summary>Whoever does not know whether the scene has one asks <see cref="World.FindAny{T}"/>.</summary>
    public static T Instance => Scenes.GetAny<T>();

    protected override void Wake()
    {
        if (Instance != this) Object.RemoveNow();
    }
}
