using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Light around a piece that is worth a tap. It swells, beats like a heart and goes out softly.</summary>
sealed class Halo : Component
{
    const float Width = 1.4f, Speed = 9, Beat = 0.07f, BeatTime = 0.9f;

    float size;

    public static SceneObject Make() => new("Halo")
    {
        Position = new(0, 0, -0.65f), // before the rim of what they lie in
        Components = { new Sprite("tapgame/halo") { Size = new(Width), Enabled = false }, new Halo() },
    };

    public bool Lit { get; set; }

    /// <summary>Pieces of its kind that touched it when it was last looked at.</summary>
    public int Neighbours { get; set; }

    protected override void Update()
    {
        if (!Lit && size == 0) return;
        size += ((Lit ? 1 : 0) - size) * Math.Min(1, Speed * Time.Delta);
        if (size < 0.02f) size = 0;
        Get<Sprite>().Enabled = size > 0;
        Object.Scale = new(size * (1 + Beat * MathF.Sin(Time.Now * MathF.Tau / BeatTime)));
    }
}
