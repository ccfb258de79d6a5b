/*
 * Keeps one set of sky objects for the whole game and switches them by stage, rather than building
 * them anew. The constructor makes them all and Sky hands them out; Show then picks a StageLook,
 * copies its colours and light to the cameras and the SceneLight, and turns on what belongs to it.
 * After that LateUpdate carries rain and snow along with the main camera, and a routine lets off
 * rockets on festival nights. Show needs a SceneLight on the same object.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Gives each stage its hour and its weather: light, sky, what falls from it and what hangs there.</summary>
public sealed class Weather : Component
{
    const int Stars = 150, MistBegins = 30;
    const float Away = 640, DropsAhead = 18, RocketsAhead = 60; // units
    const float NoMist = 1e6f; // farther than anything is seen
    const float RocketBeat = 1.1f; // seconds

    static readonly Material shining = new() { Glow = 1 };

    readonly List<Camera> cameras;
    readonly SceneObject sun, moon, stars, rainbow, rain, snow, rockets = Bursts.Rockets();

    /// <summary>
    /// A dry look to begin with, so LateUpdate has nothing to move before the first Show.
    /// </summary>
    StageLook look = StageLook.Of(1);

    /// <param name="cameras">That show the sky.</param>
    public Weather(List<Camera> cameras)
    {
        this.cameras = cameras;
        sun = Hang(new("Sun") { Components = { new MeshVisual(Toy.Ball(), new Material(0xFFF3C0) { Glow = 1 }) { CastsShadow = false } } }, -70, 60, 76);
        (moon, rainbow) = (Hang(Shining("moon"), 66, 125, 36), Hang(Shining("rainbow"), 62, -50, 330));
        stars = new("Stars");
        // The fixed seed gives the same stars in each run.
        var chance = new Random(5);
        for (var i = 0; i < Stars; i++)
        {
            // Squaring crowds the stars towards the horizon: a draw of 0.5 becomes 0.25, which is
            // a height of 102.5 instead of 155.
            var star = Hang(Shining("star"), 360 * chance.NextSingle(),
                float.Lerp(50, 260, MathF.Pow(chance.NextSingle(), 2)), float.Lerp(4, 11, chance.NextSingle()));
            star.Turn += new Vector3(0, 0, 72 * chance.NextSingle());
            stars.Children.Add(star);
        }
        rain = Falling("Rain", new("karts/drop")
        {
            Rate = 700, Most = 500, Speed = (-24, -20), Life = 0.5f, Size = (0.7f, 1.3f),
            ColorOverLife = [Color.White.Fade(0), Color.White.Fade(0.6f), Color.White.Fade(0)],
        });
        snow = Falling("Snow", new()
        {
            Rate = 300, Most = 700, Speed = (-3.4f, -2.2f), Life = 2, Size = (0.14f, 0.34f),
            ColorOverLife = [Color.White.Fade(0), Color.White, Color.White, Color.White.Fade(0)],
        });
    }

    /// <summary>Lights the baby's face at night, from the bow.</summary>
    public SceneObject Lamp { get; } = new("Lamp")
    {
        Position = new(-0.9f, 2.7f, 2.6f),
        Components = { new PointLight { Color = 0xFFDFA8, Strength = 1.5f, Reach = 6 } },
    };

    /// <summary>
    /// Lamp is not among them and has to be placed separately, though Show switches it too.
    /// </summary>
    public SceneObject[] Sky => [sun, moon, stars, rainbow, rain, snow, rockets];

    public void Show(int stage, Land land)
    {
        look = StageLook.Of(stage);
        var light = Get<SceneLight>();
        foreach (var camera in cameras) (camera.Background, camera.Sky) = (look.Horizon, look.Zenith);
        (light.KeyFrom, light.Key, light.Sky, light.Ground, light.Fog) = (look.KeyFrom, look.Key, look.Sky, look.Ground, look.Horizon);
        (light.FogStart, light.FogEnd) = look.Mist > 0 ? (MistBegins, look.Mist) : (NoMist, 2 * NoMist);
        (sun.Active, rainbow.Active) = (look.Sun, look.Rainbow);
        // The stars hang below one parent, so a single switch is enough for them all.
        moon.Active = stars.Active = Lamp.Active = look.Night;
        (rain.Active, snow.Active) = (look.Falls && !land.IsCold, look.Falls && land.IsCold);
        land.Dress(look);
        // Ends the rockets of the stage before; otherwise they would go on in a stage without
        // them, or come twice as often in another festival night.
        StopRoutines();
        if (look.Festival && look.Night) Begin(LetOffRockets());
    }

    protected override void LateUpdate()
    {
        if (!look.Falls || Camera.Main is not { } camera) return;
        rain.Position = snow.Position = Before(camera, DropsAhead) + new Vector3(0, 3, 0);
    }

    /// <summary>
    /// The height is taken out of the direction before it is multiplied, so a camera that looks
    /// down doesn't push the point into the ground. The rest isn't brought back to length 1: the
    /// steeper the view, the nearer the point.
    /// </summary>
    static Vector3 Before(Camera camera, float distance) => camera.Object.WorldPosition + camera.Object.Forward with { Y = 0 } * distance;

    static SceneObject Shining(string name)
    {
        // One material serves moon, rainbow and stars, so a change to it shows on all of them.
        var made = ModelTree.Read(Pieces.Model, name);
        var visual = made.Get<MeshVisual>();
        (visual.Materials, visual.CastsShadow) = ([shining], false);
        return made;
    }

    /// <param name="angle">Degrees from the far side of the land.</param>
    static SceneObject Hang(SceneObject item, float angle, float height, float size)
    {
        // Angle 0 lies at z = 640 and angle 90 at x = 640; the item is turned by the same angle.
        var (x, z) = MathF.SinCos(float.DegreesToRadians(angle));
        (item.Position, item.Turn, item.Scale) = (new(Away * x, height, Away * z), new(0, angle, 0), new(size));
        return item;
    }

    static SceneObject Falling(string name, Particles drops)
    {
        (drops.InWorld, drops.Warm, drops.Source, drops.SourceSize) = (true, true, Source.Box, new(44, 13, 44));
        return new(name) { Components = { drops } };
    }

    IEnumerator<Wait> LetOffRockets()
    {
        // The wait comes first so that a turn without a main camera also passes through it;
        // otherwise the loop would spin without end.
        while (true)
        {
            yield return Wait.Seconds(RocketBeat);
            if (Camera.Main is not { } camera) continue;
            rockets.WorldPosition = Before(camera, RocketsAhead) + new Vector3(Random.Between(-32, 32), Random.Between(13, 23), Random.Between(-10, 10));
            rockets.Send(nameof(Explosion.Explode));
        }
    }
}
