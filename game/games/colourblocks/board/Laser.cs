using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A beam that crosses a run from its first to its last block, and a light behind them.</summary>
sealed class Laser(Vector3 way, Line glow, Line core) : Component
{
    /// <summary>Seconds; the blocks that it crosses stay as long.</summary>
    public const float Duration = 0.5f;

    const float Width = 0.25f, Glow = 8; // cells, and times the beam's width
    const float Shoots = 0.25f, Fades = 0.7f; // parts of its time

    static readonly Color color = 0xFFE27A;

    float age;

    public static SceneObject Make(Vector3 from, Vector3 to)
    {
        var glow = new Line { DrawOrder = Layers.Glow, Points = [default, default] };
        var core = new Line { DrawOrder = Layers.Lasers, Points = [default, default] };
        return new("Laser") { Position = from, Components = { glow, core, new Laser(to - from, glow, core) } };
    }

    protected override void Update()
    {
        age += Time.Delta / Duration;
        if (age >= 1)
        {
            Object.Remove();
            return;
        }
        glow.Points[1] = core.Points[1] = way * Ease.OutQuad.At(Math.Min(1, age / Shoots));
        var strength = Math.Min(1, (1 - age) / (1 - Fades));
        (core.Width, glow.Width) = (Width * strength, Width * Glow * strength);
        glow.Color = color.Fade(0.7f * strength);
    }
}
