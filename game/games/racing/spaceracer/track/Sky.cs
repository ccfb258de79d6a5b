/*
 * Sets up the camera, the light and the things in the sky, and blends the camera's colours while
 * the race runs. Sky asks the LevelXManager for its current section every frame and moves the
 * background and sky colour towards that section's SectionSky. The same step places the camera
 * further back as the ship gets faster.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>On a section's object: the colours of the sky above it.</summary>
public sealed class SectionSky(Color horizon, Color above) : Component
{
    public Color Horizon => horizon;
    public Color Above => above;
}

/// <summary>On the camera: its sky glides over to that of the section at the horizon.</summary>
public sealed class Sky : Component
{
    /// <summary>
    /// Taken from what is left of the way, so the change slows down as it nears its goal: at 60
    /// frames a second about 1.3 percent a frame, some 55 percent after one second.
    /// </summary>
    const float Speed = 0.8f; // part of the way a second
    const float FallsBack = 2.5f; // units, behind a ship of double speed

    static readonly Vector3 at = new(0, 8.4f, -15);

    /// <summary>
    /// Model name, place, scale and how far it drifts; the names must exist among the models of
    /// "space/things".
    /// </summary>
    static readonly (string Thing, Vector3 At, float Size, Vector3 Bob)[] things =
    [
        ("giant", new(40, 28, 96), 0.75f, new(0, 1.5f, 0)), ("dreamer", new(-24, 33, 100), 0.55f, new(0, 1, 0)),
        ("dreamer_mint", new(74, 20, 98), 0.5f, new(0, 1.2f, 0)),
        ("cloud", new(-50, 26, 92), 1, new(5, 0, 0)), ("cloud", new(4, 25, 100), 0.8f, new(-6, 0, 0)), ("cloud", new(66, 34, 92), 1.1f, new(5, 0, 0)),
    ];

    public static SceneObject Camera() => new("Main Camera")
    {
        Position = at,
        Turn = new(8, 0, 0),
        Components = { new Camera { Near = 1, Far = 420 }, new Lens(48), new Sky() },
    };

    /// <summary>Planets, clouds and twinkling stars: before the haze, but higher than all toys.</summary>
    public static SceneObject Heavens()
    {
        var heavens = new SceneObject("Heavens")
        {
            Children =
            {
                new("Stars")
                {
                    Position = new(0, 52, 104),
                    Components =
                    {
                        new Particles("runner/spark")
                        {
                            Source = Source.Box, SourceSize = new(230, 46, 4), Rate = 9, Most = 60, Warm = true,
                            Life = (3, 7), Speed = 0, Size = (0.8f, 2.2f), Turn = (-20, 20),
                            Colors = [0xFFFFFF, 0xFFF1B8],
                            ColorOverLife = [Color.White.Fade(0), Color.White, Color.White.Fade(0.5f), Color.White, Color.White.Fade(0)],
                        },
                    },
                },
            },
        };
        foreach (var (thing, at, size, bob) in things)
        {
            var look = ModelTree.Read("space/things", thing);
            look.Get<MeshVisual>().CastsShadow = false;
            (look.Position, look.Scale) = (at, new(size));
            look.Components.Add(new SlideMotion { offset = bob, cycleTime = 9 });
            heavens.Children.Add(look);
        }
        return heavens;
    }

    /// <summary>
    /// FogEnd is not given here: LevelXManager sets it in its Start to the distance at which rows
    /// are made.
    /// </summary>
    public static SceneLight Light() => new() { ShadowReach = 110, ShadowBlur = 0.3f, FogStart = 110 };

    /// <summary>
    /// A part of 1 takes the first section's colours at once instead of fading in from the camera's
    /// defaults.
    /// </summary>
    protected override void Start() => Glide(1);

    protected override void LateUpdate()
    {
        Glide(Speed * Time.Delta);
        // Reckoned from the fixed place each time, so nothing adds up: a multiplier of 1 leaves
        // the camera at its place, 1.5 moves it 1.25 units back along its view.
        Object.Position = at - Object.Forward * (FallsBack * (GameSpaceRacerManager.Player.SpeedMultiplier - 1));
    }

    void Glide(float part)
    {
        // The section's object must carry a SectionSky. As this is the section being built at the
        // horizon, the colours change before the ship reaches its first row.
        var (camera, sky) = (Get<Camera>(), GameSpaceRacerManager.LevelXManager.Section.Get<SectionSky>());
        camera.Background = Color.Mix(camera.Background, sky.Horizon, part);
        // Sky may still be null the first time; then the mix starts and ends at the section's own
        // colour.
        camera.Sky = Color.Mix(camera.Sky ?? sky.Above, sky.Above, part);
    }
}
