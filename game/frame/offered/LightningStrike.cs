/*
 * Runs two countdowns in Update: one ends the current flash, the other calls CreateNewLighting,
 * which moves the object, lights it and sets both again. Start saves the light's sky value, from
 * which ShowFlash works and which SwitchedOff puts back.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>A storm: the flash on this object strikes somewhere before the player, often twice in a row.</summary>
public class LightningStrike : Component
{
    const float FlashTime = 0.1f; // seconds
    const float Brighter = 2;

    public required SceneObject playerObj;

    /// <summary>Carries the scene's light.</summary>
    public required SceneObject mainLight;

    float nextStrikeTimer, skyboxLightTimer;
    SceneLight? light;
    Vector3 sky;

    protected override void Start()
    {
        nextStrikeTimer = Random.Between(2, 5);
        light = mainLight.Get<SceneLight>();
        sky = light.Sky;
        ShowFlash(false);
    }

    protected override void Update()
    {
        // A timer at or below 0 is idle, so each fires once per setting. The flash ends before a
        // strike is tried; in the other order, a new flash could be put out in its own frame.
        if (skyboxLightTimer > 0 && (skyboxLightTimer -= Time.Delta) <= 0) ShowFlash(false);
        if (nextStrikeTimer > 0 && (nextStrikeTimer -= Time.Delta) <= 0) CreateNewLighting();
    }

    public void CreateNewLighting()
    {
        Object.WorldRotation = playerObj.WorldRotation;
        Object.WorldPosition = playerObj.WorldPosition + new Vector3(0, Random.Next(20, 30), 0)
            + playerObj.Forward * Random.Next(50, 80) + playerObj.Right * Random.Next(-20, 20);
        ShowFlash(true);
        skyboxLightTimer = FlashTime;
        nextStrikeTimer = Random.Next(100) < 50 ? Random.Between(0.1f, 0.3f) : Random.Between(3, 6);
    }

    protected override void SwitchedOff() => light?.Sky = sky;

    void ShowFlash(bool on)
    {
        // Computed from the saved sky, so repeated strikes do not add up.
        light?.Sky = on ? sky * Brighter : sky;
        if (Object.Find<Visual>() is { } flash) flash.Enabled = on;
    }
}
