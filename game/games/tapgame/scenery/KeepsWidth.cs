using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>A sideways picture that is higher than usual shows as wide a part of the world, and more above and below.</summary>
/// <param name="height">What a picture of the usual shape shows from top to bottom.</param>
/// <param name="distance">From the eye to what is seen so high.</param>
public sealed class KeepsWidth(float height, float distance) : Component
{
    protected override void Wake() => Update();

    protected override void Update()
    {
        var seen = Run.Screen.IsWide ? height * Math.Max(1, Screen.WideShape / Run.Screen.Shape) : height;
        Get<Camera>().FieldOfView = 2 * float.RadiansToDegrees(MathF.Atan(seen / 2 / distance));
    }
}
