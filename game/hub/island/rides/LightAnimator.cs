using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Lamps that flicker: whatever shines in their material shows some pictures in turn.</summary>
/// <param name="materials">Shared by everything that has such lamps.</param>
/// <param name="lamps">Their place among the materials.</param>
sealed class LightAnimator(Material[] materials, int lamps, params Texture[] textures) : Component
{
    readonly Material[] frames = [.. textures.Select(t => materials[lamps] with { Texture = t })];
    float frameTime;

    /// <summary>Pictures a second.</summary>
    public float Speed { get; init; }

    protected override void Update()
    {
        if (frames.Length == 0) return;
        frameTime += Time.Delta * Speed;
        materials[lamps] = frames[(int)MathF.Abs(frameTime) % frames.Length];
    }
}
