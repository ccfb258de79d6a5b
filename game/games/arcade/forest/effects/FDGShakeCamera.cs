using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Something heavy comes down: the camera trembles once, and stands where it stood.</summary>
/// <param name="delay">Seconds after the object appeared.</param>
public sealed class FDGShakeCamera(float delay = 0) : Component
{
    const float Decay = 0.8f, ShakeTime = 1; // of the strength in each update, seconds

    static readonly Vector3 strength = new(0.5f, 0.6f, 0.1f); // metres

    Vector3 cameraOrigin, reach;
    float shakeTime;

    bool IsShaking => shakeTime > 0;

    public void StartShake()
    {
        if (Camera.Main is not { } camera) return;
        // Who joins another shake must not take a trembling camera for a resting one.
        var other = Scenes.All<FDGShakeCamera>().Find(static shake => shake.IsShaking);
        cameraOrigin = other == null ? camera.Object.Position : other.cameraOrigin;
        (reach, shakeTime) = (strength, ShakeTime);
    }

    protected override void Start() => Object.After(delay, StartShake);

    protected override void LateUpdate()
    {
        if (!IsShaking || Camera.Main is not { } camera) return;
        shakeTime -= Time.Delta;
        camera.Object.Position = cameraOrigin + reach * new Vector3(Random.Between(-1, 1), Random.Between(-1, 1), Random.Between(-1, 1));
        reach *= Decay;
        if (!IsShaking) camera.Object.Position = cameraOrigin;
    }

    protected override void SwitchedOff()
    {
        if (IsShaking && Camera.Main is { } camera) camera.Object.Position = cameraOrigin;
        shakeTime = 0;
    }
}
