using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>The bubble over an animal's head, as large on the screen however far away the animal is.</summary>
sealed class Wish : Component
{
    const float Size = 0.094f; // metres for each metre from the camera
    const float InFront = 0.9f; // metres: a king who stands behind hides it with his head otherwise
    const float Swollen = 0.55f, Calm = 4, Spring = 16; // more of its size, and how that comes and goes

    float since = 10;

    public static SceneObject Make(string food, float height) => new("Wish")
    {
        Position = new(0, height, InFront),
        Components = { new Sprite($"forest/wish_{food}") { Size = Vector2.One, Pivot = new(0.5f, 1), DrawOrder = 2 }, new FDGLookAt(), new Wish() },
    };

    public void Swell() => since = 0;

    protected override void Wake() => LateUpdate();

    protected override void LateUpdate()
    {
        since += Time.Delta;
        var swell = 1 + Swollen * MathF.Exp(-Calm * since) * MathF.Abs(MathF.Cos(Spring * since / 2));
        if (Camera.Main is { } camera) Object.Scale = new(swell * Size * camera.WorldToScreen(Object.WorldPosition).Z / Object.Parent!.Scale.X);
    }
}
