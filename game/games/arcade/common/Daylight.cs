using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>Sky and light of a time of day; amounts of light as in <see cref="SceneLight"/>.</summary>
/// <param name="Haze">The sky's colour at the horizon.</param>
public sealed record Daylight(Color Sky, Color Haze, Vector3 Sun, Vector3 FromSky, Vector3 SunFrom)
{
    public static readonly Daylight
        Day = new(0x7FC4EE, 0xCDEBFA, new(1.05f, 0.99f, 0.90f), new(0.26f, 0.34f, 0.42f), new(-0.45f, 0.8f, -0.62f)),
        Evening = new(0xE98A8F, 0xFFE0AE, new(1.22f, 0.82f, 0.52f), new(0.34f, 0.25f, 0.36f), new(-0.8f, 0.42f, -0.5f)),
        Winter = new(0xA9CBEA, 0xEAF4FD, new(0.86f, 0.90f, 0.98f), new(0.32f, 0.38f, 0.48f), new(-0.35f, 0.85f, -0.55f)),
        Night = new(0x23285E, 0x6C74BE, new(0.50f, 0.54f, 0.84f), new(0.20f, 0.22f, 0.44f), new(0.4f, 0.8f, -0.6f));
}
