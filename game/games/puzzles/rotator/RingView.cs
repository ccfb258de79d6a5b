using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>Carries the camera and shows the ring, with the first lollipop that waits below it, as large as the window allows.</summary>
public sealed class RingView : OnePerScene<RingView>
{
    /// <summary>Of the camera, as its object says.</summary>
    public const float Height = 2;

    const float Above = DotManager.Size / 2 + 0.35f, Below = RotatorGameManager.FirstWaits + Above; // world units around the ring
    const float RoomForBaby = 0.225f; // part of an upright picture, above the ring
    const float BabyWide = 2.7f, BabyUpright = 1.1f; // sizes
    const float Behind = 40; // the baby's cloud and the bowl, seen from the camera

    float radius = RotatorGameManager.LargestRing;

    public required Camera Camera { get; init; }

    /// <summary>Keeps its place in the picture. It counts in units of a view that is as high as <see cref="RotatorConstant.ViewHeight"/>.</summary>
    public required SceneObject Company { get; init; }

    public required SceneObject Cloud { get; init; }
    public required SceneObject Bowl { get; init; }

    /// <summary>Of the picture, in the world.</summary>
    public float Bottom => Object.Position.Y + Height - Camera.Size;

    public void Show(float ringRadius)
    {
        radius = ringRadius;
        LateUpdate();
    }

    protected override void LateUpdate()
    {
        var isWide = Run.Screen.IsWindowWide;
        var top = isWide ? 0 : RoomForBaby;
        Camera.Size = MathF.Max((2 * radius + Above + Below) / 2 / (1 - top), (radius + Above) / Camera.Aspect);
        Object.Position = new(0, radius + Above - Camera.Size * (1 - 2 * top) - Height, 0);
        const float Half = RotatorConstant.ViewHeight / 2;
        var unit = Camera.Size / Half;
        Company.Scale = new(unit, unit, 1);
        var aside = (Camera.Aspect * Half + (radius + Above) / unit) / 2; // the middle between ring and edge
        Cloud.Position = isWide ? new(-aside, -11, Behind) : new(0, 9.6f, Behind);
        Bowl.Position = new(isWide ? -7.6f : 7.2f, -16.9f, Behind);
        Cloud.Scale = new(isWide ? BabyWide : BabyUpright);
    }
}
