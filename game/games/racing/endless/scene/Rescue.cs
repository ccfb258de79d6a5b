using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Nobody is hurt: after a crash the baby floats up to the child in a bubble and laughs until the game goes on.</summary>
/// <param name="width">Of the bubble, in units.</param>
sealed class Rescue(Animator baby, float width) : Component
{
    const float Grows = 0.35f, Leaves = 0.5f, Arrives = 1.3f; // seconds
    const float Sway = 0.08f, Pace = 2.2f; // units, radians a second

    // Parts of the picture: how large it gets, and where it stays in wide and in upright pictures.
    const float Height = 0.8f, Width = 0.8f;

    static readonly Vector2 wide = new(0.29f, 0.48f), upright = new(0.5f, 0.69f);

    float began;
    Vector3 crash;

    protected override void SwitchedOn()
    {
        (began, crash) = (Time.Now, Object.WorldPosition);
        Object.WorldRotation = Camera.GetMain().Object.WorldRotation;
        Float(0);
        baby.Enter("Laugh");
        Run.Sound.PlayOnce("voice/laugh_1", 0.8f);
    }

    /// <summary>When the camera is where it will be.</summary>
    protected override void LateUpdate()
    {
        Float(Time.Now - began);
        if (Scenes.Find<TwoDEndlessPlayerControl>() is { dead: true }) return;
        Veil(0);
        Pool.Return(Object);
    }

    void Float(float seconds)
    {
        var way = Ease.InOutSine.At(Math.Clamp((seconds - Leaves) / (Arrives - Leaves), 0, 1));
        Object.WorldPosition = Vector3.Lerp(crash, BeforeTheChild(), way);
        var bubble = Object.Children[0];
        bubble.Scale = new(MathF.Max(0.01f, Ease.OutBack.At(Math.Min(1, seconds / Grows))));
        bubble.Position = new Vector3(Sway * MathF.Sin(Pace * 0.7f * seconds), Sway * MathF.Sin(Pace * seconds), 0);
        Veil(way);
    }

    /// <summary>Mist behind the bubble: coins and obstacles don't crowd round the baby and the page beside it.</summary>
    /// <param name="part">From none at 0 to 1.</param>
    void Veil(float part)
    {
        var light = Scenes.Get<SceneLight>();
        light.FogStart = Away(Object.WorldPosition) + width;
        light.FogEnd = light.FogStart + Away(crash) / MathF.Max(part, 0.001f);
    }

    static float Away(Vector3 place)
    {
        var camera = Camera.GetMain().Object;
        return Vector3.Dot(place - camera.WorldPosition, camera.Forward);
    }

    static Vector2 PartOf(Vector2 place) => place * new Vector2(Run.Screen.Width, Run.Screen.Height);

    Vector3 BeforeTheChild()
    {
        var camera = Camera.GetMain();
        var isWide = camera.Aspect > 1;
        var part = Math.Min(Height, Width * camera.Aspect * (isWide ? 0.5f : 1));
        var distance = width / (2 * part * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)));
        return camera.ScreenToWorld(PartOf(isWide ? wide : upright), distance);
    }
}
