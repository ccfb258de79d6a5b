using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Carries what hangs below it round its middle: gulls, clouds, boats off a coast.</summary>
/// <param name="speed">Degrees a second.</param>
public sealed class Circling(float speed) : Component
{
    /// <param name="at">Its place as seen from the middle, before the turn by an angle.</param>
    /// <param name="moves">What it does besides, as <see cref="Waving"/>.</param>
    public static SceneObject Carry(SceneObject item, Vector3 at, float angle, float speed, MotionClip? moves = null)
    {
        item.Position = at;
        SceneObject carrier = new("Moves") { Children = { item } };
        if (moves != null) carrier.Components.Add(new ClipPlayer(moves) { Loops = true });
        return new("Round") { Turn = new(0, angle, 0), Components = { new Circling(speed) }, Children = { carrier } };
    }

    /// <summary>Up and down for ever.</summary>
    public static MotionClip Waving(string name, float height, float seconds) =>
        new(name) { Curves = { { Property.Y, (0, 0), (seconds / 2, height, Ease.InOutSine), (seconds, 0, Ease.InOutSine) } } };

    protected override void Update() => Object.Turn = new(0, (Object.Turn.Y + speed * Time.Delta) % 360, 0);
}
