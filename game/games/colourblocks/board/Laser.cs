using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A beam that crosses a run from its first block to a target at its last, and a light behind them.</summary>
sealed class Laser(SceneObject target, Line glow, Line core) : Component
{
    /// <summary>Seconds; the blocks that it crosses stay as long.</summary>
    public const float Duration = 0.5f;

    const float TargetStays = 0.1f; // seconds longer
    const float Width = 0.25f, Glow = 8; // cells, and times the beam's width
    const float Shoots = 0.25f, Thins = 0.3f, Thin = 0.6f, Fades = 0.7f; // parts of its time: the faces behind it are to be seen

    public static readonly Color Color = 0xFFE27A;

    float age;

    /// <param name="target">An empty object, which goes soon after the laser.</param>
    public static SceneObject Make(Vector3 from, SceneObject target)
    {
        var glow = new Line { DrawOrder = Layers.Glow, Points = [default, default] };
        var core = new Line { DrawOrder = Layers.Lasers, Points = [default, default] };
        return new("Laser") { Position = from, Components = { glow, core, new Laser(target, glow, core) } };
    }

    protected override void Update()
    {
        age += Time.Delta / Duration;
        if (age >= 1)
        {
            (core.Enabled, glow.Enabled) = (false, false);
            if (age < 1 + TargetStays / Duration) return;
            target.Remove();
            Object.Remove();
            return;
        }
        glow.Points[1] = core.Points[1] = (target.Position - Object.Position) * Ease.OutQuad.At(Math.Min(1, age / Shoots));
        var strength = Math.Min(1, (1 - age) / (1 - Fades));
        (core.Width, glow.Width) = (Width * Math.Clamp((Thin - age) / (Thin - Thins), 0, 1), Width * Glow * strength);
        glow.Color = Color.Fade(0.7f * strength);
    }
}
