/*
 * Builds a sun of two soft dots and a ring of cloud sprites under one object, and moves only that
 * object along with the rig, so the children keep the places that Make gave them.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>The sky at the far end of the way, always as far ahead and upright: a sun and some clouds around it.</summary>
sealed class Horizon(SceneObject rig) : Component
{
    const float Ahead = 62;

    /// <summary>
    /// Angle is in degrees from straight up towards positive X: 95 with 9.5 away gives about (9.46,
    /// -0.83).
    /// </summary>
    static readonly (int Kind, float Angle, float Away, float Size)[] clouds =
        [(0, 20, 8, 8), (1, 95, 9.5f, 9), (0, 160, 7.5f, 6), (1, 235, 9, 8), (0, 300, 8.5f, 7)];

    /// <summary>With what the place gives its colour.</summary>
    public static (SceneObject Sky, Sprite[] Sun, Sprite[] Clouds) Make(SceneObject rig)
    {
        var dot = Engine.Run.Current.Graphics.SoftDot;
        Sprite[] sun = [new(dot) { Size = new(34), DrawOrder = -1003 }, new(dot) { Size = new(13), DrawOrder = -1002 }];
        var sky = new SceneObject("Horizon") { Components = { new Horizon(rig) } };
        foreach (var light in sun) sky.Children.Add(new("Sun") { Components = { light } });
        foreach (var (kind, angle, away, size) in clouds)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            sky.Children.Add(new("Cloud")
            {
                Position = new(sin * away, cos * away, 0),
                Components = { new Sprite("backgrounds/cloud_" + kind) { Size = new(size, size * 0.6f), DrawOrder = -1001 } },
            });
        }
        // Skipping by the number of suns works only because they were added before the clouds.
        return (sky, sun, [.. sky.Children.Skip(sun.Length).Select(static cloud => cloud.Get<Sprite>())]);
    }

    /// <summary>
    /// Runs after the updates, so a rig that was moved in one of them already stands in its new
    /// place.
    /// </summary>
    protected override void LateUpdate() => (Object.Position, Object.Rotation) = (new(0, 0, rig.WorldPosition.Z + Ahead), rig.WorldRotation);
}
