using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Carries what hangs below it round its middle: gulls, clouds, boats off a coast.</summary>
/// <param name="speed">Degrees a second.</param>
public sealed class Circling(float speed) : Component
{
    /// <summary>Up and down for ever.</summary>
    public static MotionClip Waving(string name, float height, float seconds) =>
        new(name) { Curves = { { Property.Y, (0, 0), (seconds / 2, height, Ease.InOutSine), (seconds, 0, Ease.InOutSine) } } };

    protected override void Update() => Object.Turn = new(0, (Object.Turn.Y + speed * Time.Delta) % 360, 0);
}
