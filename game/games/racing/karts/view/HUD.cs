/*
 * Draws a dial near the lower right corner and over it a needle turned by the kart's speed.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The speedometer, at the lower right.</summary>
public sealed class HUD(KartController vehicle, Texture speedometer, Texture speedoNeedle) : Component
{
    const float FullDeflection = 80, FullSpeed = 50; // degrees; miles an hour

    protected override void DrawGui()
    {
        var (x, y) = (0.9f * Gui.Width, 0.9f * Gui.Height);
        Gui.Picture(new(x - 256, y - 128, 256, 128), speedometer);
        // 25 miles an hour give 0.5 and an upright needle; from 50 on it rests at 80 degrees.
        var part = Math.Clamp(vehicle.MPH / FullSpeed, 0, 1);
        Gui.Rotate(float.Lerp(-FullDeflection, FullDeflection, part), new(x - 144, y - 8));
        Gui.Picture(new(x - 208, y - 104, 128, 128), speedoNeedle);
    }
}
