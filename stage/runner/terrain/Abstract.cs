using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Runner;

/// <summary>Knows its own object and what shows it.</summary>
public abstract class Abstract : Component
{
    SceneObject? _singleTransform;
    Visual? _singleRenderer;

    public SceneObject singleTransform => _singleTransform!;
    public Visual? singleRenderer => _singleRenderer;

    protected override void Wake()
    {
        _singleTransform = Object;
        _singleRenderer = Object.Find<Visual>();
    }
}

/// <summary>On everything that a factory made: how it goes back there.</summary>
public class AbstractTag : Abstract
{
    public AbstractElementFactory abstractElementFactory = null!;

    public void addFactory(AbstractElementFactory f) => abstractElementFactory = f;

    public virtual void DeleteFromUsed() => abstractElementFactory.DeleteCurrent(this);

    public virtual void ReStart() { }
}

/// <summary>On a piece of street: its length, and what was put on it.</summary>
public sealed class SingleTerrainTag : AbstractTag
{
    public float sizeOfPlane;
    public List<AbstractTag> AllElements = [];

    public void PushToAllElements(AbstractTag o) => AllElements.Add(o);

    public List<AbstractTag> GetAllElements() => AllElements;

    /// <summary>Whoever holds the old list keeps it.</summary>
    public void RemakeAllElementsList() => AllElements = [];
}
