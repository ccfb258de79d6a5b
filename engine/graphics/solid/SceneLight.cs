using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// The light of a scene: morning on a shelf of toys. Scenes without one get the same light; a scene that wants another mood adds one
/// and changes what differs. Colours are amounts of light, not screen colours.
/// </summary>
public sealed class SceneLight : Component
{
    internal static readonly SceneLight Morning = new();

    /// <summary>Where the large warm light comes from.</summary>
    public Vector3 KeyFrom { get; set; } = new(-0.45f, 0.8f, -0.62f);

    public Vector3 Key { get; set; } = new(1.05f, 0.99f, 0.90f);

    /// <summary>What part of the warm light still reaches the shadow.</summary>
    public float ShadowLight { get; set; } = 0.5f;

    /// <summary>Softness of shadows, in metres.</summary>
    public float ShadowBlur { get; set; } = 0.14f;

    /// <summary>Shadows fade out towards this distance in front of the camera, and what lies beyond throws none.</summary>
    public float ShadowReach { get; set; } = 60;

    /// <summary>Below this quality nothing throws a shadow: for scenes that can do without, and are too full for a slow machine.</summary>
    public Quality ShadowsFrom { get; set; } = Quality.Low;

    public Vector3 Sky { get; set; } = new(0.26f, 0.34f, 0.42f);
    public Vector3 Ground { get; set; } = new(0.33f, 0.34f, 0.35f);

    /// <summary>Where the cool light comes from.</summary>
    public Vector3 FillFrom { get; set; } = new(0.9f, 0.2f, -0.4f);

    public Vector3 Fill { get; set; } = new(0.12f, 0.15f, 0.18f);

    /// <summary>Height of the floor, near which things are a little darker.</summary>
    public float Floor { get; set; }

    /// <summary>Distance at which things begin to fade into the backdrop.</summary>
    public float FogStart { get; set; } = 1e6f;

    /// <summary>Distance at which nothing but the backdrop is left.</summary>
    public float FogEnd { get; set; } = 2e6f;

    /// <summary>What things fade into; the camera's background unless given.</summary>
    public Color? Fog { get; set; }

    protected internal override void SwitchedOn() => Run.Graphics.Lights.Add(this);

    protected internal override void SwitchedOff() => Run.Graphics.Lights.Remove(this);
}
