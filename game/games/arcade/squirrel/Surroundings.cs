using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>Leads from place to place with the points, and paints water, sky and light.</summary>
/// <param name="waters">White, to be coloured.</param>
sealed class Surroundings(Camera camera, SceneLight light, MeshVisual[] waters, Sprite[] sun, Sprite[] clouds) : Component
{
    const float Blends = 2; // seconds
    const float Bright = 0.6f; // part of white in the clouds

    readonly Clip magic = Engine.Run.Current.Content.Get<Clip>("effects/magic");
    int before;

    /// <summary>Number of the place.</summary>
    public int Place { get; private set; }

    /// <summary>Seconds since the last place was left.</summary>
    public float Since { get; private set; } = Blends;

    protected override void Start() => Paint();

    protected override void Update()
    {
        if (Scenery.After(CanvasManager.Instance.point) is var next && next != Place)
        {
            (before, Place, Since) = (Place, next, 0);
            Run.Sound.PlayOnce(magic);
        }
        if (Since < Blends) Paint();
        Since += Time.Delta;
    }

    void Paint()
    {
        var (from, to, part) = (Scenery.All[before], Scenery.All[Place], MathF.Min(1, Since / Blends));
        var air = Color.Mix(from.Air, to.Air, part);
        (camera.Background, light.Fog) = (air, air);
        (light.Key, light.Sky) = (Vector3.Lerp(from.Key, to.Key, part), Vector3.Lerp(from.Soft, to.Soft, part));
        light.Ground = light.Sky;
        foreach (var water in waters) water.Tint = Color.Mix(from.Water, to.Water, part);
        foreach (var shine in sun) shine.Tint = Color.Mix(from.Sun, to.Sun, part);
        foreach (var cloud in clouds) cloud.Tint = Color.Mix(air, Color.White, Bright);
    }
}
