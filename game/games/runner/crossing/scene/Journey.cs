using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>Takes the roads to another place after every second level, and for every new game: through dusk into a new light.</summary>
/// <param name="first">The place of the first game.</param>
public sealed class Journey(SceneObject[] towns, SceneLight light, int first) : Component
{
    const int LevelsInPlace = 2;
    const float Dusk = 0.12f; // part of the light that is left between two places
    const float Falls = 0.35f, Rises = 0.6f; // seconds

    /// <summary>Places that were left behind in all games.</summary>
    static readonly PerRun<int> left = new(static () => -1);

    /// <summary>One after another.</summary>
    internal static readonly Place[] Places =
    [
        new("town", 0x3DBB5E)
        {
            Key = new(1.05f, 0.99f, 0.90f), Sky = new(0.26f, 0.34f, 0.42f), Ground = new(0.33f, 0.34f, 0.35f), Fill = new(0.12f, 0.15f, 0.18f),
        },
        new("town", 0x38A45A) // in the evening
        {
            Key = new(0.95f, 0.66f, 0.62f), Sky = new(0.30f, 0.27f, 0.52f), Ground = new(0.34f, 0.27f, 0.40f), Fill = new(0.08f, 0.09f, 0.26f),
            KeyFrom = new(-0.75f, 0.62f, -0.5f), HasLanterns = true,
        },
        new("snow", 0xF1F6FD)
        {
            Key = new(0.92f, 0.93f, 0.95f), Sky = new(0.28f, 0.34f, 0.44f), Ground = new(0.33f, 0.35f, 0.40f), Fill = new(0.10f, 0.14f, 0.20f),
            Snows = true,
        },
        new("beach", 0xF0CF8C)
        {
            Key = new(1.14f, 1.06f, 0.92f), Sky = new(0.24f, 0.34f, 0.42f), Ground = new(0.36f, 0.34f, 0.31f), Fill = new(0.12f, 0.15f, 0.18f),
            KeyFrom = new(-0.2f, 0.95f, -0.4f),
        },
    ];

    int shown, level = 1;

    /// <summary>The streets on show.</summary>
    public SceneObject Town => towns[shown];

    protected override void Start()
    {
        left.Value++;
        Show();
    }

    protected override void Update()
    {
        var now = Get<Crossing>().Round.Level;
        if (now <= level) return;
        level = now;
        if ((level - 1) % LevelsInPlace == 0) Begin(GoOn());
    }

    IEnumerator<Wait> GoOn()
    {
        for (var time = 0f; time < Falls; time += Time.Delta)
        {
            Light(1 - (1 - Dusk) * time / Falls);
            yield return Wait.Frame;
        }
        left.Value++;
        Show();
        for (var time = 0f; time < Rises; time += Time.Delta)
        {
            Light(Dusk + (1 - Dusk) * time / Rises);
            yield return Wait.Frame;
        }
        Light(1);
    }

    void Show()
    {
        shown = (first + left.Value) % Places.Length;
        for (var i = 0; i < towns.Length; i++) towns[i].Active = i == shown;
        Light(1);
    }

    void Light(float part)
    {
        var place = Places[shown];
        light.KeyFrom = place.KeyFrom;
        (light.Key, light.Sky) = (place.Key * part, place.Sky * part);
        (light.Ground, light.Fill) = (place.Ground * part, place.Fill * part);
    }

    /// <param name="Model">Of its streets.</param>
    /// <param name="Hills">Colour of those above the tunnels.</param>
    internal sealed record Place(string Model, Color Hills)
    {
        /// <summary>Light of the sun.</summary>
        public required Vector3 Key { get; init; }

        public Vector3 KeyFrom { get; init; } = new(-0.45f, 0.8f, -0.62f);

        public required Vector3 Sky { get; init; }
        public required Vector3 Ground { get; init; }

        /// <summary>Light from the right.</summary>
        public required Vector3 Fill { get; init; }

        /// <summary>It is dark enough for them.</summary>
        public bool HasLanterns { get; init; }

        /// <summary>The river is frozen then.</summary>
        public bool Snows { get; init; }
    }
}
