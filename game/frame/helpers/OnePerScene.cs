using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>A component that the rest of its scene reaches as <see cref="Instance"/>. A second one removes itself with its object.</summary>
public abstract class OnePerScene<T> : Component where T : OnePerScene<T>
{
    static readonly PerRun<T?> instance = new(static () => null);

    protected OnePerScene() => Order = -1;

    public static T Instance => instance.Value ?? throw new InvalidOperationException($"Scene \"{Scenes.Active.Name}\" has no {typeof(T).Name}.");

    protected override void Wake()
    {
        if (instance.Value == null) instance.Value = (T)this;
        else Object.RemoveNow();
    }

    protected override void WhenRemoved()
    {
        if (ReferenceEquals(instance.Value, this)) instance.Value = null;
    }
}
