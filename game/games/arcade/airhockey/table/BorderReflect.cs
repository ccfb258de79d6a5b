using System.Numerics;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>How the edges of the table send the puck back.</summary>
public static class BorderReflect
{
    /// <summary>The mirror image of a way, turned so that it always leaves to the side where the normal points.</summary>
    public static Vector2 Reflect(Vector2 direction, Vector2 normal)
    {
        var mirrored = direction - 2 * Vector2.Dot(direction, normal) * normal;
        return new(Leaving(mirrored.X, normal.X), Leaving(mirrored.Y, normal.Y));
    }

    static float Leaving(float way, float normal) => normal == 0 ? way : MathF.CopySign(way, normal);
}
