using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Interface;

/// <summary>A component that is seen or touched on a canvas.</summary>
public abstract class Element : Component
{
    /// <summary>The rectangle of its object, as last laid out.</summary>
    public Pane Pane { get; internal set; }

    /// <summary>A finger that comes down here reaches nothing behind it.</summary>
    public virtual bool StopsTouches { get; set; }

    /// <summary>Changes the rectangle for this object and all below it before they are laid out.</summary>
    protected internal virtual void Shape(ref Pane pane) { }

    protected internal virtual void Draw(SpriteBatch batch) { }
}
