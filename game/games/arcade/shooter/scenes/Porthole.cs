/*
 * Chooses one of six faces in each Update, from two clocks and the heading of the hull, and shows
 * it on a sprite that Wake adds.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The baby in the rocket's round window: it looks where the rocket points, blinks, and laughs when a present comes.</summary>
public sealed class Porthole(SceneObject hull) : Component
{
    const float Size = 1.06f, BlinkTime = 0.13f, Aside = 0.4f, LaughTime = 1.2f;

    /// <summary>
    /// Face() returns indexes into this order.
    /// </summary>
    static readonly string[] faces = ["calm", "left", "right", "down", "blink", "laugh"];

    readonly Sprite sprite = new("doors/calm") { Size = new Vector2(Size), DrawOrder = 10 };
    readonly Texture[] pictures = [.. faces.Select(static face => Run.Content.Get<Texture>("doors/" + face))];
    float nextBlink, laughsUntil;

    public void Laugh() => laughsUntil = Time.Now + LaughTime;

    protected override void Wake() => Object.Add(sprite);

    protected override void Update()
    {
        sprite.Enabled = hull.Active;
        // With nextBlink at 10 the eyes are shut until 10.13, and then the next blink is set 1.5
        // to 4 seconds ahead.
        if (Time.Now > nextBlink + BlinkTime) nextBlink = Time.Now + Random.Between(1.5f, 4);
        sprite.Picture = pictures[Face(hull.Forward)];
    }

    /// <summary>
    /// The first match wins: laughing hides a blink, and a blink hides the direction. X = -0.5
    /// gives "left"; X = 0.3 with Z = -0.9 gives "down".
    /// </summary>
    int Face(Vector3 ahead)
    {
        if (Time.Now < laughsUntil) return 5;
        if (Time.Now > nextBlink) return 4;
        if (MathF.Abs(ahead.X) > Aside) return ahead.X < 0 ? 1 : 2;
        return ahead.Z < 0 ? 3 : 0;
    }
}
