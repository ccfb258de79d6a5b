using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>A rival between the player and the camera that chases it would cover the picture: it fades there during the race.</summary>
sealed class FadesBeforeCamera(SceneObject camera, KartDriver player) : Component
{
    const float Whole = 2, Gone = 3.5f; // units behind the player
    const float Aside = 2.5f; // units: farther to the side it covers nothing
    const float Blink = 0.25f; // seconds, when the view changes at once

    SolidVisual[] parts = [];
    float opacity = 1;

    protected override void Start() => parts = [.. Object.Child("Body").AllBelow<SolidVisual>(alsoInactive: true)];

    protected override void LateUpdate()
    {
        var way = player.Object.WorldPosition - Object.WorldPosition;
        var covers = player.startRace && camera.Active && MathF.Abs(Vector3.Dot(way, camera.Right)) < Aside;
        var wanted = covers ? Math.Clamp((Gone - Vector3.Dot(way, camera.Forward)) / (Gone - Whole), 0, 1) : 1;
        if (wanted == opacity) return;
        var step = Time.Delta / Blink;
        opacity = Math.Clamp(wanted, opacity - step, opacity + step);
        foreach (var part in parts) part.Tint = part.Tint.Fade(opacity);
    }
}
