using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>A piece of the table's edge. It sounds and lights up when the puck hits it.</summary>
/// <param name="from">One end; <paramref name="to"/> is the other.</param>
public sealed class Border(Vector2 from, Vector2 to) : Component
{
    const string SoundNameOnCollision = "border_hit";

    /// <summary>How far a point of the table is from this piece.</summary>
    public float DistanceTo(Vector2 point)
    {
        var way = to - from;
        var part = Math.Clamp(Vector2.Dot(point - from, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(point, from + way * part);
    }

    public void Touch(bool isNew)
    {
        if (isNew) AudioController.Instance.PlaySound(SoundNameOnCollision);
        Get<Glow>().Light();
    }
}
