using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The hour and the weather of a stage. Ten of them follow each other in every land.</summary>
/// <param name="Horizon">The colour of the sky there; the other one is above.</param>
/// <param name="KeyFrom">Where sun or moon stands.</param>
/// <param name="Key">Its light; the others are those of sky and ground.</param>
public sealed record StageLook(Color Horizon, Color Zenith, Vector3 KeyFrom, Vector3 Key, Vector3 Sky, Vector3 Ground)
{
    static readonly StageLook morning = new(
        0xD3F1F7, 0x6FC3EE, new(-0.45f, 0.8f, -0.62f),
        new(1.05f, 0.99f, 0.90f), new(0.26f, 0.34f, 0.42f), new(0.33f, 0.34f, 0.35f));
    static readonly StageLook noon = new(
        0xC2ECFF, 0x3B9BEA, new(0.2f, 1, -0.3f),
        new(1.12f, 1.08f, 0.98f), new(0.26f, 0.35f, 0.45f), new(0.36f, 0.36f, 0.35f));
    static readonly StageLook evening = new(
        0xFFC79A, 0x8F7FD0, new(-0.85f, 0.34f, 0.3f),
        new(1.30f, 0.80f, 0.50f), new(0.34f, 0.28f, 0.44f), new(0.38f, 0.29f, 0.32f))
    {
        Sun = true,
    };
    static readonly StageLook rain = new(
        0xC9D8E2, 0x8DA8BC, new(-0.3f, 1, -0.4f),
        new(0.66f, 0.70f, 0.74f), new(0.36f, 0.42f, 0.48f), new(0.34f, 0.36f, 0.38f))
    {
        Falls = true,
    };
    static readonly StageLook night = new(
        0x4A5FA8, 0x17204F, new(0.5f, 0.8f, -0.5f),
        new(0.34f, 0.42f, 0.68f), new(0.15f, 0.19f, 0.36f), new(0.13f, 0.15f, 0.26f))
    {
        Night = true,
    };
    static readonly StageLook dawn = new(
        0xFFE3DC, 0xB5C8F0, new(0.8f, 0.5f, 0.4f),
        new(1.05f, 0.84f, 0.78f), new(0.36f, 0.34f, 0.44f), new(0.38f, 0.34f, 0.37f))
    {
        Mist = 190,
    };

    static readonly StageLook[] all =
    [
        morning, noon, evening, rain, morning with { Rainbow = true }, night,
        noon with { Festival = true }, dawn, evening with { Festival = true }, night with { Festival = true },
    ];

    /// <summary>It stands low.</summary>
    public bool Sun { get; init; }

    /// <summary>Moon, stars and lanterns.</summary>
    public bool Night { get; init; }

    /// <summary>Rain, or snow where that lies.</summary>
    public bool Falls { get; init; }

    public bool Rainbow { get; init; }

    /// <summary>Flags over the water and balloons, by night also fireworks.</summary>
    public bool Festival { get; init; }

    /// <summary>Distance at which everything is lost in it; 0 on clear days.</summary>
    public float Mist { get; init; }

    /// <param name="stage">From 1.</param>
    public static StageLook Of(int stage) => all[(stage - 1) % all.Length];
}
