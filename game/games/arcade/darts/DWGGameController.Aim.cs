using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>Aiming and throwing, with the mouse, a finger or the keys.</summary>
public sealed partial class DWGGameController
{
    const float DartCooldown = 1; // seconds between two darts
    const float CrosshairSpeed = 5; // units a second, with the keys
    const int MostTilt = 40; // degrees of a dart

    /// <summary>Buttons that throw when they are let go; the first one is also the finger and the mouse.</summary>
    static readonly string[] shootButtons = ["Fire1", "Jump"];

    float cooldownCount;
    string? pressed;

    public required SceneObject Crosshair { get; init; }
    public required SceneObject[] Darts { get; init; }

    static Camera Eye => Camera.GetMain();

    /// <summary>Shows where the next dart will land. The mouse has a pointer of its own for that.</summary>
    public void Aim() => Crosshair.Active = true;

    public void Throw()
    {
        Crosshair.Active = false;
        if (cooldownCount < DartCooldown)
        {
            display.RefuseDart();
            return;
        }
        cooldownCount = 0;
        var dart = Random.Pick(Darts).Copy(Crosshair.Position with { Z = 0 });
        dart.Turn = new(0, 0, Random.Next(-MostTilt, MostTilt));
        Run.Sound.PlayOnce("effects/whoosh_2");
    }

    void CoolDown()
    {
        if (cooldownCount >= DartCooldown) return;
        cooldownCount += Time.Delta;
        display.ShowDart(cooldownCount / DartCooldown);
    }

    /// <summary>The mouse is followed always, a finger while it touches the picture.</summary>
    void AimByPointer()
    {
        var isMouse = Run.Input.Hovers;
        var points = isMouse ? Run.Input.MouseDelta != Vector2.Zero || Run.Input.Pressed : Run.Input.Holding || Run.Input.Released;
        if (!points || Run.Interface.IsTouched) return;
        Crosshair.Active = !isMouse;
        var at = Eye.ScreenToWorld(Run.Input.MousePosition, 0);
        PutCrosshair(new(at.X, at.Y));
    }

    void AimByKeys()
    {
        if (Run.Input.RawAxis("Horizontal") != 0 || Run.Input.RawAxis("Vertical") != 0) Aim();
        var way = new Vector2(Run.Input.Axis("Horizontal"), Run.Input.Axis("Vertical"));
        if (way == Vector2.Zero) return;
        var at = new Vector2(Crosshair.Position.X, Crosshair.Position.Y) + way * CrosshairSpeed * Time.Delta;
        var edge = new Vector2(Eye.Size * Eye.Aspect, Eye.Size);
        PutCrosshair(Vector2.Clamp(at, -edge, edge));
    }

    void PutCrosshair(Vector2 at) => Crosshair.Position = new(at, Crosshair.Position.Z);

    /// <summary>What was pressed on a button of the screen, or to end a pause, throws nothing.</summary>
    void ThrowWhenReleased()
    {
        foreach (var button in shootButtons)
        {
            if (Run.Input.Down(button) && !Run.Interface.IsTouched) pressed = button;
            if (!Run.Input.Up(button) || pressed != button) continue;
            pressed = null;
            Throw();
        }
    }
}
