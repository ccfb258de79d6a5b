using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A figure of the world that stands on a page, and keeps its size there in every shape of window.</summary>
static class Showcase
{
    const float Distance = 13;

    /// <summary>Far from everything else.</summary>
    static readonly Vector3 place = new(500, 0, 0);

    /// <param name="at">Where its ground is on the page, in canvas units from the middle.</param>
    /// <param name="metre">Canvas units.</param>
    /// <param name="layer">Of its own; other cameras leave it out.</param>
    public static SceneObject Make(Canvas page, SceneObject figure, Vector2 at, float metre, int layer)
    {
        foreach (var part in figure.Tree()) part.Layer = layer;
        figure.Position += new Vector3(at.X, -at.Y, 0) / metre;
        var camera = new Camera { Depth = page.Depth + 5, Clear = Clear.Depth, Layers = 1u << layer };
        return new("Showcase")
        {
            Position = place + new Vector3(0, 0, 40 * layer),
            Children = { figure, new("Showcase Camera") { Position = new(0, 0, -Distance), Components = { camera, new Lens(page, metre) } } },
        };
    }

    sealed class Lens(Canvas page, float metre) : Component
    {
        protected override void SwitchedOn() => LateUpdate();

        protected override void LateUpdate() =>
            Get<Camera>().FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(page.Size.Y / 2 / metre / Distance));
    }
}
