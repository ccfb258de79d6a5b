using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Graphics;

/// <summary>A lamp at its object's place that lights the solid things around it, without shadows. The eight nearest to a camera shine.</summary>
public sealed class PointLight : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>At 1 it is about as bright, close by, as the scene's own light.</summary>
    public float Strength { get; set; } = 2;

    /// <summary>The range: at this distance its light has faded to nothing.</summary>
    public float Reach { get; set; } = 5;

    internal Vector3 Light => Color.Linear * Strength;

    protected internal override void SwitchedOn() => Run.Graphics.PointLights.Add(this);

    protected internal override void SwitchedOff() => Run.Graphics.PointLights.Remove(this);
}
