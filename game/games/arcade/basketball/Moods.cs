using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>With every tenth basket another light falls on the court, and another ball rolls in: day, evening, snow and night.</summary>
/// <param name="balls">One for each of them.</param>
public sealed class Moods(GoalArea goal, Shooter shooter, SceneObject[] balls, Camera camera, SceneObject court) : Component
{
    const int BasketsEach = 10;
    const float ChangeTime = 1.2f; // seconds

    static readonly Mood[] all =
    [
        new(0x7FC4EE, 0xCDEBFA, new(1.05f, 0.99f, 0.90f), new(0.26f, 0.34f, 0.42f), new(-0.45f, 0.8f, -0.62f)),
        new(0xE98A8F, 0xFFE0AE, new(1.22f, 0.82f, 0.52f), new(0.34f, 0.25f, 0.36f), new(-0.8f, 0.42f, -0.5f)) { HasLamps = true },
        new(0xA9CBEA, 0xEAF4FD, new(0.86f, 0.90f, 0.98f), new(0.32f, 0.38f, 0.48f), new(-0.35f, 0.85f, -0.55f)) { Snows = true },
        new(0x23285E, 0x6C74BE, new(0.50f, 0.54f, 0.84f), new(0.20f, 0.22f, 0.44f), new(0.4f, 0.8f, -0.6f)) { HasLamps = true },
    ];

    readonly SceneObject bare = court.Child("still")!, snow = court.Child("snow")!, flakes = court.Child("Flakes")!, lamps = court.Child("lamps")!;
    int now;
    float changed = ChangeTime;

    protected override void Wake() => Show(all[0], all[0], 1);

    protected override void Update()
    {
        var wanted = goal.score / BasketsEach;
        if (wanted != now)
        {
            (now, changed) = (wanted, 0);
            shooter.ball = balls[now % balls.Length];
        }
        if (changed >= ChangeTime) return;
        changed += Time.Delta;
        Show(all[(now + all.Length - 1) % all.Length], all[now % all.Length], Math.Min(1, changed / ChangeTime));
    }

    /// <param name="part">Of the way from one to the other.</param>
    void Show(Mood from, Mood to, float part)
    {
        var light = Get<SceneLight>();
        (camera.Sky, camera.Background) = (Color.Mix(from.Sky, to.Sky, part), Color.Mix(from.Haze, to.Haze, part));
        (light.Key, light.Sky) = (Vector3.Lerp(from.Sun, to.Sun, part), Vector3.Lerp(from.FromSky, to.FromSky, part));
        light.KeyFrom = Vector3.Lerp(from.SunFrom, to.SunFrom, part);
        var present = part < 0.5f ? from : to;
        (bare.Active, snow.Active, flakes.Active, lamps.Active) = (!present.Snows, present.Snows, present.Snows, present.HasLamps);
    }

    /// <param name="Sky">Its colour above; <paramref name="Haze"/> is the one at the horizon.</param>
    /// <param name="Sun">Amounts of light, as in <see cref="SceneLight"/>.</param>
    sealed record Mood(Color Sky, Color Haze, Vector3 Sun, Vector3 FromSky, Vector3 SunFrom)
    {
        public bool Snows { get; init; }
        public bool HasLamps { get; init; }
    }
}
